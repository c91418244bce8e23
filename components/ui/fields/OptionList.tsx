import { Check } from 'lucide-react';
import { type KeyboardEvent, useEffect, useRef, useState } from 'react';
import { Badge } from '@/components/ui/Badge';

export type Option = {
  value: string;
  label: string;
  /** Second line, found by the search too. */
  detail?: string;
  /** What the search finds it by besides. */
  words?: string;
  /** Before the label: a number plate. */
  code?: string;
  disabled?: boolean;
};

const STEPS: Record<string, number> = { ArrowDown: 1, ArrowUp: -1, PageDown: 8, PageUp: -8 };

type Marking = {
  /** The value that is marked at first. */
  start: string;
  /** One is always marked, if need be the first: Enter then takes something in any case. */
  always?: boolean;
};

/** For a text field above a list: the keyboard stays in the field and moves the marked option. */
export function useMarkedOption(options: readonly Option[], { start, always }: Marking) {
  const [value, mark] = useState(start);
  const free = options.filter((option) => !option.disabled);
  const found = free.findIndex((option) => option.value === value);
  const at = always ? Math.max(0, found) : found;
  /** Whether the key was one that moves the mark. */
  const moveMark = (event: KeyboardEvent): boolean => {
    const step = STEPS[event.key];
    if (!step) return false;
    event.preventDefault();
    const from = at < 0 && step < 0 ? free.length : at;
    const next = Math.min(free.length - 1, Math.max(0, from + step));
    mark(free[next]?.value ?? '');
    return true;
  };
  return { marked: free[at], mark, moveMark };
}

type OptionListProps = {
  id: string;
  label: string;
  options: readonly Option[];
  /** Where the keyboard is. */
  marked?: Option;
  chosen: readonly string[];
  /** On the chosen row, in place of the tick: "SEÇİLİ". */
  badge?: string;
  onChoose: (value: string) => void;
};

export const optionId = (listId: string, option?: Option) => option && `${listId}-${option.value}`;

export const OptionList = ({ id, label, options, marked, chosen, badge, onChoose }: OptionListProps) => (
  <div
    id={id}
    role="listbox"
    aria-label={label}
    className="min-h-0 flex-1 scroll-py-20 overflow-y-auto overscroll-contain px-[calc(var(--inset,20px)-12px)] pb-2"
  >
    {options.map((option) => (
      <OptionRow
        key={option.value}
        id={optionId(id, option)}
        option={option}
        isMarked={option === marked}
        isChosen={chosen.includes(option.value)}
        badge={badge}
        onChoose={() => onChoose(option.value)}
      />
    ))}
  </div>
);

type OptionRowProps = Pick<OptionListProps, 'badge'> & {
  id?: string;
  option: Option;
  isMarked: boolean;
  isChosen: boolean;
  onChoose: () => void;
};

function OptionRow({ id, option, isMarked, isChosen, badge, onChoose }: OptionRowProps) {
  const row = useRef<HTMLDivElement>(null);
  useEffect(() => {
    if (isMarked) row.current?.scrollIntoView?.({ block: 'nearest' });
  }, [isMarked]);
  const ground = isMarked
    ? 'bg-surface-hover forced-colors:outline-2 forced-colors:-outline-offset-2'
    : 'hover:bg-surface-hover';
  return (
    // biome-ignore lint/a11y/useKeyWithClickEvents: the field above answers the keys for the whole list
    <div
      ref={row}
      id={id}
      role="option"
      tabIndex={-1}
      aria-selected={isChosen}
      aria-disabled={option.disabled}
      onMouseDown={(event) => event.preventDefault()} // the keyboard stays in the field
      onClick={option.disabled ? undefined : onChoose}
      className={`flex min-h-11 items-center gap-3 rounded-xl px-3 py-2 text-[15px]/5 [contain-intrinsic-size:auto_44px] [content-visibility:auto] ${option.disabled ? 'text-ink-muted' : `cursor-pointer text-ink ${ground}`}`}
    >
      {option.code && <span className="text-ink-sub text-section tabular-nums">{option.code}</span>}
      <span className="min-w-0 flex-1">
        <span className={isChosen ? 'font-semibold' : ''}>{option.label}</span>
        {option.detail && (
          <span className="block text-section font-normal text-ink-sub">{option.detail}</span>
        )}
      </span>
      {isChosen && badge && <Badge tone="ok">{badge}</Badge>}
      {isChosen && !badge && (
        <Check aria-hidden className="size-5 shrink-0 text-blue-600 dark:text-blue-400" />
      )}
    </div>
  );
}
