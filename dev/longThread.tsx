import { memo, useState } from 'react';
import { dayLabel, timeLabel } from '@/components/conversation/bubble/dayLabel';
import { MessageRow } from '@/components/conversation/bubble/MessageRow';
import { runOf, type Said } from '@/components/conversation/bubble/runs';
import { RoomGround } from '@/components/conversation/RoomGround';
import { Thread } from '@/components/conversation/thread/Thread';
import { Button } from '@/components/ui/Button';

type Message = Said & { id: string; text: string };

const LOADED = 100; // what is there at once; all others come in pages
const PAGE = 50;
const WORDS =
  'Tuzla’dan katılım için sağlık raporu ve gemi adamı cüzdanı yeterli, kontrat altı ay sürer. '.repeat(9);

/** The same length for the same number, from a word to a paragraph. */
const message = (number: number): Message => ({
  id: String(number),
  senderId: number % 7 < 3 ? 'ada' : 'poyraz',
  createdAt: Date.UTC(2026, 0, 1) + number * 3_600_000,
  text: `${number}. ${WORDS.slice(0, ((number * 7919) % 97) ** 2 / 16)}`,
});
const stored = (from: number, to: number) =>
  Array.from({ length: to - from }, (_, index) => message(from + index));

type LongThreadProps = {
  /** How many messages the conversation has, and how many of them are there at once. */
  length?: number;
  loaded?: number;
};

/** A conversation of years: older pages come as one scrolls back. */
export function LongThread({ length = 3000, loaded = LOADED }: LongThreadProps) {
  const [messages, setMessages] = useState<readonly Message[]>(() => stored(length - loaded, length));
  const [isLoading, setLoading] = useState(false);
  const oldest = Number(messages[0]!.id);

  const loadOlder = async () => {
    if (isLoading || oldest === 0) return;
    setLoading(true);
    await new Promise((later) => setTimeout(later, 120));
    setMessages((all) => [...stored(Math.max(0, oldest - PAGE), oldest), ...all]);
    setLoading(false);
  };
  const receive = () => setMessages((all) => [...all, message(Number(all.at(-1)!.id) + 1)]);
  return (
    <div className="grid gap-3">
      <RoomGround className="h-150 overflow-hidden rounded-3xl">
        <Thread
          label="Uzun sohbet"
          items={messages}
          isOwn={({ senderId }) => senderId === 'ada'}
          onNearStart={loadOlder}
          isLoadingOlder={isLoading}
          foot={<div className="h-4" />}
        >
          {(one, index) => (
            <Row key={one.id} message={one} before={messages[index - 1]} after={messages[index + 1]} />
          )}
        </Thread>
      </RoomGround>
      <Button size="sm" tone="plain" className="justify-self-start" onClick={receive}>
        Yeni mesaj
      </Button>
    </div>
  );
}

type RowProps = { message: Message; before?: Message; after?: Message };

/** Scrolling asks for every row in view again and again, and only new ones shall cost anything. */
const Row = memo(({ message, before, after }: RowProps) => {
  const run = runOf(message, before, after);
  const mine = message.senderId === 'ada';
  return (
    <MessageRow
      run={run}
      mine={mine}
      author={mine ? 'Sen' : 'Poyraz'}
      day={run.startsDay ? dayLabel(message.createdAt) : ''}
      text={message.text}
      time={timeLabel(message.createdAt!)}
      status={mine ? 'read' : undefined}
    />
  );
});
