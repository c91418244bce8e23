import type { AccountDocument } from '@/services/account/accountDocument';
import type { Application } from '@/services/applications/application';
import type { SeafarerNote } from '@/services/crew/seafarerNote';
import type { JobPost } from '@/services/jobs/jobPost';
import type { Education } from '@/services/profile/accountFields';
import { isCompared, isDecided } from '@/utils/applications/comparedApplicants';
import { readTime } from '@/utils/dates/readTime';
import type { ExperienceEntry } from '@/utils/profile/experience';
import { levelOfEnglish } from '@/utils/profile/spokenLanguages';
import { asName } from '@/utils/text/asName';
import { joinFilled } from '@/utils/text/joinFilled';
import { candidatePapers } from './candidatePapers';

/** Posts that take nobody any more, under all the names that they have had. */
export const INACTIVE_JOB_STATUSES: ReadonlySet<string> = new Set(['closed', 'Pasif', 'Hazırlanıyor']);

type Selection = {
  applications: readonly Application[];
  jobsById: ReadonlyMap<string, JobPost>;
  /** The post whose applicants are wanted; left out, all open posts. */
  focusJobId?: string;
  /** Also those about whom the company has decided. */
  withDecided?: boolean;
};

/** The applications that the assistant may see. */
export const selectApplicationsForContext = ({
  applications,
  jobsById,
  focusJobId,
  withDecided,
}: Selection) =>
  applications.filter((application) => {
    const { jobId = '' } = application;
    if (!isCompared(application) || (isDecided(application) && !withDecided)) return false;
    if (focusJobId) return jobId === focusJobId;
    const job = jobsById.get(jobId);
    return job && !INACTIVE_JOB_STATUSES.has(job.status ?? '');
  });

/** Accounts are years old in part. */
type OlderAccount = Omit<AccountDocument, 'education'> & {
  education?: Education | Education[];
  licenses?: AccountDocument['certificates'];
};
type OlderContract = ExperienceEntry & {
  title?: string;
  rank?: string;
  vessel?: string;
  shipName?: string;
  startDate?: unknown;
  endDate?: unknown;
};

const listOf = <Entry>(value: unknown): readonly Entry[] => (Array.isArray(value) ? value : []);
/** "03.2021" and "05.03.2021" too. */
function monthOf(value: unknown): { year: number; month: number } | null {
  const [, month, year] = /(?:^|\.)(\d{1,2})[./](\d{4})$/.exec(typeof value === 'string' ? value : '') ?? [];
  if (year) return { year: Number(year), month: Number(month) };
  const time = readTime(value);
  const date = time === null ? null : new Date(time);
  return date && { year: date.getFullYear(), month: date.getMonth() + 1 };
}

function lengthOf({ duration, startDate, endDate }: OlderContract): number {
  if (duration) return Number(duration) || 0;
  const [start, end] = [monthOf(startDate), monthOf(endDate)];
  return start && end ? 12 * (end.year - start.year) + end.month - start.month : 0;
}

export function experienceMonths(stored: unknown): string | number | null {
  if (!Array.isArray(stored)) return (stored as ExperienceEntry | undefined)?.duration || null;
  const months = stored.reduce<number>((sum, contract) => sum + lengthOf(contract), 0);
  return months > 0 ? months : null;
}

function experienceLine(contract: OlderContract): string {
  const role = contract.position || contract.title || contract.rank || '';
  const place = contract.company || contract.vessel || contract.shipName;
  const length = contract.duration ? `${contract.duration} ay` : monthOf(contract.startDate)?.year;
  return `${role}${place ? ` @ ${place}` : ''}${length ? ` (${length})` : ''}`.trim();
}

const nameOf = (paper: string | { name?: string }) => (typeof paper === 'string' ? paper : paper?.name);

function appliedText(appliedAt: unknown): unknown {
  const time = typeof appliedAt === 'object' ? readTime(appliedAt) : null;
  return time === null ? appliedAt || '' : new Date(time).toISOString();
}

type Known = {
  companyUid: string;
  accounts: ReadonlyMap<string, AccountDocument>;
  /** By seafarer. */
  notes: ReadonlyMap<string, readonly Partial<SeafarerNote>[]>;
};

function applicantOf(application: Application, { companyUid, accounts, notes }: Known) {
  const uid = application.candidateUid ?? '';
  const account: OlderAccount = accounts.get(uid) ?? {};
  const papers = candidatePapers(account as AccountDocument);
  const written = (notes.get(uid) ?? []).filter(({ note }) => note);
  return {
    name: asName(application.candidateName) || asName(account.name) || 'Bilinmiyor',
    currentPosition: account.position || account.rank || application.candidatePosition || '-',
    experienceMonths: experienceMonths(account.experience),
    experienceDetails: listOf<OlderContract>(account.experience)
      .slice(0, 3)
      .map(experienceLine)
      .filter(Boolean),
    education: [account.education ?? []]
      .flat()
      .slice(0, 2)
      .map(({ school, department, degree }) => joinFilled([school, department || degree], ' '))
      .filter(Boolean),
    matchScore: application.matchScore ?? null,
    english: levelOfEnglish(account) || '-',
    certificates: [
      ...papers.trainings.slice(0, 8),
      ...papers.rules.slice(0, 4),
      ...[account.certificates, account.licenses].flatMap((list) => listOf<string>(list).map(nameOf)),
    ]
      .filter(Boolean)
      .slice(0, 12),
    skills: listOf<string>(account.skills).slice(0, 8),
    summary: account.summary || account.bio || '',
    isVerified: account.isVerified || false,
    allDocuments: papers.lines.slice(0, 15),
    gemiadamiTrainingCerts: papers.trainings.slice(0, 10),
    gemiadamiCompetences: papers.rules.slice(0, 6),
    docStatus: papers.status,
    status: application.status || 'pending',
    appliedAt: appliedText(application.appliedAt),
    companyNote: written.findLast((note) => note.companyUid === companyUid)?.note ?? '',
    otherCompanyNotes: written
      .filter((note) => note.companyUid !== companyUid)
      .map(({ companyName, note }) => ({ companyName: companyName || 'Bilinmeyen Şirket', note })),
  };
}

/** The applicants of one post, as the assistant is told of them. */
export type ApplicantGroup = {
  jobId: string;
  position: string;
  vessel: string;
  applicants: readonly ReturnType<typeof applicantOf>[];
};

/** By post, the one with most applicants first. */
export function groupApplicants(
  applications: readonly Application[],
  jobsById: ReadonlyMap<string, JobPost>,
  known: Known,
): ApplicantGroup[] {
  const jobIds = new Set(applications.map(({ jobId = '' }) => jobId));
  return [...jobIds]
    .map((jobId) => {
      const sent = applications.filter((application) => (application.jobId ?? '') === jobId);
      const job = jobsById.get(jobId);
      const title = sent.find(({ jobTitle }) => jobTitle)?.jobTitle;
      return {
        jobId,
        position: job?.position || job?.title || title || 'İsimsiz İlan',
        vessel: job?.vesselName || job?.vessel || '',
        applicants: sent.map((application) => applicantOf(application, known)),
      };
    })
    .sort((one, other) => other.applicants.length - one.applicants.length);
}
