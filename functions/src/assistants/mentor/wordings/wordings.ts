import type { DataOf } from '../../conversation/tool';
import type { Question } from '../../standIn/question';
import type { applicationsStatus } from '../tools/applicationsStatus';
import type { DatedPaper, documentStatus } from '../tools/documentStatus';
import type { examProgress } from '../tools/examProgress';
import type { jobDetail } from '../tools/jobDetail';
import type { latestNews } from '../tools/latestNews';
import type { matchJobs } from '../tools/matchJobs';
import type { nextRankPapers } from '../tools/nextRankPapers';
import type { salaryFigures } from '../tools/salaryFigures';

type Tell<Tool> = (found: DataOf<Tool>, question: Question) => string;

/** What the mentor says about the things that its tools find, where no model words them. */
export interface Wordings {
  jobs: Tell<typeof matchJobs>;
  jobReport: Tell<typeof jobDetail>;
  nextRank: Tell<typeof nextRankPapers>;
  papers: Tell<typeof documentStatus>;
  salaries: Tell<typeof salaryFigures>;
  applications: Tell<typeof applicationsStatus>;
  exams: Tell<typeof examProgress>;
  news: Tell<typeof latestNews>;

  noModel: string;
  silentModel: string;
  /** Goes on after one of the two. */
  fromRecords: string;
  /** Say both in other words. */
  otherOpenings: readonly string[];
  /** For whoever has called the team of experts. */
  noTeam: string;
  /** For whoever has sent files. */
  noFiles: string;
  greeting: string;
  abilities: string;
  unreachable: string;
  /** Where the product itself helps on. */
  aboutCv: string;
  aboutInterviews: string;
  aboutFiles: string;
  aboutPay: string;
  /** Unpaid wages and contracts: others decide. */
  aboutRights: string;
}

/** With a blank line behind it, or the words that follow would belong to the last point. */
export const bullets = (lines: readonly string[]) => `\n${lines.map((line) => `- ${line}`).join('\n')}\n\n`;

export const paperLineWith =
  (inDays: (days: number) => string) =>
  ({ title, until, days }: DatedPaper) =>
    `**${title}**: ${until} (${inDays(days)})`;
