/*
 * Warns that some entries of the account cannot be displayed and deletes them all together after a
 * confirmation. The number shown comes from the account as rendered, while the deletion works out
 * the remainder again from what is stored at that moment. With nothing to report it renders
 * nothing, so a parent can include it unconditionally.
 */
import { TriangleAlert } from 'lucide-react';
import { useAlert } from '@/components/core/alerts/AlertProvider';
import { useBusy } from '@/components/core/useBusy';
import { Button } from '@/components/ui/Button';
import { Notice } from '@/components/ui/Notice';
import type { Profile } from '@/services/account/accountDocument';
import { updateAccountNow } from '@/services/account/updateAccountNow';
import { unshownIn } from '@/services/profile/careerProfile';

/** Entries that an older program left broken have no row of their own to be removed by. */
export function UnshownEntries({ account }: { account: Profile }) {
  const { showAlert } = useAlert();
  const { busy, run } = useBusy();
  const { count } = unshownIn(account);
  if (count === 0) return null;
  const remove = async () => {
    const isSure = await showAlert({
      type: 'confirm',
      title: 'Kaydı Sil',
      message: `Gösterilemeyen ${count} kayıt silinecek. Emin misin?`,
      confirmText: 'Sil',
      cancelText: 'Vazgeç',
    });
    if (!isSure) return;
    // unshownIn runs on the stored account here, not on the prop, so that changes made since the
    // render are not written over with old data. The catch sits inside the task, so a failed write
    // ends in an alert.
    await run(() =>
      updateAccountNow(account.uid, (stored) => unshownIn(stored).without).catch(
        () => void showAlert({ type: 'error', title: 'Hata', message: 'Kayıt silinemedi.' }),
      ),
    );
  };
  return (
    <Notice icon={TriangleAlert} tone="warn" title={`Profilindeki ${count} kayıt gösterilemiyor`}>
      <p>Bozuk kaydedilmiş. Silip yeniden ekleyebilirsin.</p>
      <Button tone="plain" size="sm" busy={busy} onClick={remove} className="mt-2">
        Sil
      </Button>
    </Notice>
  );
}
