import { Fragment, type ReactNode, useEffect, useRef } from 'react';
import { Count } from './Count';
import { chooseByArrow } from './chooseByArrow';
import type { Icon } from './theme/tones';

export type TabItem<Value extends string> = {
  value: Value;
  label: ReactNode;
  icon?: Icon;
  count?: number;
  /** Draws something around the tab, for a tour that points at it. */
  around?: (tab: ReactNode) => ReactNode;
};

type TabsProps<Value extends string> = {
  /** Names the row for screen readers. */
  label: string;
  items: readonly TabItem<Value>[];
  value: Value;
  onChange: (value: Value) => void;
  tone?: keyof typeof TONES;
  /** Small on wide screens: inside a pane. */
  size?: keyof typeof SIZES;
};

const TONES = {
  blue: 'text-blue-600 after:bg-blue-600 dark:text-blue-400 dark:after:bg-blue-500',
  accent: 'text-accent-ink after:bg-accent',
};

const SIZES = { sm: 'min-h-12 text-sm lg:min-h-10 lg:text-section', md: 'min-h-12 text-sm sm:text-[15px]' };

/** The views of one page. For two equal modes of one view see `ModeSwitch`. */
export function Tabs<Value extends string>({
  label,
  items,
  value,
  onChange,
  tone = 'blue',
  size = 'md',
}: TabsProps<Value>) {
  const row = useRef<HTMLDivElement>(null);
  const counts = items.map(({ count }) => count).join();
  // biome-ignore lint/correctness/useExhaustiveDependencies: the chosen tab comes into sight whenever it changes or counts push it away
  useEffect(() => {
    const frame = row.current?.getBoundingClientRect();
    const chosen = row.current?.querySelector('[aria-selected=true]')?.getBoundingClientRect();
    if (frame && chosen)
      row.current!.scrollLeft += chosen.left - frame.left - (frame.width - chosen.width) / 2;
  }, [value, counts]);

  return (
    <div
      ref={row}
      role="tablist"
      aria-label={label}
      onKeyDown={chooseByArrow}
      // What a tour draws around a tab needs room within what scrolls.
      className="scroll-x relative -mx-5 -mt-0.5 gap-2 py-0.5 border-line border-b px-4 sm:gap-4 lg:-mx-1 lg:border-0 lg:px-0"
    >
      {items.map(({ value: own, label: text, icon: Glyph, count, around }) => {
        const selected = own === value;
        const tab = (
          <button
            type="button"
            role="tab"
            aria-selected={selected}
            tabIndex={selected ? 0 : -1}
            onClick={() => onChange(own)}
            className={`-outline-offset-2 relative flex shrink-0 items-center gap-1.5 rounded-t-md px-1 sm:gap-2 font-semibold transition-colors duration-150 after:absolute after:inset-x-1 after:-bottom-0.5 after:h-[3px] ${SIZES[size]} ${selected ? TONES[tone] : 'text-ink-sub hover:text-ink'}`}
          >
            {Glyph && <Glyph aria-hidden className="size-4 sm:size-[18px]" />}
            {text}
            {count !== undefined && <Count value={count} tone={tone} />}
          </button>
        );
        return <Fragment key={own}>{around ? around(tab) : tab}</Fragment>;
      })}
    </div>
  );
}
