import { RotateCcw } from 'lucide-react';
import { type Ref, useMemo } from 'react';
import type { ScrollRule } from '@/components/conversation/thread/scrollRule';
import { Thread, type ThreadHandle } from '@/components/conversation/thread/Thread';
import { useCompanyIdentity } from '@/components/core/useCompanyIdentity';
import { Button } from '@/components/ui/Button';
import { tx } from '@/i18n/tx';
import type { Said } from '@/services/staffAssistant/assistantMessage';
import { openQuestion } from '@/services/staffAssistant/StaffTalk';
import { AnswerRow, hasCards } from './AnswerRow';
import { CommandBubble } from './CommandBubble';
import { COLUMN } from './column';
import type { StaffAssistant } from './useStaffAssistant';

export type StaffThreadProps = {
  ref?: Ref<ThreadHandle>;
  /** Oldest first. */
  messages: readonly Said[];
  assistant: StaffAssistant;
};

const NEAR = 140;
const RULE: ScrollRule = { atEnd: NEAR, follows: NEAR, holds: NEAR, counts: false };

/** A conversation in which something has been said. */
export default function StaffThread({ ref, messages, assistant }: StaffThreadProps) {
  const { companyName } = useCompanyIdentity();
  const isOpen = useMemo(() => openQuestion(messages) !== undefined, [messages]);
  return (
    // The way to the newest message keeps off the buttons of a card, and off the feedback button on desktops.
    <div className="contents [--to-newest:84px] footless:*:min-h-[60vh]">
      <Thread
        ref={ref}
        label={tx('Keldo Asistan')}
        items={messages}
        // An answer is awaited because somebody has pressed something, perhaps far above.
        isOwn={({ sender, isStreaming }) => sender === 'user' || isStreaming === true}
        spoken={({ text }) => text}
        isReadFromStart={hasCards}
        rule={RULE}
        fromTop
        foot={
          <div className={`${COLUMN} pb-6`}>
            {isOpen && (
              <Button
                size="sm"
                tone="plain"
                icon={RotateCcw}
                onClick={assistant.retry}
                className="mt-3 lg:ml-12"
              >
                {tx('Tekrar Dene')}
              </Button>
            )}
          </div>
        }
      >
        {(message, index) => (
          <div
            className={`${COLUMN} ${index > 0 ? 'pt-6' : 'pt-3'}`}
            // An answer grows in its row; screen readers say it once it is whole.
            aria-live={message.sender === 'ai' ? 'polite' : undefined}
            aria-busy={(message.isStreaming && message.text !== '') || undefined}
          >
            {message.sender === 'user' ? (
              <CommandBubble text={message.text} companyName={companyName} />
            ) : (
              <AnswerRow message={message} assistant={assistant} />
            )}
          </div>
        )}
      </Thread>
    </div>
  );
}
