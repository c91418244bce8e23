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

/** What has no value is not shown. */
type Values = readonly (readonly [label: string, value: unknown])[];
const given = (values: Values) => values.filter(([, value]) => value);

const ATTESTED = 'Devlet tarafından doğrulanmış';

/** The seaman's book as the state knows it, drawn like the paper itself. */
export function RegistryWallet({ walletInfo }: Pick<GemiadamiData, 'walletInfo'>) {
  const { number, dateOfIssue, dateOfExpiry } = walletInfo;
  const dates = given([
    ['Veriliş Tarihi', dateOfIssue],
    ['Bitiş Tarihi', dateOfExpiry],
  ]);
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
            <dd className="mt-0.5 font-semibold text-body tabular-nums">{String(date)}</dd>
          </div>
        ))}
      </dl>
      <p className="mt-5 flex items-center gap-2 font-semibold text-sm">
        <ShieldCheck aria-hidden className="size-4.5 text-emerald-300" /> {ATTESTED}
      </p>
    </section>
  );
}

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

const OPERATION_LABELS = { function: 'Görev', level: 'Düzey', limitations: 'Sınırlamalar' };
const DEFINITION_LABELS = { capacity: 'Yeterlik', limitationsApplying: 'Uygulanan Sınırlamalar' };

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
        <Details title="İŞLEM DETAYI" elements={competence.operations} labels={OPERATION_LABELS} />
        <Details title="YETERLİK DETAYI" elements={competence.definitions} labels={DEFINITION_LABELS} />
      </Record>
    ))}
  </Records>
);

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

const Record = ({ label, title, values, children }: RecordProps) => (
  <article className="py-4 last:pb-0">
    {label && title && <p className="text-caption text-ink-sub">{label}</p>}
    {title && <h3 className="wrap-break-word font-bold text-body/5.5">{title}</h3>}
    <dl className="mt-3 grid grid-cols-2 gap-x-4 gap-y-2.5">
      {given(values).map(([name, value]) => (
        <div key={name} className="min-w-0">
          <dt className="text-caption text-ink-sub">{name}</dt>
          <dd className="wrap-break-word font-semibold text-sm tabular-nums">{String(value)}</dd>
        </div>
      ))}
    </dl>
    {children}
    <p className="mt-3 flex items-center gap-1.5 font-medium text-caption text-ok">
      <ShieldCheck aria-hidden className="size-4" /> {ATTESTED}
    </p>
  </article>
);

type DetailsProps = {
  title: string;
  elements?: Competence['operations'];
  labels: { [key: string]: string };
};

/** Every key that the registry sends; the known ones under their Turkish names. */
const Details = ({ title, elements = [], labels }: DetailsProps) =>
  elements.map((element, index) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: the registry's own order, without ids
    <section key={index} className="mt-2 rounded-xl bg-surface-hover px-3.5 py-3 first-of-type:mt-3">
      <h4 className="font-bold text-[11px]/4 text-ink-sub tracking-[.05em]">{title}</h4>
      {typeof element === 'string' ? (
        <p className="mt-1.5 font-medium text-sm">{element}</p>
      ) : (
        <dl className="mt-1.5 space-y-1 text-sm">
          {Object.entries(element).map(([key, value]) => (
            <div key={key} className="flex justify-between gap-4">
              <dt className="text-ink-sub">{labels[key] ?? key}</dt>
              <dd className="wrap-break-word min-w-0 text-right font-medium">{String(value ?? '')}</dd>
            </div>
          ))}
        </dl>
      )}
    </section>
  ));
