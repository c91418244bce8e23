import { Timestamp } from 'firebase-admin/firestore';

const DAY = 86_400_000;

/** The moment so many days from now (before now when negative). */
const moment = (days: number) => new Date(Date.now() + days * DAY);

export const timeInDays = (days: number) => Timestamp.fromDate(moment(days));
export const daysAgo = (days: number) => timeInDays(-days);
export const isoDaysAgo = (days: number) => moment(-days).toISOString();

/** Made once: the demo data asks for tens of thousands of dates. */
const asDate = new Intl.DateTimeFormat('tr-TR', { day: '2-digit', month: '2-digit', year: 'numeric' });

/** "DD.MM.YYYY", as certificates and crew records have it. */
export const dateInDays = (days: number) => asDate.format(moment(days));
