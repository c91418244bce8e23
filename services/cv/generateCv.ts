import { callFunction } from '@/services/backend/callFunction';
import type { Cv } from './cv';
import type { CvUserProfile } from './cvProfile';

/** Has the CV written, for one post when its id is given. */
export const generateCv = (userProfile: CvUserProfile, jobId: string | undefined) =>
  callFunction<Cv>('generateCV', { userProfile, template: 'modern', language: 'tr', jobId: jobId ?? null });
