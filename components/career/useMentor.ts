/*
 * Brings together the model choice, the two switches, the attachments, the market and the chat for
 * the mentor's screen. What describes the seafarer and the request is packed into one enclosure,
 * which `useMentorChat` sends with each question. Attached files are not part of it; they go with
 * the single question they belong to.
 */
import { useCallback, useMemo, useState } from 'react';
import type { Profile } from '@/services/account/accountDocument';
import { CAREER_AI_MODELS, type CareerModel, requestFieldsOf } from '@/services/career/careerModels';
import { summaryOf } from '@/services/career/marketSnapshot';
import { userContextOf } from '@/services/career/userContext';
import { deviceStore } from '@/services/deviceStore';
import type { CareerProfile } from '@/services/profile/careerProfile';
import { useChatAttachments } from './useChatAttachments';
import { useMarketSnapshot } from './useMarketSnapshot';
import { useMentorChat } from './useMentorChat';

/** A switch that is off at every visit; the device keeps its last state. */
function useToggle(key: string) {
  const [isOn, setOn] = useState(false);
  const change = useCallback(
    (next: boolean) => {
      setOn(next);
      deviceStore.write(key, String(next));
    },
    [key],
  );
  return [isOn, change] as const;
}

/** All that a conversation with the mentor needs. It goes on while the other tab is open. */
export function useMentor(account: Profile | null, profile: CareerProfile, dailyBriefing: string | null) {
  const [model, setModel] = useState<CareerModel>(CAREER_AI_MODELS[0]);
  const [showReasoning, setShowReasoning] = useToggle('career_show_reasoning');
  const [agentTeam, setAgentTeam] = useToggle('career_agent_team');
  const attachments = useChatAttachments();
  // A guest or an account without a position falls back to the goal in the profile.
  const snapshot = useMarketSnapshot(account?.uid, account?.position || profile.goal);
  // `showReasoning` is left out because it is not part of the request. The model's fields are
  // spread last, so they would win over an equal name above.
  const enclosure = useMemo(
    () => ({
      userContext: userContextOf(account, profile, dailyBriefing),
      marketSnapshot: snapshot && summaryOf(snapshot),
      agentTeam,
      ...requestFieldsOf(model.id),
    }),
    [account, profile, dailyBriefing, snapshot, agentTeam, model],
  );
  const chat = useMentorChat(enclosure);
  return {
    chat,
    attachments,
    snapshot,
    model,
    setModel,
    showReasoning,
    setShowReasoning,
    agentTeam,
    setAgentTeam,
  };
}
export type Mentor = ReturnType<typeof useMentor>;
