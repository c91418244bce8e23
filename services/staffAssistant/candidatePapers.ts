import type { AccountDocument } from '@/services/account/accountDocument';
import { daysUntil, formatExpiry } from '@/utils/dates/crewDates';

type Dated = { name: string; expiry: unknown; source: string };
type Paper = Dated & { daysLeft: number };
/** The registry has told more in earlier days. */
type RegistryPaper = { dateOfExpiry?: string } | null;

const SOON = 90;

const OWN_PAPERS: Readonly<Record<string, string>> = {
  passport: 'Pasaport',
  seaman_book: 'Gemiadamı Cüzdanı',
  seafarersId: 'Gemiadamı Cüzdanı',
  health_report: 'Sağlık Raporu',
  medical: 'Sağlık Raporu',
  stcw: 'STCW',
  stcw_fire: 'Yangın Önleme',
  stcw_first_aid: 'İlk Yardım',
  stcw_survival: 'Temel Hayatta Kalma',
  stcw_pssr: 'PSCRB (Can Kurtarma)',
  stcw_pscrb: 'PSCRB (Can Kurtarma)',
  criminal_record: 'Adli Sicil',
  vaccine_card: 'Aşı Kartı',
  yellow_fever: 'Sarı Humma',
};
const REGISTRY_PAPERS = [
  ['passportInfo', 'Pasaport'],
  ['walletInfo', 'Gemiadamı Cüzdanı'],
  ['medicalHealthInfo', 'Sağlık Raporu'],
  ['visaInfo', 'Vize'],
] as const;

const listOf = <Entry>(value: readonly Entry[] | null | undefined): readonly Entry[] =>
  Array.isArray(value) ? value : [];

function registryPapers({ gemiadamiData }: AccountDocument) {
  const record = gemiadamiData as (Record<string, RegistryPaper> & typeof gemiadamiData) | undefined;
  const source = 'UAB';
  const trainings = listOf(gemiadamiData?.trainingCertificates).map((paper) => ({
    name: paper.name || paper.internationalName || 'Bilinmeyen Sertifika',
    expiry: paper.dateOfExpiry,
    source,
  }));
  const competences = listOf(gemiadamiData?.competences).map(({ stcwRule, validity }) => ({
    rule: stcwRule || 'Yeterlilik',
    expiry: validity,
  }));
  const dated: Dated[] = [
    ...REGISTRY_PAPERS.map(([field, name]) => ({ name, expiry: record?.[field]?.dateOfExpiry, source })),
    ...trainings,
    ...competences.map(({ rule, expiry }) => ({ name: `${rule} (Yeterlilik)`, expiry, source })),
  ];
  return { dated, trainings: trainings.map(({ name }) => name), rules: competences.map(({ rule }) => rule) };
}

const ownPapers = ({ documents }: AccountDocument): Dated[] =>
  Object.entries(documents ?? {}).flatMap(([key, entry]) => {
    if (!entry || typeof entry !== 'object') return [];
    const { expiryDate, expiry, source } = entry as typeof entry & { expiry?: string };
    return { name: OWN_PAPERS[key] ?? key, expiry: expiryDate || expiry, source: source || 'Manuel' };
  });

function statusOf(papers: readonly Paper[]): string {
  const expired = papers.filter(({ daysLeft }) => daysLeft < 0).length;
  const soon = papers.filter(({ daysLeft }) => daysLeft >= 0 && daysLeft < SOON).length;
  if (papers.length === 0) return '✓ Kayıtlı belge bulunamadı';
  if (expired + soon === 0)
    return `✓ ${papers.length} belge: ${papers.length} geçerli, 0 yakında bitecek, 0 süresi dolmuş`;
  const warnings = papers
    .filter(({ daysLeft }) => daysLeft < SOON)
    .map(({ name, daysLeft, source }) =>
      daysLeft < 0 ? `${name} süresi dolmuş (${source})` : `${name} ${daysLeft}g içinde bitiyor (${source})`,
    );
  return `⚠️ ${warnings.join('; ')}`;
}

/** A candidate's papers as the assistant is told of them. */
export function candidatePapers(account: AccountDocument) {
  const { dated, trainings, rules } = registryPapers(account);
  const papers = [...dated, ...ownPapers(account)].flatMap((paper): Paper[] => {
    const daysLeft = daysUntil(paper.expiry);
    return daysLeft === null ? [] : [{ ...paper, daysLeft }];
  });
  return {
    trainings,
    rules,
    status: statusOf(papers),
    lines: papers.map(
      ({ name, source, expiry, daysLeft }) =>
        `${name} (${source}): ${typeof expiry === 'string' ? expiry : formatExpiry(expiry)} — ${daysLeft < 0 ? 'SÜRESİ DOLMUŞ' : `${daysLeft}g kaldı`}`,
    ),
  };
}
