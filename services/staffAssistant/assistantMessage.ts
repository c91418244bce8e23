import type { AnswerSource } from '@/services/assistants/chatStreamNode';
import type { JobPost } from '@/services/jobs/jobPost';
import type { CriticalMember } from './fleetView';

/** A post whose applicants can be compared. */
export type JobChoice = { jobId: string; position: string; vessel: string; applicantCount: number };

/** What an action card shows; `type` and `action` pick the card. */
export type ActionData = {
  type: string;
  action?: string;
  shortText?: string;
  shipName?: string;
  shipType?: string;
  missingPositions?: readonly string[];
  jobs?: readonly JobChoice[];
  prefilledPosition?: string;
  prefilledShip?: string;
  [more: string]: unknown;
};

/** Offers the form for a new post: it opens by itself for who is there, and for others by a button. */
export const opensJobForm = ({ actionData }: { actionData?: ActionData }) =>
  actionData?.type === 'show_create_job_form';
export const jobFormAddress = ({ prefilledPosition = '', prefilledShip = '' }: ActionData) =>
  `/(company)/company-jobs?${new URLSearchParams({
    openCreate: 'true',
    position: prefilledPosition,
    ship: prefilledShip,
  })}`;

/** Something said in a conversation with the staff assistant. */
export type AssistantMessage = {
  sender: 'user' | 'ai';
  /** Of the assistant in markdown. */
  text: string;
  /** Left out, a text. */
  type?: 'text' | 'action_card' | 'job_cards' | 'crew_cards';
  actionData?: ActionData;
  sources?: readonly AnswerSource[];
  crewCards?: readonly CriticalMember[];
  /** Drafts, or posts with their id. */
  jobCards?: readonly Partial<JobPost>[];
  /** Of job cards: they can no longer be published. */
  isReadOnly?: boolean;
  /**
   * Of a question that can be asked again: where its answer shows while it is made, so that a page loaded anew finds it.
   */
  answerId?: string;
  /** Of a question about the applicants of one post: its words alone do not name it for certain. */
  jobId?: string;
  /** The answer did not come: its question can be asked again. */
  isFailure?: boolean;
};

export type ToolUse = { name: string; input: string };

/** How far an answer has come. */
export type AnswerProgress = {
  text: string;
  activeTool: ToolUse | null;
  /** The oldest first. */
  completedTools: readonly ToolUse[];
};

/** A message on the screen. */
export type Said = AssistantMessage & {
  readonly id: string;
  /** The answer is still being made. */
  isStreaming?: boolean;
  /** How it came about; not stored. */
  progress?: Omit<AnswerProgress, 'text'>;
};
