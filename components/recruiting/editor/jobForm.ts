import type { JobPost } from '@/services/jobs/jobPost';
import { DEFAULT_EMERGENCY_LISTING_DAYS, DEFAULT_LISTING_DAYS } from '@/utils/jobs/listingDays';

/** What the form of a post holds; a new one starts so. */
export const EMPTY_JOB_FORM = {
  title: '',
  position: '',
  voyageRegion: 'uzakyol',
  vesselType: '',
  vesselName: '',
  salary: '',
  currency: 'USD',
  /** Months, as typed. */
  duration: '6',
  location: '',
  description: '',
  requirements: '',
  status: 'active',
  vesselPhotoUrl: '',
  mainEngine: '',
  vesselAge: '',
  vesselDwt: '',
  vesselFlag: '',
  vesselId: '',
  isEmergency: false,
  emergencyDeparture: '',
  listingDays: DEFAULT_LISTING_DAYS,
} as const satisfies Partial<JobPost>;
const FIELDS = Object.keys(EMPTY_JOB_FORM) as (keyof typeof EMPTY_JOB_FORM)[];

export type JobForm = Required<Pick<JobPost, (typeof FIELDS)[number]>>;

/** A stored post holds more than its form, which must never be written back. */
export const formOf = (post: JobPost): JobForm => ({
  ...EMPTY_JOB_FORM,
  ...Object.fromEntries(FIELDS.filter((field) => post[field] != null).map((field) => [field, post[field]])),
});

/** An urgent post stands for days, another for weeks, whatever was chosen before. */
export const urgency = (isEmergency: boolean) => ({
  isEmergency,
  listingDays: isEmergency ? DEFAULT_EMERGENCY_LISTING_DAYS : DEFAULT_LISTING_DAYS,
});
