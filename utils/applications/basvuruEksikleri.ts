import type { AccountDocument } from '@/services/account/accountDocument';
import type { JobPost } from '@/services/jobs/jobPost';
import { hasStoredFile } from '@/utils/documents/documentEntry';

export type Eksik = {
  id: 'rutbe' | 'belge' | 'cv' | 'deneyim';
  metin: string;
  /** The seafarer can do something about it. */
  profildeCozulur: boolean;
};

const POOR_MATCH = 40;

const hasAnyDocument = ({ documents, gemiadamiData }: AccountDocument) =>
  Boolean(gemiadamiData?.walletInfo?.number) ||
  Object.values(documents ?? {}).some(
    (entry) => hasStoredFile(entry) || entry?.verificationStatus === 'verified',
  );

/** What a company will miss in this profile. */
export function basvuruEksikleri(
  user: AccountDocument,
  { position: wanted }: Pick<JobPost, 'position'>,
  matchScore: number,
): Eksik[] {
  const { position, documents, experience } = user;
  const missing: Eksik[] = [];
  if (matchScore <= POOR_MATCH && wanted && position)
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
