import type { AccountDocument } from '@/services/account/accountDocument';
import { companyLogoOf } from '@/services/account/accountDocument';

const FIELDS = [
  'companyName',
  'email',
  'phone',
  'address',
  'website',
  'description',
  'sector',
  'foundedYear',
] as const;

/** What a company tells of itself, as its profile edits it. */
export type CompanyCard = Record<(typeof FIELDS)[number] | 'photoURL', string>;

export const companyCardOf = (account: AccountDocument): CompanyCard => ({
  ...(Object.fromEntries(FIELDS.map((field) => [field, account[field] ?? ''])) as Omit<
    CompanyCard,
    'photoURL'
  >),
  photoURL: companyLogoOf(account),
});
