/*
 * Sums up an account in short figures: how many documents it holds and how many are verified, and
 * one line about its CV.
 */
import { tx } from '@/i18n/tx';
import type { AccountDocument } from '@/services/account/accountDocument';

/**
 * Every key counts towards the total, even with a null entry: `{ passport: null }` gives total 1,
 * verified 0.
 */
export function countPapers({ documents = {} }: AccountDocument) {
  const entries = Object.values(documents);
  return {
    total: entries.length,
    verified: entries.filter((entry) => entry?.verificationStatus === 'verified').length,
  };
}

/**
 * Dropping falsy facts removes both undefined and the 0 of an empty list, so no stray "0" or
 * separator appears.
 */
const joined = (facts: readonly unknown[]) => facts.filter(Boolean).join(' · ');

/** What the stored CV holds, in one line; empty when that is nothing. */
export const cvFacts = ({ cvExtract: cv }: AccountDocument) =>
  joined([
    cv?.denizDeneyimi?.length && tx('{n} deniz deneyimi', { n: cv.denizDeneyimi.length }),
    cv?.karaDeneyimi?.length && tx('{n} kara deneyimi', { n: cv.karaDeneyimi.length }),
    cv?.egitim?.length && tx('{listeSayisi} eğitim', { listeSayisi: cv.egitim.length }),
    cv?.sertifikalar?.length && tx('{n} sertifika', { n: cv.sertifikalar.length }),
  ]);
