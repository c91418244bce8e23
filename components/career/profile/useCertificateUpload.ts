/*
 * Picks a PDF or image, uploads it and puts the resulting address into the draft of the
 * certificate being added. useNewCertificate here is the draft hook from useNewEntries, not the
 * hook of the same name in useNewCertificate.ts.
 */
import { useAlert } from '@/components/core/alerts/AlertProvider';
import { useBusy } from '@/components/core/useBusy';
import type { Profile } from '@/services/account/accountDocument';
import { uploadCertificate } from '@/services/career/uploadCertificate';
import { pickFile } from '@/services/pickFile';
import { useNewCertificate } from './useNewEntries';

/** The file of a certificate that is being added; it goes on while the other tab is in front. */
export function useCertificateUpload({ uid }: Profile) {
  const { showAlert } = useAlert();
  const { busy: isUploading, run } = useBusy();
  const { change } = useNewCertificate();

  const upload = async () => {
    const file = await pickFile('application/pdf,image/*');
    // Without a chosen file nothing starts, and the draft stays as it is.
    if (!file) return;
    await run(async () => {
      try {
        // The draft is changed only once the upload has succeeded, so a failed one leaves any
        // earlier address in place.
        change({ url: await uploadCertificate(uid, file) });
        void showAlert({ type: 'success', title: 'Başarılı', message: 'Belge yüklendi.' });
      } catch {
        void showAlert({ type: 'error', title: 'Hata', message: 'Dosya yüklenemedi.' });
      }
    });
  };
  return { isUploading, upload };
}
export type CertificateUpload = ReturnType<typeof useCertificateUpload>;
