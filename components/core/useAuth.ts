import { createContext, useContext, useMemo } from 'react';
import type { AuthError } from '@/services/account/AccountSession';
import type { Profile, SessionUser } from '@/services/account/accountDocument';

export type AuthData = {
  userData: Profile | null;
  /** The backend itself has told `userData`, not the device's memory. */
  isConfirmed?: boolean;
  loading: boolean;
  authError: AuthError;
};
export type AuthActions = { signOut: () => Promise<void> };

export const AuthUserContext = createContext<SessionUser | null>(null);
export const AuthDataContext = createContext<AuthData>({ userData: null, loading: true, authError: null });
export const AuthActionsContext = createContext<AuthActions>({ signOut: async () => {} });

/** The signed-in user alone: a screen that needs no more is not drawn again when the profile changes. */
export const useAuthUser = () => useContext(AuthUserContext);
/** The live account document, and whether it is still on its way. */
export const useAuthData = () => useContext(AuthDataContext);
export const useAuthActions = () => useContext(AuthActionsContext);

/** For `useLive`: whose lists to show. Undefined until it is known who is there, null for guests. */
export function useOwner(): string | null | undefined {
  const uid = useAuthUser()?.uid;
  const { loading } = useAuthData();
  return uid ?? (loading ? undefined : null);
}

export function useAuth() {
  const user = useAuthUser();
  const data = useAuthData();
  const actions = useAuthActions();
  return useMemo(() => ({ user, ...data, ...actions }), [user, data, actions]);
}
