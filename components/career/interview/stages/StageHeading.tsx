import type { ReactNode } from 'react';

const takeFocus = (heading: HTMLElement | null) => heading?.focus({ preventScroll: true });

type StageHeadingProps = { id?: string; className?: string; children: ReactNode };

/** Keyboards and screen readers go on here: the button that led to this stage is gone. */
export const StageHeading = ({ id, className = '', children }: StageHeadingProps) => (
  <h2 ref={takeFocus} id={id} tabIndex={-1} className={`outline-none ${className}`}>
    {children}
  </h2>
);
