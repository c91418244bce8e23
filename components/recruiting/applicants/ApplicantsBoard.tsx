/*
 * Sorts the applicants into one column for each pipeline stage and passes presses and moves on to
 * the caller. The Board deals in ids and plain card data, so `cardOf` translates on the way in and
 * `find` on the way out. Nothing is moved here: a card changes column once `applicants` brings
 * another stage for it.
 */
import { useMemo } from 'react';
import { useIsDesktop } from '@/components/core/useBreakpoints';
import { Board } from '@/components/ui/lists/Board';
import { tx } from '@/i18n/tx';
import { type Applicant, isVerified } from '@/services/applications/applicant';
import {
  getEffectiveStage,
  PIPELINE_STAGES,
  type PipelineStageId,
} from '@/utils/applications/applicationStatus';
import { asamaAdi } from '@/utils/applications/asamaAdi';
import { isClosed } from '@/utils/applications/statusFacts';
import { Availability, AvailabilityBadge } from './Availability';
import { VerifiedMark } from './VerifiedMark';

type ApplicantsBoardProps = {
  applicants: readonly Applicant[];
  onOpen: (applicant: Applicant) => void;
  onMove: (applicant: Applicant, stage: PipelineStageId) => void;
};

/**
 * Availability is tested for being a boolean, since false is an answer too and gets its own note;
 * only an unknown value leaves the note out.
 */
const cardOf = ({ application, account, name, position }: Applicant, isWide: boolean) => ({
  id: application.id,
  name: name || tx('İsimsiz'),
  photoURL: account.photoURL,
  subtitle: tx(position),
  mark: <VerifiedMark account={account} />,
  note:
    typeof account.availableForWork === 'boolean' &&
    (isWide ? (
      <Availability account={account} ready={tx('Katılmaya hazır')} aboard={tx('Şu an gemide')} />
    ) : (
      <AvailabilityBadge isReady={account.availableForWork} />
    )),
  framed: isVerified(account),
  closed: isClosed(application.status),
});

/** Everybody in the column of the own stage, whatever the list is filtered by. */
export function ApplicantsBoard({ applicants, onOpen, onMove }: ApplicantsBoardProps) {
  const isWide = useIsDesktop();
  // The columns keep the order of PIPELINE_STAGES, and the people in each that of `applicants`. A
  // stage without people still gets its column.
  const columns = useMemo(
    () =>
      PIPELINE_STAGES.map(({ label, ...stage }) => ({
        ...stage,
        title: asamaAdi(label),
        people: applicants
          .filter(({ application }) => getEffectiveStage(application) === stage.id)
          .map((applicant) => cardOf(applicant, isWide)),
      })),
    [applicants, isWide],
  );
  // The `!` holds because the cards' ids are taken from this same list.
  const find = (id: string) => applicants.find(({ application }) => application.id === id)!;
  return (
    <Board
      label={tx('Pipeline')}
      columns={columns}
      empty={tx('Aday yok')}
      onOpen={(id) => onOpen(find(id))}
      onMove={(id, stage) => void onMove(find(id), stage as PipelineStageId)} // no step waits for the one before
    />
  );
}
