/*
 * Lays the stored messages out in the shared `Thread`, with a fixed greeting before them. The
 * greeting is an item like the others but has no `sender`, and that is how the two kinds are told
 * apart. Since it takes place 0, indexes are shifted back before they reach a row.
 */
import { memo, useMemo } from 'react';
import type { ScrollRule } from '@/components/conversation/thread/scrollRule';
import { Thread } from '@/components/conversation/thread/Thread';
import type { DisplayChatMessage } from '@/services/career/displayMessage';
import { COLUMN } from '../column';
import { ChatMessageItem } from '../message/ChatMessageItem';
import { Greeting } from './Greeting';

export type MentorThreadProps = {
  /** Oldest first. */
  messages: readonly DisplayChatMessage[];
  /** Something lies over the foot of the list. */
  isCovered: boolean;
  showReasoning: boolean;
  onJobPress: RowProps['onJobPress'];
  onRetry: RowProps['onRetry'];
};

const GREETING = { id: 'greeting' } as const;

const NEAR = 140;
const MENTOR_RULE: ScrollRule = { atEnd: NEAR, follows: NEAR, holds: NEAR, counts: false };

/** A conversation with at least one message. */
export default function MentorThread({ messages, isCovered, ...row }: MentorThreadProps) {
  // With the greeting in front, `messages[0]` is item 1, and `index - 1` gives its row 0 again,
  // the number that `onRetry` expects.
  const items = useMemo(() => [GREETING, ...messages], [messages]);
  return (
    <Thread
      label="Keldo AI ile sohbet"
      items={items}
      isOwn={(item) => 'sender' in item && item.sender === 'user'}
      rule={MENTOR_RULE}
      fromTop
      foot={<div className={isCovered ? 'h-[90px]' : 'h-5'} />}
    >
      {(item, index) => (
        <div className={`${COLUMN} ${index > 0 ? 'pt-6' : 'pt-5'}`}>
          {'sender' in item ? <Row msg={item} index={index - 1} {...row} /> : <Greeting />}
        </div>
      )}
    </Thread>
  );
}

type RowProps = Omit<Parameters<typeof ChatMessageItem>[0], 'onRetry'> & {
  index: number;
  onRetry: (index: number) => void;
};

/**
 * The memo spares unchanged rows while an answer grows, provided that the callers keep
 * `onJobPress` and `onRetry` stable.
 */
const Row = memo(({ index, onRetry, ...item }: RowProps) => {
  const retry = useMemo(() => () => onRetry(index), [onRetry, index]);
  return <ChatMessageItem {...item} onRetry={retry} />;
});
