import drawing from '/favicon.svg?inline';

/** The drawing itself, 0.4 kB, in the page: it is there with the first picture. */
export const appIconAsset = { uri: drawing, width: 1024, height: 1024 } as const;
