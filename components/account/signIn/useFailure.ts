import { useState } from 'react';
import { useAlert } from '@/components/core/alerts/AlertProvider';
import type { Told } from '@/components/ui/fields/FormProblem';
import { getFirebaseErrorMessage } from '@/services/logging/getFirebaseErrorMessage';
import { MissingCode } from './signInServices';

export type TellFailure = (title: string, error: unknown) => void;

/** Tells in a message window what went wrong, or in the form where the window's own code could not be fetched. */
export function useFailure() {
  const { showAlert } = useAlert();
  const [problem, setProblem] = useState<Told>();
  const tellFailure: TellFailure = (title, error) => {
    const message = getFirebaseErrorMessage(error);
    if (error instanceof MissingCode) setProblem({ text: message });
    else void showAlert({ type: 'error', title, message });
  };
  return { problem, forget: () => setProblem(undefined), tellFailure };
}
