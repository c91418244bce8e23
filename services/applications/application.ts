import type { Timestamp } from 'firebase/firestore';
import type { ApplicationStatus, PipelineStageId, StampId } from '@/utils/applications/applicationStatus';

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
  companyUid?: string;
  companyName?: string;
  candidateUid?: string;
  candidateName?: string;
  candidatePhone?: string;
  candidatePhoto?: string | null;
  /** None until the server has confirmed a new application. */
  appliedAt?: Timestamp | null;
  status?: ApplicationStatus;
  matchScore?: number;
  /** Of the post. */
  jobStatus?: 'active' | 'closed' | 'deleted';
  source?: 'pool_invite';
  inviteNote?: string;
  createdAt?: Timestamp | null;
  updatedAt?: Timestamp | null;

  /** Interview request and its answer. */
  initiatedBy?: 'company';
  requestedAt?: Timestamp | null;
  handshakeDetails?: HandshakeDetails;
  /** The seafarer has to answer by then. */
  ttlExpiry?: Timestamp;
  reminderSent?: boolean;
  applicationLocked?: boolean;
  lockUntil?: Timestamp | null;
  contactUnlocked?: boolean;
  acceptedAt?: Timestamp | null;
  acceptedDate?: string;
  agreedDate?: string;
  companyConfirmedAt?: Timestamp | null;
  /** The seafarer's own proposal, free text. */
  suggestedDate?: string;
  suggestedAt?: Timestamp | null;
  rejectedAt?: Timestamp | null;

  /** Written interview; answers stand under "q_0", "q_1" and so on. */
  interviewTemplate?: string;
  customQuestions?: string[];
  culturalMatrix?: CulturalMatrix;
  interviewLaunchedAt?: Timestamp | null;
  interviewAnswers?: Record<string, string>;
  answeredAt?: Timestamp | null;

  /** Offer and joining. */
  offerSalary?: string;
  offerCurrency?: string;
  /** Months. */
  offerDuration?: string;
  offerVessel?: string;
  offerNote?: string;
  offerAcceptedAt?: Timestamp | null;
  offerRejectedAt?: Timestamp | null;
  opShip?: string;
  opPort?: string;
  opDate?: string;
  opContractUrl?: string;
  candidateJoined?: boolean;
  joinedAt?: Timestamp | null;

  /** What the company's side shows of its work. */
  pipelineStage?: PipelineStageId;
  candidateVisibleStamp?: StampId | null;
  candidateVisibleStampAt?: Timestamp | null;
  lastViewedNotifAt?: Timestamp | null;
  forwardedAt?: Timestamp | null;

  /** The chat's summary. */
  lastMessage?: string;
  lastMessageTime?: Timestamp | null;
  unreadCandidate?: boolean;
  unreadCompany?: boolean;
  deletedByCandidate?: boolean;
};

/** Account field `activeApplicationLock`: who accepted an interview applies nowhere else until it is over. */
export type CommitmentLock = { applicationId: string; lockedUntil: Timestamp; companyName: string };
