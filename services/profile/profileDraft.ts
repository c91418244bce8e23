import type { Profile } from '@/services/account/accountDocument';

/** What the profile editor shows of an account. */
export type ProfileDraft = {
  name: string;
  companyName: string;
  position: string;
  location: string;
  bio: string;
};

export const draftOf = (account: Profile): ProfileDraft => ({
  name: account.name ?? '',
  companyName: account.companyName ?? '',
  position: account.position ?? '',
  location: account.location ?? '',
  bio: account.bio ?? '',
});
