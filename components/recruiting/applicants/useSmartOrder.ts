import { useMemo, useState } from 'react';
import { useBusy } from '@/components/core/useBusy';
import { tx } from '@/i18n/tx';
import { useIsShown } from '@/router';
import type { Applicant } from '@/services/applications/applicant';
import { failureText } from '@/services/logging/failureText';
import { tellInBox } from '@/services/messageBox';
import { pause } from '@/utils/pause';
import type { ApplicantsOpening } from './applicantWindow';
import { bestFirst, type SmartScores, scoresOf } from './smartScore';

const THINKING = 500;

/** The applicants, best first once somebody has asked for that. The next visit begins without scores. */
export function useSmartOrder(opening: ApplicantsOpening, applicants: readonly Applicant[]) {
  const [scored, setScored] = useState<{ visit: object; scores: SmartScores }>();
  const { busy: isScoring, run } = useBusy();
  const isShown = useIsShown();
  const scores = scored?.visit === opening.visit ? scored.scores : undefined;
  const ordered = useMemo(() => (scores ? bestFirst(applicants, scores) : applicants), [applicants, scores]);

  const scoreApplicants = () =>
    run(async () => {
      try {
        // Whoever stands further down may still be without an account.
        const [complete] = await Promise.all([opening.complete, pause(THINKING)]);
        setScored({ visit: opening.visit, scores: scoresOf(complete, opening.post) });
      } catch (error) {
        if (isShown()) tellInBox(tx('Filtreleme başarısız: {message}', { message: failureText(error) }));
        return;
      }
      await pause(0); // the box would hold the new order back
      if (!isShown()) return;
      tellInBox(
        tx('Adaylar başarıyla puanlandı ve en çok belge yükleyen, uyumlu adaylar en üste sıralandı. 🎯'),
      );
    });
  return { ordered, scores, isScoring, scoreApplicants };
}
