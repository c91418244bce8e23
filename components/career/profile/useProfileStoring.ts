import { useCallback, useEffect, useRef } from 'react';
import { useAlert } from '@/components/core/alerts/AlertProvider';
import { useBusy } from '@/components/core/useBusy';
import type { Profile } from '@/services/account/accountDocument';
import { saveCareerProfile } from '@/services/career/saveCareerProfile';
import { trackEvent } from '@/services/gamification/trackEvent';
import { type CareerForm, careerFormOf } from '@/services/profile/careerProfile';
import { storeProfileList } from '@/services/profile/storeProfileList';
import { cuzdanNoDuzelt } from '@/utils/documents/gemiadami';
import { changeFailure } from './changeFailure';
import type { CareerProfileState } from './useCareerProfile';
import { useNewEntries } from './useNewEntries';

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
  const takeNewEntries = useNewEntries();
  // `store` stays the same, or each letter would draw every card anew.
  const shown = useRef(form);
  useEffect(() => {
    shown.current = form;
  }, [form]);

  /** Shows the list at once and tells whether it could be stored; if not, the last one is back. */
  const store = useCallback(
    async <Field extends List>(
      field: Field,
      list: CareerForm[Field],
      failure = `${LISTS[field]} değişikliği kaydedilemedi. İnternet bağlantını kontrol edip tekrar dene.`,
    ): Promise<boolean> => {
      const known = { [field]: shown.current[field] };
      edit({ [field]: list });
      try {
        await storeProfileList(uid, { [field]: list }, known);
        return true;
      } catch {
        void showAlert({
          type: 'error',
          title: 'Kaydedilemedi',
          message: failure,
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
      const { lists, left, putBack } = takeNewEntries(form);
      const whole = { ...form, ...lists };
      // The wallet's number as it will come back.
      edit({ ...lists, walletNumber: cuzdanNoDuzelt(form.walletNumber) || account.cuzdanNo || '' });
      try {
        // Each change of the lists is stored by itself: only what is taken in now is new.
        const { skills, experience, languages, certificates } = form;
        const known = { ...careerFormOf(account), skills, experience, languages, certificates };
        await saveCareerProfile(uid, whole, known);
      } catch (error) {
        putBack();
        const message = changeFailure(error, FAILURES, 'Güncelleme başarısız');
        return void showAlert({ type: 'error', title: 'Hata', message });
      } finally {
        // The account may hold more of them by now.
        for (const field of Object.keys(lists) as List[]) release(field, whole[field]);
      }
      const { languages, skills } = whole;
      const saved = { ...account, languages, skills };
      const metadata = { description: 'Profil güncellendi' };
      void trackEvent(uid, { type: 'profile_update', metadata }, saved);
      const message = 'Kariyer profiliniz güncellendi.';
      void showAlert(
        left
          ? { type: 'warning', cancelText: null, title: 'Eksik Bilgi', message: `${message} ${left}` }
          : { type: 'success', title: 'Başarılı', message },
      );
    });

  return { isSaving: busy, save, store };
}
export type ProfileStoring = ReturnType<typeof useProfileStoring>;
export type StoreList = ProfileStoring['store'];
