let format: Intl.DateTimeFormat | undefined;

/** "DD.MM.YYYY" of a moment, in Turkish time wherever the reader is. */
export const turkishDay = (time: number) => {
  // A page's first format takes longer than all its modules: it is made when a day is asked for, and no start waits.
  format ??= new Intl.DateTimeFormat('tr-TR', { timeZone: 'Europe/Istanbul' });
  return format.format(time);
};
