import { Timestamp } from 'firebase-admin/firestore';
import { formatDay } from '@/utils/dates/crewDates';

const DAY = 86_400_000;

/** The moment so many days from now (before now when negative). */
const moment = (days: number) => new Date(Date.now() + days * DAY);

export const timeInDays = (days: number) => Timestamp.fromDate(moment(days));
export const daysAgo = (days: number) => timeInDays(-days);
export const isoDaysAgo = (days: number) => moment(-days).toISOString();

/** "DD.MM.YYYY", as certificates and crew records have it. */
export const dateInDays = (days: number) => formatDay(moment(days));
