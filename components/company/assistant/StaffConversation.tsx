import { type ReactNode, useSyncExternalStore } from 'react';
import { Thread } from '@/components/conversation/thread/Thread';
import { tx } from '@/i18n/tx';
import { AssistantRow } from './AssistantRow';
import { CommandComposer } from './CommandComposer';
import { COLUMN } from './column';
import type { StaffAssistant } from './useStaffAssistant';

type StaffConversationProps = {
  assistant: StaffAssistant;
  /** In place of the first message while nothing else has been said. Fills the room above the composer. */
  start: ReactNode;
};

/** What is said, and the field to say more. Fills the rest of a column. */
export function StaffConversation({ assistant, start }: StaffConversationProps) {
  const { talk } = assistant;
  const messages = useSyncExternalStore(talk.subscribe, talk.getMessages, talk.getMessages);
  return (
    <>
      {messages.length > 1 ? (
        <Thread
          label={tx('Keldo Asistan')}
          items={messages}
          isOwn={({ sender }) => sender === 'user'}
          fromTop
          hasAnswers
        >
          {(message) => (
            <div className={`${COLUMN} pt-6`}>
              {message.sender === 'user' ? (
                <p>{message.text}</p>
              ) : (
                <AssistantRow message={message} assistant={assistant} />
              )}
            </div>
          )}
        </Thread>
      ) : (
        start
      )}
      <CommandComposer assistant={assistant} />
    </>
  );
}
