import { callFunction } from '@/services/backend/callFunction';
import type { PoolInvitation, PoolPage, PoolQuestion, SentInvitation } from './poolCandidate';

/** Seafarers of these ranks who have not applied to the company. */
export const searchTalentPool = (question: PoolQuestion & { cursor?: string }) =>
  callFunction<PoolPage>('searchTalentPool', question);

export const inviteCandidateFromPool = (invitation: PoolInvitation) =>
  callFunction<SentInvitation>('inviteCandidateFromPool', invitation);
