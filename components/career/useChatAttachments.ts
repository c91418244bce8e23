/*
 * Gathers pictures, documents and camera access for the next question and sends them along with
 * it. Picked files pass through `attach`, which admits them and starts their upload through
 * `usePendingFiles`. `sendWith` then waits for no one: it refuses while an upload is running or
 * has failed, and otherwise hands the text and the stored files to the `send` it is given. The
 * uploads need a signed-in user, so `attach` does nothing for a guest.
 */
import { usePendingFiles } from '@/components/conversation/composer/usePendingFiles';
import { useAlert } from '@/components/core/alerts/AlertProvider';
import { useOpenedCamera } from '@/components/core/camera/useOpenedCamera';
import { useAuthUser } from '@/components/core/useAuth';
import { isCameraRefused } from '@/services/camera/openCamera';
import { admitFiles, encloseFiles } from '@/services/career/attachments';
import type { Enclosure } from '@/services/career/getGeminiResponse';
import { pickFiles } from '@/services/pickFile';

/**
 * `join()` without an argument puts commas between the types, the form in which a file input
 * accepts them.
 */
const DOCUMENTS = [
  'application/pdf',
  'application/vnd.ms-powerpoint',
  'application/vnd.openxmlformats-officedocument.presentationml.presentation',
  'application/vnd.openxmlformats-officedocument.wordprocessingml.document',
  'application/msword',
  'text/plain',
].join();

/** Some systems do not know what kind of file it is. */
const withType = (type: string) => (file: File) => (file.type ? file : new File([file], file.name, { type }));

type Send = (text: string, files: Pick<Enclosure, 'images' | 'files'>) => Promise<boolean>;

/** Files for the next question to the mentor: they are uploaded while it is written. */
export function useChatAttachments() {
  const { showAlert } = useAlert();
  const uid = useAuthUser()?.uid;
  const camera = useOpenedCamera('environment', 1920);
  // The upload code is fetched when a file first needs it. `uid!` rests on the check in `attach`,
  // which adds nothing without a uid.
  const { files, add, retry, remove, clear, putBack } = usePendingFiles(async (file, onProgress) =>
    (await import('@/services/career/uploadAttachment')).uploadAttachment(uid!, file, onProgress),
  );

  const attach = (chosen: readonly File[]) => {
    if (!uid || chosen.length === 0) return;
    // The files already waiting are passed too, so that the new ones are judged together with
    // them. A notice does not stop the files that were taken.
    const { taken, notice } = admitFiles(
      files.map(({ file }) => file),
      chosen,
    );
    if (notice) void showAlert(notice);
    void add(taken);
  };

  return {
    files,
    attach,
    retry,
    remove,
    clear,
    pickImages: async () => attach((await pickFiles('image/*')).map(withType('image/jpeg'))),
    pickDocuments: async () => attach((await pickFiles(DOCUMENTS)).map(withType('application/pdf'))),
    /** What `CameraWindow` shows; nothing while it is closed. */
    camera: camera.stream,
    async openCamera() {
      try {
        await camera.open();
      } catch (error) {
        void showAlert(
          isCameraRefused(error)
            ? { type: 'info', title: 'İzin Gerekli', message: 'Kameraya erişmek için izin vermelisiniz.' }
            : { title: 'Hata', message: 'Kamera açılamadı.', type: 'error' },
        );
      }
    },
    closeCamera: camera.close,

    /** Sends a question with its files; false when both still belong to the seafarer. */
    async sendWith(text: string, send: Send): Promise<boolean> {
      // This comes before the check for failures: with one file still uploading and another
      // failed, the seafarer is asked to wait first.
      if (files.some(({ status }) => status === 'uploading')) {
        void showAlert({
          type: 'info',
          title: 'Bekle',
          message: 'Dosyalar hâlâ yükleniyor, birkaç saniye sonra tekrar dene.',
        });
        return false;
      }
      if (files.some(({ status }) => status === 'error')) {
        const message = 'Dosya yüklenemedi. Lütfen tekrar deneyin.';
        void showAlert({ type: 'error', title: 'Hata', message });
        return false;
      }
      // Drops entries without `stored`, which also tells the type checker that it is there in the
      // rest.
      const ready = files.flatMap(({ file, stored }) => (stored ? { file, stored } : []));
      const { question, enclosure } = encloseFiles(text, ready);
      // The composer is emptied before the answer to `send` is known. `files` is still the list of
      // this render, so a refused question can put the same entries back after `clear`.
      clear();
      const isTaken = await send(question, enclosure);
      if (!isTaken && ready.length > 0) putBack(files);
      return isTaken;
    },
  };
}
