import { type ReactNode, useCallback, useEffect, useMemo, useRef, useSyncExternalStore } from 'react';
import { paced } from '@/components/conversation/answer/paced';
import type { ThreadHandle } from '@/components/conversation/thread/Thread';
import { onDemand, usePreload } from '@/components/ui/onDemand';
import { Spinner } from '@/components/ui/Spinner';
import { tx } from '@/i18n/tx';
import { afterFirstData } from '@/utils/afterFirstData';
import { quietly } from '@/utils/quietly';
import { CommandComposer } from './CommandComposer';
import type { StaffThreadProps } from './StaffThread';
import type { StaffAssistant } from './useStaffAssistant';
import { useWantedAnalysis } from './useWantedAnalysis';

/** Needed from the first command on. */
const StaffThread = onDemand<StaffThreadProps>(() => import('./StaffThread'));
/** Some answers are nothing but cards, and the device gives them without a connection. */
const CARDS = { preload: async () => void (await import('../cards/ActionCard')) };

type StaffConversationProps = {
  assistant: StaffAssistant;
  /** In place of the first message while nothing else has been said. Fills the room above the composer. */
  start: ReactNode;
};

/** What is said, and the field to say more. Fills the rest of a column. */
export function StaffConversation({ assistant, start }: StaffConversationProps) {
  const { talk, isOpening } = assistant;
  const subscribe = useMemo(() => paced(talk), [talk]);
  const messages = useSyncExternalStore(subscribe, talk.getMessages, talk.getMessages);
  const thread = useRef<ThreadHandle>(null);
  useEffect(() => afterFirstData(() => void StaffThread.preload().catch(quietly)), []);
  const showNewest = useCallback(() => thread.current?.toNewest(), []); // the composer stays as it is while an answer grows
  usePreload(CARDS);
  useWantedAnalysis(assistant);
  const isBegun = messages.length > 1 || messages[0]?.sender === 'user';
  return (
    <>
      {isOpening ? (
        <div className="m-auto text-ink-sub transition-opacity delay-300 duration-200 starting:opacity-0">
          <Spinner label={tx('Yükleniyor...')} className="size-6" />
        </div>
      ) : isBegun ? (
        <StaffThread key={talk.id} ref={thread} messages={messages} assistant={assistant} />
      ) : (
        start
      )}
      <CommandComposer assistant={assistant} isBegun={isBegun} onWriting={showNewest} />
    </>
  );
}
