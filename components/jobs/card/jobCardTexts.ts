import type { JobPost } from '@/services/jobs/jobPost';
import { readTime } from '@/utils/dates/readTime';
import { turkishDay } from '@/utils/dates/turkishDay';

const WEEK = 7 * 86_400_000;

/** What the whole card is called for screen readers. */
export const cardLabel = ({ position, title, companyName, vesselName }: JobPost) =>
  `${[position || title || 'İlan', companyName, vesselName].filter(Boolean).join(', ')}. İlan detayını aç.`;

export const titleOf = ({ title, position }: JobPost) => title || position || 'İlan Başlığı';
export const durationOf = ({ duration }: JobPost) => (duration ? `${duration} Ay` : 'Süre Yok');
export const placeOf = ({ route, location }: JobPost) => route || location || 'Dünya Geneli';

export function postingDate({ createdAt }: JobPost) {
  const time = readTime(createdAt);
  return time === null ? 'Yeni İlan' : turkishDay(time);
}

/** A post without a date has only just been written. */
export function isFresh({ createdAt }: JobPost, now = Date.now()) {
  const time = readTime(createdAt);
  return time === null || now - time <= WEEK;
}
