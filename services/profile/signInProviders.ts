import type { User } from 'firebase/auth';
import type { SessionUser } from '@/services/account/accountDocument';

/** The person whom the sign-in service knows; nobody while the device only remembers who was there. */
export const confirmedUser = (user: SessionUser | null): User | null =>
  user && !('isMockOfflineUser' in user) ? user : null;

/** Whether somebody can come in this way. */
export const hasProvider = (user: User | null, id: 'password' | 'google.com') =>
  user?.providerData.some(({ providerId }) => providerId === id) ?? false;
