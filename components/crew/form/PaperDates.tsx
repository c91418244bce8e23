import { ShieldAlert } from 'lucide-react';
import { type ReactNode, useId } from 'react';
import { DateField } from '@/components/ui/fields/DateField';
import { tx } from '@/i18n/tx';
import type { CrewExpiryField } from '@/utils/crew/crewRecord';

/** What a form calls the document, and the date in the crew record. */
export type PaperDate = readonly [label: string, field: CrewExpiryField];

type Bound = { value: string; onChange: (date: string) => void; error?: string };

type PaperDatesProps = {
  title?: ReactNode;
  /** The short bar before the title. */
  bar?: string;
  papers: readonly PaperDate[];
  /** The `field` of `useForm`. */
  field: (name: CrewExpiryField) => Bound;
  /** Missing or over, as a question has just said. */
  doubtful?: readonly CrewExpiryField[];
  /** Label and date on one line at any width. */
  rows?: boolean;
  /** Beside each other on wide screens. */
  columns?: 2 | 3;
};

/** Expiry dates. Phones put each on one line, so that all dates stand under one another. */
export const PaperDates = ({
  title,
  bar,
  papers,
  field,
  doubtful = [],
  rows,
  columns = 2,
}: PaperDatesProps) => (
  <section>
    {title && (
      <h3 className="mb-3 flex items-center gap-2.5 font-bold text-[15px]/5">
        {bar && <i aria-hidden className={`h-4 w-1 rounded-full ${bar}`} />}
        {title}
      </h3>
    )}
    <div
      className={`grid grid-cols-[minmax(0,1fr)] gap-x-4 gap-y-2 ${rows ? '' : `md:gap-y-4 ${columns === 3 ? 'md:grid-cols-3' : 'md:grid-cols-2'}`}`}
    >
      {papers.map(([label, name]) => (
        <PaperField
          key={name}
          {...field(name)}
          label={tx(label)}
          isDoubtful={doubtful.includes(name)}
          isRow={rows}
        />
      ))}
    </div>
  </section>
);

type PaperFieldProps = Bound & { label: string; isDoubtful: boolean; isRow?: boolean };

function PaperField({ label, value, onChange, error, isDoubtful, isRow }: PaperFieldProps) {
  const id = useId();
  return (
    <div
      className={`grid cramped:grid-cols-1 grid-cols-[minmax(0,1fr)_148px] items-center gap-x-3 ${isRow ? '' : 'md:block'}`}
    >
      <label
        htmlFor={id}
        className={`font-medium text-ink text-sm ${isRow ? '' : 'md:mb-1.5 md:block md:font-bold md:text-[11px]/5 md:text-ink-sub md:uppercase md:tracking-[.05em]'}`}
      >
        {label}
        {isDoubtful && (
          <ShieldAlert
            aria-label={tx('Eksik veya süresi geçmiş')}
            className="-mt-0.5 ml-1.5 inline size-4 text-danger"
          />
        )}
      </label>
      <DateField
        id={id}
        size="sm"
        icon={undefined}
        value={value}
        onChange={onChange}
        error={error}
        invalid={isDoubtful}
        className="[&_input]:tabular-nums"
      />
    </div>
  );
}
