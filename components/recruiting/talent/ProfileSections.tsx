/*
 * Lays out a candidate's profile in sections, from work experience to further certificates, in two
 * columns on wider screens. Each section works out its own content from the candidate and renders
 * nothing when there is none. Plain lists go through Labelled to Labels, while everything that can
 * expire goes through Paper, which shows its validity as a chip.
 */
import type { ReactNode } from 'react';
import { ValidityChip } from '@/components/crew/papers/ValidityChip';
import { Each } from '@/components/profile/cv/Each';
import { Fact } from '@/components/ui/figures/Fact';
import { tx } from '@/i18n/tx';
import type { PoolCandidate } from '@/services/talentPool/poolCandidate';
import { DOCUMENT_TITLES } from '@/utils/documents/documentTypes';
import { readExperience } from '@/utils/profile/experience';
import { joinFilled } from '@/utils/text/joinFilled';
import { recordName } from '../recordName';
import { labelOf, labelsOf, languagesOf, validityOf } from './candidateFacts';

/**
 * Must not break inside, or the two-column layout could part a heading from its content.
 */
export const Section = ({ title, children }: { title: string; children: ReactNode }) => (
  <section className="break-inside-avoid pt-6">
    <h3 className="mb-2 font-bold text-[15px]/5">{title}</h3>
    {children}
  </section>
);

/** Each section is there only when it has something to show. */
export const ProfileSections = ({ candidate }: { candidate: PoolCandidate }) => {
  const { skills, certificates, gemiadamiData } = candidate;
  // A candidate without gemiadamiData gets an empty list here, and the section for competences is
  // left out.
  const { competences = [] } = gemiadamiData ?? {};
  return (
    <div className="gap-x-8 md:columns-2">
      <Experience candidate={candidate} />
      <Education candidate={candidate} />
      <Labelled title={tx('Yetenekler')} labels={labelsOf(skills)} />
      <Labelled title={tx('Yabancı Dil')} labels={languagesOf(candidate)} />
      {competences.length > 0 && (
        <Section title={tx('UAB Yeterlilikleri')}>
          <Each of={competences}>
            {(one) => <Paper name={labelOf(one) || one.stcwRule || tx('Yeterlilik')} date={one.validity} />}
          </Each>
        </Section>
      )}
      <Papers candidate={candidate} />
      <Labelled title={tx('Ek Sertifikalar')} labels={labelsOf(certificates)} />
    </div>
  );
};

function Experience({ candidate }: { candidate: PoolCandidate }) {
  // A contract needs a company or a position to be shown; a duration alone says too little. When
  // one of the two is missing, the row still appears, with a set phrase for the position or a dash
  // when company and duration are both empty.
  const contracts = readExperience(candidate.experience).filter(
    ({ company, position }) => company || position,
  );
  if (contracts.length === 0) return null;
  return (
    <Section title={tx('İş Deneyimi')}>
      <Each of={contracts}>
        {({ company, position, duration }) => (
          <p className="border-line border-l-2 py-1 pl-3.5 text-sm not-last:pb-3">
            <b className="block font-semibold">{tx(position || 'Pozisyon belirtilmemiş')}</b>
            <span className="text-ink-sub">
              {joinFilled([company, duration && tx('{duration} ay', { duration })], ' · ') || '-'}
            </span>
          </p>
        )}
      </Each>
    </Section>
  );
}

function Education({ candidate: { education = {}, gemiadamiData } }: { candidate: PoolCandidate }) {
  // The year is shown only behind a department or school. On its own it neither opens the section
  // nor appears in it.
  const { department, school, graduationYear } = education;
  const studies = joinFilled([department?.trim(), school?.trim()], ' · ');
  // Records without a name are dropped before the check below, so they cannot open a section that
  // has nothing to read.
  const trainings = (gemiadamiData?.educationRecords ?? []).map(recordName).filter(Boolean);
  // Either source is enough: studies entered in the profile or named training records.
  if (!studies && trainings.length === 0) return null;
  return (
    <Section title={tx('Eğitim')}>
      {studies && (
        <p className="mb-2 text-sm">
          {studies}
          {graduationYear && ` (${graduationYear})`}
        </p>
      )}
      <Labels labels={trainings} />
    </Section>
  );
}

/**
 * The entry for cv comes last and so wins over one of the same key in DOCUMENT_TITLES. An id with
 * no title here is shown as it stands.
 */
const TITLES: Readonly<Record<string, string>> = { ...DOCUMENT_TITLES, cv: 'CV' };

function Papers({ candidate: { documents = {}, gemiadamiData } }: { candidate: PoolCandidate }) {
  const entries = Object.entries(documents);
  // Training certificates carry their date under another name than documents do, so the two lists
  // are drawn separately and meet in Paper.
  const trainings = gemiadamiData?.trainingCertificates ?? [];
  // Counts entries, not dates: a document without an expiry date still gets a row. An unnamed
  // certificate also stays, under a general title, since its date matters by itself.
  if (entries.length === 0 && trainings.length === 0) return null;
  return (
    <Section title={tx('Belge Süreleri')}>
      {entries.map(([id, { expiryDate }]) => (
        <Paper key={id} name={tx(TITLES[id] ?? id)} date={expiryDate} />
      ))}
      <Each of={trainings}>
        {(one) => <Paper name={recordName(one) || tx('Eğitim sertifikası')} date={one.dateOfExpiry} />}
      </Each>
      <p className="mt-2 text-[12.5px]/[18px] text-ink-sub">
        {tx('Yalnızca geçerlilik süreleri gösterilir; belge dosyaları bu ekranda görüntülenmez.')}
      </p>
    </Section>
  );
}

/**
 * The date is unknown because the records come from several sources. validityOf settles it: a null
 * or an unreadable text gives a chip saying that there is no date, not an error.
 */
function Paper({ name, date }: { name: string; date: unknown }) {
  const { look, text } = validityOf(date);
  return (
    <p className="flex min-h-9 items-center justify-between gap-3 py-1 text-sm">
      <span className="wrap-anywhere min-w-0">{name}</span>
      <ValidityChip state={look} className="shrink-0">
        {text}
      </ValidityChip>
    </p>
  );
}

/**
 * An empty list gives false, which React renders as nothing, so callers need no check of their
 * own.
 */
const Labelled = ({ title, labels }: { title: string; labels: readonly string[] }) =>
  labels.length > 0 && (
    <Section title={title}>
      <Labels labels={labels} />
    </Section>
  );

/**
 * Apart from Labelled because Education puts these labels under a line of its own within the same
 * section.
 */
const Labels = ({ labels }: { labels: readonly string[] }) => (
  <p className="flex flex-wrap gap-1.5">
    <Each of={labels}>{(label) => <Fact>{label}</Fact>}</Each>
  </p>
);
