import type { Job } from '@/services/liveData/records';

/** `jobs/{id}` as the seafarer's side reads it. Posts are free text of many years: any field may be missing. */
export type JobPost = Job & {
  status?: string;
  title?: string;
  position?: string;
  companyName?: string;
  /** What older posts have for `companyName`. */
  company?: string;
  companyLogo?: string;
  logo?: string;
  isEmergency?: boolean;
  emergencyDeparture?: string;
  salary?: string | number;
  currency?: string;
  /** Months. */
  duration?: string | number;
  route?: string;
  location?: string;
  /** "uzakyol", "yakinyol" or "kabotaj". */
  voyageRegion?: string;
  vesselType?: string;
  vesselName?: string;
  vesselId?: string;
  vesselPhotoUrl?: string;
  shipPhotoUrl?: string;
  photoUrl?: string;
};

export const companyNameOf = ({ companyName, company }: JobPost) => companyName || company;
export const isPublished = ({ status }: JobPost) => status === 'active';
