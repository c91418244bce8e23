import type { StoredTime } from '@/utils/dates/readTime';
import type { ParaBirimi } from '@/utils/text/formatSalary';

export type VoyageRegion = 'uzakyol' | 'yakinyol' | 'kabotaj';

/** `jobs/{id}`. Posts are years old in part, so that any field may be missing. */
export type JobPost = {
  id: string;
  title?: string;
  /** Free text, mostly one of `RANKS`. */
  position?: string;
  voyageRegion?: VoyageRegion;
  vesselType?: string;
  vesselName?: string;
  /** The ship's name on older posts. */
  vessel?: string;
  vesselId?: string;
  vesselPhotoUrl?: string;
  /** Older posts have the ship's photo under one of these. */
  shipPhotoUrl?: string;
  photoUrl?: string;
  mainEngine?: string;
  vesselAge?: string;
  vesselDwt?: string | number;
  vesselFlag?: string;
  salary?: string;
  currency?: ParaBirimi;
  /** Months, as typed. */
  duration?: string;
  route?: string;
  location?: string;
  description?: string;
  requirements?: string;
  overtime?: string;
  status?: 'active' | 'closed';
  isEmergency?: boolean;
  /** Free text. */
  emergencyDeparture?: string;
  listingDays?: number;
  companyUid?: string;
  companyName?: string;
  /** Older posts have the name here. */
  company?: string;
  companyDescription?: string;
  companyLogo?: string;
  logo?: string;
  createdAt?: StoredTime | null;
  updatedAt?: StoredTime | null;
  /** The backend closes the post then. */
  expiresAt?: StoredTime;

  /** For queries: worked out when the company saves the post. */
  /** The monthly pay by `payInDollars`. */
  salaryNum?: number;
  durationMonths?: number;
  vesselTypeCategory?: string;
  positionNormalized?: string;

  /** Kept by the backend. */
  applicationCount?: number;
  /** Its company has lost its approval, and gets the post back with the next one. */
  closedForReview?: boolean;
  /** Stays empty. */
  applicants?: never[];
  lastApplicationAt?: StoredTime;
};
