import { arrivingAs, asFields, asFigure, asStored, type Shape } from '../shapes';

const asRecord = asFields({
  ...{ createdAt: asStored, updatedAt: asStored },
  ...{ uploadedDocCount: asFigure, verifiedDocCount: asFigure },
});

/** Older records call the contract's length `contractDuration`. */
const asMember: Shape = (stored) => {
  const { contractDuration, ...member } = asRecord(stored) as Record<string, unknown>;
  return contractDuration && !member.contractMonths
    ? { ...member, contractMonths: contractDuration }
    : member;
};

/** Older records, and those of an import, hold anything. What is no time or count is a text. */
export const CREW_SHAPE = arrivingAs(asMember);
