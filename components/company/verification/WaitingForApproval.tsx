/*
 * Draws a fixed card saying that approval is pending, with a way to sign out. `isStaff` picks the
 * text: staff read that their company's account is not approved, others that their papers are
 * being examined and how long that tends to take. The card watches nothing itself, so whatever
 * renders it has to replace it once the status changes.
 */
import { Clock } from 'lucide-react';
import { tx } from '@/i18n/tx';
import { SignOut } from './SignOut';

/** Staff wait for what their company has to settle. */
export function WaitingForApproval({ isStaff }: { isStaff: boolean }) {
  return (
    <div className="rise mx-auto max-w-[480px] rounded-[28px] bg-card p-6 text-center text-ink shadow-panel md:p-8">
      <span className="mx-auto grid size-21 place-items-center rounded-full bg-warn-soft text-warn">
        <Clock aria-hidden className="size-11" strokeWidth={1.5} />
      </span>
      <h1 className="mt-5 font-extrabold text-h2">{tx('Onay Bekleniyor')}</h1>
      <p className="mt-2 text-balance text-body text-ink-sub">
        {isStaff
          ? tx(
              'Şirketinizin hesabı şu anda onaylı değil. Onaylandığında şirket paneliniz kendiliğinden açılır.',
            )
          : tx(
              'Belgeleriniz yönetici ekibimiz tarafından incelenmektedir. Şirket hesabınız "Seçilmiş" olarak onaylandığında uygulamaya tam erişim sağlayabileceksiniz.',
            )}
      </p>
      {!isStaff && (
        <p className="mt-6 rounded-2xl bg-surface-hover px-5 py-4 font-medium text-[15px]/6">
          {tx('İnceleme süreci genellikle 1-2 iş günü sürmektedir. Lütfen daha sonra tekrar deneyin.')}
        </p>
      )}
      <SignOut />
    </div>
  );
}
