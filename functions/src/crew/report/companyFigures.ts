import type { CrewMember } from '@/services/crew/crewMember';
import type { JobPost } from '@/services/jobs/jobPost';
import type { Ship } from '@/services/ships/ship';
import { type CrewCondition, crewCondition } from '@/utils/crew/crewCondition';
import type { RankShare, ReportMetrics } from '@/utils/crew/hrReport';
import { asName } from '@/utils/text/asName';
import type { Language } from '../../shared/language';

/** All that a company keeps, beyond what its screens load. */
export interface CompanyRecords {
  companyName: string;
  crew: readonly CrewMember[];
  ships: readonly Ship[];
  activePosts: readonly JobPost[];
  applicationCount: number;
}

/** The interface can translate a text, but no text with a number in it. */
const DAYS_LEFT: Record<Language, (days: number) => string> = {
  tr: (days) => `${days} Gün`,
  en: (days) => (days === 1 ? '1 day' : `${days} days`),
  ka: (days) => `${days} დღე`,
};

function issueOf({ reason, contract }: CrewCondition, language: Language): string {
  if (reason === 'docs') return 'BELGE SÜRESİ DOLDU!';
  if (reason === 'docs_warning_60') return 'BELGE SÜRESİ 60 GÜN İÇİNDE DOLUYOR!';
  const days = contract?.daysLeft ?? 0;
  return days > 0 ? DAYS_LEFT[language](days) : 'SÜRE DOLDU';
}

const percentOf = (part: number, whole: number) => (whole ? Math.round((100 * part) / whole) : 0);

function rankShares(crew: readonly CrewMember[]): RankShare[] {
  const counts = new Map<string, number>();
  for (const { rank } of crew) {
    const name = asName(rank?.trim()) || 'Diğer';
    counts.set(name, (counts.get(name) ?? 0) + 1);
  }
  return [...counts]
    .map(([rutbe, adet]) => ({ rutbe, adet, yuzde: percentOf(adet, crew.length) }))
    .sort((one, other) => other.adet - one.adet || one.rutbe.localeCompare(other.rutbe, 'tr'));
}

/** The figures of the report, by the same rules as the register and the fleet analytics. */
export function companyFigures(records: CompanyRecords, language: Language): ReportMetrics {
  const { companyName, crew, ships, activePosts, applicationCount } = records;
  const gemide = crew.filter(({ vessel }) => vessel).length;
  const critical = crew
    .map((member) => ({
      member,
      condition: crewCondition(member.joinDate, member.contractMonths, member),
    }))
    .filter(({ condition }) => condition.isCritical)
    .sort(
      (one, other) => (one.condition.contract?.daysLeft ?? 0) - (other.condition.contract?.daysLeft ?? 0),
    );
  const filo = ships
    .map(({ name = '', type = '' }) => ({
      ...{ name, type },
      crewCount: name ? crew.filter(({ vessel }) => vessel === name).length : 0,
    }))
    .sort((one, other) => other.crewCount - one.crewCount || one.name.localeCompare(other.name, 'tr'));
  return {
    sirket: companyName,
    ...{ toplamPersonel: crew.length, gemide, izinde: crew.length - gemide },
    kritikPersonel: critical.length,
    kritikOran: percentOf(critical.length, crew.length),
    ...{ toplamGemi: ships.length, acikIlan: activePosts.length, toplamBasvuru: applicationCount },
    ...{ rutbeDagilimi: rankShares(crew), rutbeKapsami: 'tam' },
    kritikListe: critical.map(({ member: { name = '', rank = '', vessel = '' }, condition }) => ({
      ...{ name: asName(name) || '—', rank: asName(rank), vessel },
      issue: issueOf(condition, language),
    })),
    filo,
    personelsizGemiler: filo.flatMap(({ name, crewCount }) => (name && !crewCount ? name : [])),
    basvurusuzIlanlar: activePosts.flatMap(({ title, position, applicationCount: received }) =>
      received ? [] : asName(title) || asName(position) || [],
    ),
  };
}
