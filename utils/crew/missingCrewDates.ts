/*
 * Gathers expiry dates from a seafarer's account for the fields that are empty in a crew record.
 * The result holds just the additions, and the record itself is not changed. Registry dates are
 * collected first, and verified documents then fill the gaps that are left.
 */
import { DOC_TO_CREW_FIELD, REQUIRED_DOCUMENTS } from '@/utils/documents/documentTypes';
import type { GemiadamiData } from '@/utils/documents/gemiadami';
import { crewFieldsOfCertificate } from './crewFieldsOfCertificate';
import type { CrewExpiryDates, CrewExpiryField } from './crewRecord';

type Account = {
  gemiadamiData?: Partial<Pick<GemiadamiData, 'walletInfo' | 'trainingCertificates'>> | null;
  documents?: Record<string, { expiryDate?: string | null; verificationStatus?: string } | null | undefined>;
};

/** Whoever has these needs nothing from the account. */
const MAIN_FIELDS = [
  'passportExp',
  'seamanBookExp',
  'stcwExp',
  'stcwPSCRExp',
  'stcwSurvivalExp',
  'stcwFireExp',
  'stcwFirstAidExp',
] satisfies CrewExpiryField[];

/**
 * An empty text counts as missing. Fields outside the list do not matter here: a member who lacks
 * only medicalExp gets false.
 */
export const lacksMainDates = (member: CrewExpiryDates) => MAIN_FIELDS.some((field) => !member[field]);

/** What a seafarer's account knows of the dates that the crew record lacks; the registry before the documents. */
export function missingCrewDates(
  member: CrewExpiryDates,
  { gemiadamiData, documents }: Account,
): CrewExpiryDates {
  // Documents alone are not enough: without registry data even a verified passport is passed over.
  if (!gemiadamiData) return {};
  const found: CrewExpiryDates = {};
  const take = (field: CrewExpiryField | undefined, date: string | null | undefined) => {
    if (field && date && !member[field]) found[field] = date;
  };
  take('seamanBookExp', gemiadamiData.walletInfo?.dateOfExpiry);
  for (const { name, dateOfExpiry } of gemiadamiData.trainingCertificates ?? [])
    for (const field of crewFieldsOfCertificate(name ?? '')) take(field, dateOfExpiry);
  for (const id of REQUIRED_DOCUMENTS) {
    const field = DOC_TO_CREW_FIELD[id];
    const paper = documents?.[id];
    // `take` looks at the record but not at `found`, so without this check a document would
    // overwrite the registry's date.
    if (field && !found[field] && paper?.verificationStatus === 'verified') take(field, paper.expiryDate);
  }
  return found;
}
