import type { StoredTime } from '@/utils/dates/readTime';

/** `cms_banners/{id}`: a sponsor's picture on the seafarers' home. */
export type Banner = {
  id: string;
  imageUrl?: string;
  /** Where a press on it leads; only a web address counts. */
  linkUrl?: string;
  createdAt?: StoredTime | null;
};
