import type { AccountDocument } from '@/services/account/accountDocument';

export function countPapers({ documents = {} }: AccountDocument) {
  const entries = Object.values(documents);
  return {
    total: entries.length,
    verified: entries.filter((entry) => entry?.verificationStatus === 'verified').length,
  };
}
