import { companyNameOf, type JobPost } from '@/services/jobs/jobPost';
import { formatSalary } from '@/utils/formatSalary';
import { readTime } from '@/utils/readTime';

const WEEK = 7 * 86_400_000;
const REGIONS: Record<string, string> = { yakinyol: 'Yakın Yol', kabotaj: 'Kabotaj' };

const DAY = new Intl.DateTimeFormat('tr-TR', { timeZone: 'Europe/Istanbul' });

/** What the whole card is called for screen readers. */
export const cardLabel = ({ position, title, companyName, vesselName }: JobPost) =>
  `${[position || title || 'İlan', companyName, vesselName].filter(Boolean).join(', ')}. İlan detayını aç.`;

export const titleOf = ({ title, position }: JobPost) => title || position || 'İlan Başlığı';
export const shownCompany = (job: JobPost) => companyNameOf(job) || 'Gizli Firma';
export const durationOf = ({ duration }: JobPost) => (duration ? `${duration} Ay` : 'Süre Yok');
export const placeOf = ({ route, location }: JobPost) => route || location || 'Dünya Geneli';
export const regionOf = ({ voyageRegion }: JobPost) => REGIONS[voyageRegion ?? ''] ?? 'Uzak Yol';
export const salaryOf = ({ salary, currency }: JobPost) =>
  salary ? formatSalary(salary, currency) : 'Gizli';

export function postingDate({ createdAt }: JobPost) {
  const time = readTime(createdAt);
  return time === null ? 'Yeni İlan' : DAY.format(time);
}

/** A post without a date has only just been written. */
export function isFresh({ createdAt }: JobPost, now = Date.now()) {
  const time = readTime(createdAt);
  return time === null || now - time <= WEEK;
}

/** The ship's photo; blanks in stored addresses break the request. */
export function vesselPhotoOf({ vesselPhotoUrl, shipPhotoUrl, photoUrl }: JobPost) {
  const usable = [vesselPhotoUrl, shipPhotoUrl, photoUrl]
    .map((address) => (typeof address === 'string' ? address.trim() : ''))
    .find((address) => /^(http|file:\/\/)/.test(address));
  return usable?.replace(/\s/g, '%20');
}
