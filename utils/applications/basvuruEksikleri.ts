import { type DocumentEntries, hasStoredFile } from '@/utils/documents/documentEntry';
import type { RegistryRecord } from '@/utils/documents/registryExpiryFor';
import { uyumluPozisyonlar } from '@/utils/ranks/rankLadder';
import { toPositionQueryKey } from '@/utils/ranks/toPositionQueryKey';

export type Eksik = {
  id: 'rutbe' | 'belge' | 'cv' | 'deneyim';
  metin: string;
  /** The seafarer can do something about it. */
  profildeCozulur: boolean;
};

/** What a profile shows to a company. */
export type ShownProfile = {
  position?: string;
  documents?: DocumentEntries;
  gemiadamiData?: RegistryRecord;
  /** A list, but for older accounts. */
  experience?: unknown;
};

const POOR_MATCH = 40;

const hasAnyDocument = ({ documents, gemiadamiData }: ShownProfile) =>
  Boolean(gemiadamiData?.walletInfo?.number) ||
  Object.values(documents ?? {}).some(
    (entry) => hasStoredFile(entry) || entry?.verificationStatus === 'verified',
  );

/** What a company will miss in this profile. */
export function basvuruEksikleri(
  user: ShownProfile,
  { position: wanted }: { position?: string },
  matchScore: number,
): Eksik[] {
  const { position, documents, experience } = user;
  const missing: Eksik[] = [];
  // The feed offers by rank: whoever follows it must not hear afterwards that the rank is wrong.
  const mayTakePost = uyumluPozisyonlar(position).includes(toPositionQueryKey(wanted));
  if (matchScore <= POOR_MATCH && wanted && position && !mayTakePost)
    missing.push({
      id: 'rutbe',
      metin: `İlan "${wanted}" pozisyonu için — senin rütben "${position}".`,
      profildeCozulur: false,
    });
  if (!hasAnyDocument(user))
    missing.push({
      id: 'belge',
      metin: 'Belge yüklemedin (cüzdan, pasaport, STCW).',
      profildeCozulur: true,
    });
  if (!documents?.cv?.hasFile)
    missing.push({ id: 'cv', metin: 'CV / özgeçmiş yüklemedin.', profildeCozulur: true });
  if (!Array.isArray(experience) || experience.length === 0)
    missing.push({
      id: 'deneyim',
      metin: 'İş deneyimi girmedin — hangi gemide, hangi kadroda, kaç ay.',
      profildeCozulur: true,
    });
  return missing;
}
