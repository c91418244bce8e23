import { useMemo } from 'react';
import { Board } from '@/components/ui/lists/Board';
import { tx } from '@/i18n/tx';
import type { Applicant } from '@/services/applications/applicant';
import { getEffectiveStage, PIPELINE_STAGES } from '@/utils/applications/applicationStatus';

type ApplicantsBoardProps = { applicants: readonly Applicant[]; onOpen: (id: string) => void };

export function ApplicantsBoard({ applicants, onOpen }: ApplicantsBoardProps) {
  const columns = useMemo(
    () =>
      PIPELINE_STAGES.map(({ label, ...stage }) => ({
        ...stage,
        title: tx(label),
        people: applicants
          .filter(({ application }) => getEffectiveStage(application) === stage.id)
          .map(({ application, account, name, position }) => ({
            id: application.id,
            name: name || tx('İsimsiz'),
            photoURL: account.photoURL,
            subtitle: tx(position),
          })),
      })),
    [applicants],
  );
  return (
    <Board
      label={tx('Pipeline')}
      columns={columns}
      empty={tx('Aday yok')}
      onOpen={onOpen}
      onMove={() => {}}
    />
  );
}
