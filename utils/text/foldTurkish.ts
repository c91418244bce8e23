const ASCII: Record<string, string> = { ı: 'i', ğ: 'g', ü: 'u', ş: 's', ö: 'o', ç: 'c' };

/** For a text in lower case. */
export const withoutTurkishLetters = (text: string) => text.replace(/[ığüşöç]/g, (letter) => ASCII[letter]!);

/** Lower case as stored keys have it: the dot that a capital İ leaves behind is dropped, other Turkish letters stay. */
export const lowerCaseKey = (text: string) => text.toLowerCase().replaceAll('\u0307', '');

/** Lower case without Turkish letters, whatever case the text was in. */
export const foldTurkish = (text: string) => withoutTurkishLetters(lowerCaseKey(text));
