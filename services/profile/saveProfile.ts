import type { Profile } from '@/services/account/accountDocument';
import { updateAccountNow } from '@/services/account/updateAccountNow';
import type { ProfileDraft } from './profileDraft';

export function saveProfile({ uid, role }: Profile, draft: ProfileDraft): Promise<void> {
  const { name, companyName, position, location, bio } = draft;
  return updateAccountNow(uid, {
    bio,
    location,
    updatedAt: new Date().toISOString(),
    ...(role === 'company' ? { companyName } : { name, position }),
  });
}
