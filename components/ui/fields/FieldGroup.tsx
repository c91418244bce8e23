import { type ReactNode, useId } from 'react';
import { FieldNote, type FieldProps, LABEL } from './Field';

type FieldGroupProps = FieldProps & {
  /** "radiogroup" where one of its controls is always chosen. */
  role?: 'radiogroup';
  'aria-label'?: string;
  children: ReactNode;
};

/** Several controls under one label: radio buttons, chips, switches. */
export function FieldGroup({ label, help, error, className = '', children, ...group }: FieldGroupProps) {
  const noteId = useId();
  return (
    <fieldset
      className={`min-w-0 ${className}`}
      aria-invalid={error ? true : undefined}
      aria-describedby={error || help ? noteId : undefined}
      {...group}
    >
      {label && <legend className={LABEL}>{label}</legend>}
      {children}
      <FieldNote id={noteId} help={help} error={error} />
    </fieldset>
  );
}
