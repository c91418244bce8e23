/*
 * Draws the top of the applicants dialog in two layouts: a single bar for wide windows, and for
 * narrow ones a title bar plus a separate block of actions that the caller can place inside the
 * scrolling list. The parts take their data from one set of props, hold no state and hand each
 * press back through a callback. The two title bars use Dialog.Title and Dialog.Close, so they
 * have to be rendered inside a Base UI dialog.
 */
import { Dialog } from '@base-ui/react/dialog';
import { Bot, Sparkles } from 'lucide-react';
import { Badge } from '@/components/ui/Badge';
import { Button } from '@/components/ui/Button';
import { CloseButton } from '@/components/ui/CloseButton';
import { tx } from '@/i18n/tx';
import type { JobPost } from '@/services/jobs/jobPost';

type ApplicantsHeadProps = {
  post: JobPost;
  /** How many have applied; undefined while nobody knows. */
  count?: number;
  /**
   * Only adds the note that the list is sorted by score. The score button does not look at it, so
   * scoring can be asked for again.
   */
  isScored: boolean;
  /**
   * Marks the score button as busy and swaps its label for the progress text.
   */
  isScoring: boolean;
  onScore: () => void;
  /** Left out for staff who may not use the assistant. */
  onAsk?: () => void;
};

/** Across the whole window. */
export function WideHead({ post, count, isScored, isScoring, onScore, onAsk }: ApplicantsHeadProps) {
  // Both buttons test `!count`, so they are disabled while the number is unknown and also when it
  // is 0. The count text tests for undefined instead, so a known 0 is still written out. The dot
  // before it depends on the position, because otherwise the line would begin with a separator.
  return (
    <header className="flex shrink-0 items-center gap-3 border-line border-b px-6 py-4">
      <div className="min-w-0 flex-1">
        <Dialog.Title className="truncate text-panel">{tx(post.title) || tx('Başvuranlar')}</Dialog.Title>
        <p className="mt-0.5 flex flex-wrap items-center gap-x-2 text-[13px]/5 text-ink-sub">
          {tx(post.position)}
          {count !== undefined && (
            <>
              {post.position && <Dot />}
              {tx('{candidatesSayisi} başvuru', { candidatesSayisi: count })}
            </>
          )}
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
      {onAsk && (
        <Button tone="plain" icon={Bot} disabled={!count} onClick={onAsk}>
          {tx("Keldo'ya Sor")}
        </Button>
      )}
      <Button tone="accent" icon={Sparkles} disabled={!count} busy={isScoring} onClick={onScore}>
        {isScoring ? tx('Analiz ediliyor') : tx('Akıllı Sırala')}
      </Button>
      <i aria-hidden className="mx-1 h-6 w-px bg-line" />
      <Dialog.Close render={<CloseButton />} />
    </header>
  );
}

/**
 * Purely visual, hence hidden from screen readers. WideHead above can use this const because it is
 * read only on rendering, after the module has been evaluated.
 */
const Dot = () => <i aria-hidden className="size-1 rounded-full bg-ink-muted" />;
/** Stays over the list of narrow windows. */
export const NarrowHead = ({ post, count }: Pick<ApplicantsHeadProps, 'post' | 'count'>) => (
  <header className="flex items-start gap-3 border-line border-b px-5 pt-4 pb-3">
    <div className="min-w-0 flex-1">
      <Dialog.Title className="text-h3">{tx('Başvuranlar')}</Dialog.Title>
      <p className="text-ink-sub text-sm">
        {count === undefined
          ? tx(post.title)
          : tx('{title} • {candidatesSayisi} başvuru', { title: tx(post.title), candidatesSayisi: count })}
      </p>
    </div>
    <Dialog.Close render={<CloseButton />} />
  </header>
);

/** Scrolls away with the list: a phone has no room for it. */
export const NarrowActions = ({ count, isScored, isScoring, onScore, onAsk }: ApplicantsHeadProps) => (
  <div className={`grid gap-2 px-5 pt-4 ${onAsk ? 'grid-cols-2' : ''}`}>
    {onAsk && (
      <Button tone="plain" icon={Bot} disabled={!count} onClick={onAsk}>
        {tx("Keldo'ya Sor")}
      </Button>
    )}
    <Button tone="soft" icon={Sparkles} disabled={!count} busy={isScoring} onClick={onScore}>
      {isScoring ? tx('Analiz...') : tx('Akıllı Sırala')}
    </Button>
    {isScored && (
      <Badge tone="violet" icon={Sparkles} className="col-span-full justify-self-start">
        {tx('AI puanlamasına göre sıralandı')}
      </Badge>
    )}
  </div>
);
