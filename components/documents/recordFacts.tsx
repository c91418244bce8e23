import type { Competence } from '@/utils/documents/gemiadami';

/** What has no value is not shown. */
export type Values = readonly (readonly [label: string, value: unknown])[];

/** What the state registry tells of one paper. */
export const RecordFacts = ({ values, className = '' }: { values: Values; className?: string }) => (
  <dl className={`grid grid-cols-2 gap-x-4 gap-y-2.5 ${className}`}>
    {values.map(
      ([name, value]) =>
        Boolean(value) && (
          <div key={name} className="min-w-0">
            <dt className="text-caption text-ink-sub">{name}</dt>
            <dd className="wrap-break-word font-semibold text-sm tabular-nums">{String(value)}</dd>
          </div>
        ),
    )}
  </dl>
);

const LABELS: { [part: string]: { [key: string]: string } } = {
  operation: { function: 'Görev', level: 'Düzey', limitations: 'Sınırlamalar' },
  definition: { capacity: 'Yeterlik', limitationsApplying: 'Uygulanan Sınırlamalar' },
};

type CompetenceDetailsProps = {
  part: 'operation' | 'definition';
  title?: string;
  /** Stored records may lack the list, or hold none in its place. */
  elements?: Competence['operations'] | null;
};

/** What a competence allows, one box each, with every key that the registry sends; the known ones under their Turkish names. */
export const CompetenceDetails = ({ part, title, elements }: CompetenceDetailsProps) =>
  elements?.filter(Boolean).map((element, index) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: the registry's own order, without ids
    <section key={index} className="mt-2 rounded-xl bg-surface-hover px-3.5 py-3 first-of-type:mt-3">
      {title && <h4 className="mb-1.5 font-bold text-[11px]/4 text-ink-sub tracking-[.05em]">{title}</h4>}
      {typeof element === 'string' ? (
        <p className="font-medium text-sm">{element}</p>
      ) : (
        <dl className="space-y-1 text-sm">
          {Object.entries(element).map(([key, value]) => (
            <div key={key} className="flex justify-between gap-4">
              <dt className="text-ink-sub">{LABELS[part]?.[key] ?? key}</dt>
              <dd className="wrap-break-word min-w-0 text-right font-medium">{String(value ?? '')}</dd>
            </div>
          ))}
        </dl>
      )}
    </section>
  ));
