import type { AccountDocument } from '@/services/account/accountDocument';
import type { PoolCandidate } from '@/services/talentPool/poolCandidate';
import { readTime } from '@/utils/dates/readTime';
import { turkishDay } from '@/utils/dates/turkishDay';
import { extractOfficialRank } from '@/utils/documents/gemiadami';
import { accountInShape } from '@/utils/profile/accountInShape';

/** All that is read of an account. What is told as it stands comes first. */
const PLAIN = [
  'name',
  'firstName',
  'lastName',
  'photoURL',
  'position',
  'location',
  'city',
  'availableForWork',
  'goal',
  'summary',
  'bio',
  'experience',
  'education',
  'skills',
  'languages',
  'englishLevel',
  'cvExtract',
] as const;
export const POOL_FIELDS = [
  ...PLAIN,
  'availableFrom',
  'certificates',
  'gemiadamiData',
  'documents',
  'role',
  'status',
];

const pick = <Source extends object, Field extends keyof Source>(
  source: Source,
  ...fields: readonly Field[]
): Pick<Source, Field> =>
  Object.fromEntries(
    fields.flatMap((field) => (source[field] == null ? [] : [[field, source[field]]])),
  ) as Pick<Source, Field>;

function registryPartOf({ gemiadamiData }: AccountDocument): PoolCandidate['gemiadamiData'] {
  if (!gemiadamiData) return undefined;
  const { rank = extractOfficialRank(gemiadamiData.competences), personalInfo } = gemiadamiData;
  return {
    ...(rank && { rank }),
    ...pick(gemiadamiData, 'competences', 'walletInfo', 'trainingCertificates', 'educationRecords'),
    personalInfo: pick(personalInfo ?? {}, 'nationality', 'harborName'),
  };
}

/** What companies may know of a seafarer whom they have not met. Every field is named: a new one stays private. */
export function poolCandidateOf(
  id: string,
  stored: AccountDocument & Pick<PoolCandidate, 'city'>,
): PoolCandidate {
  const account = accountInShape(stored);
  const { availableFrom, certificates, documents = {} } = account;
  const readyFrom = readTime(availableFrom);
  return {
    id,
    ...pick(account, ...PLAIN),
    ...(readyFrom !== null && { availableFrom: turkishDay(readyFrom) }),
    // Some hold the address of a file.
    ...(certificates && {
      certificates: certificates.map((one) => (typeof one === 'string' ? one : pick(one, 'name'))),
    }),
    gemiadamiData: registryPartOf(account),
    documents: Object.fromEntries(
      Object.entries(documents).map(([key, entry]) => [
        key,
        pick(entry ?? {}, 'expiryDate', 'verificationStatus', 'hasFile'),
      ]),
    ),
  };
}
