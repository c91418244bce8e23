import { useCallback } from 'react';
import { getFirebaseErrorMessage } from '@/services/logging/getFirebaseErrorMessage';
import { codeOf } from '@/utils/errorFields';

type GoogleLinkOptions = {
  onSuccess?: () => void;
  onCancel?: () => void;
  onError?: (message: string) => void;
};

const CANCELLED = new Set(['SIGN_IN_CANCELLED', 'auth/popup-closed-by-user']);

/** Lets a seafarer who registered with a password sign in with Google too. Every outcome goes to one callback. */
export function useGoogleLink({ onSuccess, onCancel, onError }: GoogleLinkOptions = {}) {
  const linkGoogle = useCallback(async (): Promise<boolean> => {
    try {
      const { linkGoogleAccount } = await import('@/services/account/linkGoogleAccount');
      await linkGoogleAccount();
    } catch (error) {
      const code = codeOf(error) ?? '';
      if (CANCELLED.has(code)) onCancel?.();
      else onError?.(FIXED_MESSAGES[code] ?? getFirebaseErrorMessage(error));
      return false;
    }
    onSuccess?.();
    return true;
  }, [onSuccess, onCancel, onError]);
  return { linkGoogle };
}

// Only the seafarer's side offers the linking, and that is always Turkish.
const FIXED_MESSAGES: Record<string, string> = {
  'keldo/nobody-signed-in': 'Kullanıcı oturumu bulunamadı.',
  'auth/credential-already-in-use': 'Bu Google hesabı başka bir kullanıcıyla zaten bağlı.',
};
