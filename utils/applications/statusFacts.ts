import type { ApplicationStatus } from './applicationStatus';

type Facts = {
  /** Company and seafarer agree on an interview, or hold it. */
  isInterview?: true;
  /** Who has been asked, or has a proposal to confirm. */
  turn?: 'seafarer' | 'company';
  /** To the company, which reads the CV in any case: the other papers, and with the agreed interview phone and e-mail. */
  opens?: 'papers' | 'contacts';
  /** After "time" nobody has decided yet: the company may still refuse, or go on. */
  endedBy?: 'company' | 'seafarer' | 'time';
  /** The company has taken the seafarer. */
  isTaken?: true;
};

/** What each status means for both sides; the access rules say the same. */
export const STATUS_FACTS: Readonly<Record<ApplicationStatus, Facts>> = {
  pending: {},
  reviewed: {},
  interview_request: { turn: 'seafarer' }, // of older records: refused, not cancelled
  interview_requested: { isInterview: true, turn: 'seafarer' },
  reschedule_requested: { isInterview: true, turn: 'company' },
  candidate_accepted: { isInterview: true, turn: 'company', opens: 'papers' },
  interview_confirmed: { isInterview: true, opens: 'contacts' },
  reschedule_accepted: { isInterview: true, opens: 'contacts' },
  async_interview: { isInterview: true, turn: 'seafarer', opens: 'contacts' },
  interview_submitted: { isInterview: true, opens: 'contacts' },
  offer_sent: { turn: 'seafarer', opens: 'contacts' },
  IN_PROCESS: { opens: 'contacts' },
  approved: { opens: 'contacts', isTaken: true },
  joined: { opens: 'contacts', isTaken: true },
  rejected: { endedBy: 'company' },
  company_cancelled: { endedBy: 'company' },
  rejected_by_candidate: { endedBy: 'seafarer' },
  withdrawn_by_candidate: { endedBy: 'seafarer' },
  timed_out: { endedBy: 'time' },
};

/** A status that nobody knows means nothing. */
export const factsOf = (status: string = 'pending'): Facts =>
  Object.hasOwn(STATUS_FACTS, status) ? STATUS_FACTS[status as ApplicationStatus] : {};

const statusesThat = (fits: (facts: Facts, status: ApplicationStatus) => unknown) =>
  (Object.keys(STATUS_FACTS) as ApplicationStatus[]).filter((status) => fits(STATUS_FACTS[status], status));

/** Interviews under way, as companies list and count them. */
export const HANDSHAKE_STATUSES = statusesThat(
  ({ isInterview }, status) => isInterview && status !== 'reschedule_accepted', // written by nobody any more
);

/** The seafarer has agreed to talk: until then the company opens nothing but the CV. */
export const DOCUMENT_UNLOCK_STATUSES = statusesThat(({ opens }) => opens);

export const isContactVisible = (status: string | undefined) => factsOf(status).opens === 'contacts';

/** One of the two has ended it. */
export const isClosed = (status: string | undefined) =>
  ['company', 'seafarer'].includes(factsOf(status).endedBy ?? '');

/** Nothing is left to reject. */
export const isOver = (status: string | undefined) => isClosed(status) || factsOf(status).isTaken === true;
