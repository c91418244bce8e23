import type { AccountDocument } from '@/services/account/accountDocument';

/** Without the CV: nobody checks it, so that one alone would read "1/1 doğrulandı". */
export function countPapers({ documents: { cv: _, ...papers } = {} }: AccountDocument) {
  const entries = Object.values(papers);
  return {
    total: entries.length,
    verified: entries.filter((entry) => entry?.verificationStatus === 'verified').length,
  };
}
