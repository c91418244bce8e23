/*
 * Gathers the security settings in one sheet: the Google link, the phone, the password, the data
 * policy, a PDF export and account deletion. The profile visit supplies the account and a shared
 * busy and run, which are handed on so that the parts don't start work over one another. The sheet
 * itself holds the typed passwords and whether the deletion dialog is open. The dialog has its own
 * open state and is drawn next to the sheet rather than in it.
 */
import { Download, Info, ShieldCheck, Trash2 } from 'lucide-react';
import { useState } from 'react';
import { useAlert } from '@/components/core/alerts/AlertProvider';
import { Button } from '@/components/ui/Button';
import { IconTile } from '@/components/ui/IconTile';
import { PageSheet } from '@/components/ui/overlays/PageSheet';
import type { OverlayProps } from '@/components/ui/overlays/useOverlay';
import { Link } from '@/router';
import { failureText } from '@/services/logging/failureText';
import type { ProfileVisit } from '../profileVisit';
import { AccountDeletionModal } from './AccountDeletionModal';
import { GooglePart } from './GooglePart';
import { NO_PASSWORDS, PasswordPart } from './PasswordPart';
import { PhonePart } from './PhonePart';
import { SecurityPart } from './SecurityPart';

/**
 * Whether Google is linked is decided by the parent; the sheet passes the flag down and the report
 * of a new link back up.
 */
export type SecuritySheetProps = OverlayProps &
  ProfileVisit & { isGoogleLinked: boolean; onGoogleLinked: () => void };

/** Everything about signing in and about one's data. Keeps what was typed while it is closed. */
export default function SecuritySheet({
  open,
  onClose,
  account,
  isGoogleLinked,
  onGoogleLinked,
  ...work
}: SecuritySheetProps) {
  // Held here and not in PasswordPart, so the values don't depend on that part staying mounted.
  // PasswordPart empties them after a successful change and then calls onDone, which closes this
  // sheet.
  const [passwords, setPasswords] = useState(NO_PASSWORDS);
  // Opening the dialog leaves the sheet open behind it, so cancelling leads back to where one was.
  const [isDeletionOpen, setDeletionOpen] = useState(false);
  // The rest object work carries run to the export, and the same object is spread into the Google
  // and password parts.
  const exportPersonalData = useExport({ account, ...work });
  return (
    <>
      <PageSheet
        open={open}
        onClose={onClose}
        label="Güvenlik"
        head={
          <div className="flex items-center gap-3">
            <IconTile icon={ShieldCheck} />
            <h2 className="text-h3">Güvenlik</h2>
          </div>
        }
      >
        <div className="-mt-4 divide-y divide-line">
          <GooglePart isLinked={isGoogleLinked} onLinked={onGoogleLinked} {...work} />
          <PhonePart {...account} />
          <PasswordPart
            email={account.email}
            passwords={passwords}
            onChange={setPasswords}
            onDone={onClose}
            {...work}
          />
          <SecurityPart
            title="Veri Saklama Politikası"
            icon={Info}
            text={
              <>
                Kişisel verileriniz hesabınız açık olduğu sürece saklanır. Hesabınızı sildiğinizde profiliniz,
                başvurularınız, yüklediğiniz belgeler ve sohbet ekleriniz kalıcı olarak silinir. Ayrıntılar
                için{' '}
                <Link href="/gizlilik" className={LINK}>
                  Gizlilik Politikası
                </Link>
                'nı ve{' '}
                <Link href="/kvkk" className={LINK}>
                  KVKK Aydınlatma Metni
                </Link>
                'ni inceleyebilirsiniz.
              </>
            }
          />
          <SecurityPart
            title="Verilerimi İndir"
            icon={Download}
            tone="blue"
            text="KVKK kapsamında kişisel verilerinizi PDF formatında indirebilirsiniz."
          >
            <Button tone="soft" icon={Download} onClick={exportPersonalData}>
              Verilerimi İndir
            </Button>
          </SecurityPart>
          <SecurityPart
            title="Hesabı Kalıcı Olarak Sil"
            icon={Trash2}
            tone="danger"
            text="Hesabınızı sildiğinizde tüm verileriniz (profil, başvurular, belgeler) kalıcı olarak silinir ve bu işlem geri alınamaz."
          >
            <Button tone="danger" icon={Trash2} onClick={() => setDeletionOpen(true)}>
              Hesabımı ve Verilerimi Sil
            </Button>
          </SecurityPart>
        </div>
      </PageSheet>
      {/* Beside the sheet: within it, the page would not be dimmed again. */}
      <AccountDeletionModal open={isDeletionOpen} onClose={() => setDeletionOpen(false)} />
    </>
  );
}

/**
 * May stand below the component that uses it, because it is read when the sheet renders, by which
 * time the whole module has loaded.
 */
const LINK = 'font-medium text-ink underline underline-offset-2';

/**
 * Returns the click handler instead of running the export, since useAlert is a hook and has to be
 * called during render. The handler's name matches the service function it loads, but it adds run
 * and the messages around it.
 */
function useExport({ account, run }: Pick<ProfileVisit, 'account' | 'run'>) {
  const { showAlert } = useAlert();
  return () =>
    run(async () => {
      // Covers the loading of the module as well as the export, so either failure ends in the same
      // message. Nothing is thrown on to run.
      try {
        const { exportPersonalData } = await import('@/services/profile/exportPersonalData');
        await exportPersonalData(account);
        void showAlert({
          type: 'success',
          title: 'Rapor Hazır',
          message: 'Veri ihracı raporunuz başarıyla oluşturuldu.',
        });
      } catch (error) {
        void showAlert({
          type: 'error',
          title: 'PDF Oluşturulamadı',
          message: failureText(error, 'Verileriniz indirilirken bir sorun oluştu. Lütfen tekrar deneyin.'),
        });
      }
    });
}
