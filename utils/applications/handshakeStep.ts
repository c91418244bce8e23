import type { ApplicationStatus } from './applicationStatus';
import { factsOf } from './statusFacts';

/** Where an application waits for its seafarer, or has something to tell. */
export type HandshakeStep = 'request' | 'confirmed' | 'questions' | 'answered' | 'offer' | 'dutyCall';

const STEPS: { [status in ApplicationStatus]?: HandshakeStep } = {
  interview_request: 'request',
  interview_requested: 'request',
  interview_confirmed: 'confirmed',
  reschedule_accepted: 'confirmed',
  async_interview: 'questions',
  interview_submitted: 'answered',
  offer_sent: 'offer',
};

type Application = {
  status?: ApplicationStatus;
  opShip?: string;
  opPort?: string;
  candidateJoined?: boolean;
};

/** None while the company has the next move, and after the end. */
export function handshakeStepOf({
  status,
  opShip,
  opPort,
  candidateJoined,
}: Application): HandshakeStep | null {
  if (status === 'IN_PROCESS' || status === 'approved')
    return opShip && opPort && candidateJoined !== true ? 'dutyCall' : null;
  return (status && STEPS[status]) || null;
}

/** The company has asked, or called on board; the seafarer has not answered. */
export const isSeafarersTurn = (application: Application) =>
  factsOf(application.status).turn === 'seafarer' || handshakeStepOf(application) === 'dutyCall';
