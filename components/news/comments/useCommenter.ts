import { useMemo } from 'react';
import { useAuth } from '@/components/core/useAuth';
import type { Commenter } from '@/services/news/writeComments';

/** The signed-in reader as others see them under an article; null for guests. */
export function useCommenter(): Commenter | null {
  const { user, userData } = useAuth();
  return useMemo(() => {
    if (!user) return null;
    const { name, position, rank } = userData ?? {};
    return {
      uid: user.uid,
      name,
      photoURL: userData ? userData.photoURL : user.photoURL,
      position: position || rank,
    };
  }, [user, userData]);
}
