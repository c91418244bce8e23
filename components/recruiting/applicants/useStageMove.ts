import { useRef } from 'react';
import { useAlert } from '@/components/core/alerts/AlertProvider';
import { tx } from '@/i18n/tx';
import type { Applicant } from '@/services/applications/applicant';
import type { Application } from '@/services/applications/application';
import { moveAsCompany, moveToStage } from '@/services/applications/companyMoves';
import { MovedOn } from '@/services/applications/moveApplication';
import type { PipelineStageId } from '@/utils/applications/applicationStatus';

type Change = (id: string, changed: Partial<Application>) => void;

/**
 * Moves an applicant on the board at once, and back again when that can not be stored. Several quick steps are written
 * one after the other, so that the last one counts.
 */
export function useStageMove(change: Change, onMovedOn: () => void) {
  const { showAlert } = useAlert();
  const wanted = useRef(new Map<string, PipelineStageId>()).current;

  return async ({ application }: Applicant, stage: PipelineStageId) => {
    const { id } = application;
    const isWriting = wanted.has(id);
    wanted.set(id, stage);
    change(id, { pipelineStage: stage });
    if (isWriting) return;

    let stored = application.pipelineStage;
    try {
      for (let next = stage; next !== stored; next = wanted.get(id)!) {
        await moveAsCompany(application, moveToStage(next));
        stored = next;
      }
    } catch (error) {
      change(id, { pipelineStage: stored });
      void showAlert({ type: 'error', title: tx('Hata'), message: tx('Aşama güncellenemedi.') });
      if (error instanceof MovedOn) onMovedOn();
    } finally {
      wanted.delete(id);
    }
  };
}
