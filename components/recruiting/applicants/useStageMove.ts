import { useAlert } from '@/components/core/alerts/AlertProvider';
import { tx } from '@/i18n/tx';
import type { Applicant } from '@/services/applications/applicant';
import type { Application } from '@/services/applications/application';
import { moveAsCompany, moveToStage } from '@/services/applications/companyMoves';
import { MovedOn } from '@/services/applications/moveApplication';
import type { PipelineStageId } from '@/utils/applications/applicationStatus';

type Change = (id: string, changed: Partial<Application>) => void;

/** Moves an applicant on the board at once, and back again when that can not be stored. */
export function useStageMove(change: Change, onMovedOn: () => void) {
  const { showAlert } = useAlert();
  return async ({ application }: Applicant, pipelineStage: PipelineStageId) => {
    const { id } = application;
    change(id, { pipelineStage });
    try {
      await moveAsCompany(application, moveToStage(pipelineStage));
    } catch (error) {
      change(id, { pipelineStage: application.pipelineStage });
      void showAlert({ type: 'error', title: tx('Hata'), message: tx('Aşama güncellenemedi.') });
      if (error instanceof MovedOn) onMovedOn();
    }
  };
}
