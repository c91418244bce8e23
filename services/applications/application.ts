import type { ChatSwitches } from '@/services/messaging/chatSwitches';
import type { ApplicationStatus, PipelineStageId, StampId } from '@/utils/applications/applicationStatus';
import type { StoredTime } from '@/utils/dates/readTime';

/** A company's request for an interview. */
export type HandshakeDetails = {
  type?: 'online' | 'office' | 'ship';
  /** A link or an address. */
  location?: string;
  /** Proposed times as "DD.MM.YYYY HH:mm". */
  dates?: string[];
  /** Who will lead the interview. */
  reviewer?: string;
  /** Documents to bring. */
  requirements?: Partial<Record<'seamanBook' | 'passport' | 'healthReport' | 'stcw', boolean>> | '';
};

/** Conditions on board that a company marks with its written questions. */
export type CulturalMatrix = Partial<
  Record<'dryShip' | 'mixedCrew' | 'longContract' | 'nightShift' | 'remoteRoutes', boolean>
>;

/** `applications/{id}`: one seafarer and one post. Both sides read it live; it is also their chat's summary. */
export type Application = {
  id: string;
  jobId?: string;
  jobTitle?: string;
  /** The post's rank, on some records. */
  position?: string;
  companyUid?: string;
  companyName?: string;
  candidateUid?: string;
  candidateName?: string;
  /** The seafarer's rank, on some records. */
  candidatePosition?: string;
  candidatePhone?: string;
  candidatePhoto?: string | null;
  /** None until the server has confirmed a new application. */
  appliedAt?: StoredTime | null;
  status?: ApplicationStatus;
  matchScore?: number;
  /** Of the post. */
  jobStatus?: 'active' | 'closed' | 'deleted';
  source?: 'pool_invite';
  inviteNote?: string;
  createdAt?: StoredTime | null;
  updatedAt?: StoredTime | null;

  /** Interview request and its answer. */
  initiatedBy?: 'company';
  requestedAt?: StoredTime | null;
  handshakeDetails?: HandshakeDetails;
  /** The seafarer has to answer by then. */
  ttlExpiry?: StoredTime;
  reminderSent?: boolean;
  applicationLocked?: boolean;
  lockUntil?: StoredTime | null;
  contactUnlocked?: boolean;
  acceptedAt?: StoredTime | null;
  acceptedDate?: string;
  agreedDate?: string;
  companyConfirmedAt?: StoredTime | null;
  /** The seafarer's own proposal, free text. */
  suggestedDate?: string;
  suggestedAt?: StoredTime | null;
  rejectedAt?: StoredTime | null;

  /** Written interview; answers stand under "q_0", "q_1" and so on. */
  interviewTemplate?: string;
  customQuestions?: string[];
  culturalMatrix?: CulturalMatrix;
  interviewLaunchedAt?: StoredTime | null;
  interviewAnswers?: Record<string, string>;
  answeredAt?: StoredTime | null;

  /** Offer and joining. */
  offerSalary?: string;
  offerCurrency?: string;
  /** Months. */
  offerDuration?: string;
  offerVessel?: string;
  offerNote?: string;
  offerAcceptedAt?: StoredTime | null;
  offerRejectedAt?: StoredTime | null;
  opShip?: string;
  opPort?: string;
  opDate?: string;
  opContractUrl?: string;
  candidateJoined?: boolean;
  joinedAt?: StoredTime | null;

  /** What the company's side shows of its work. */
  pipelineStage?: PipelineStageId;
  candidateVisibleStamp?: StampId | null;
  candidateVisibleStampAt?: StoredTime | null;
  lastViewedNotifAt?: StoredTime | null;
  forwardedAt?: StoredTime | null;

  /** The chat's summary. */
  lastMessage?: string;
  lastMessageTime?: StoredTime | null;
  unreadCandidate?: boolean;
  unreadCompany?: boolean;
  deletedByCandidate?: boolean;
  archived?: boolean;
} & ChatSwitches;
