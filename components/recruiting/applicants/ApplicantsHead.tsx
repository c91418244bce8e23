import { Dialog } from '@base-ui/react/dialog';
import { CloseButton } from '@/components/ui/CloseButton';
import { tx } from '@/i18n/tx';
import type { JobPost } from '@/services/jobs/jobPost';

type ApplicantsHeadProps = {
  post: JobPost;
  count: number;
  /** Narrow windows show one applicant in its place. */
  isCovered: boolean;
};

export const ApplicantsHead = ({ post, count, isCovered }: ApplicantsHeadProps) => (
  <header
    className={`flex shrink-0 items-center gap-3 border-line border-b px-4 py-3 lg:px-6 lg:py-4 ${isCovered ? 'max-lg:hidden' : ''}`}
  >
    <div className="min-w-0 flex-1">
      <Dialog.Title className="text-panel">{tx(post.title) || tx('Başvuranlar')}</Dialog.Title>
      <p className="mt-0.5 font-normal text-ink-sub text-section">
        {tx('{candidatesSayisi} başvuru', { candidatesSayisi: count })}
      </p>
    </div>
    <Dialog.Close render={<CloseButton />} />
  </header>
);
