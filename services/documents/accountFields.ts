import type { DocumentEntries } from '@/utils/documents/documentEntry';
import type { GemiadamiData } from '@/utils/documents/gemiadami';

/** What the backend has read in a stored CV. Not every reader finds all of it. */
export type CvExtract = {
  /** The seafarer's own summary. */
  ozet?: string;
  denizDeneyimi: {
    pozisyon?: string;
    gemi?: string;
    sirket?: string;
    gemiTipi?: string;
    tonaj?: string;
    donem?: string;
    /** Months. */
    sureAy: number;
    /** In words. */
    sure?: string;
    aciklama?: string;
  }[];
  karaDeneyimi: { pozisyon?: string; kurum?: string; donem?: string; aciklama?: string }[];
  egitim: { okul?: string; bolum?: string; yil?: string }[];
  sertifikalar: string[];
  beceriler?: string[];
  diller?: { dil?: string; seviye?: string }[];
};

/** A seafarer's papers, and what the state registry says. */
export type AccountFields = {
  documents?: DocumentEntries;
  cvExtract?: CvExtract;
  /** Months at sea, by the CV. */
  cvToplamAy?: number;
  gemiadamiData?: GemiadamiData;
  cuzdanNo?: string;
  /** Day (UTC, "YYYY-MM-DD") on which the stored record was last renewed, and how often on that day. */
  gemiadamiRequeryDate?: string;
  gemiadamiRequeryCount?: number;
  /** A seafarer by the registry, a company by Keldo's staff. */
  isVerified?: boolean;
  activationSkipped?: boolean;
  /** Identity number of older accounts, under one of these; never written any more. */
  tckn?: string;
  tcNo?: string;
  /** The crew record that follows the verified papers. */
  crewId?: string;

  /** Made by the company of this id, which is greeted in the wallet until that is dismissed. */
  isAutoCreated?: boolean;
  createdByCompany?: string;
  /** ISO text: when that company confirmed that it had told the person of the account. */
  consentConfirmedAt?: string;
  welcomeDismissed?: boolean;
};
