/*
 * Shows a few modes as tabs in a trough, with a thumb sliding beneath the chosen one. The caller
 * owns the choice: a press calls `onChange`, and the thumb moves once the new `value` comes back.
 * Arrow keys go to `chooseByArrow` on the row, since only the chosen tab is a stop for the Tab
 * key.
 */
import { type CSSProperties, Fragment } from 'react';
import { chooseByArrow } from './chooseByArrow';
import type { TabItem } from './Tabs';

type ModeSwitchProps<Value extends string> = {
  /** Names the row for screen readers. */
  label: string;
  items: readonly (TabItem<Value> & { disabled?: boolean })[];
  /**
   * Must belong to one of the items: otherwise no thumb is drawn and the Tab key reaches no mode.
   */
  value: Value;
  /**
   * Called on a press of the chosen mode too, with the same value.
   */
  onChange: (value: Value) => void;
  size?: 'sm' | 'md';
  className?: string;
};

/** In large text three words find no room beside each other. */
const STACKED = {
  trough: 'cramped:auto-rows-fr cramped:grid-flow-row',
  thumb:
    'cramped:bottom-auto cramped:h-[calc((100%-8px)/var(--modes))] cramped:w-[calc(100%-8px)] cramped:translate-x-0 cramped:translate-y-[calc(var(--chosen)*100%)]',
};

const SIZES = { sm: 'min-h-9 text-section', md: 'min-h-11 text-sm' };

/** A trough with a thumb, for two or three equal modes of one view. */
export function ModeSwitch<Value extends string>({
  label,
  items,
  value,
  onChange,
  size = 'md',
  className = '',
}: ModeSwitchProps<Value>) {
  // The thumb's place is counted in its own widths. In a trough 308 px wide with three modes, the
  // 8 px of padding leave 300, so the thumb is 100 wide; index 1 moves it 100 px from the left
  // padding, exactly onto the second column. A gap between the columns would break this sum.
  const at = items.findIndex((item) => item.value === value);
  const isStacked = items.length > 2;
  // `isolate` keeps the thumb's negative z-index inside the trough: above its ground, below the
  // words. Without it the thumb could slip behind the trough.
  return (
    <div
      role="tablist"
      aria-label={label}
      onKeyDown={chooseByArrow}
      className={`relative isolate grid auto-cols-fr grid-flow-col rounded-2xl bg-surface-hover p-1 ${isStacked ? STACKED.trough : ''} ${className}`}
    >
      {at >= 0 && (
        <span
          className={`absolute inset-y-1 left-1 -z-10 w-[calc((100%-8px)/var(--modes))] translate-x-[calc(var(--chosen)*100%)] rounded-xl bg-white shadow-sm transition-transform duration-[180ms] ease-settle dark:bg-white/12 ${isStacked ? STACKED.thumb : ''}`}
          style={{ '--modes': items.length, '--chosen': at } as CSSProperties}
        />
      )}
      {items.map(({ value: own, label: text, icon: Glyph, disabled, around }) => {
        const mode = (
          <button
            type="button"
            role="tab"
            disabled={disabled}
            aria-selected={own === value}
            tabIndex={own === value ? 0 : -1}
            onClick={() => onChange(own)}
            className={`touch flex w-full min-w-0 items-center justify-center gap-2 rounded-xl px-1 font-semibold transition-colors duration-150 disabled:opacity-50 sm:px-4 ${SIZES[size]} ${own === value ? 'text-ink' : 'text-ink-sub hover:text-ink'}`}
          >
            {Glyph && <Glyph aria-hidden className="size-4 shrink-0" />}
            <span className="wrap-break-word min-w-0 text-balance leading-tight">{text}</span>
          </button>
        );
        // `around` receives the finished button and may wrap it, so the key sits on the fragment,
        // outermost in either case.
        return <Fragment key={own}>{around ? around(mode) : mode}</Fragment>;
      })}
    </div>
  );
}
