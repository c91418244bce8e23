/*
 * Draws a label over a value in a box that looks like a field but holds plain text, so it takes no
 * focus and adds nothing to a form.
 */
import { ShieldCheck } from 'lucide-react';

type FixedValueProps = { label: string; value: string };

/** Stands among fields and cannot be changed there. */
export const FixedValue = ({ label, value }: FixedValueProps) => (
  <div>
    <p className="mb-1.5 font-medium text-ink-sub text-sm">{label}</p>
    <p className="flex min-h-13 items-center gap-3 rounded-xl border border-line bg-surface-hover px-4 py-2 text-body text-ink-sub">
      <span className="wrap-anywhere min-w-0 flex-1">{value}</span>
      <ShieldCheck aria-hidden className="size-5 shrink-0 text-ink-muted" />
    </p>
  </div>
);
