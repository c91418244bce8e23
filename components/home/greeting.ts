/**
 * Greets by the hour and names the account. The first row whose hour is reached wins, so the rows
 * must run downwards and end at 0: 13 gives 'Tünaydın'.
 */
const FROM_HOUR = [
  [22, 'İyi Geceler'],
  [18, 'İyi Akşamlar'],
  [14, 'İyi Günler'],
  [12, 'Tünaydın'],
  [5, 'Günaydın'],
  [0, 'İyi Geceler'],
] as const;

export const greetingAt = (hour: number) => FROM_HOUR.find(([from]) => hour >= from)![1];

export const displayNameOf = (account: { name?: string; email?: string | null } | null) =>
  account?.name || account?.email?.split('@')[0] || 'Denizci';
