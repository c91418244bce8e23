import type { CSSProperties, ReactNode } from 'react';
import { gradeColor } from '../scoreColors';

type GradeBadgeProps = { grade: string; children?: ReactNode };

/** The grade's colour is too pale to be read on white: some ink goes into its text. */
export const GradeBadge = ({ grade, children = grade }: GradeBadgeProps) => (
  <span
    className="inline-flex min-h-7 shrink-0 items-center rounded-full bg-(--grade)/18 px-3 font-bold text-[13px] text-[color-mix(in_srgb,var(--grade)_40%,var(--ink))]"
    style={{ '--grade': gradeColor(grade) } as CSSProperties}
  >
    {children}
  </span>
);
