import { useMemo } from 'react';
import { useAuth } from '@/components/core/useAuth';
import type { Commenter } from '@/services/news/writeComments';

/** The signed-in reader as others see them under an article; null for guests. */
export function useCommenter(): Commenter | null {
  const { user, userData } = useAuth();
  return useMemo(() => {
    if (!user) return null;
    const { fullName, name, displayName, position, rank } = userData ?? {};
    const ownName = 'displayName' in user ? user.displayName : null;
    return {
      uid: user.uid,
      name: fullName || name || displayName || ownName || undefined,
      photoURL: userData ? userData.photoURL : user.photoURL,
      position: position || rank,
    };
  }, [user, userData]);
}
