/*
 * Renders ready-made nodes as a list whose marks are real text in a column of their own, so
 * wrapped lines align beside the mark, not under it.
 */
import type { ReactNode } from 'react';

type BulletListProps = { items: readonly ReactNode[]; mark?: '•' | '✓' };

export function BulletList({ items, mark = '•' }: BulletListProps) {
  // The space after the mark survives only through `whitespace-pre`.
  return (
    <ul className="space-y-2 text-[14px] text-slate-400 leading-[22px]">
      {items.map((item, at) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: constant texts, never reordered
        <li key={at} className="flex">
          <span className="shrink-0 whitespace-pre">{`${mark} `}</span>
          <span>{item}</span>
        </li>
      ))}
    </ul>
  );
}
