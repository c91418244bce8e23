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

/** The account's `experience`. Older accounts hold a single contract in place of the list. */
export function readExperience(stored: unknown): ExperienceEntry[] {
  if (Array.isArray(stored)) return stored;
  const single = (stored ?? {}) as ExperienceEntry;
  if (!single.lastCompany && !single.position) return [];
  return [single.lastCompany ? { ...single, company: single.lastCompany } : single];
}

/** All contracts together. */
export const monthsAtSea = (stored: unknown): number =>
  readExperience(stored).reduce((sum, { duration }) => sum + (Number(duration) || 0), 0);
