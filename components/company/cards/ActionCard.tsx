import type { Said } from '@/services/staffAssistant/assistantMessage';
import type { StaffAssistant } from '../assistant/useStaffAssistant';

export type ActionCardProps = {
  /** Of type "action_card", "job_cards" or "crew_cards". */
  message: Said;
  assistant: StaffAssistant;
};

/** What an answer offers to do. Its `text` stands above it already, but for "crew_cards". */
export default function ActionCard({ message }: ActionCardProps) {
  return <p>{message.actionData?.shortText}</p>;
}
