import type { CSSProperties } from 'react';
import { lookOf } from './categoryLooks';

/** In capitals by the plain rule: the Turkish one would write "PİYASASI". */
export const CategoryPill = ({ category }: { category: string | undefined }) => (
  <span
    className="inline-flex min-h-5.5 items-center rounded-md bg-[color-mix(in_srgb,var(--pill)_12%,transparent)] px-2 font-bold text-[10.5px]/4 text-[color-mix(in_srgb,var(--pill)_58%,var(--ink))] tracking-[.04em]"
    style={{ '--pill': lookOf(category).card.accent } as CSSProperties}
  >
    {(category || 'Genel').toUpperCase()}
  </span>
);
