import type { AccountFields, CompanyModule } from '@/services/company/accountFields';
import type { StoredTime } from '@/utils/dates/readTime';

export type Permissions = NonNullable<AccountFields['permissions']>;

/** `users/{companyUid}/subUsers/{uid}`: somebody who works in the company's area with a sign-in of their own. */
export type StaffMember = {
  id: string;
  /** Missing in older records, which then stand for nobody who can sign in. */
  uid?: string;
  name?: string;
  email?: string;
  role?: 'sub-user';
  companyUid?: string;
  /** The account document holds the same. */
  permissions?: Permissions;
  createdAt?: StoredTime | null;
};

export type NewStaff = {
  name: string;
  email: string;
  password: string;
  permissions: Record<CompanyModule, boolean>;
};
