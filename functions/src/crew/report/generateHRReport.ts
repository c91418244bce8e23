import type { CrewMember } from '@/services/crew/crewMember';
import type { JobPost } from '@/services/jobs/jobPost';
import type { Ship } from '@/services/ships/ship';
import { CREW_SHAPE } from '@/utils/crew/crewShape';
import type { HRReport } from '@/utils/crew/hrReport';
import { hrNarrative } from '../../assistants/writing/hrNarrative';
import { db } from '../../shared/backend';
import { callable } from '../../shared/callable';
import { companyOf } from '../../shared/companyOf';
import { documentsOf } from '../../shared/documentsOf';
import { LANGUAGES, type Language } from '../../shared/language';
import { countUse, DAY } from '../../shared/rateLimit';
import { companyFigures } from './companyFigures';
import { changesSince, comparable, replaceLatest } from './earlierReports';

const LIMIT = {
  action: 'hrReport',
  times: 100,
  per: DAY,
  message: 'Şirketinizin bugünkü rapor hakkı doldu. Lütfen yarın tekrar deneyin.',
};

function readLanguage(data: unknown): Language {
  const { language } = (data ?? {}) as { language?: unknown };
  return LANGUAGES.find((known) => known === language) ?? 'tr';
}

const WORDS: Record<Language, { locale: string; title: (period: string) => string }> = {
  tr: { locale: 'tr-TR', title: (period) => `${period} İK Raporu` },
  en: { locale: 'en-GB', title: (period) => `HR Report, ${period}` },
  ka: { locale: 'ka-GE', title: (period) => `HR ანგარიში, ${period}` },
};

const nameOfMonth = (time: number, { locale }: { locale: string }) =>
  new Date(time).toLocaleDateString(locale, { month: 'long', year: 'numeric' }).replace(',', '');

async function readMetrics(companyUid: string, companyName: string, language: Language) {
  const own = (collection: string) => db.collection(collection).where('companyUid', '==', companyUid);
  const [crew, ships, activePosts, applications] = await Promise.all([
    documentsOf<CrewMember>(own('crew').withConverter(CREW_SHAPE)),
    documentsOf<Ship>(own('ships')),
    documentsOf<JobPost>(own('jobs').where('status', '==', 'active')),
    own('applications').count().get(),
  ]);
  const applicationCount = applications.data().count;
  return companyFigures({ companyName, crew, ships, activePosts, applicationCount }, language);
}

/** A company's crew, fleet and posts in figures, what changed since the last month, and what a model makes of it. */
export const generateHRReport = callable(
  readLanguage,
  async (language, caller): Promise<HRReport> => {
    const { companyUid, companyName } = await companyOf(caller, 'any');
    await countUse(LIMIT, companyUid);
    const metrics = await readMetrics(companyUid, companyName, language);
    const now = new Date();
    const month = new Date(now.getFullYear(), now.getMonth()).getTime();
    const before = await replaceLatest(companyUid, { month, figures: comparable(metrics) });
    const changes = before ? changesSince(before.figures, metrics) : [];
    const words = WORDS[language];
    const period = nameOfMonth(month, words);
    return {
      ...{ reportType: 'monthly', reportTitle: words.title(period), period },
      generatedAt: now.toISOString(),
      metrics,
      ...(before && { previousPeriod: nameOfMonth(before.month, words), changes }),
      ...(await hrNarrative(metrics, changes, language)),
    };
  },
  { timeoutSeconds: 115 },
);
