/*
 * Shows whether a Google account is linked and, if not, offers a button to link one. The click
 * runs through the shared run, and the shared busy flag disables the button, so work started
 * elsewhere in the sheet blocks it too. The outcome comes back through the two callbacks given to
 * useGoogleLink, not through the promise.
 */
import { Check } from 'lucide-react';
import { GoogleLogo } from '@/components/account/signIn/GoogleLogo';
import { useGoogleLink } from '@/components/account/useGoogleLink';
import { useAlert } from '@/components/core/alerts/AlertProvider';
import { Badge } from '@/components/ui/Badge';
import { Button } from '@/components/ui/Button';
import { Spinner } from '@/components/ui/Spinner';
import type { ProfileVisit } from '../profileVisit';
import { SecurityPart } from './SecurityPart';

type GooglePartProps = Pick<ProfileVisit, 'busy' | 'run'> & { isLinked: boolean; onLinked: () => void };

export function GooglePart({ isLinked, onLinked, busy, run }: GooglePartProps) {
  const { showAlert } = useAlert();
  const { linkGoogle } = useGoogleLink({
    onSuccess: () => {
      // Tells the parent first, without waiting for the message to be dismissed. The parent owns
      // isLinked, so the badge changes once it passes the new value down.
      onLinked();
      void showAlert({ type: 'success', title: 'Başarılı', message: 'Google hesabınız başarıyla bağlandı.' });
    },
    onError: (message) => void showAlert({ type: 'error', title: 'Hata', message }),
  });
  return (
    <SecurityPart
      title="Google Hesabı"
      sign={
        <span className={`font-extrabold text-[19px]/none ${isLinked ? 'text-ok' : 'text-ink-sub'}`}>G</span>
      }
      state={
        isLinked ? (
          <Badge tone="ok" icon={Check}>
            Bağlı
          </Badge>
        ) : (
          <Badge>Bağlı Değil</Badge>
        )
      }
    >
      {!isLinked && (
        <Button
          tone="plain"
          disabled={busy}
          onClick={() => run(async () => void (await linkGoogle()))}
          className="min-h-12 w-full"
        >
          {busy ? <Spinner /> : <GoogleLogo />}
          Google Hesabını Bağla
        </Button>
      )}
    </SecurityPart>
  );
}
