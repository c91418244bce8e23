import { useState } from 'react';
import { useAlert } from '@/components/core/alerts/AlertProvider';
import { useBusy } from '@/components/core/useBusy';
import { useSavingCode } from '@/components/ui/onDemand';
import { tx } from '@/i18n/tx';
import type { AccountDocument } from '@/services/account/accountDocument';
import { type CompanyCard, companyCardOf } from '@/services/company/profile/companyCard';
import { failureText } from '@/services/logging/failureText';
import { pickFile } from '@/services/pickFile';
import { toWebp } from '@/services/pictures/toWebp';
import { changedFields } from '@/utils/changedFields';

export type CompanyProfile = ReturnType<typeof useCompanyCard>;

const loadSaving = () => import('@/services/company/profile/saveCompanyCard');

/** The company's profile, with what is being typed over it. */
export function useCompanyCard(companyUid: string, account: AccountDocument) {
  useSavingCode(loadSaving);
  const { showAlert } = useAlert();
  const { busy, run } = useBusy();
  /** None while the form is closed. `opening` tells one form from the next. */
  const [form, setForm] = useState<{ opening: symbol; typed: Partial<CompanyCard> }>();
  const [stored, setStored] = useState<{ over: AccountDocument; card: CompanyCard }>();
  // The live account brings what was stored a moment later.
  const known = stored?.over === account ? stored.card : companyCardOf(account);
  const card = { ...known, ...form?.typed };
  const change = (part: Partial<CompanyCard>) =>
    setForm((last) => ({ opening: last?.opening ?? Symbol(), typed: { ...last?.typed, ...part } }));

  const tellFailure = (error: unknown) =>
    void showAlert({ type: 'error', title: tx('Hata'), message: failureText(error) });

  const saveCompanyProfile = () =>
    run(async () => {
      try {
        const { saveCompanyCard } = await loadSaving();
        await saveCompanyCard(companyUid, changedFields<CompanyCard>(card, known));
        setStored({ over: account, card });
        setForm((last) => {
          if (!last || last.opening !== form?.opening) return last;
          // What was typed while the rest was on its way is still to be saved.
          const typed = changedFields(last.typed, card);
          return Object.keys(typed).length > 0 ? { ...last, typed } : undefined;
        });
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
      const { storeCompanyLogo } = await loadSaving();
      await storeCompanyLogo(companyUid, logo);
      void showAlert({ type: 'success', title: tx('Başarılı'), message: tx('Fotoğraf güncellendi.') });
    } catch (error) {
      tellFailure(error);
    }
  };

  return {
    card,
    /** Opens the form where it is closed. */
    change,
    isEditing: form !== undefined,
    edit: () => change({}),
    cancel: () => setForm(undefined),
    saveCompanyProfile,
    uploadCompanyLogo,
    busy,
    run,
  };
}
