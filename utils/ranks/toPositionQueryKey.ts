import { normalizePositionName } from './normalizePositionName';

/** Lower case as stored keys have it: the dot that a capital İ leaves behind is dropped, other Turkish letters stay. */
export const lowerCaseKey = (text: string) => text.toLowerCase().replaceAll('\u0307', '');

/** What `positionNormalized` of a job post holds, whatever way its rank was written. */
export const toPositionQueryKey = (text: string | null | undefined) =>
  lowerCaseKey(normalizePositionName(text));
