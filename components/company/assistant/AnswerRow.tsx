/*
 * Draws one answer of the assistant, from the wait for its first word to the finished text with
 * sources and cards. Crew cards take the place of the whole row. Otherwise a message still without
 * text shows the progress, and later the looked-up tools, the text, the sources and a button to
 * the job form appear as far as the message has them. The fields of the message choose the stage;
 * the component keeps none itself.
 */
import { Plus, Sparkles } from 'lucide-react';
import { memo } from 'react';
import { TypingDots } from '@/components/conversation/bubble/TypingDots';
import { StreamingMarkdown } from '@/components/conversation/markdown/StreamingMarkdown';
import { OutsideLink } from '@/components/conversation/OutsideLink';
import { useIsPermitted } from '@/components/core/useIsPermitted';
import { Button } from '@/components/ui/Button';
import { IconTile } from '@/components/ui/IconTile';
import { LoadFailed } from '@/components/ui/lists/LoadFailed';
import { onDemand } from '@/components/ui/onDemand';
import { tx } from '@/i18n/tx';
import type { AnswerSource } from '@/services/assistants/chatStreamNode';
import {
  jobFormAddress,
  opensJobForm,
  type Said,
  type ToolUse,
} from '@/services/staffAssistant/assistantMessage';
import type { ActionCardProps } from '../cards/cardProps';
import { ToolProgressIndicator } from './ToolProgressIndicator';
import type { StaffAssistant } from './useStaffAssistant';

/**
 * The dynamic import keeps the cards out of this module's own code, so answers of plain text don't
 * depend on them.
 */
const ActionCard = onDemand<ActionCardProps>(() => import('../cards/ActionCard'), <LoadFailed />);

type AnswerRowProps = { message: Said; assistant: StaffAssistant };

/** Settled paragraphs and the one being written look alike, so that nothing jumps between them. */
const WORDS =
  'pt-1 [&_.md-root]:font-normal! [&_.md-root]:text-[16px]/[1.6]! [&_p]:font-normal [&_p]:text-[16px]/[1.6] lg:[&_.md-root]:text-[15px]/[1.6]! lg:[&_p]:text-[15px]/[1.6]';

/**
 * The type alone is not enough, its data must be there too: "job_cards" with an empty list gives
 * false, and the row is drawn as plain text.
 */
export const hasCards = ({ type, actionData, jobCards, crewCards }: Said) =>
  (type === 'action_card' && actionData !== undefined) ||
  (type === 'job_cards' && Boolean(jobCards?.length)) ||
  (type === 'crew_cards' && Boolean(crewCards?.length));

/** The assistant writes on the page itself, without a bubble; its cards take the whole width on phones. */
export const AnswerRow = memo(({ message, assistant }: AnswerRowProps) => {
  const { text, isStreaming, progress, sources = [] } = message;
  // Asked before the early returns below, because hooks must be called in the same order on each
  // render.
  const mayPost = useIsPermitted('jobs');
  // Holds either the element or false, which React draws as nothing, so it serves as condition and
  // as content.
  const cards = hasCards(message) && <ActionCard message={message} assistant={assistant} />;
  // Stands before the check for streaming, so crew cards appear even while the text is empty.
  // Text, tools and sources of such a message are not drawn.
  if (cards && message.type === 'crew_cards') return cards;
  // Ends with the first word, or with the stream if no word came.
  if (isStreaming && !text) return <Working progress={progress} />;
  // `LookedUp` stays in the tree after the stream has ended and is only told that it is over;
  // removed at once, it could not fold away. Cards that reach this point are job or action cards,
  // placed below the text.
  return (
    <>
      {progress && progress.completedTools.length > 0 && (
        <LookedUp isOver={!isStreaming} tools={progress.completedTools} />
      )}
      <div className="grid grid-cols-[36px_minmax(0,1fr)] gap-x-3">
        <IconTile icon={Sparkles} tone="violet" size="sm" />
        <div className="min-w-0">
          <div className={WORDS}>
            <StreamingMarkdown text={text} isStreaming={isStreaming} />
          </div>
          {sources.length > 0 && <Sources sources={sources} />}
          {opensJobForm(message) && mayPost && (
            <Button
              tone="plain"
              size="sm"
              icon={Plus}
              href={jobFormAddress(message.actionData!)}
              className="mt-2.5"
            >
              {tx('Yeni İlan Oluştur')}
            </Button>
          )}
        </div>
        {cards && <div className="col-span-full mt-3 sm:col-span-1 sm:col-start-2">{cards}</div>}
      </div>
    </>
  );
});

/** Before the first word. */
const Working = ({ progress }: Pick<Said, 'progress'>) =>
  progress && (progress.activeTool || progress.completedTools.length > 0) ? (
    <ToolProgressIndicator {...progress} />
  ) : (
    <div className="flex items-center gap-3">
      <IconTile icon={Sparkles} tone="violet" size="sm" />
      <p role="status" className="flex items-center gap-2.5 text-[15px]/6 text-ink-sub">
        <TypingDots color="currentColor" />
        {tx('Düşünüyor…')}
      </p>
    </div>
  );

/** Over an answer that is being written. It folds away in the end, so that the words don't jump. */
const LookedUp = ({ isOver, tools }: { isOver: boolean; tools: readonly ToolUse[] }) => (
  <div
    className={`grid transition-all transition-discrete duration-250 ease-out ${isOver ? 'hidden grid-rows-[0fr] opacity-0' : 'grid-rows-[1fr]'}`}
  >
    <div className="min-h-0 overflow-hidden">
      <div className="pb-4">
        <ToolProgressIndicator activeTool={null} completedTools={tools} />
      </div>
    </div>
  </div>
);

/**
 * The most sources that are listed under an answer.
 */
const SHOWN = 5;

/**
 * Keeps the given order and cuts the rest: of seven sources the first five appear, numbered 1 to
 * 5. A source with an empty or missing title is shown by its address, so the link has words to
 * press.
 */
const Sources = ({ sources }: { sources: readonly AnswerSource[] }) => (
  <div className="mt-3 border-line border-t pt-2.5 text-[13px]/5">
    <h2 className="font-bold text-[12px]/4 text-ink-sub">{tx('🌐 KAYNAKLAR')}</h2>
    <ol className="mt-1">
      {sources.slice(0, SHOWN).map(({ url, title }, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: one page may be named twice
        <li key={index}>
          <OutsideLink
            href={url}
            className="touch inline-block max-w-full truncate py-0.5 text-accent-ink hover:underline"
          >
            {index + 1}. {title || url}
          </OutsideLink>
        </li>
      ))}
    </ol>
  </div>
);
