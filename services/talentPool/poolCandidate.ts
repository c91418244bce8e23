import type { AccountDocument } from '@/services/account/accountDocument';
import type { DocumentEntry } from '@/utils/documents/documentEntry';
import type { GemiadamiData } from '@/utils/documents/gemiadami';

type RegistryPart = Partial<
  Pick<GemiadamiData, 'rank' | 'competences' | 'walletInfo' | 'trainingCertificates' | 'educationRecords'>
> & { personalInfo?: Pick<GemiadamiData['personalInfo'], 'nationality' | 'harborName'> };

/** A seafarer as companies see one before the two have met: nothing by which to reach anybody. */
export type PoolCandidate = { id: string } & Pick<
  AccountDocument,
  | 'name'
  | 'firstName'
  | 'lastName'
  | 'photoURL'
  | 'position'
  | 'location'
  | 'availableForWork'
  | 'goal'
  | 'summary'
  | 'bio'
  | 'experience'
  | 'education'
  | 'skills'
  | 'certificates'
  | 'languages'
  | 'englishLevel'
  | 'cvExtract'
> & {
    /** "DD.MM.YYYY". */
    availableFrom?: string;
    city?: string;
    gemiadamiData?: RegistryPart;
    documents?: Record<string, Pick<DocumentEntry, 'expiryDate' | 'verificationStatus' | 'hasFile'>>;
  };

export type PoolQuestion = {
  /** Ranks as accounts store them, 1 to 30. */
  positions: readonly string[];
  onlyAvailable: boolean;
};

export type PoolPage = {
  rows: PoolCandidate[];
  /** Asks for the next page; none at the end. */
  nextCursor?: string;
};

export type PoolInvitation = { candidateUid: string; jobId: string; note: string };
export type SentInvitation = { candidateName: string; jobTitle: string };
