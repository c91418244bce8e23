import type { ExperienceEntry } from '@/utils/profile/experience';

/** What a seafarer tells companies. */
export type AccountFields = {
  /** Mostly one of `RANKS`. */
  position?: string;
  /** The rank that is aimed at. */
  goal?: string;
  availableForWork?: boolean;
  location?: string;
  bio?: string;
  /** Older accounts hold a single contract: read it with `readExperience`. */
  experience?: ExperienceEntry[] | ExperienceEntry;
  certificates?: (string | { name?: string; url?: string })[];
};
