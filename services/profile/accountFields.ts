import type { StoredTime } from '@/utils/dates/readTime';
import type { ExperienceEntry } from '@/utils/profile/experience';

export type Education = { school?: string; department?: string; graduationYear?: string; degree?: string };

/** What a seafarer tells companies. */
export type AccountFields = {
  /** Mostly one of `RANKS`. */
  position?: string;
  /** The rank that is aimed at. */
  goal?: string;
  /** Only false says that the seafarer is aboard. */
  availableForWork?: boolean;
  availableFrom?: StoredTime | null;
  location?: string;
  bio?: string;
  /** Of the last change in the profile editor; ISO text. */
  updatedAt?: string;
  isPhoneVerified?: boolean;
  /** Older accounts hold a single contract: read it with `readExperience`. */
  experience?: ExperienceEntry[] | ExperienceEntry;
  certificates?: (string | { name?: string; url?: string })[];
  /** Official name of the rank, when taken over from the state registry. */
  rank?: string;
  /** The seafarer's own words for the CV. */
  summary?: string;
  skills?: string[];
  education?: Education;
  languages?: { name?: string; level?: string }[];
  englishLevel?: string;
  /** Of older accounts. */
  english?: string;
  /** Of older accounts. */
  shipTypes?: string[];
};
