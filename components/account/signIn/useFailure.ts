import { useState } from 'react';
import { useAlert } from '@/components/core/alerts/AlertProvider';
import type { Told } from '@/components/ui/fields/FormProblem';
import { tx } from '@/i18n/tx';
import { getFirebaseErrorMessage } from '@/services/logging/getFirebaseErrorMessage';
import { codeOf } from '@/utils/errorFields';
import { MissingCode } from './signInServices';

export type TellFailure = (title: string, error: unknown) => void;

/** Tells in a message window what went wrong, or in the form where the window's own code could not be fetched. */
export function useFailure() {
  const { showAlert } = useAlert();
  const [problem, setProblem] = useState<Told>();
  const tellFailure: TellFailure = (title, error) => {
    // A ban, which strangers need not hear of: it shuts the address as well.
    const isRefused = codeOf(error) === 'permission-denied';
    const message = isRefused
      ? tx('Bu bilgilerle hesap açılamıyor. Lütfen iletişim sayfamızdan destek ekibimize yazın.')
      : getFirebaseErrorMessage(error);
    if (error instanceof MissingCode) setProblem({ text: message });
    else void showAlert({ type: 'error', title, message });
  };
  return { problem, forget: () => setProblem(undefined), tellFailure };
}
