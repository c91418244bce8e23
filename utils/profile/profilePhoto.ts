const lettersOf = (words: readonly string[]) =>
  words
    .map((word) => [...word][0])
    .join('')
    .toLocaleUpperCase('tr');

/** First and last word's letter; "?" without a name. */
export function initialsOf(name: string | undefined): string {
  const [first = '?', ...others] = (name ?? '').trim().split(/\s+/).filter(Boolean);
  return lettersOf([first, ...others.slice(-1)]);
}

/** Those of the first two words. */
export const firstInitialsOf = (name: string | undefined) =>
  lettersOf((name?.trim() || '?').split(/\s+/).slice(0, 2));

const GOOGLE_PHOTO = /^(https:\/\/[\w-]+\.googleusercontent\.com\/.*)=s\d+(?:-c)?$/;

/** Google hands out account photos as small as the address says. */
export const largePhoto = (address: string | null | undefined) =>
  (address ?? '').replace(GOOGLE_PHOTO, '$1=s400-c');
