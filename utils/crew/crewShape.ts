import { arrivingAs, asFields, asFigure, asStored } from '../shapes';

/** Older records, and those of an import, hold anything. What is no time or count is a text. */
export const CREW_SHAPE = arrivingAs(
  asFields({
    ...{ createdAt: asStored, updatedAt: asStored },
    ...{ uploadedDocCount: asFigure, verifiedDocCount: asFigure },
  }),
);
