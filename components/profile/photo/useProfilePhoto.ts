/*
 * Converts a picture to a small square WebP, then uploads it under the given uid while run marks
 * the screen as busy. Success and both kinds of failure end in an alert, so callers need not await
 * or catch.
 */
import { useAlert } from '@/components/core/alerts/AlertProvider';
import type { Run } from '@/components/core/useBusy';
import { failureText } from '@/services/logging/failureText';
import { toWebp } from '@/services/pictures/toWebp';

/** Stores a picture, small enough for lists, as the photo of the account. */
export function useProfilePhoto(uid: string, run: Run) {
  const { showAlert } = useAlert();
  const refuse = (reason: string) =>
    void showAlert({
      type: 'error',
      title: 'Hata',
      message: `Fotoğraf yüklenirken bir sorun oluştu: ${reason}`,
    });
  return async (picture: File) => {
    // Any conversion error becomes null and ends here, before run is called.
    const photo = await toWebp(picture, { maxWidth: 400, aspect: 1, quality: 0.7 }).catch(() => null);
    if (!photo) return refuse('Bu dosya açılamadı. Lütfen JPG veya PNG seçin.');
    await run(async () => {
      try {
        // Loaded on first use, within the try so that a failed load is reported too.
        const { uploadProfilePhoto } = await import('@/services/profile/profilePhoto');
        await uploadProfilePhoto(uid, photo);
        void showAlert({ type: 'success', title: 'Başarılı', message: 'Profil fotoğrafınız güncellendi.' });
      } catch (error) {
        refuse(failureText(error, 'Bilinmeyen hata'));
      }
    });
  };
}
