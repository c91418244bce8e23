/*
 * Keeps the papers that a company has picked and uploads them together. A file goes from
 * `field(name).onFiles` to `choose`, which has it read and stores either the paper or the reason
 * for its refusal under that name. `send` passes the stored papers on and empties both stores once
 * they have arrived. `stop` aborts the upload through the controller that `send` left in the ref.
 */
import { useRef, useState } from 'react';
import { useAlert } from '@/components/core/alerts/AlertProvider';
import { useBusy } from '@/components/core/useBusy';
import { tx } from '@/i18n/tx';
import { readCompanyPaper } from '@/services/company/companyPaper';
import type { CompanyPapers } from '@/services/company/registration';

type PaperName = keyof CompanyPapers;
type Papers = { [name in PaperName]?: CompanyPapers[name] };

/** What a company has chosen to prove that it exists, and how it is sent. */
export function useCompanyPapers(uid: string) {
  const { showAlert } = useAlert();
  const { busy, run } = useBusy();
  // A ref, because `stop` must reach the controller of the running upload and nothing on screen
  // depends on it.
  const sending = useRef<AbortController>(null);
  const [papers, setPapers] = useState<Papers>({});
  const [refusals, setRefusals] = useState<{ [name in PaperName]?: string }>({});
  const fail = (message: string) => showAlert({ type: 'error', title: tx('Hata'), message });

  const choose = async (name: PaperName, file: File) => {
    try {
      const paper = await readCompanyPaper(file);
      const refusal = 'refusal' in paper ? paper.refusal : undefined;
      // Written for an accepted file too: `undefined` then clears the refusal of an earlier try.
      setRefusals((others) => ({ ...others, [name]: refusal }));
      if (!('refusal' in paper)) setPapers((others) => ({ ...others, [name]: paper }));
    } catch {
      await fail(tx('Belge seçilemedi.'));
    }
  };

  const send = () =>
    run(async () => {
      // The activity certificate is optional and goes out as `null` when none was chosen.
      const { taxCertificate, activityCertificate = null } = papers;
      if (!taxCertificate) {
        const message = tx('Lütfen Vergi Levhasını yükleyin. Bu belge zorunludur.');
        return void showAlert({ type: 'error', title: tx('Eksik Belge'), message });
      }
      sending.current = new AbortController();
      const { signal } = sending.current;
      try {
        const { sendCompanyPapers } = await import('@/services/company/registration');
        await sendCompanyPapers(uid, { taxCertificate, activityCertificate }, signal);
      } catch {
        // An aborted upload was ended by `stop`, so no error is shown. After a failure the papers
        // stay chosen, and the user can send again.
        return signal.aborted ? undefined : void fail(tx('Belgeler yüklenirken bir sorun oluştu.'));
      }
      setPapers({});
      setRefusals({});
      void showAlert({
        type: 'success',
        title: tx('Başarılı'),
        message: tx('Belgeleriniz başarıyla yüklendi. Onay süreci başlamıştır.'),
      });
    });

  /** For the field of one paper. */
  const field = (name: PaperName) => ({
    file: papers[name]?.content as File | undefined,
    error: refusals[name] && <span role="alert">{refusals[name]}</span>,
    // Takes the first file; an empty selection does nothing.
    onFiles: ([file]: File[]) => void (file && choose(name, file)),
    disabled: busy,
  });
  /** No file may arrive after its account has gone. */
  const stop = () => sending.current?.abort();
  return { field, send, stop, isSending: busy, isReady: Boolean(papers.taxCertificate) };
}
