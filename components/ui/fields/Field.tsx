import { CircleAlert } from 'lucide-react';
import { isValidElement, type ReactNode, useId } from 'react';

export type FieldProps = {
  label?: ReactNode;
  help?: ReactNode;
  /** Takes the place of the help and marks the control as invalid. */
  error?: ReactNode;
  /** For the whole field: label, control and note. */
  className?: string;
};

/** What ties a control to its label and note; spread it on the control. */
export type FieldControl = {
  id: string;
  'aria-invalid'?: true;
  'aria-describedby'?: string;
};

/** The words of a label, for a list that opens elsewhere and cannot point to it. */
export function labelText(label: ReactNode): string | undefined {
  const content = isValidElement<{ children?: ReactNode }>(label) ? label.props.children : label;
  return typeof content === 'string' ? content : undefined;
}

export const LABEL = 'mb-1.5 block text-sm font-medium text-ink-sub';

type Props = FieldProps & { id?: string; children: (control: FieldControl) => ReactNode };

export function Field({ id, label, help, error, className, children }: Props) {
  const ownId = useId();
  const controlId = id ?? ownId;
  const noteId = `${controlId}-note`;
  return (
    <div className={className}>
      {label && (
        <label htmlFor={controlId} className={LABEL}>
          {label}
        </label>
      )}
      {children({
        id: controlId,
        'aria-invalid': error ? true : undefined,
        'aria-describedby': error || help ? noteId : undefined,
      })}
      <FieldNote id={noteId} help={help} error={error} />
    </div>
  );
}

type FieldNoteProps = Pick<FieldProps, 'help' | 'error'> & { id: string };

/** The line beneath a control: what is wrong with it, else what helps. */
export function FieldNote({ id, help, error }: FieldNoteProps) {
  if (error)
    return (
      <p id={id} className="mt-1.5 flex gap-1.5 text-section font-medium text-rose-700 dark:text-rose-400">
        <CircleAlert aria-hidden className="mt-[3px] size-3.5 shrink-0" />
        <span>{error}</span>
      </p>
    );
  return (
    help && (
      <p id={id} className="mt-1.5 text-section font-normal text-ink-sub">
        {help}
      </p>
    )
  );
}
