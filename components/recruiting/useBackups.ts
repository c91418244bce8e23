/*
 * Holds the list of seafarers a company keeps as backups and switches an applicant on or off it. A
 * toggle writes the list first and then sets or clears the matching stamp on the application, so a
 * failed list write leaves the stamp alone.
 */
import { useAlert } from '@/components/core/alerts/AlertProvider';
import { useCompanyUid } from '@/components/core/CompanyScreen';
import { useBusy } from '@/components/core/useBusy';
import { useCompanyAccount } from '@/components/core/useCompanyIdentity';
import { tx } from '@/i18n/tx';
import type { Application } from '@/services/applications/application';
import { moveAsCompany, stampMoves } from '@/services/applications/companyMoves';
import { useLive } from '@/services/backend/useLive';
import { backupsSource, keepAsBackup } from '@/services/company/backups';
import { quietly } from '@/utils/quietly';

/**
 * One shared array, so that the empty result is the same object on each render.
 */
const NOBODY: readonly string[] = [];

/** Seafarers whom the company keeps for later, live, the latest last. */
export function useBackupList(): readonly string[] {
  const { backups } = useLive(backupsSource, useCompanyUid());
  const account = useCompanyAccount();
  // Falls back to the account's own list while the live source has no value; an empty live list
  // counts as a value and wins.
  return backups ?? account?.favoriteCandidates ?? NOBODY;
}

/** Keeps an applicant for later or no longer; the seafarer sees it on the application. */
export function useBackupToggle() {
  const companyUid = useCompanyUid();
  const { showAlert } = useAlert();
  const { run } = useBusy();
  const backups = useBackupList();

  const toggleBackupCandidate = (application: Application) =>
    run(async () => {
      const { candidateUid } = application;
      if (!candidateUid) return;
      // The state that is wanted, not the present one: an id missing from the list gives true, so
      // it is added and stamped `next_voyage_hold`; a listed one gives false and a null stamp.
      const isKept = !backups.includes(candidateUid);
      try {
        await keepAsBackup(companyUid, candidateUid, isKept);
      } catch {
        return void showAlert({
          type: 'error',
          title: tx('Hata'),
          message: tx('Yedek işleminde hata oluştu.'),
        });
      }
      const rows = stampMoves(isKept ? 'next_voyage_hold' : null);
      await moveAsCompany(application, rows).catch(quietly); // the list counts
      void showAlert({
        type: 'success',
        title: tx('Başarılı'),
        message: isKept
          ? tx('Aday yedeklere eklendi. ⭐ Adaya "Sıradaki sefer için tutuluyor" olarak görünecek.')
          : tx('Aday yedeklerden çıkarıldı.'),
      });
    });
  return { backups, toggleBackupCandidate };
}
