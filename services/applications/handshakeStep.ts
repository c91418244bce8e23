import type { ApplicationStatus } from '@/utils/applications/applicationStatus';
import type { Application } from './application';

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

/** None while the company has the next move, and after the end. */
export function handshakeStepOf(
  application: Pick<Application, 'status' | 'opShip' | 'opPort' | 'candidateJoined'>,
): HandshakeStep | null {
  const { status, opShip, opPort, candidateJoined } = application;
  if (status === 'IN_PROCESS' || status === 'approved')
    return opShip && opPort && candidateJoined !== true ? 'dutyCall' : null;
  return (status && STEPS[status]) || null;
}
