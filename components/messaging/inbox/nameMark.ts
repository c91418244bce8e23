const COLOURS = ['#1d4ed8', '#0f766e', '#7c3aed', '#b45309', '#be185d', '#0e7490'] as const;

/** Always the same for a name. The sum grows beyond 32 bits, only the shift is cut to them. */
export function colourOf(name: string): string {
  let hash = 0;
  for (let at = 0; at < name.length; at++) hash = name.charCodeAt(at) + ((hash << 5) - hash);
  return COLOURS[Math.abs(hash) % COLOURS.length]!;
}

/** Chats have never taken the Turkish capitals of `utils/text/initials.ts`: "ismail" has an "I" here. */
export const initialsOf = (name: string) =>
  name
    ? name
        .trim()
        .split(' ')
        .slice(0, 2)
        .map((part) => part.charAt(0))
        .join('')
        .replace(/[^\u10D0-\u10FF]+/g, (letters) => letters.toUpperCase())
    : '?';
