import { hasPlain } from '../shapes';

/** One contract of a seafarer; numbers are texts of digits. Entries may hold more than these fields. */
export type ExperienceEntry = {
  company?: string;
  /** Of older entries. */
  lastCompany?: string;
  position?: string;
  /** Months. */
  duration?: string | number;
  vesselName?: string;
  vesselType?: string;
  vesselGT?: string;
  engineKW?: string;
};

const isContract = hasPlain(
  ...['company', 'lastCompany', 'position', 'duration', 'vesselName', 'vesselType', 'vesselGT', 'engineKW'],
);

/**
 * The account's `experience`, without entries that no screen could show. Older accounts hold a single contract in place
 * of the list.
 */
export function readExperience(stored: unknown): ExperienceEntry[] {
  if (Array.isArray(stored)) return stored.filter(isContract);
  const single = (stored ?? {}) as ExperienceEntry;
  if (!single.lastCompany && !single.position) return [];
  return [single.lastCompany ? { ...single, company: single.lastCompany } : single];
}

/** All contracts together. */
export const monthsAtSea = (stored: unknown): number =>
  readExperience(stored).reduce((sum, { duration }) => sum + (Number(duration) || 0), 0);

/** All contracts in one, for those who ask how long and where somebody has sailed. */
export type ExperienceSummary = {
  /** Months. */
  duration: string;
  lastCompany: string;
  position: string;
  isList?: true;
  list?: ExperienceEntry[];
};

export function experienceSummary(
  stored: ExperienceEntry[] | ExperienceEntry | null | undefined,
): ExperienceSummary {
  const isList = Array.isArray(stored);
  const latest = isList ? stored[0] : stored;
  if (!latest) return { duration: '0', lastCompany: '', position: '' };
  const { company, lastCompany = '', position = '', duration } = latest;
  if (!isList) return { duration: String(duration || '0'), lastCompany, position };
  return {
    duration: String(monthsAtSea(stored)),
    lastCompany: company || lastCompany,
    position,
    isList: true,
    list: stored,
  };
}
