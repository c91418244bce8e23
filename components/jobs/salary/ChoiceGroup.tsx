import type { ReactNode } from 'react';

type ChoiceGroupProps = { label: string; className: string; children: ReactNode };

/** Buttons of which one is chosen, under the name of what they choose. */
export const ChoiceGroup = ({ label, className, children }: ChoiceGroupProps) => (
  <fieldset>
    <legend className="mb-1.5 font-medium text-ink-sub text-sm">{label}</legend>
    <div className={className}>{children}</div>
  </fieldset>
);
