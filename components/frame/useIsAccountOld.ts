import { useAuthData } from '@/components/core/useAuth';
import { useConnected } from '@/services/backend/connection';

/** The account is only what this device remembers, and the backend is about to tell more. */
export function useIsAccountOld(): boolean {
  const { isConfirmed, authError } = useAuthData();
  const isConnected = useConnected();
  return !isConfirmed && isConnected && !authError;
}
