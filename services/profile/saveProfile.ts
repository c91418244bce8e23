import { updateAccountNow } from '@/services/account/updateAccountNow';
import type { ProfileDraft } from './profileDraft';

/** Hand over only what has changed: another device may have written the rest meanwhile. */
export const saveProfile = (uid: string, changes: Partial<ProfileDraft>): Promise<void> =>
  updateAccountNow(uid, { ...changes, updatedAt: new Date().toISOString() });
