import { tx } from '@/i18n/tx';

/** For `matchesSearch`: a rank or ship type is found by its stored, Turkish text and by what the screen shows for it. */
export const storedAndShown = (text: string | null | undefined) => (text ? `${text} ${tx(text)}` : '');
