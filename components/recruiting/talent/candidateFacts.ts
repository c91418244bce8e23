import type { ValidityLook } from '@/components/crew/papers/ValidityChip';
import { tx } from '@/i18n/tx';
import type { PoolCandidate } from '@/services/talentPool/poolCandidate';
import { daysUntil, formatExpiry } from '@/utils/dates/crewDates';
import { spokenLanguages } from '@/utils/profile/spokenLanguages';
import { joinFilled } from '@/utils/text/joinFilled';

const SOON = 90;
const LATER = 180;

type Named = object | string | null | undefined;

/** Skills, certificates and registry entries are a text or a record that names itself. */
export function labelOf(item: Named): string {
  const { name, title }: { name?: unknown; title?: unknown } = typeof item === 'object' && item ? item : {};
  const label = typeof item === 'string' ? item : name || title;
  return typeof label === 'string' ? label.trim() : '';
}
export const labelsOf = (items: readonly Named[] | undefined) => (items ?? []).map(labelOf).filter(Boolean);

/** A paper's last day, and how much it asks for. Today still counts. */
export function validityOf(value: unknown): { look: ValidityLook; text: string } {
  const [days, date] = [daysUntil(value), formatExpiry(value)];
  if (days === null || date === null) return { look: 'fine', text: tx('Tarih yok') };
  if (days < 0) return { look: 'expired', text: tx('{date} · doldu', { date }) };
  if (days >= LATER) return { look: 'good', text: date };
  return { look: days < SOON ? 'soon' : 'later', text: tx('{date} · {days} gün', { date, days }) };
}

/** How many papers end soon or have ended; none where no date is known. The CV is no paper. */
export function endingPapers({ documents = {}, gemiadamiData }: PoolCandidate): number | undefined {
  const trainings = gemiadamiData?.trainingCertificates ?? [];
  const isDated = Object.entries(documents).some(([key, { expiryDate }]) => key !== 'cv' && expiryDate);
  if (!isDated && trainings.length === 0) return undefined;
  const dates = [
    ...Object.values(documents).map(({ expiryDate }) => expiryDate),
    ...trainings.map(({ dateOfExpiry }) => dateOfExpiry),
  ];
  return dates.filter((date) => (daysUntil(date) ?? SOON) < SOON).length;
}

export const languagesOf = (candidate: PoolCandidate): string[] =>
  spokenLanguages(candidate)
    .map(({ name, level }) => joinFilled([tx(name), tx(level)], ': '))
    .filter(Boolean);
