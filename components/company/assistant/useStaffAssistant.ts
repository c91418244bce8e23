import { useMemo, useRef, useState, useSyncExternalStore } from 'react';
import { useCompanyCrew, useCompanyJobs, useCompanyShips } from '@/components/core/CompanyDataProvider';
import { fleetViewOf } from '@/services/staffAssistant/fleetView';
import { StaffChat } from '@/services/staffAssistant/StaffChat';

/**
 * The conversation with the staff assistant. A screen makes one and hands it to `StaffConversation`, to the quick
 * commands and to the cards.
 */
export function useStaffAssistant() {
  const { ships } = useCompanyShips();
  const { crew } = useCompanyCrew();
  const { jobs } = useCompanyJobs();
  const fleet = useMemo(() => fleetViewOf(ships, crew, jobs), [ships, crew, jobs]);
  const [chat] = useState(() => new StaffChat());
  const talk = useSyncExternalStore(chat.subscribe, chat.getTalk, chat.getTalk);
  const isWaiting = useSyncExternalStore(talk.subscribe, talk.isWaiting, talk.isWaiting);
  const writeCommand = useRef((_: string) => {});

  return useMemo(
    () => ({
      /** Figures and lists of the company, live. */
      fleet,
      /** The open conversation: cards say things in it, change their message, and have it wait for an answer. */
      talk,
      isWaiting,
      send: (text: string) =>
        void talk.ask(text, async () => ({ sender: 'ai', type: 'text', text: 'Cevap alınamadı.' })),
      /** Has the applicants of a post compared. */
      analyzeJobApplicants: (_jobId: string) => {},
      openNew: chat.openNew,
      /** Puts a command into the field, ready to be sent. */
      suggest: (text: string) => writeCommand.current(text),
      /** For the composer. */
      writeCommand,
    }),
    [chat, fleet, talk, isWaiting],
  );
}
export type StaffAssistant = ReturnType<typeof useStaffAssistant>;
