import { ChevronRight } from 'lucide-react';
import type { ReactNode } from 'react';
import { Pressable } from '@/components/ui/Pressable';

type BarRowProps = {
  label: string;
  /** What the bar stands for, as text. */
  figure: ReactNode;
  /** Length of the bar, 0 to 100. */
  percent: number;
  color: string;
  /** Leads to what is behind it. */
  onClick?: () => void;
};

const ROW = 'grid grid-cols-[minmax(0,1fr)_auto_auto] items-center gap-x-2 gap-y-1.5 py-2 text-left';

/** One bar of a chart; their ends stand under one another. */
export function BarRow({ label, figure, percent, color, onClick }: BarRowProps) {
  const content = (
    <>
      <span className="wrap-break-word min-w-0 font-semibold text-row">{label}</span>
      <span className={`text-sm tabular-nums ${onClick ? '' : 'col-span-2'}`}>{figure}</span>
      {onClick && <ChevronRight aria-hidden className="size-4 text-ink-muted" />}
      <span aria-hidden className="col-span-full h-2.5 overflow-hidden rounded-full bg-surface-selected/60">
        {percent > 0 && (
          <span
            className="block h-full min-w-1.5 rounded-full transition-[width] duration-[420ms] ease-settle"
            style={{ width: `${Math.min(percent, 100)}%`, backgroundColor: color }}
          />
        )}
      </span>
    </>
  );
  if (!onClick) return <div className={ROW}>{content}</div>;
  return (
    <Pressable
      onClick={onClick}
      className={`-mx-2 w-[calc(100%+16px)] rounded-xl px-2 transition-colors duration-150 hover:bg-surface-hover ${ROW}`}
    >
      {content}
    </Pressable>
  );
}
