import { useAuthActions } from '@/components/core/useAuth';
import { useBusy } from '@/components/core/useBusy';
import { tx } from '@/i18n/tx';
import { useRouter } from '@/router';
import { duringLoginFlow } from '@/services/account/duringLoginFlow';
import { tellInBox } from '@/services/messageBox';

/** Ends a registration that was not finished: the account goes, and `goOn` leads on from there. */
export type CancelRegistration = (goOn?: () => void) => void;

/** `stop` ends what is still on its way for the account. */
export function useCancelRegistration(uid: string, stop: () => void) {
  const router = useRouter();
  const { signOut } = useAuthActions();
  const { busy, run } = useBusy();
  const cancel: CancelRegistration = (goOn = () => router.replace('/(auth)/login')) =>
    void run(async () => {
      stop();
      try {
        await duringLoginFlow(async () => {
          await remove(uid);
          await signOut();
          goOn();
        });
      } catch {
        tellInBox(tx('Hesap silinirken bir hata oluştu. Lütfen tekrar deneyin.'));
      }
    });
  return { isCancelling: busy, cancel };
}

async function remove(uid: string) {
  const { removeRegistration } = await import('@/services/company/registration');
  await removeRegistration(uid).catch(() =>
    tellInBox(
      tx(
        'Güvenlik nedeniyle hesabınız hemen silinemiyor. Lütfen çıkış yapıp tekrar giriş yapın, ardından iptal edin.',
      ),
    ),
  );
}
