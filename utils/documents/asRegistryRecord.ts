import { asFields, asList, asStored, type Shape } from '../shapes';

const asPresent: Shape = (stored) => stored ?? undefined;

/** What the state registry has told of a seafarer, without the empty elements that its lists may hold. */
export const asRegistryRecord = asFields(
  {
    competences: asList(asPresent),
    trainingCertificates: asList(asPresent),
    educationRecords: asList(asPresent),
  },
  asStored,
);
