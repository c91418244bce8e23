import type { AccountDocument } from '@/services/account/accountDocument';
import { DOCUMENT_TITLES } from '@/utils/documents/documentTypes';
import type { GemiadamiData } from '@/utils/documents/gemiadami';
import { type CareerProfile, toldToAssistants } from '../profile/careerProfile';

function registryFacts(record: Partial<GemiadamiData>) {
  return {
    competences: record.competences?.map(({ stcwRule, validity, accessNo }) => ({
      rule: stcwRule,
      validity,
      accessNo,
    })),
    trainingCertificates: record.trainingCertificates?.map(({ name, dateOfExpiry }) => ({
      name,
      expiry: dateOfExpiry,
    })),
    educationRecords: record.educationRecords?.map(({ name }) => name),
  };
}

const titles: Readonly<Record<string, string | undefined>> = DOCUMENT_TITLES;

/** Tells the mentor who asks. */
export function userContextOf(
  account: AccountDocument | null,
  profile: CareerProfile,
  dailyBriefing: string | null,
) {
  const registry: Partial<GemiadamiData> | undefined = account?.gemiadamiData;
  return {
    name: account?.name,
    position: account?.position,
    goal: profile.goal,
    education: profile.education,
    experience: profile.experience,
    ...toldToAssistants(account, profile),
    dailyBriefing,
    documents: Object.entries(account?.documents ?? {}).flatMap(([id, entry]) =>
      entry?.expiryDate ? [{ name: titles[id] ?? id, expiry: entry.expiryDate }] : [],
    ),
    gemiadamiData: registry ? registryFacts(registry) : null,
  };
}
export type UserContext = ReturnType<typeof userContextOf>;
