/*
 * Shows one chat message in one of three views, after cleanMessageText has split its raw text into
 * words, reasoning and attachments. A user's message becomes a Question; an answer with a list of
 * cards, an analysis or a single card becomes AnswerWithCards; the rest goes to Answer. Both
 * answer views drop words that the last step has already said, and both take their header's state
 * from isActive.
 */
import { memo, useMemo } from 'react';
import { AgentTimeline } from '@/components/conversation/answer/AgentTimeline';
import { LiveToolChip } from '@/components/conversation/answer/LiveToolChip';
import { ReasoningPanel } from '@/components/conversation/answer/ReasoningPanel';
import { SourcesPanel } from '@/components/conversation/answer/SourcesPanel';
import { TimelineRow } from '@/components/conversation/answer/TimelineRow';
import { UsedToolsBadges } from '@/components/conversation/answer/UsedToolsBadges';
import { StreamingMarkdown } from '@/components/conversation/markdown/StreamingMarkdown';
import type { JobCard } from '@/services/career/answerCards';
import type { DisplayChatMessage } from '@/services/career/displayMessage';
import { AiJobCard } from './AiJobCard';
import { AiMessageHeader } from './AiMessageHeader';
import { CopyMessageButton } from './CopyMessageButton';
import { cleanMessageText } from './cleanMessageText';
import { ErrorBubble } from './ErrorBubble';
import { isTextRepeatedInLastStep } from './isTextRepeatedInLastStep';
import { JobAnalysisCard } from './JobAnalysisCard';
import { MessageAttachments } from './MessageAttachments';

type ChatMessageItemProps = {
  msg: DisplayChatMessage;
  onJobPress: (card: JobCard) => void;
  showReasoning?: boolean;
  /** Asks the question before a failed answer again. */
  onRetry?: () => void;
};

/**
 * The views get the cleaned text beside msg, whose own text is still the raw one. They should draw
 * from the former.
 */
type PartsProps = ChatMessageItemProps & ReturnType<typeof cleanMessageText>;

/** One message: a question, an answer in words, or one with jobs as cards. */
export const ChatMessageItem = memo((props: ChatMessageItemProps) => {
  const { text, reasoningContent, sender, cardsData, analysisData, cardData } = props.msg;
  // Runs before the branches, since a hook may not be called conditionally. Keeping the result
  // also keeps the attachments array the same object, which lets the memoised MessageAttachments
  // skip renders where the text has not changed.
  const parts = useMemo(() => cleanMessageText(text, reasoningContent), [text, reasoningContent]);
  // The sender is asked first, so a user's message stays a question even if it carries card data.
  if (sender === 'user') return <Question {...props} {...parts} />;
  if (cardsData || analysisData || cardData) return <AnswerWithCards {...props} {...parts} />;
  return <Answer {...props} {...parts} />;
});

/**
 * A step with neither words nor tools does not count. Steps of [{ text: '', tools: [] }] give
 * false, and the message falls back to the badges of its used tools.
 */
const hasSteps = ({ steps }: DisplayChatMessage) =>
  steps.some(({ text, tools }) => text !== '' || tools.length > 0);
const isActive = ({ isStreaming, liveToolType }: DisplayChatMessage) => isStreaming || Boolean(liveToolType);

/**
 * The bubble is left out when there is nothing to put in it: a question that is only a picture
 * shows the picture alone.
 */
const Question = ({ msg, text, reasoning, attachments, showReasoning }: PartsProps) => (
  <div className="ml-auto flex w-fit max-w-[88%] flex-col items-end gap-1.5">
    <MessageAttachments attachments={attachments} />
    {(text || reasoning || msg.usedTools.length > 0) && (
      <div className="max-w-full rounded-[20px] rounded-br-[5px] bg-linear-135 from-blue-600 to-blue-700 px-4 py-2.5 text-white">
        <UsedToolsBadges tools={msg.usedTools} />
        <ReasoningPanel content={reasoning} show={showReasoning} />
        <p className="wrap-break-word select-text whitespace-pre-wrap text-[15px]/[22px]">{text}</p>
      </div>
    )}
  </div>
);

/** How the answer came about: its steps or, where none are known, its tools. */
const Activity = ({ msg }: { msg: DisplayChatMessage }) =>
  hasSteps(msg) ? (
    <div className="mb-3">
      <AgentTimeline steps={msg.steps} isStreaming={msg.isStreaming} />
    </div>
  ) : (
    <UsedToolsBadges tools={msg.usedTools} />
  );

function AnswerWithCards({ msg, text, reasoning, showReasoning, onJobPress }: PartsProps) {
  const { cardsData, analysisData, cardData, isStreaming, steps } = msg;
  // A list of cards wins over an analysis, and an analysis over a single card. An empty list stays
  // empty, because ?? passes on only for null and undefined.
  const cards = cardsData?.cards ?? (cardData && !analysisData ? [cardData] : []);
  // The card says it.
  const isAdvice = analysisData?.suggestion?.trim() === text;
  // With a list, its intro replaces the text. With an analysis, a text equal to the trimmed
  // suggestion is dropped, since JobAnalysisCard shows it. Without a suggestion the comparison is
  // undefined === text, so the text stays.
  const said = cardsData ? cardsData.introText : isAdvice ? '' : text;
  // An intro is kept even if the last step said the same; other text is not. The result is '' and
  // never undefined, and with '' the copy button renders nothing.
  const words = said && (cardsData || !isTextRepeatedInLastStep(said, steps)) ? said : '';
  return (
    <article>
      <AiMessageHeader active={isActive(msg)} />
      <Activity msg={msg} />
      <ReasoningPanel content={reasoning} show={showReasoning} />
      <StreamingMarkdown text={words} isStreaming={isStreaming} />
      {!cardsData && !isStreaming && <CopyMessageButton text={words} />}
      {analysisData && !cardsData && <JobAnalysisCard analysis={analysisData} />}
      {cards.length > 0 && (
        <div className="mt-3 grid gap-2.5 md:grid-cols-2">
          {cards.map((card, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: cards are only added
            <AiJobCard key={index} card={card} onJobPress={onJobPress} />
          ))}
        </div>
      )}
    </article>
  );
}

/**
 * Where there is a timeline, it takes the text as its trailing part, and the body below leaves it
 * out so that it does not appear twice. A failed answer shows its words in ErrorBubble only,
 * without copy button, attachments or sources.
 */
function Answer({ msg, text: said, reasoning, attachments, showReasoning, onRetry }: PartsProps) {
  const { steps, isStreaming, isError, liveToolType, liveToolName, sources } = msg;
  const hasTimeline = hasSteps(msg);
  // A failure alone is enough to be drawn: { isError: true } goes on to the bubble, while an
  // answer without anything yields no element, not even a header.
  if (!said && !hasTimeline && attachments.length === 0 && !reasoning && !isError) return null;
  // ErrorBubble gets said and not this text, so a failure keeps its words even when they repeat
  // the last step.
  const text = isTextRepeatedInLastStep(said, steps) ? '' : said;
  return (
    <article>
      <AiMessageHeader active={isActive(msg)} durationSec={msg.durationSec} durationMs={msg.durationMs} />
      {hasTimeline ? (
        <AgentTimeline steps={steps} isStreaming={isStreaming} trailingText={isError ? '' : text} />
      ) : (
        <>
          <UsedToolsBadges tools={msg.usedTools} />
          <LiveToolChip type={liveToolType} name={liveToolName} />
        </>
      )}
      <ReasoningPanel content={reasoning} show={showReasoning} />
      {isError && <ErrorBubble text={said} onRetry={onRetry} />}
      {!isError && (text || attachments.length > 0) && (
        <div data-testid="ai-body">
          {!hasTimeline && text && (
            <TimelineRow marker="none" isLast>
              <StreamingMarkdown text={text} isStreaming={isStreaming} />
            </TimelineRow>
          )}
          <div className="pl-5.5">
            <MessageAttachments attachments={attachments} />
            {!isStreaming && <CopyMessageButton text={text} />}
          </div>
        </div>
      )}
      {!isError && <SourcesPanel sources={sources} />}
    </article>
  );
}
