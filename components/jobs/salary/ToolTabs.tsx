/*
 * Draws a row of tabs that keeps no choice of its own: a press reports the item's value through
 * onChange, and the row changes when the parent hands that value back. One key handler on the row
 * serves all buttons, since key events bubble up to it.
 */
import { chooseByArrow } from '@/components/ui/chooseByArrow';
import type { TabItem } from '@/components/ui/Tabs';

type ToolTabsProps<Value extends string> = {
  items: readonly TabItem<Value>[];
  /**
   * Has to be the value of one of the items: the tab equal to it is the one the Tab key can reach.
   */
  value: Value;
  onChange: (value: Value) => void;
};

/** Equal buttons; on phones the icon stands over its label, which needs the whole width. */
export function ToolTabs<Value extends string>({ items, value, onChange }: ToolTabsProps<Value>) {
  return (
    <div
      role="tablist"
      aria-label="Maaş araçları"
      onKeyDown={chooseByArrow}
      className="grid auto-cols-fr grid-flow-col gap-1 rounded-2xl border border-line bg-card p-1 shadow-card lg:w-[480px]"
    >
      {items.map(({ value: own, label, icon: Glyph }) => (
        <button
          key={own}
          type="button"
          role="tab"
          aria-selected={own === value}
          tabIndex={own === value ? 0 : -1}
          onClick={() => onChange(own)}
          className={`press flex min-h-14 flex-col items-center justify-center gap-1 rounded-xl py-1.5 font-semibold text-section sm:min-h-11 sm:flex-row sm:gap-2 sm:text-sm ${own === value ? 'bg-blue-600 text-white' : 'text-ink-sub hover:bg-surface-hover hover:text-ink'}`}
        >
          {Glyph && <Glyph aria-hidden className="size-4.5 shrink-0" />}
          {label}
        </button>
      ))}
    </div>
  );
}
