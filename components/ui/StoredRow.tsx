import { X } from 'lucide-react';
import type { ReactNode } from 'react';
import { IconButton } from './IconButton';
import { useFirstPress } from './useFirstPress';

type StoredRowProps = {
  /** What the cross takes away, for screen readers. */
  name: string;
  onRemove: () => void;
  children: ReactNode;
};

/** One entry of a list that is stored with every change, with a cross to take it away. Its place is its `key`. */
export function StoredRow({ name, onRemove, children }: StoredRowProps) {
  const firstPress = useFirstPress(); // the next entry moves into this row
  return (
    <li className="flex items-center gap-3 rounded-xl bg-surface-hover py-2 pr-1.5 pl-3.5">
      <div className="wrap-break-word min-w-0 flex-1 text-sm">{children}</div>
      <IconButton
        icon={X}
        label={`Kaldır: ${name}`}
        tone="danger"
        size="sm"
        round
        onClick={firstPress(onRemove)}
      />
    </li>
  );
}
