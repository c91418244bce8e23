import { getDaysLeft } from '@/utils/dates/crewDates';
import { DOC_TO_CREW_FIELD } from '@/utils/documents/documentTypes';
import type { GemiadamiData } from '@/utils/documents/gemiadami';
import { foldTurkish } from '@/utils/text/foldTurkish';
import { crewFieldsOfCertificate } from './crewFieldsOfCertificate';
import type { CrewExpiryDates } from './crewRecord';

type DocumentEntry = { expiryDate?: string | null; verificationStatus?: string } | null;
type AccountDates = {
  gemiadamiData?: Partial<Pick<GemiadamiData, 'walletInfo' | 'trainingCertificates'>> | null;
  documents?: unknown;
};

function datesFromRegistry({ walletInfo, trainingCertificates }: NonNullable<AccountDates['gemiadamiData']>) {
  const dates: CrewExpiryDates = {};
  if (walletInfo?.dateOfExpiry) dates.seamanBookExp = walletInfo.dateOfExpiry;
  for (const { name, stcwRule, dateOfExpiry } of trainingCertificates ?? []) {
    if (!dateOfExpiry) continue;
    // The general field keeps its first date, every other one takes the last.
    for (const field of crewFieldsOfCertificate(name ?? ''))
      if (field !== 'stcwExp' || !dates.stcwExp) dates[field] = dateOfExpiry;
    if (!dates.stcwExp && /vi\/6|security/.test(foldTurkish(stcwRule ?? ''))) dates.stcwExp = dateOfExpiry;
  }
  return dates;
}

/** The expiry dates that an account supplies to its crew record: the earliest of registry and verified documents. */
export function extractDocDatesFromUserData({ gemiadamiData, documents }: AccountDates): CrewExpiryDates {
  const dates = gemiadamiData ? datesFromRegistry(gemiadamiData) : {};
  const entries = (documents ?? {}) as Record<string, DocumentEntry | undefined>;
  for (const [typeId, field] of [...Object.entries(DOC_TO_CREW_FIELD), ['stcw_cert', 'stcwExp'] as const]) {
    const { expiryDate, verificationStatus } = entries[typeId] ?? {};
    if (!expiryDate || verificationStatus !== 'verified') continue;
    const known = dates[field];
    if (!known || getDaysLeft(expiryDate) < getDaysLeft(known)) dates[field] = expiryDate;
  }
  return dates;
}
