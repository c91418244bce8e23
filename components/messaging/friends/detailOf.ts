import { asName } from '@/utils/text/asName';

/** Rank and ship, as far as they are known; a ship's name stays in one line with what stands before it. */
export const detailOf = (rank: string | undefined, vessel: string | undefined) =>
  [asName(rank), asName(vessel).replace(/^(M\/[VT]) /i, '$1\u00a0')].filter(Boolean).join(' · ');
