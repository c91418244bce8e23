export type ClientPlatform = 'masaustu' | 'web';

/** The desktop program's runtime leaves its product token in the browser's name. */
export const istemciPlatformu = (): ClientPlatform =>
  /electron\//i.test(globalThis.navigator?.userAgent ?? '') ? 'masaustu' : 'web';
