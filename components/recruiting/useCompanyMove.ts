import { type AlertOptions, useAlert } from '@/components/core/alerts/AlertProvider';
import { useBusy } from '@/components/core/useBusy';
import { tx } from '@/i18n/tx';
import type { Application } from '@/services/applications/application';
import { moveAsCompany } from '@/services/applications/companyMoves';
import { type Move, MovedOn } from '@/services/applications/moveApplication';
import { failureText } from '@/services/logging/failureText';
import { confirmAction } from './confirmAction';

export type CompanyMove = {
  rows: readonly Move[];
  /** Asked first, where the move cannot be taken back. */
  question?: string;
  /** What the company is told afterwards. */
  done: Pick<AlertOptions, 'title' | 'message'>;
  /** Told when the application no longer stands where the move begins. */
  tooLate?: string;
  /** What is told of a failure, in place of its own message under "Hata". */
  failureOf?: (error: unknown) => Partial<Pick<AlertOptions, 'title' | 'message'>>;
};

/**
 * The company's moves on an application, one at a time: guard, question, write with the seafarer's notice, answer.
 * `onMoved` hears of the application as soon as it stands elsewhere, also by somebody else's hand: the list reads it
 * again and keeps it chosen.
 */
export function useCompanyMove(onMoved?: (application: Application) => void) {
  const { showAlert } = useAlert();
  const { busy, run } = useBusy();

  const move = (application: Application, { rows, question, done, tooLate, failureOf }: CompanyMove) => {
    const refuse = () =>
      void showAlert({
        type: 'warning',
        cancelText: null,
        title: tx('Geçersiz İşlem'),
        message: tooLate ?? tx('Bu başvurunun durumu bu arada değişti.'),
      });
    const make = async () => {
      try {
        await moveAsCompany(application, rows);
        void showAlert({ type: 'success', ...done });
      } catch (error) {
        if (!(error instanceof MovedOn))
          return void showAlert({
            type: 'error',
            title: tx('Hata'),
            message: failureText(error),
            ...failureOf?.(error),
          });
        refuse();
      }
      onMoved?.(application);
    };
    if (!rows.some(({ from }) => from(application))) return refuse();
    // The question too: a double press would ask it twice.
    void run(async () => (question ? confirmAction(question, make) : make()));
  };
  return { move, busy };
}
