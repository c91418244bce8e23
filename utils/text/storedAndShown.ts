import { tx } from '@/i18n/tx';

const ORDINALS = ['', 'birinci', 'ikinci', 'üçüncü', 'dördüncü'];
/** "2. Kaptan" is also asked for as "ikinci kaptan". */
const spokenFigure = (text: string) => ORDINALS[Number(/(\d)\./.exec(text)?.[1] ?? 0)] ?? '';

/** For `matchesSearch`: a rank or ship type is found by its stored, Turkish text and by what the screen shows for it. */
export const storedAndShown = (text: string | null | undefined) =>
  text ? `${text} ${tx(text)} ${spokenFigure(text)}` : '';
