const DAY = new Intl.DateTimeFormat('tr-TR', { timeZone: 'Europe/Istanbul' });

/** "DD.MM.YYYY" of a moment, in Turkish time wherever the reader is. */
export const turkishDay = (time: number) => DAY.format(time);
