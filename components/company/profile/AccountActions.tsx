/*
 * Offers the company two actions on its account: downloading its data as a report and signing out.
 * The export runs inside the run given by the parent, whose busy state blocks the download button.
 * Sign-out does not pass through run and stays pressable meanwhile.
 */
import { Download, LogOut } from 'lucide-react';
import { useAlert } from '@/components/core/alerts/AlertProvider';
import { useCompanyUid } from '@/components/core/CompanyScreen';
import { useAuthData } from '@/components/core/useAuth';
import type { Run } from '@/components/core/useBusy';
import { useAskedSignOut } from '@/components/core/useSignOutToLogin';
import { Button } from '@/components/ui/Button';
import { tx } from '@/i18n/tx';
import { failureText } from '@/services/logging/failureText';

/** Waits while the profile is saved, and the profile for it. */
export function AccountActions({ busy, run }: { busy: boolean; run: Run }) {
  const companyUid = useCompanyUid();
  const { userData } = useAuthData();
  const { showAlert } = useAlert();
  const leave = useAskedSignOut();

  const exportData = () =>
    run(async () => {
      // Without user data nothing is exported and no alert is shown.
      if (!userData) return;
      try {
        // Loaded at the press and inside the try, so that a failed download of the code ends in
        // the same alert as a failed export.
        const { exportCompanyData } = await import('@/services/company/profile/exportCompanyData');
        await exportCompanyData(userData, companyUid);
        void showAlert({
          type: 'success',
          title: tx('Rapor Hazır'),
          message: tx('Veri ihracı raporunuz başarıyla oluşturuldu.'),
        });
      } catch (error) {
        // The longer sentence is handed to failureText along with the error.
        void showAlert({
          type: 'error',
          title: tx('PDF Oluşturulamadı'),
          message: failureText(
            error,
            tx('Verileriniz indirilirken bir sorun oluştu. Lütfen tekrar deneyin.'),
          ),
        });
      }
    });

  return (
    <div className="flex flex-wrap gap-2 *:grow *:basis-2/5 lg:*:basis-full">
      <Button tone="plain" icon={Download} disabled={busy} onClick={exportData} className="px-3">
        {tx('Verilerimi İndir')}
      </Button>
      <Button tone="quiet" icon={LogOut} onClick={leave} className="px-3 text-danger!">
        {tx('Çıkış Yap')}
      </Button>
    </div>
  );
}
