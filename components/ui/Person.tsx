/*
 * Sets an avatar of fixed size before a name cut to one line and an optional subtitle of at most
 * two; `min-w-0` lets long names shrink inside flex parents.
 */
import type { ReactNode } from 'react';
import { Avatar } from './Avatar';

type PersonProps = { name: string; photoURL?: string | null; subtitle?: ReactNode };

/** Who: for table cells, card heads and message lines. */
export const Person = ({ name, photoURL, subtitle }: PersonProps) => (
  <span className="flex min-w-0 items-center gap-3">
    <Avatar name={name} photoURL={photoURL} size={36} quiet />
    <span className="min-w-0">
      <span className="block truncate font-semibold text-row">{name}</span>
      {subtitle && <span className="line-clamp-2 text-caption text-ink-sub">{subtitle}</span>}
    </span>
  </span>
);
