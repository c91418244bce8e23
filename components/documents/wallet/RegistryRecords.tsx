/*
 * Renders what the registry holds about a seafarer: the book, the training certificates and the
 * competences, as facts without controls. TrainingRecords and CompetenceRecords turn raw fields
 * into pairs of label and value, build a Record for each item and pass the array to Records, which
 * chooses between the list and an empty text. RegistryWallet stands apart with its own layout and
 * leaves out fields that have no value.
 */
import { ShieldCheck } from 'lucide-react';
import type { ReactNode } from 'react';
import { Card } from '@/components/ui/Card';
import { WaveFoot } from '@/components/ui/WaveFoot';
import {
  type Competence,
  type GemiadamiData,
  getCompetenceName,
  type TrainingCertificate,
} from '@/utils/documents/gemiadami';
import { CompetenceDetails, RecordFacts, type Values } from '../recordFacts';

/**
 * Shared by RegistryWallet and Record and printed without a condition: whatever they are given is
 * shown as attested by the state, so they must get registry data only.
 */
const ATTESTED = 'Devlet tarafından doğrulanmış';

/** The seaman's book as the state knows it, drawn like the paper itself. */
export function RegistryWallet({ walletInfo }: Pick<GemiadamiData, 'walletInfo'>) {
  // walletInfo has to be there, since its fields are read at once; DocumentsScreen renders this
  // only when registry.walletInfo is set.
  const { number, dateOfIssue, dateOfExpiry } = walletInfo;
  // A pair without a date is dropped together with its label. With a dateOfIssue and no
  // dateOfExpiry one pair is left, and 'Bitiş Tarihi' does not appear.
  const dates = [
    ['Veriliş Tarihi', dateOfIssue],
    ['Bitiş Tarihi', dateOfExpiry],
  ].filter(([, date]) => date);
  return (
    <section className="relative isolate overflow-hidden rounded-card bg-linear-to-br from-[#0b2a4a] to-[#0369a1] p-5 text-white">
      <WaveFoot />
      <h2 className="font-bold text-body">Gemiadamı Cüzdanı</h2>
      <p className="mt-0.5 text-sky-100 text-sm">Gemiadamı sisteminden çekilen bilgiler</p>
      <dl className="mt-5 grid grid-cols-2 gap-4">
        {number && (
          <div className="col-span-2">
            <dt className="text-caption text-sky-100">Cüzdan No</dt>
            <dd className="wrap-break-word mt-0.5 font-extrabold text-h2 tabular-nums">{number}</dd>
          </div>
        )}
        {dates.map(([label, date]) => (
          <div key={label}>
            <dt className="text-caption text-sky-100">{label}</dt>
            <dd className="mt-0.5 font-semibold text-body tabular-nums">{date}</dd>
          </div>
        ))}
      </dl>
      <p className="mt-5 flex items-center gap-2 font-semibold text-sm">
        <ShieldCheck aria-hidden className="size-4.5 text-emerald-300" /> {ATTESTED}
      </p>
    </section>
  );
}

/**
 * Without a registry record certificates is undefined and becomes [], which leads to the empty
 * text. The default covers undefined only, so null must not be passed.
 */
export const TrainingRecords = ({ certificates = [] }: { certificates?: TrainingCertificate[] }) => (
  <Records
    title="Onaylı Eğitim Belgeleri"
    subtitle="Gemiadamı sisteminden çekilen belgeler"
    empty="Henüz onaylı eğitim belgesi bulunamadı."
  >
    {certificates.map(({ name, number, stcwRule, dateOfIssue, dateOfExpiry }, index) => (
      <Record
        // biome-ignore lint/suspicious/noArrayIndexKey: the registry's own order; numbers may be missing
        key={index}
        label="Sertifika Adı"
        title={name}
        values={[
          ['Belge No', number],
          ['STCW Kuralı', stcwRule],
          ['Veriliş Tarihi', dateOfIssue],
          ['Bitiş Tarihi', dateOfExpiry],
        ]}
      />
    ))}
  </Records>
);

/**
 * Takes the same path as TrainingRecords, but the title is worked out by getCompetenceName and no
 * label stands above it. Operations and definitions go in as children, so they appear between the
 * facts and the attested line.
 */
export const CompetenceRecords = ({ competences = [] }: { competences?: Competence[] }) => (
  <Records
    title="Yetkinlik Belgeleri"
    subtitle="STCW yetkinlik kayıtları"
    empty="Henüz yetkinlik belgesi bulunamadı."
  >
    {competences.map((competence, index) => (
      <Record
        // biome-ignore lint/suspicious/noArrayIndexKey: the registry's own order; numbers may be missing
        key={index}
        title={getCompetenceName(competence)}
        values={[
          ['Yeterlik No', competence.accessNo],
          ['Veriliş Tarihi', competence.dateOfCompetency],
          ['Bitiş Tarihi', competence.validity],
          ['Onaylayan', competence.approvedBy],
        ]}
      >
        <CompetenceDetails part="operation" title="İŞLEM DETAYI" elements={competence.operations} />
        <CompetenceDetails part="definition" title="YETERLİK DETAYI" elements={competence.definitions} />
      </Record>
    ))}
  </Records>
);

/**
 * children is an array because Records reads its length. The mapped list must stay the only child:
 * next to a sibling it would be nested one level deeper, and the length would be above 0 even with
 * no records.
 */
type RecordsProps = { title: string; subtitle: string; empty: string; children: ReactNode[] };

const Records = ({ title, subtitle, empty, children }: RecordsProps) => (
  <Card as="section">
    <h2 className="text-h4">{title}</h2>
    <p className="mt-0.5 text-ink-sub text-sm">{subtitle}</p>
    {children.length ? (
      <div className="mt-2 divide-y divide-line">{children}</div>
    ) : (
      <p className="mt-4 text-ink-sub text-sm">{empty}</p>
    )}
  </Card>
);

type RecordProps = { label?: string; title?: string; values: Values; children?: ReactNode };

/**
 * The label needs a title under it, so a certificate without a name shows neither line and begins
 * with its facts.
 */
const Record = ({ label, title, values, children }: RecordProps) => (
  <article className="py-4 last:pb-0">
    {label && title && <p className="text-caption text-ink-sub">{label}</p>}
    {title && <h3 className="wrap-break-word font-bold text-body/5.5">{title}</h3>}
    <RecordFacts values={values} className="mt-3" />
    {children}
    <p className="mt-3 flex items-center gap-1.5 font-medium text-caption text-ok">
      <ShieldCheck aria-hidden className="size-4" /> {ATTESTED}
    </p>
  </article>
);
