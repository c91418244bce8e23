import { useAuth } from './useAuth';

/** The account document of the signed-in user; the one of the device's last account counts as none. */
export function useOwnProfile() {
  const { user, userData } = useAuth();
  return user && userData?.uid === user.uid ? userData : null;
}
