import type { AccountDocument } from '@/services/account/accountDocument';
import { getDaysRemaining } from '@/utils/dates/trDate';
import { hasStoredFile } from '@/utils/documents/documentEntry';
import { REQUIRED_DOCUMENTS } from '@/utils/documents/documentTypes';
import { registryExpiryFor } from '@/utils/documents/registryExpiryFor';
import { monthsAtSea } from '@/utils/profile/experience';
import { uyumluPozisyonlar } from '@/utils/ranks/rankLadder';
import { toPositionQueryKey } from '@/utils/ranks/toPositionQueryKey';
import { isSameRank } from '../words/ranks';

/** Months at sea; more of them decide only between equals. */
const EXPERIENCED = 60;

export const rankOf = ({ position, rank }: AccountDocument) => position || rank;

/** Those of the usual papers that the state registry or the wallet has, and that still hold. */
function validPapers({ documents, gemiadamiData }: AccountDocument): number {
  return REQUIRED_DOCUMENTS.filter((id) => {
    const entry = documents?.[id];
    const official = registryExpiryFor(id, gemiadamiData);
    const isThere = official || (hasStoredFile(entry) && entry?.verificationStatus !== 'rejected');
    return isThere && (getDaysRemaining(official ?? entry?.expiryDate) ?? 0) >= 0;
  }).length;
}

/**
 * 0 to 100: half from the rank, a quarter each from papers and sea time. The score that an application carries is the
 * applicant's own word and measures the rank alone.
 */
export function applicantScore(account: AccountDocument, wanted: string | undefined): number {
  const rank = rankOf(account);
  const mayTakePost = uyumluPozisyonlar(rank).includes(toPositionQueryKey(wanted));
  const ofRank = rank && isSameRank(rank, wanted) ? 50 : mayTakePost ? 40 : 0;
  const ofPapers = (25 * validPapers(account)) / REQUIRED_DOCUMENTS.length;
  const ofSeaTime = (25 * Math.min(monthsAtSea(account.experience), EXPERIENCED)) / EXPERIENCED;
  return Math.round(ofRank + ofPapers + ofSeaTime);
}
