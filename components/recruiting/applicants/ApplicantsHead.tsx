import { Dialog } from '@base-ui/react/dialog';
import { Bot, Sparkles } from 'lucide-react';
import { Button } from '@/components/ui/Button';
import { CloseButton } from '@/components/ui/CloseButton';
import { tx } from '@/i18n/tx';
import type { JobPost } from '@/services/jobs/jobPost';

type ApplicantsHeadProps = {
  post: JobPost;
  /** How many have applied. */
  count: number;
  isScored: boolean;
  isScoring: boolean;
  onScore: () => void;
  onAsk: () => void;
};

/** Across the whole window. */
export function WideHead({ post, count, isScored, isScoring, onScore, onAsk }: ApplicantsHeadProps) {
  return (
    <header className="flex shrink-0 items-center gap-3 border-line border-b px-6 py-4">
      <div className="min-w-0 flex-1">
        <Dialog.Title className="truncate text-panel">{tx(post.title) || tx('Başvuranlar')}</Dialog.Title>
        <p className="mt-0.5 flex flex-wrap items-center gap-x-2 text-[13px]/5 text-ink-sub">
          {post.position && (
            <>
              {tx(post.position)}
              <Dot />
            </>
          )}
          {tx('{candidatesSayisi} başvuru', { candidatesSayisi: count })}
          {isScored && (
            <>
              <Dot />
              <span className="flex items-center gap-1 font-medium text-violet-700 dark:text-violet-300">
                <Sparkles aria-hidden className="size-3.5" />
                {tx('AI puanına göre sıralı')}
              </span>
            </>
          )}
        </p>
      </div>
      <Button tone="plain" icon={Bot} disabled={!count} onClick={onAsk}>
        {tx("Keldo'ya Sor")}
      </Button>
      <Button tone="accent" icon={Sparkles} disabled={!count} busy={isScoring} onClick={onScore}>
        {isScoring ? tx('Analiz ediliyor') : tx('Akıllı Sırala')}
      </Button>
      <i aria-hidden className="mx-1 h-6 w-px bg-line" />
      <Dialog.Close render={<CloseButton />} />
    </header>
  );
}

const Dot = () => <i aria-hidden className="size-1 rounded-full bg-ink-muted" />;
/** Over the list of narrow windows. */
export function NarrowHead({ post, count, isScored, isScoring, onScore, onAsk }: ApplicantsHeadProps) {
  return (
    <header className="space-y-3 px-4 pt-4">
      <div className="flex items-start gap-3">
        <div className="min-w-0 flex-1">
          <Dialog.Title className="text-h3">{tx('Başvuranlar')}</Dialog.Title>
          <p className="text-ink-sub text-sm">
            {tx('{title} • {candidatesSayisi} başvuru', { title: tx(post.title), candidatesSayisi: count })}
          </p>
        </div>
        <Dialog.Close render={<CloseButton />} />
      </div>
      <div className="grid grid-cols-2 gap-2">
        <Button tone="plain" icon={Bot} disabled={!count} onClick={onAsk}>
          {tx("Keldo'ya Sor")}
        </Button>
        <Button tone="soft" icon={Sparkles} disabled={!count} busy={isScoring} onClick={onScore}>
          {isScoring ? tx('Analiz...') : tx('Akıllı Sırala')}
        </Button>
      </div>
      {isScored && (
        <p className="flex w-fit items-center gap-1.5 rounded-full bg-violet-50 px-3 py-1 font-semibold text-caption text-violet-700 dark:bg-violet-500/15 dark:text-violet-300">
          <Sparkles aria-hidden className="size-3.5" />
          {tx('AI puanlamasına göre sıralandı')}
        </p>
      )}
    </header>
  );
}
