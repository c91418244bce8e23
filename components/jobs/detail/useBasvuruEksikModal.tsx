/*
 * Turns a dialog into a promise. `sor` keeps the resolver in a ref and shows the question by
 * setting state; `decide` removes the question and passes the choice to the waiting caller.
 */
import { useCallback, useRef, useState } from 'react';
import { onDemand } from '@/components/ui/onDemand';
import type { EksikKarari, EksikSorusu } from '@/services/applications/basvuruyaDevamEdilsinMi';
import type { Applicant, BasvuruEksikModalProps } from './BasvuruEksikModal';

const BasvuruEksikModal = onDemand<BasvuruEksikModalProps>(async () => ({
  default: (await import('./BasvuruEksikModal')).BasvuruEksikModal,
}));

/** `sor` asks and gives the answer; `eleman` belongs into the asking screen. */
export function useBasvuruEksikModal(user: Applicant | null) {
  const [question, setQuestion] = useState<EksikSorusu>();
  const answer = useRef<(choice: EksikKarari) => void>(undefined);

  const sor = useCallback(
    (next: EksikSorusu) =>
      new Promise<EksikKarari>((resolve) => {
        // There is room for one resolver, so ask the next question only after the last is
        // answered.
        answer.current = resolve;
        setQuestion(next);
      }),
    [],
  );
  const decide = (choice: EksikKarari) => {
    setQuestion(undefined);
    const resolve = answer.current;
    // Emptied so that a second decision finds no resolver and does nothing.
    answer.current = undefined;
    // The asking screen goes on once the dialog is gone.
    if (resolve) setTimeout(resolve, 0, choice);
  };
  // Without a user nothing is drawn and nobody could answer; `useSheetApplying` turns guests away
  // before it asks.
  const eleman = question && user && <BasvuruEksikModal acik user={user} {...question} onKarar={decide} />;
  return { sor, eleman };
}
