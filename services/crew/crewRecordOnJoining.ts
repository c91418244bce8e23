import type { AccountDocument } from '@/services/account/accountDocument';
import type { Application } from '@/services/applications/application';
import type { NewDocument } from '@/services/storedDocument';
import { crewFieldsOfCertificate } from '@/utils/crew/crewFieldsOfCertificate';
import type { CrewExpiryField } from '@/utils/crew/crewRecord';
import type { GemiadamiData } from '@/utils/documents/gemiadami';
import type { CrewMember } from './crewMember';

/** Older registry records carry these documents too. */
type StoredRegistryRecord = Partial<GemiadamiData> &
  Partial<Record<'passportInfo' | 'medicalHealthInfo' | 'visaInfo', { dateOfExpiry?: string }>>;

type Joining = { userUid: string; companyUid: string; today?: Date };

/** What the company's crew list gets when a seafarer joins; dates stand as the registry has them. */
export function crewRecordOnJoining(
  { jobTitle, opShip, opDate }: Pick<Application, 'jobTitle' | 'opShip' | 'opDate'>,
  account: AccountDocument,
  { userUid, companyUid, today = new Date() }: Joining,
) {
  const registry: StoredRegistryRecord = account.gemiadamiData ?? {};
  const trainingDate = (field: CrewExpiryField) =>
    registry.trainingCertificates?.find(
      ({ name, internationalName, dateOfExpiry }) =>
        dateOfExpiry && crewFieldsOfCertificate(name || internationalName || '').includes(field),
    )?.dateOfExpiry ?? '';
  const expiryDates = {
    passportExp: registry.passportInfo?.dateOfExpiry ?? '',
    seamanBookExp: registry.walletInfo?.dateOfExpiry ?? '',
    medicalExp: registry.medicalHealthInfo?.dateOfExpiry ?? '',
    stcwExp: '',
    stcwPSCRExp: trainingDate('stcwPSCRExp'),
    stcwSurvivalExp: trainingDate('stcwSurvivalExp'),
    stcwFireExp: trainingDate('stcwFireExp'),
    stcwFirstAidExp: trainingDate('stcwFirstAidExp'),
    visaExp: registry.visaInfo?.dateOfExpiry ?? '',
    endorsementExp: '',
    vaccinationExp: '',
    yellowFeverExp: '',
  } satisfies Partial<Record<CrewExpiryField, string>>;
  return {
    name: account.name || account.phone || 'İsimsiz',
    rank: account.position || jobTitle || '',
    vessel: opShip || '',
    phone: account.phone || '',
    email: account.email || '',
    companyUid,
    userUid,
    joinDate: opDate || today.toISOString().slice(0, 10),
    contractMonths: '6',
    source: 'keldo',
    ...expiryDates,
  } satisfies NewDocument<CrewMember>;
}
