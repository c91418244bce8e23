/*
 * Lays out the ship form from a table of sections, without holding any value itself. The first
 * section goes to the left column under whatever `before` holds, the others to the right. Section
 * turns each inner list of names into one line of the grid, and ShipField looks up how a name is
 * labelled and typed. Value, change handler and error come from the caller's `field`, called once
 * for each input drawn.
 */
import type { ReactNode } from 'react';
import { Caption } from '@/components/ui/Caption';
import { TextField } from '@/components/ui/fields/TextField';
import { tx } from '@/i18n/tx';
import { ShipTypeField } from './ShipTypeField';
import { SHIP_FIELD_LOOKS, type ShipFieldName, type ShipFormSection } from './shipFormSections';

/**
 * Everything except sections and before travels down by spreading, so a prop added here also
 * reaches Section and ShipField.
 */
type ShipFormFieldsProps = {
  sections: readonly ShipFormSection[];
  /** They get a star. */
  required: readonly ShipFieldName[];
  /** That of `useForm`. */
  field: (name: ShipFieldName) => { value: string; onChange: (value: string) => void; error?: ReactNode };
  /** Stands over the first section: the photo. */
  before?: ReactNode;
};

/** A ship's particulars as a form: identity at the left, measures and engine at the right. */
export const ShipFormFields = ({ sections, before, ...fields }: ShipFormFieldsProps) => (
  <div className="grid gap-x-12 gap-y-9 lg:grid-cols-2">
    <div className="min-w-0 space-y-9">
      {before}
      {sections.slice(0, 1).map((section) => (
        <Section key={section.title} section={section} {...fields} />
      ))}
    </div>
    <div className="min-w-0 space-y-9">
      {sections.slice(1).map((section) => (
        <Section key={section.title} section={section} {...fields} />
      ))}
    </div>
  </div>
);

type SectionProps = Pick<ShipFormFieldsProps, 'required' | 'field'> & { section: ShipFormSection };

const Section = ({ section: { title, lines }, ...fields }: SectionProps) => (
  <section>
    <h3 className="mb-4 text-h4">{tx(title)}</h3>
    <div className="space-y-3.5">
      {lines.map((names) => (
        <div key={names[0]} className={`grid gap-3.5 ${columnsFor(names)}`}>
          {names.map((name) => (
            <ShipField key={name} name={name} {...fields} />
          ))}
        </div>
      ))}
    </div>
  </section>
);

/** Figures are short enough to share a line on phones too. */
function columnsFor(names: readonly ShipFieldName[]) {
  // One field that is not numeric makes the whole line count as text. The line grt, nrt, dwt keeps
  // three columns on phones; keelLaidDate, launchDate, buildYear stacks there, although the year
  // is a figure.
  const areFigures = names.every((name) => SHIP_FIELD_LOOKS[name].numeric);
  if (names.length === 3)
    return areFigures ? 'grid-cols-3 cramped:grid-cols-1' : 'grid-cols-1 md:grid-cols-3';
  if (names.length === 2)
    return areFigures ? 'grid-cols-2 cramped:grid-cols-1' : 'grid-cols-1 md:grid-cols-2';
  // Also takes a line of four or more names, which would simply stack.
  return 'grid-cols-1';
}

function ShipField({ name, required, field }: Omit<SectionProps, 'section'> & { name: ShipFieldName }) {
  const { label, numeric, placeholder } = SHIP_FIELD_LOOKS[name];
  // The star is added before translating, so 'IMO No *' is looked up as a key of its own, apart
  // from 'IMO No'. Below, a language is marked only where the text came back equal to the label,
  // meaning it is still shown as written in the table.
  const text = tx(required.includes(name) ? `${label} *` : label);
  // One bundle for both kinds of input, so the type field is bound to the form exactly as the text
  // fields are.
  const input = { placeholder: tx(placeholder), ...field(name) };
  // Branches on the name, not on the look, because this is the one field that offers options.
  if (name === 'type') return <ShipTypeField label={text} {...input} />;
  return (
    <TextField
      size="sm"
      label={<Caption lang={text === label ? languageOf(label) : undefined}>{text}</Caption>}
      inputMode={numeric}
      autoComplete="off"
      className={numeric ? 'tabular-nums' : ''}
      {...input}
    />
  );
}

/** Ships' papers are English; their capitals have no dotted I. */
const languageOf = (label: string) => (/Gemi|Bayrak/.test(label) ? undefined : 'en');
