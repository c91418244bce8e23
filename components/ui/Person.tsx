import type { ReactNode } from 'react';
import { Avatar } from './Avatar';

type PersonProps = { name: string; src?: string | null; subtitle?: ReactNode };

/** Who: for table cells, card heads and message lines. */
export const Person = ({ name, src, subtitle }: PersonProps) => (
  <span className="flex min-w-0 items-center gap-3">
    <Avatar name={name} src={src} size={36} />
    <span className="min-w-0">
      <span className="block truncate font-semibold text-row">{name}</span>
      {subtitle && <span className="line-clamp-2 text-caption text-ink-sub">{subtitle}</span>}
    </span>
  </span>
);
