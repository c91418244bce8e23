const USABLE = /^(http|file:\/\/)/;

/** The first stored address that can be shown. Blanks, which would break the request, come back encoded. */
export const firstPicture = (...addresses: unknown[]) =>
  addresses
    .map((address) => (typeof address === 'string' ? address.trim() : ''))
    .find((address) => USABLE.test(address))
    ?.replace(/\s/g, '%20');
