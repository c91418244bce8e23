/*
 * Picks the card that belongs to an assistant message and hands the message on to it. The type of
 * the message is looked at first, then its action data, where an action that proposes posts goes
 * before the type of the data. A message without data that is neither of the two special types
 * shows nothing.
 */
import type { ComponentType } from 'react';
import type { ActionData } from '@/services/staffAssistant/assistantMessage';
import { CandidateRankingCard } from './CandidateRankingCard';
import { CrewUploadOptionsCard } from './CrewUploadOptionsCard';
import { CriticalCrewAlertCard } from './CriticalCrewAlertCard';
import { CriticalCrewCards } from './CriticalCrewCards';
import type { ActionCardProps, CardProps } from './cardProps';
import { FleetAnalysisCard } from './FleetAnalysisCard';
import { JobCards } from './JobCards';
import { JobPickerCard } from './JobPickerCard';
import { JobProposalCard } from './JobProposalCard';
import { ShipProposalCard } from './ShipProposalCard';

/**
 * Partial, so a lookup may give undefined and needs a fallback: a type not listed here ends at
 * `ShipProposalCard`.
 */
const CARDS: Partial<Record<string, ComponentType<CardProps>>> = {
  crew_upload_options: CrewUploadOptionsCard,
  fleet_analysis: FleetAnalysisCard,
  critical_crew_alert: CriticalCrewAlertCard,
  select_job_for_candidates: JobPickerCard,
  candidate_ranking: CandidateRankingCard,
};
const proposesPosts = ({ action }: ActionData) => action === 'find_missing' || action === 'create_jobs';

/** What an answer offers to do. Its `text` stands above it already, but for "crew_cards". */
export default function ActionCard({ message, assistant }: ActionCardProps) {
  const { type, text, crewCards = [], actionData: data } = message;
  if (type === 'crew_cards') return <CriticalCrewCards title={text} members={crewCards} />;
  if (type === 'job_cards') return <JobCards message={message} assistant={assistant} />;
  if (!data) return null;
  // Data of type "fleet_analysis" with the action "create_jobs" gets `JobProposalCard`, since the
  // action is tested first.
  const Card = proposesPosts(data) ? JobProposalCard : (CARDS[data.type] ?? ShipProposalCard);
  return <Card message={message} assistant={assistant} data={data} />;
}
