/** First and last word's letter; "?" without a name. */
export function initialsOf(name: string | undefined): string {
  const words = (name ?? '').trim().split(/\s+/).filter(Boolean);
  const [first = '?'] = words;
  const letters = [first, ...words.slice(1).slice(-1)].map((word) => [...word][0]);
  return letters.join('').toLocaleUpperCase('tr');
}

const GOOGLE_PHOTO = /^(https:\/\/[\w-]+\.googleusercontent\.com\/.*)=s\d+(?:-c)?$/;

/** Google hands out account photos as small as the address says. */
export const largePhoto = (address: string | null | undefined) =>
  (address ?? '').replace(GOOGLE_PHOTO, '$1=s400-c');
