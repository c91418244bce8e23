import { useEffect, useEffectEvent } from 'react';
import { useAlert } from '@/components/core/alerts/AlertProvider';
import { tx } from '@/i18n/tx';
import { useRouter } from '@/router';
import { askInBox } from '@/services/messageBox';
import { guardPage } from './guardPage';
import type { CancelRegistration } from './useCancelRegistration';

const question = () =>
  tx(
    'Kayıt işlemini tamamlamadan sayfadan ayrılırsanız şirket hesabınız silinecektir. Ayrılmak istediğinize emin misiniz?',
  );

/** While a registration is unfinished, whoever leaves its screen is asked first, and leaves without the account. */
export function useLeaveGuards(
  uid: string,
  isUnfinished: boolean,
  /** Papers are on their way, or another tab has the same registration open. */
  goesOn: boolean,
  cancel: CancelRegistration,
) {
  const router = useRouter();
  const { showAlert } = useAlert();
  const goesOnNow = useEffectEvent(() => goesOn);
  const onBack = useEffectEvent(() => {
    if (askInBox(question())) cancel();
  });
  const onWayOut = useEffectEvent(async (goOn: () => void) => {
    const isLeaving = await showAlert({
      type: 'warning',
      title: tx('Uyarı'),
      message: question(),
      cancelText: tx('Vazgeç'),
      confirmText: tx('Ayrıl ve Hesabı Sil'),
    });
    if (isLeaving) cancel(goOn);
  });

  useEffect(() => {
    if (!isUnfinished) return;
    const ends = [
      router.cover(() => onBack()),
      router.holdScreen((goOn) => void onWayOut(goOn)),
      guardPage(uid, () => goesOnNow()),
    ];
    return () => {
      for (const end of ends) end?.();
    };
  }, [uid, isUnfinished, router]);
}
