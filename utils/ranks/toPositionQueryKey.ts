import { lowerCaseKey } from '@/utils/text/foldTurkish';
import { normalizePositionName } from './normalizePositionName';

/** What `positionNormalized` of a job post holds, whatever way its rank was written. */
export const toPositionQueryKey = (text: string | null | undefined) =>
  lowerCaseKey(normalizePositionName(text));
