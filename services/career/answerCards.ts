import { isShortAdvice } from '@/utils/mentorLimits';
import { parseLooseJson, repairTruncatedJson } from '@/utils/text/looseJson';

/** A job in an answer. */
export type JobCard = {
  /** The post's id, under either name. */
  jobId?: string;
  id?: string;
  position: string;
  company?: string;
  vesselType?: string;
  vessel?: string;
  voyageRegion?: string;
  region?: string;
  salary?: string;
  currency?: string;
  isEmergency?: boolean;
  /** A percentage. */
  matchScore?: number;
  /** Why the job fits. */
  reason?: string;
};
export type JobCards = { introText?: string; cards: readonly JobCard[] };

/** How well a job suits the seafarer. */
export type JobAnalysis = {
  /** "UYGUN", "KISMEN UYGUN"; anything else says that it does not suit. */
  verdict?: string;
  overallScore?: number;
  strengths: readonly string[];
  gaps: readonly string[];
  suggestion?: string;
};

/** What an answer shows. Without `cardData` and its like there was no record in it, or one that only held its words. */
export type AnswerContent = {
  text: string;
  cardsData?: JobCards | null;
  cardData?: JobCard | null;
  analysisData?: JobAnalysis | null;
};

type Written = Record<string, unknown>;
const NO_CARDS = { cardsData: null, cardData: null, analysisData: null };

const textOf = (value: unknown) =>
  typeof value === 'string' || typeof value === 'number' ? String(value) || undefined : undefined;
const textsOf = (value: unknown) => (Array.isArray(value) ? value.flatMap((item) => textOf(item) ?? []) : []);
function numberOf(value: unknown): number | undefined {
  const number = Number.parseFloat(textOf(value) ?? '');
  return Number.isFinite(number) ? number : undefined;
}

function readCard(value: unknown): JobCard[] {
  const card = (value ?? {}) as Written;
  const position = textOf(card.position);
  if (!position) return [];
  return [
    {
      jobId: textOf(card.jobId),
      id: textOf(card.id),
      position,
      company: textOf(card.company),
      vesselType: textOf(card.vesselType),
      vessel: textOf(card.vessel),
      voyageRegion: textOf(card.voyageRegion),
      region: textOf(card.region),
      salary: textOf(card.salary),
      currency: textOf(card.currency),
      isEmergency: card.isEmergency === true,
      matchScore: numberOf(card.matchScore),
      reason: textOf(card.reason),
    },
  ];
}

function readAnalysis({ verdict, overallScore, strengths, gaps, suggestion }: Written): JobAnalysis {
  const advice = textOf(suggestion);
  return {
    verdict: textOf(verdict),
    overallScore: numberOf(overallScore),
    strengths: textsOf(strengths),
    gaps: textsOf(gaps),
    suggestion: advice && isShortAdvice(advice) ? advice : undefined,
  };
}

function typeOf({ type, cards, jobId, position, overallScore, verdict }: Written): unknown {
  if (type) return type;
  if (Array.isArray(cards)) return 'interactive_job_cards';
  if (jobId || position) return 'interactive_job_card';
  return overallScore !== undefined || verdict ? 'job_analysis' : undefined;
}

const FENCED = /```(?:json)?([\s\S]*?)```/gi;
/** What is left of its block around a record that was found among the words. */
const OPENING_FENCE = /```(?:json)?\s*$/i;
const CLOSING_FENCE = /^\s*```/;

type Found = { record: Written; before: string; after: string };

/** The record in an answer, with the words around it: in a fenced block, or from the first brace on. */
function findRecord(text: string): Found | null {
  // A letter may stand in a block before it.
  for (const { 0: block, 1: content = '', index } of text.matchAll(FENCED)) {
    const record = /^\s*[[{]/.test(content) && (parseLooseJson(content) as Written | null);
    if (record && Object.keys(record).length > 0)
      return { record, before: text.slice(0, index), after: text.slice(index + block.length) };
  }
  const start = text.search(/\{\s*(?:"|\}|$)/);
  if (start < 0) return null;
  const close = text.lastIndexOf('}');
  const end = close > start ? close + 1 : text.length; // its end is still to come
  const written = text.slice(start, end);
  const record = parseLooseJson(written);
  if (!record) return null;
  const isCutOff = repairTruncatedJson(written) !== written; // the rest is no words, but more of the record
  return {
    record: record as Written,
    before: text.slice(0, start).replace(OPENING_FENCE, ''),
    after: isCutOff ? '' : text.slice(end).replace(CLOSING_FENCE, ''),
  };
}

/** Finds the cards that an answer holds as a record among its words. */
export function readAnswer(text: string, isStreaming: boolean): AnswerContent {
  const found = findRecord(text);
  if (!found) return { text, ...NO_CARDS };
  const { record, before, after } = found;
  const words = (isStreaming ? before : `${before} ${after}`).trim();

  switch (typeOf(record)) {
    case 'interactive_job_cards': {
      const cards = Array.isArray(record.cards) ? record.cards.flatMap(readCard) : [];
      const introText = words || textOf(record.introText);
      if (cards.length > 0) return { text, ...NO_CARDS, cardsData: { introText, cards } };
      return { text: introText ?? text, ...NO_CARDS };
    }
    case 'interactive_job_card': {
      const [cardData] = readCard(record);
      return cardData ? { text: words, ...NO_CARDS, cardData } : { text, ...NO_CARDS };
    }
    case 'job_analysis':
      return { text: words, ...NO_CARDS, analysisData: readAnalysis(record) };
    default: {
      const reply = [record.response, record.reply, record.text].map(textOf).find(Boolean);
      return reply ? { text: reply } : { text, ...NO_CARDS };
    }
  }
}
