import { yerelKod } from './yerelKod';

/** Upper case by the rules of the page's language; Georgian letters stay as they are. */
export const buyukHarf = (text: string) =>
  text.replace(/[^\u10D0-\u10FF]+/g, (run) => run.toLocaleUpperCase(yerelKod()));
