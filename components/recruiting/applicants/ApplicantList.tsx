/*
 * Lists the applicants as rows on wide windows and as cards on narrow ones, and scrolls to the top
 * when new scores arrive. Each entry has its own error boundary: one that can't be drawn becomes a
 * plain button with the name, which still opens the applicant.
 */
import { useEffect, useRef } from 'react';
import { ErrorBoundary } from '@/components/core/ErrorBoundary';
import { LongList, type LongListHandle } from '@/components/ui/lists/LongList';
import { Pressable } from '@/components/ui/Pressable';
import { tx } from '@/i18n/tx';
import type { Applicant } from '@/services/applications/applicant';
import { ApplicantCard } from './ApplicantCard';
import { ApplicantRow } from './ApplicantRow';
import type { SmartScores } from './smartScore';

type ApplicantListProps = {
  applicants: readonly Applicant[];
  /**
   * Compared by identity, so it must be the very object from `applicants`; a copy would be neither
   * marked nor kept.
   */
  chosen?: Applicant;
  scores?: SmartScores;
  isWide: boolean;
  onOpen: (applicant: Applicant) => void;
};

export function ApplicantList({ applicants, chosen, scores, isWide, onOpen }: ApplicantListProps) {
  const Row = isWide ? ApplicantRow : ApplicantCard;
  const rows = useRef<LongListHandle>(null);
  // Depends on `scores` alone, so other changes to the list leave the scroll position be, as does
  // taking the scores away.
  useEffect(() => {
    if (scores) rows.current?.scrollTo(0); // the best are what was asked for
  }, [scores]);
  // `kept` is the index of the chosen applicant, or -1 when there is none.
  return (
    <LongList
      ref={rows}
      as="ul"
      item="li"
      items={applicants}
      height={isWide ? 78 : 90}
      kept={chosen ? applicants.indexOf(chosen) : -1}
      follow
    >
      {(applicant) => (
        <div key={applicant.application.id} className={isWide ? 'pb-1' : 'pb-3'}>
          <ErrorBoundary
            of={[applicant]}
            instead={
              <Pressable className="press w-full rounded-xl p-3 text-left" onClick={() => onOpen(applicant)}>
                {applicant.name || tx('İsimsiz')}
              </Pressable>
            }
          >
            <Row
              applicant={applicant}
              selected={applicant === chosen}
              score={scores?.get(applicant.application.id)}
              onPress={() => onOpen(applicant)}
            />
          </ErrorBoundary>
        </div>
      )}
    </LongList>
  );
}
