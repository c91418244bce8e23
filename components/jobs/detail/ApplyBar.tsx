import { useAuth } from '@/components/core/useAuth';
import { Button } from '@/components/ui/Button';
import { onDemand } from '@/components/ui/onDemand';
import { Spinner } from '@/components/ui/Spinner';
import { tx } from '@/i18n/tx';
import type { JobPost } from '@/services/jobs/jobPost';
import type { ApplyFormProps } from './ApplyForm';

/** Brings the document client along, which a guest can do without. */
const ApplyForm = onDemand<ApplyFormProps>(async () => ({
  default: (await import('./ApplyForm')).ApplyForm,
}));

type ApplyBarProps = {
  job: JobPost;
  /** Of the visitor's own company. */
  isOwn: boolean;
  onSent: () => void;
};

/** What the visitor can do with a post; always in reach. */
export function ApplyBar({ job, isOwn, onSent }: ApplyBarProps) {
  const { user, userData, loading } = useAuth();
  const isKnown = !loading && (!user || userData);
  return (
    // With a consent to give, a wide card has it beside the button: more of the post stays in sight.
    <footer className="group/bar flex shrink-0 flex-col border-line border-t bg-card px-5 pt-4 pb-[max(16px,env(safe-area-inset-bottom))] md:has-[input]:grid md:has-[input]:grid-cols-[minmax(0,1fr)_auto] md:has-[input]:items-center md:gap-x-8 md:px-7">
      {isKnown && !userData ? (
        <SignInChoice />
      ) : isKnown && isOwn ? (
        <Button
          size="lg"
          href={`/(company)/company-jobs?jobId=${encodeURIComponent(job.id)}`}
          className="w-full"
        >
          {tx('Başvuruları Görüntüle')}
        </Button>
      ) : (
        <>
          {isKnown && userData && <ApplyForm job={job} seafarer={userData} onSent={onSent} />}
          {/* Until the form shows. */}
          <div className="grid h-22 not-first:hidden place-items-center text-ink-sub">
            <Spinner label={tx('Yükleniyor...')} />
          </div>
        </>
      )}
      <p className="mt-3 text-balance text-center text-[11px]/4 text-ink-sub md:group-has-[input]/bar:text-left">
        {tx(
          'Keldo hiçbir aşamada gemiadamından ücret veya komisyon almaz. Sizden iş bulma karşılığı ücret/komisyon isteyen olursa lütfen bize bildirin.',
        )}
      </p>
    </footer>
  );
}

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
