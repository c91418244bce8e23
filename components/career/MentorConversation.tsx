/*
 * Shows the messages of the current chat, or what stands in for them. With messages it draws the
 * thread; with none, although the chat is not empty, it shows a spinner, or a note when offline;
 * an empty chat gets the start cards and a greeting. Over these lies the thinking indicator, from
 * the moment an answer is being made until its first visible content.
 */
import { type ReactNode, useEffect } from 'react';
import { PageFeedbackWidget } from '@/components/core/feedback/PageFeedbackWidget';
import { OfflineNote } from '@/components/ui/lists/OfflineNote';
import { useOnline } from '@/components/ui/lists/useOnline';
import { onDemand } from '@/components/ui/onDemand';
import { Spinner } from '@/components/ui/Spinner';
import { tx } from '@/i18n/tx';
import type { JobCard } from '@/services/career/answerCards';
import { hasVisibleContent, liveStatusOf } from '@/services/career/liveStatus';
import { quietly } from '@/utils/quietly';
import { COLUMN } from './column';
import { Greeting } from './thread/Greeting';
import type { MentorThreadProps } from './thread/MentorThread';
import type { Mentor } from './useMentor';
import { useMentorMessages } from './useMentorChat';

/** Needed from the first question on. */
const MentorThread = onDemand<MentorThreadProps>(() => import('./thread/MentorThread'));
const ThinkingIndicator = onDemand(async () => ({
  default: (await import('./thread/ThinkingIndicator')).ThinkingIndicator,
}));
/**
 * The thread and the indicator are needed at the same moment, when the first question is sent, so
 * they are fetched together.
 */
const fetchBoth = () => Promise.all([MentorThread.preload(), ThinkingIndicator.preload()]);

type MentorConversationProps = {
  chat: Mentor['chat'];
  uid?: string;
  /** Above an empty conversation. */
  start: ReactNode;
  showReasoning: boolean;
  onJobPress: (card: JobCard) => void;
};

/** Where the column leaves no room beside it, the feedback button waits half behind the edge, off the words. */
const FEEDBACK_ASIDE = 'max-[1264px]:[&>[data-feedback]]:feedback-aside';

/** What is said, from question to answer. It alone is drawn anew while an answer grows. */
export function MentorConversation({ chat, uid, start, showReasoning, onJobPress }: MentorConversationProps) {
  // Subscribed to here and not in the parent, so that a growing answer does not redraw the
  // composer and the sheets beside it.
  const messages = useMentorMessages(chat.chat);
  // Runs after the first drawing, so the fetch does not hold up the start cards. A failure is
  // swallowed because this is only a head start. The void keeps the promise from being returned,
  // as React would take it for a cleanup function.
  useEffect(() => void fetchBoth().catch(quietly), []);
  const isOnline = useOnline();
  // Undefined while there are no messages.
  const last = messages.at(-1);
  // Generating alone is not enough: once the last message has something to read, the indicator
  // goes although the answer is still growing. The flag also sets the room kept at the bottom,
  // 70px with the indicator and 16px without.
  const isThinking = chat.isGenerating && !hasVisibleContent(last);
  return (
    <div
      // What is fixed within it keeps to the list, clear of the composer.
      className={`relative flex min-h-0 flex-1 flex-col contain-layout footless:min-h-[60vh] ${FEEDBACK_ASIDE} ${isThinking ? '[--to-newest:70px] [&>[data-feedback]]:bottom-32' : '[--to-newest:16px]'}`}
    >
      {messages.length > 0 ? (
        <MentorThread
          key={chat.sessionId}
          messages={messages}
          isCovered={isThinking}
          showReasoning={showReasoning}
          onJobPress={onJobPress}
          onRetry={chat.retry}
        />
      ) : !chat.isEmpty ? (
        <div className="m-auto text-ink-sub transition-opacity delay-300 duration-200 starting:opacity-0">
          {isOnline ? (
            <Spinner label={tx('Yükleniyor...')} className="size-6" />
          ) : (
            <OfflineNote>Bu sohbetin mesajları için bağlantı gerekiyor.</OfflineNote>
          )}
        </div>
      ) : (
        <div className="h-full overflow-y-auto [scrollbar-width:none]">
          <div className={`${COLUMN} space-y-6 pt-1 ${isThinking ? 'pb-[90px]' : 'pb-5'}`}>
            {start}
            <Greeting />
          </div>
        </div>
      )}
      {isThinking && (
        <div className="pointer-events-none absolute inset-x-0 bottom-0 bg-linear-to-t from-60% from-canvas to-transparent pt-8 pb-2">
          <div className={COLUMN}>
            <ThinkingIndicator {...liveStatusOf(messages)} />
          </div>
        </div>
      )}
      <PageFeedbackWidget uid={uid} page="career" />
    </div>
  );
}
