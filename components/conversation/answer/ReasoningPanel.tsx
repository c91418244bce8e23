/*
 * Puts a model's thinking into a `FoldedPanel`, as plain text with its line breaks kept. `show` is
 * off by default, so a caller has to ask for it, and empty content draws nothing.
 */
import { Brain } from 'lucide-react';
import { memo } from 'react';
import { tx } from '@/i18n/tx';
import { FoldedPanel } from './FoldedPanel';

type ReasoningPanelProps = { content: string; show?: boolean };

/** What a model thought before it spoke. */
export const ReasoningPanel = memo(
  ({ content, show = false }: ReasoningPanelProps) =>
    content &&
    show && (
      <FoldedPanel
        icon={<Brain aria-hidden className="size-4 shrink-0 text-violet-700 dark:text-violet-300" />}
        title={tx('Düşünce süreci')}
      >
        <p className="wrap-break-word mx-3.5 select-text whitespace-pre-wrap border-line border-t py-3 text-[13px]/5 text-ink-sub italic">
          {content}
        </p>
      </FoldedPanel>
    ),
);
