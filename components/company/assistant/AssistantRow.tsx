/*
 * Draws one message of the assistant: its text beside an icon, and any cards the message carries.
 * hasCards decides from the message type and its data whether ActionCard is rendered at all, so
 * that component, loaded on demand, is asked for only by messages with something to show. The
 * cards then go under the text, or stand alone in place of the whole row for crew cards.
 */
import { Sparkles } from 'lucide-react';
import { memo } from 'react';
import { StreamingMarkdown } from '@/components/conversation/markdown/StreamingMarkdown';
import { IconTile } from '@/components/ui/IconTile';
import { onDemand } from '@/components/ui/onDemand';
import type { Said } from '@/services/staffAssistant/assistantMessage';
import type { ActionCardProps } from '../cards/ActionCard';
import type { StaffAssistant } from './useStaffAssistant';

const ActionCard = onDemand<ActionCardProps>(() => import('../cards/ActionCard'));

type AssistantRowProps = { message: Said; assistant: StaffAssistant };

/**
 * The type alone is not enough: a 'job_cards' message with a missing or empty list counts as
 * having no cards and shows only its text.
 */
const hasCards = ({ type, actionData, jobCards, crewCards }: Said) =>
  (type === 'action_card' && actionData !== undefined) ||
  (type === 'job_cards' && Boolean(jobCards?.length)) ||
  (type === 'crew_cards' && Boolean(crewCards?.length));

/** The assistant writes on the page itself, without a bubble; its cards take the whole width on phones. */
export const AssistantRow = memo(({ message, assistant }: AssistantRowProps) => {
  const cards = hasCards(message) && <ActionCard message={message} assistant={assistant} />;
  // Crew cards replace the row, so neither the icon nor message.text appears with them. With an
  // empty crew list cards is false, and the text is shown after all.
  if (cards && message.type === 'crew_cards') return cards;
  return (
    <div className="grid grid-cols-[36px_minmax(0,1fr)] gap-x-3">
      <IconTile icon={Sparkles} tone="violet" size="sm" />
      <div className="pt-1.5">
        <StreamingMarkdown text={message.text} isStreaming={message.progress !== undefined} />
      </div>
      {cards && <div className="col-span-2 lg:col-span-1 lg:col-start-2">{cards}</div>}
    </div>
  );
});
