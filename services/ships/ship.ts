import type { StoredTime } from '@/utils/dates/readTime';
import type { ShipFields } from '@/utils/ships/shipRecord';

/** `ships/{id}`. Some ships were stored by name alone, so that any particular may be missing. */
export type Ship = Partial<ShipFields> & {
  id: string;
  /** The company's own id, also when its staff writes. */
  companyUid?: string;
  photoUrl?: string;
  status?: 'active';
  createdAt?: StoredTime | null;
  updatedAt?: StoredTime | null;
};
