import type { ActionData, Said } from '@/services/staffAssistant/assistantMessage';
import type { StaffAssistant } from '../assistant/useStaffAssistant';

export type ActionCardProps = {
  /** Of type "action_card", "job_cards" or "crew_cards". */
  message: Said;
  assistant: StaffAssistant;
};
/** What each kind of card is given. */
export type CardProps = ActionCardProps & { data: ActionData };
