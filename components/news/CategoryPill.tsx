/*
 * Draws a small label tinted with the accent of its category; a missing or empty category reads as
 * Genel, while lookOf gets the value as it came.
 */
import type { CSSProperties } from 'react';
import { buyukHarf } from '@/i18n/buyukHarf';
import { lookOf } from './categoryLooks';

export const CategoryPill = ({ category }: { category: string | undefined }) => (
  <span
    className="inline-flex min-h-5.5 items-center rounded-md bg-[color-mix(in_srgb,var(--pill)_12%,transparent)] px-2 font-bold text-[10.5px]/4 text-[color-mix(in_srgb,var(--pill)_58%,var(--ink))] tracking-[.04em]"
    style={{ '--pill': lookOf(category).card.accent } as CSSProperties}
  >
    {buyukHarf(category || 'Genel')}
  </span>
);
