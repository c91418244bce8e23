import type { JobPost } from '@/services/jobs/jobPost';
import { companyNameOf } from '@/utils/jobs/postFacts';
import type { JobCard } from './answerCards';

type Opportunity = {
  id: string;
  position?: string;
  company: string;
  vessel?: string;
  salary: string;
  description: string;
  requirements: string;
  flag: string;
  voyageRegion: string;
  isEmergency: boolean;
  emergencyDeparture: string | null;
};

/** The job market in figures, with the newest posts for the seafarer's rank. */
export type MarketSnapshot = {
  totalJobs: number;
  /** Of the last 24 hours. */
  freshJobs: number;
  totalCompanies: number;
  /** Newest first. */
  jobs: readonly JobPost[];
  typeDistribution: Readonly<Record<string, number>>;
  activeCompanies: readonly string[];
  topOpportunities: readonly Opportunity[];
};

const MOST_COMPANIES = 10;

function countTypes(jobs: readonly JobPost[]) {
  const counts: Record<string, number> = {};
  for (const { vesselType } of jobs) {
    const type = vesselType || 'Diğer';
    counts[type] = (counts[type] ?? 0) + 1;
  }
  return counts;
}

const companiesOf = (jobs: readonly JobPost[]) =>
  [...new Set(jobs.flatMap((job) => job.companyUid || companyNameOf(job) || []))].slice(0, MOST_COMPANIES);

const opportunityOf = (job: JobPost): Opportunity => ({
  id: job.id,
  position: job.position,
  company: companyNameOf(job) || 'Şirket',
  vessel: job.vesselType,
  salary: job.salary || 'Belirtilmedi',
  description: job.description || '',
  requirements: job.requirements || '',
  flag: job.vesselFlag || '',
  voyageRegion: job.voyageRegion || '',
  isEmergency: job.isEmergency || false,
  emergencyDeparture: job.emergencyDeparture || null,
});

type Totals = Pick<MarketSnapshot, 'totalJobs' | 'freshJobs' | 'totalCompanies'>;

export const snapshotOf = (totals: Totals, jobs: readonly JobPost[]): MarketSnapshot => ({
  ...totals,
  jobs,
  typeDistribution: countTypes(jobs),
  activeCompanies: companiesOf(jobs),
  topOpportunities: jobs.map(opportunityOf),
});

const SENT_COMPANIES = 5;

/** What the mentor is told of it. */
export const summaryOf = ({
  totalJobs,
  totalCompanies,
  freshJobs,
  typeDistribution,
  activeCompanies,
}: MarketSnapshot) => ({
  totalJobs,
  totalCompanies,
  freshJobs,
  typeDistribution,
  activeCompanies: activeCompanies.slice(0, SENT_COMPANIES),
});
export type MarketSummary = ReturnType<typeof summaryOf>;

/** A stored post with the mentor's opinion of it. */
export type CardJob = JobPost & { matchScore?: number; aiReason?: string };

/** Shorter names stand in many others by chance. */
const LONG_POSITION = 4;
const LONG_COMPANY = 3;
const isWithin = (one: string, other: string) =>
  one !== '' && other !== '' && (one.includes(other) || other.includes(one));

function isMeant(job: JobPost, card: JobCard): boolean {
  const position = card.position.toLowerCase();
  const company = (card.company ?? '').toLowerCase();
  return (
    position.length >= LONG_POSITION &&
    company.length >= LONG_COMPANY &&
    isWithin((job.title || job.position || '').toLowerCase(), position) &&
    isWithin(companyNameOf(job).toLowerCase(), company)
  );
}

/** The id of the post that a card of an answer stands for. The mentor also finds posts that the market's picture lacks. */
export const postIdOfCard = (card: JobCard, market: readonly JobPost[]) =>
  card.jobId || card.id || market.find((post) => isMeant(post, card))?.id;

export const withOpinion = (job: JobPost, { matchScore, reason }: JobCard): CardJob => ({
  ...job,
  title: job.title || job.position,
  companyName: companyNameOf(job),
  matchScore,
  aiReason: reason,
});
