import { Check } from 'lucide-react';
import { useAuth } from '@/components/core/useAuth';
import { Button } from '@/components/ui/Button';
import { CheckBox } from '@/components/ui/CheckBox';
import { Spinner } from '@/components/ui/Spinner';
import { tx } from '@/i18n/tx';
import { Link } from '@/router';
import { isCompanyRole } from '@/services/account/accountDocument';
import type { JobPost } from '@/services/jobs/jobPost';
import type { useApplying } from './useApplying';

type ApplyBarProps = {
  job: JobPost;
  /** Of the visitor's own company. */
  isOwn: boolean;
  applying: ReturnType<typeof useApplying>;
};

/** What the visitor can do with a post; always in reach. */
export function ApplyBar({ job, isOwn, applying }: ApplyBarProps) {
  const { user, userData, loading } = useAuth();
  const { consent, setConsent, applied } = applying;
  const mayApply = userData && !isOwn;
  return (
    <footer className="shrink-0 border-line border-t bg-card px-5 pt-4 pb-[max(16px,env(safe-area-inset-bottom))] md:px-7">
      {mayApply && !applied && (
        <CheckBox checked={consent} onChange={setConsent} className="mb-3.5">
          {tx(
            'Profil bilgilerimin (CV, sertifikalar, belgeler dahil) bu şirketle paylaşılmasına izin veriyorum.',
          )}
        </CheckBox>
      )}
      {loading || (user && !userData) ? (
        <div className="grid h-14 place-items-center text-ink-sub">
          <Spinner label={tx('Yükleniyor...')} />
        </div>
      ) : isOwn ? (
        <Button
          size="lg"
          href={`/(company)/company-jobs?jobId=${encodeURIComponent(job.id)}`}
          className="w-full"
        >
          {tx('Başvuruları Görüntüle')}
        </Button>
      ) : userData ? (
        <ApplyButton {...applying} />
      ) : (
        <SignInChoice />
      )}
      <p className="mt-3 text-balance text-center text-[11px]/4 text-ink-sub">
        {tx(
          'Keldo hiçbir aşamada gemiadamından ücret veya komisyon almaz. Sizden iş bulma karşılığı ücret/komisyon isteyen olursa lütfen bize bildirin.',
        )}
      </p>
      {/* A company has no profile to make a CV from. */}
      {mayApply && !applied && !isCompanyRole(userData.role) && (
        <Link
          href={`/(app)/profile?cvForJob=${encodeURIComponent(job.id)}`}
          className="mt-1 grid h-9 place-items-center font-semibold text-blue-700 text-sm hover:underline dark:text-blue-400"
        >
          {tx('Bu ilana özel CV oluştur')}
        </Link>
      )}
    </footer>
  );
}

const ApplyButton = ({ consent, applied, busy, apply }: ApplyBarProps['applying']) =>
  applied ? (
    <Button size="lg" icon={Check} disabled className="w-full bg-emerald-700! text-white!">
      {tx('Başvuru İletildi')}
    </Button>
  ) : (
    <Button size="lg" busy={busy} disabled={!consent} onClick={apply} className="w-full">
      {tx('Hemen Başvur')}
    </Button>
  );

const SignInChoice = () => (
  <>
    <p className="mb-3 text-center text-ink-sub text-sm">
      🔒 {tx('Bu ilana başvurmak için giriş yapmanız gerekiyor.')}
    </p>
    <div className="grid grid-cols-2 gap-2.5">
      <Button size="lg" href="/login">
        {tx('Giriş Yap')}
      </Button>
      <Button size="lg" tone="plain" href="/register">
        {tx('Kayıt Ol')}
      </Button>
    </div>
  </>
);
