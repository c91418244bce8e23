/*
 * Holds the draft of a note and takes it from `open` through `saving` to `saved` and back, or
 * straight back to `open` with an alert when sending fails.
 */
import { useEffect, useState } from 'react';
import { tx } from '@/i18n/tx';
import { failureText } from '@/services/logging/failureText';
import { useAlert } from '../alerts/AlertProvider';

/**
 * Milliseconds for which the button says that the note was saved.
 */
const TOLD_FOR = 2000;

/** The text being written, and how its sending stands. What could not be stored stays for another try. */
export function useFeedbackDraft(send: (text: string) => Promise<void>, onSent: () => void) {
  const { showAlert } = useAlert();
  const [text, setText] = useState('');
  const [state, setState] = useState<'open' | 'saving' | 'saved'>('open');
  useEffect(() => {
    if (state !== 'saved') return;
    // `setTimeout` passes its third argument on, so this calls `setState('open')`.
    const timer = setTimeout(setState, TOLD_FOR, 'open');
    return () => clearTimeout(timer);
  }, [state]);

  const submit = async () => {
    const trimmed = text.trim();
    // Blank text is not sent, nor is a second press while the first is still saving.
    if (!trimmed || state === 'saving') return;
    setState('saving');
    try {
      await send(trimmed);
      setText('');
      setState('saved');
      onSent();
    } catch (error) {
      setState('open');
      void showAlert({ type: 'error', title: tx('Hata'), message: failureText(error) });
    }
  };
  return { text, setText, state, submit };
}
export type FeedbackDraft = ReturnType<typeof useFeedbackDraft>;
