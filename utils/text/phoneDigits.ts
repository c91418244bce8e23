/** The ten digits of a Turkish number, however it was typed or pasted: "0532…", "+90 532…". */
export function phoneDigits(text: string): string {
  let digits = text.replace(/\D/g, '').replace(/^0+/, '');
  if (digits.length > 10 && digits.startsWith('90')) digits = digits.slice(2).replace(/^0+/, '');
  return digits.slice(0, 10);
}

/** "532 123 45 67", or as much of it as there is. */
export const groupPhoneDigits = (digits: string) =>
  [digits.slice(0, 3), digits.slice(3, 6), digits.slice(6, 8), digits.slice(8)].filter(Boolean).join(' ');

export const storedPhone = (digits: string) => (digits ? `+90${digits}` : '');
