import type { AccountDocument } from '@/services/account/accountDocument';
import type { StoredTime } from '@/utils/dates/readTime';
import { isCompanyRole } from '@/utils/isCompanyRole';

export type Audience = 'all' | 'seafarers' | 'companies' | 'unverified_companies';

/** `broadcasts/{id}`: an announcement of Keldo's staff. */
export type Broadcast = {
  id: string;
  type?: string;
  targetAudience?: Audience;
  title?: string;
  message?: string;
  createdAt?: StoredTime | null;
};

const AUDIENCES: Record<Audience, (reader: AccountDocument) => boolean> = {
  all: () => true,
  seafarers: ({ role }) => role === 'candidate',
  companies: ({ role }) => isCompanyRole(role),
  unverified_companies: ({ role, isVerified, status }) =>
    role === 'company' && isVerified !== true && status !== 'Chosen',
};

export const isMeantFor = ({ type, targetAudience }: Broadcast, reader: AccountDocument) =>
  type === 'system_popup' &&
  targetAudience !== undefined &&
  Object.hasOwn(AUDIENCES, targetAudience) &&
  AUDIENCES[targetAudience](reader);
