import { useCallback } from 'react';
import { useAlert } from '@/components/core/alerts/AlertProvider';
import { useBusy } from '@/components/core/useBusy';
import type { Profile } from '@/services/account/accountDocument';
import type { CareerForm } from '@/services/career/careerProfile';
import { saveCareerProfile } from '@/services/career/saveCareerProfile';
import { trackEvent } from '@/services/gamification/trackEvent';
import { storeProfileList } from '@/services/profile/storeProfileList';
import { cuzdanNoDuzelt } from '@/utils/documents/gemiadami';
import { changeFailure } from './changeFailure';
import type { CareerProfileState } from './useCareerProfile';

/** They are stored with every change, under the names that a failure calls them by. */
const LISTS = { skills: 'Beceri', experience: 'Deneyim', languages: 'Dil', certificates: 'Sertifika' };
type List = keyof typeof LISTS;

const FAILURES = {
  'permission-denied': 'Bu işlem için yetkiniz yok.',
  unavailable: 'Sunucuya bağlanılamıyor. İnternet bağlantınızı kontrol edin.',
  'not-found': 'Kullanıcı kaydınız bulunamadı.',
};

/** The ways from the form into the account. */
export function useProfileStoring(account: Profile, { form, edit, release }: CareerProfileState) {
  const { uid } = account;
  const { showAlert } = useAlert();
  const { busy, run } = useBusy();

  /** Shows the list at once and tells whether it could be stored; if not, the last one is back. */
  const store = useCallback(
    async <Field extends List>(field: Field, list: CareerForm[Field]): Promise<boolean> => {
      edit({ [field]: list });
      try {
        await storeProfileList(uid, { [field]: list });
        return true;
      } catch {
        void showAlert({
          type: 'error',
          title: 'Kaydedilemedi',
          message: `${LISTS[field]} değişikliği kaydedilemedi. İnternet bağlantını kontrol edip tekrar dene.`,
        });
        return false;
      } finally {
        release(field, list);
      }
    },
    [uid, edit, release, showAlert],
  );

  const save = () =>
    run(async () => {
      // As it will come back.
      edit({ walletNumber: cuzdanNoDuzelt(form.walletNumber) || account.cuzdanNo || '' });
      try {
        await saveCareerProfile(uid, form);
      } catch (error) {
        const message = changeFailure(error, FAILURES, 'Güncelleme başarısız');
        return void showAlert({ type: 'error', title: 'Hata', message });
      }
      const { languages, skills } = form;
      const saved = { ...account, languages, skills };
      const metadata = { description: 'Profil güncellendi' };
      void trackEvent(uid, { type: 'profile_update', metadata }, saved);
      void showAlert({ type: 'success', title: 'Başarılı', message: 'Kariyer profiliniz güncellendi.' });
    });

  return { isSaving: busy, save, store };
}
export type ProfileStoring = ReturnType<typeof useProfileStoring>;
export type StoreList = ProfileStoring['store'];
