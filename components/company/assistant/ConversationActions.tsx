/*
 * Shows the buttons above the composer, each only while it has a use: stopping needs an awaited
 * answer, the history needs at least one stored session, and a new conversation needs one that has
 * begun. The list of sessions is followed live for the signed-in user and handed to the history
 * sheet, which opens and deletes them through the assistant.
 */
import { History, Square, SquarePen } from 'lucide-react';
import { useState } from 'react';
import type { SessionHistorySheetProps } from '@/components/conversation/history/SessionHistorySheet';
import { useAuthUser } from '@/components/core/useAuth';
import { Button } from '@/components/ui/Button';
import { onDemand } from '@/components/ui/onDemand';
import { tx } from '@/i18n/tx';
import { useLive } from '@/services/backend/useLive';
import { sessionsSource } from '@/services/staffAssistant/sessionsSource';
import type { StaffAssistant } from './useStaffAssistant';

const SessionHistorySheet = onDemand<SessionHistorySheetProps>(
  () => import('@/components/conversation/history/SessionHistorySheet'),
);

type ConversationActionsProps = {
  assistant: StaffAssistant;
  /** More than the first message has been said. */
  isBegun: boolean;
};

/** Over the field: stops an answer, begins a conversation or goes back to one. */
export function ConversationActions({ assistant, isBegun }: ConversationActionsProps) {
  const { talk, isWaiting, getSession, openNew, openSession, deleteSession } = assistant;
  // Without a signed-in user the source gets null in place of an id.
  const sessions = useLive(sessionsSource, useAuthUser()?.uid ?? null);
  const [isOpen, setOpen] = useState(false);
  // The history button does not depend on isBegun, so old sessions can be reached from an
  // untouched conversation. Only onClose resets isOpen; selecting or deleting a session does not
  // close the sheet from here.
  return (
    <div className="mb-1 flex min-h-9 cramped:flex-wrap justify-end gap-1 max-[359px]:[&_svg]:hidden">
      {isWaiting && (
        <Button size="sm" tone="quiet" icon={Square} className="mr-auto" onClick={() => talk.stop()}>
          {tx('Durdur')}
        </Button>
      )}
      {sessions.items.length > 0 && (
        <Button size="sm" tone="quiet" icon={History} onClick={() => setOpen(true)}>
          {tx('Geçmiş')}
        </Button>
      )}
      {isBegun && (
        <Button size="sm" tone="quiet" icon={SquarePen} onClick={openNew}>
          {tx('Yeni Sohbet')}
        </Button>
      )}
      <SessionHistorySheet
        open={isOpen}
        onClose={() => setOpen(false)}
        sessions={sessions}
        currentSessionId={getSession() ?? null}
        onSelect={openSession}
        onDelete={deleteSession}
      />
    </div>
  );
}
