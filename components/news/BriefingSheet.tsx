/*
 * Shows a briefing as markdown in a sheet with a title and a close button, while the parent owns
 * both the open state and the briefing.
 */
import { Sparkles } from 'lucide-react';
import { MarkdownView } from '@/components/conversation/markdown/MarkdownView';
import { Button } from '@/components/ui/Button';
import { Sheet } from '@/components/ui/overlays/Sheet';
import type { OverlayProps } from '@/components/ui/overlays/useOverlay';
import type { Briefing } from '@/services/news/dailyBriefing';

/**
 * Null is allowed, so the sheet can stay mounted, closed, before there is a briefing.
 */
export type BriefingSheetProps = OverlayProps & { briefing: Briefing | null };

/**
 * Without a briefing, or with an empty title, the heading falls back to its fixed words, since ||
 * also catches ''. The text uses ??, as it only has to turn a missing briefing into an empty
 * string.
 */
export const BriefingSheet = ({ open, onClose, briefing }: BriefingSheetProps) => (
  <Sheet
    open={open}
    onClose={onClose}
    insist
    height="max-h-[82%]"
    title={
      <>
        <span className="mb-1.5 flex w-fit items-center gap-1.5 rounded-full bg-violet-100 px-2.5 py-1 font-bold text-[11px]/4 text-violet-700 tracking-[.04em] dark:bg-violet-500/15 dark:text-violet-300">
          <Sparkles aria-hidden className="size-3.5" />
          YAPAY ZEKA
        </span>
        <span className="wrap-break-word block text-balance">{briefing?.title || 'Bugünün Özeti'}</span>
      </>
    }
    footer={
      <Button tone="plain" size="lg" className="w-full" onClick={onClose}>
        Kapat
      </Button>
    }
  >
    {/* biome-ignore lint/a11y/noNoninteractiveTabindex: without it no key scrolls */}
    <article tabIndex={0} aria-label="Günün özeti">
      <MarkdownView text={briefing?.briefing ?? ''} className="[--quote:var(--color-violet-500)]" />
    </article>
  </Sheet>
);
