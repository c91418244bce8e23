/*
 * Holds the state for opening an applicant's papers and hands out the actions together with the CV
 * window. A stored paper needs a link, fetched by candidate and key and opened when it arrives;
 * the CV only switches its window on. The caller has to render registryCv, or opening the CV shows
 * nothing. openSecureDocument sends no notice, so a caller that wants one calls tellOfDocument as
 * well.
 */
import { useState } from 'react';
import { useAlert } from '@/components/core/alerts/AlertProvider';
import { openPaper } from '@/components/core/openPaper';
import { useBusy } from '@/components/core/useBusy';
import { tx } from '@/i18n/tx';
import { useIsShown } from '@/router';
import type { AccountDocument } from '@/services/account/accountDocument';
import type { Application } from '@/services/applications/application';
import { getSecureDocumentUrl } from '@/services/documents/getSecureDocumentUrl';
import { DOCUMENT_UNLOCK_STATUSES } from '@/utils/applications/statusFacts';
import type { DocumentKey } from '@/utils/documents/documentEntry';
import { codeOf } from '@/utils/errorFields';
import { RegistryCvModal } from '../registryCv/RegistryCvModal';
import { useViewNotices } from './useViewNotices';

/** Opens an applicant's papers, one at a time. The CV is always open, the others once the seafarer has agreed to talk. */
export function usePaperAccess(application: Application, account: AccountDocument) {
  const { candidateUid, status } = application;
  const { showAlert } = useAlert();
  const isShown = useIsShown();
  const { notifyDocumentViewed } = useViewNotices();
  const { busy, run } = useBusy();
  // Keeps its last key after the fetch ends; the returned value is therefore read only while busy.
  const [opening, setOpening] = useState<DocumentKey>();
  const [isCvOpen, setCvOpen] = useState(false);

  const openSecureDocument = (key: DocumentKey) =>
    run(async () => {
      if (!candidateUid) return;
      setOpening(key);
      try {
        const link = await getSecureDocumentUrl(candidateUid, key);
        // An empty link joins the path of a failed call and ends in the general alert.
        if (!link) throw new Error('no file');
        // The user may have left the screen while the link was on its way; then nothing is opened,
        // and below no alert is shown.
        if (isShown()) openPaper(link);
      } catch (error) {
        if (!isShown()) return;
        // Only this code gets the text on missing rights. Anything else asks the user to try
        // again.
        const isRefused = codeOf(error) === 'functions/permission-denied';
        void showAlert({
          type: 'error',
          title: isRefused ? tx('Yetki Yok') : tx('Belge Açılamadı'),
          message: isRefused
            ? tx('Bu belgeyi görüntüleme yetkiniz yok.')
            : tx('Belgeye erişilemedi. Lütfen tekrar deneyin.'),
          confirmText: tx('Tamam'),
        });
      }
    });

  // An application without a status is treated as 'pending'.
  return {
    isUnlocked: DOCUMENT_UNLOCK_STATUSES.includes(status ?? 'pending'),
    /** Whose link is being fetched. */
    opening: busy ? opening : undefined,
    openSecureDocument,
    tellOfDocument: (name: string) => notifyDocumentViewed(application, name),
    // Sends its own notice each time, so callers must not add tellOfDocument for the CV.
    openRegistryCv: () => {
      if (!candidateUid) return;
      notifyDocumentViewed(application, 'Keldo Özgeçmişi');
      setCvOpen(true);
    },
    registryCv: <RegistryCvModal open={isCvOpen} onClose={() => setCvOpen(false)} user={account} />,
  };
}
export type PaperAccess = ReturnType<typeof usePaperAccess>;
