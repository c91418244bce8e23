/*
 * Shows a company account how its verification stands: still waiting, or returned with a note. The
 * status in the profile picks the view, and "Chosen" redirects to the company's own area. Without
 * a profile neither view nor the sign-out button is drawn, only the selector at the top.
 */
import { Clock, LogOut } from 'lucide-react';
import { DilSecici } from '@/components/core/DilSecici';
import { useBusy } from '@/components/core/useBusy';
import { useOwnProfile } from '@/components/core/useOwnProfile';
import { useSignOutToLogin } from '@/components/core/useSignOutToLogin';
import { Button } from '@/components/ui/Button';
import { BottleDrawing } from '@/components/ui/drawings/BottleDrawing';
import { tx } from '@/i18n/tx';
import { Redirect } from '@/router';
import type { Profile } from '@/services/account/accountDocument';

/** Where a company waits until it is let in; the live account document opens the way. */
export function CompanyVerificationScreen() {
  const profile = useOwnProfile();
  const signOut = useSignOutToLogin();
  // Signing out goes through `run`, so the button can show that it is under way.
  const { busy, run } = useBusy();
  return (
    <main className="flex min-h-full flex-col bg-canvas p-5 text-ink lg:p-8">
      {profile?.status === 'Chosen' && <Redirect href="/(company)" />}
      <div className="self-end">
        <DilSecici uid={profile?.uid} />
      </div>
      {profile && (
        <section className="m-auto flex max-w-[480px] flex-col items-center py-8 text-center">
          <BottleDrawing />
          {profile.status === 'Revision' ? <Returned {...profile} /> : <Waiting {...profile} />}
          <Button icon={LogOut} tone="plain" busy={busy} onClick={() => run(signOut)} className="mt-8">
            {tx('Çıkış Yap')}
          </Button>
        </section>
      )}
    </main>
  );
}

/**
 * Both views use the same two styles, so a change of status doesn't alter the look of the heading
 * and text.
 */
const TITLE = 'mt-6 text-balance font-extrabold text-h2';
const TEXT = 'mt-3 text-balance text-body text-ink-sub';

/**
 * Drawn for whatever status isn't "Revision", an absent one included. The paragraph about
 * documents needs at least one of the two fields filled; an account without either sees just the
 * heading and the note on how long it takes.
 */
const Waiting = ({ documentPath, documentUrl }: Profile) => (
  <>
    <h1 className={TITLE}>{tx('Onay Bekleniyor')}</h1>
    {Boolean(documentPath || documentUrl) && (
      <p className={TEXT}>
        {tx(
          'Belgeleriniz yönetici ekibimiz tarafından incelenmektedir. Şirket hesabınız "Seçilmiş" olarak onaylandığında uygulamaya tam erişim sağlayabileceksiniz.',
        )}
      </p>
    )}
    <p className="mt-6 flex items-center gap-3 rounded-2xl bg-accent-soft p-4 text-left text-accent-ink text-pretty text-sm">
      <Clock aria-hidden className="size-5 shrink-0" />
      {tx('İnceleme süreci genellikle 1-2 iş günü sürmektedir. Lütfen daha sonra tekrar deneyin.')}
    </p>
  </>
);

/**
 * The note is checked at run time: a missing, empty or non-text value leaves out the whole line,
 * so its label never stands alone.
 */
const Returned = ({ rejectionNote }: Profile) => (
  <>
    <h1 className={TITLE}>{tx('Belgeleriniz İade Edildi')}</h1>
    {typeof rejectionNote === 'string' && rejectionNote && (
      <p className={TEXT}>{tx('Yönetici Notu: {rejectionNote}', { rejectionNote })}</p>
    )}
  </>
);
