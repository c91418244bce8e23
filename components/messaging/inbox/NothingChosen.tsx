/*
 * Fills the detail side of the split view with a card that invites the reader to pick a chat. It
 * takes its words from the inbox that shows it.
 */
import { MessageCircle } from 'lucide-react';
import { RoomGround } from '@/components/conversation/RoomGround';

/**
 * The hint may hold a "\n": the paragraph is set to pre-line, so it breaks there, as both inboxes'
 * chooseHint expects.
 */
type NothingChosenProps = { title: string; hint: string };

/** The room's side of an inbox while no conversation is open. */
export const NothingChosen = ({ title, hint }: NothingChosenProps) => (
  <RoomGround icons={24} className="h-full">
    <section className="m-auto flex flex-col items-center rounded-3xl bg-card px-12 py-10 text-center shadow-card dark:border dark:border-line">
      <span className="grid size-16 place-items-center rounded-full bg-blue-50 text-blue-600 dark:bg-blue-500/12 dark:text-blue-400">
        <MessageCircle aria-hidden className="size-7" strokeWidth={1.5} />
      </span>
      <h2 className="mt-5 text-h3">{title}</h2>
      <p className="mt-1.5 whitespace-pre-line text-ink-sub text-sm">{hint}</p>
    </section>
  </RoomGround>
);
