import { useState } from 'react';
import { useAlert } from '@/components/core/alerts/AlertProvider';
import { useBusy } from '@/components/core/useBusy';
import { tx } from '@/i18n/tx';
import type { AccountDocument } from '@/services/account/accountDocument';
import { type CompanyCard, companyCardOf } from '@/services/company/profile/companyCard';
import { failureText } from '@/services/logging/failureText';
import { pickFile } from '@/services/pickFile';
import { toWebp } from '@/services/pictures/toWebp';

export type CompanyProfile = ReturnType<typeof useCompanyCard>;

/** The company's profile with what has been typed over it, also after the editing was left. */
export function useCompanyCard(companyUid: string, account: AccountDocument) {
  const { showAlert } = useAlert();
  const { busy, run } = useBusy();
  const [typed, setTyped] = useState<Partial<CompanyCard>>({});
  const [isEditing, setEditing] = useState(false);
  const card = { ...companyCardOf(account), ...typed };

  const tellFailure = (error: unknown) =>
    void showAlert({ type: 'error', title: tx('Hata'), message: failureText(error) });

  const saveCompanyProfile = () =>
    run(async () => {
      try {
        const { saveCompanyCard } = await import('@/services/company/profile/saveCompanyCard');
        await saveCompanyCard(companyUid, card);
        setEditing(false);
        setTyped({});
        void showAlert({ type: 'success', title: tx('Başarılı'), message: tx('Profil güncellendi ✅') });
      } catch (error) {
        tellFailure(error);
      }
    });

  const uploadCompanyLogo = async () => {
    const picture = await pickFile('image/*');
    if (!picture) return;
    try {
      // Whole, not cut to a square: a logo may be wide.
      const logo = await toWebp(picture, { maxWidth: 400, quality: 0.7 });
      const { storeCompanyLogo } = await import('@/services/company/profile/saveCompanyCard');
      await storeCompanyLogo(companyUid, logo);
      void showAlert({ type: 'success', title: tx('Başarılı'), message: tx('Fotoğraf güncellendi.') });
    } catch (error) {
      tellFailure(error);
    }
  };

  return {
    card,
    change: (part: Partial<CompanyCard>) => setTyped((last) => ({ ...last, ...part })),
    /** Into the form, to be looked at and saved. */
    takeOver: (part: Partial<CompanyCard>) => {
      setTyped((last) => ({ ...last, ...part }));
      setEditing(true);
    },
    isEditing,
    setEditing,
    saveCompanyProfile,
    uploadCompanyLogo,
    busy,
    run,
  };
}
