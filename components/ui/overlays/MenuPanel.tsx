/*
 * Draws a list of actions as a popup placed beside its anchor. `closing` and `placed` derive the
 * handling of closing and the position from the same anchored props, and each item becomes a
 * `MenuRow`. When the menu closes, the focus goes to the anchor.
 */
import { Menu } from '@base-ui/react/menu';
import { Check } from 'lucide-react';
import type { Icon } from '@/components/ui/theme/tones';
import { ANCHORED_MOTION, type AnchoredProps, closing, placed } from './anchored';

export type MenuItem = {
  /**
   * Also the React key of the row, so two items of one menu must not share a label.
   */
  label: string;
  onSelect: () => void;
  icon?: Icon;
  danger?: boolean;
  disabled?: boolean;
  /** Ticked, in a menu of choices. */
  checked?: boolean;
  /** A line above it. */
  apart?: boolean;
};

/**
 * This `label` is not drawn: it names the popup for screen readers.
 */
export type MenuProps = AnchoredProps & { label: string; items: readonly MenuItem[] };

export default function MenuPanel({ label, items, ...anchored }: MenuProps) {
  return (
    <Menu.Root open={anchored.open} onOpenChange={closing(anchored)}>
      <Menu.Portal>
        <Menu.Positioner {...placed(anchored)}>
          <Menu.Popup
            aria-label={label}
            finalFocus={anchored.anchor}
            className={`max-h-(--available-height) min-w-52 overflow-y-auto rounded-2xl bg-card p-1.5 text-ink shadow-panel outline-none ${ANCHORED_MOTION}`}
          >
            {items.map((item) => (
              <MenuRow key={item.label} {...item} />
            ))}
          </Menu.Popup>
        </Menu.Positioner>
      </Menu.Portal>
    </Menu.Root>
  );
}

/**
 * `icon` is renamed because JSX takes a lowercase tag for an HTML element.
 */
function MenuRow({ label, onSelect, icon: Glyph, danger, disabled, checked, apart }: MenuItem) {
  // The text colour of a dangerous row reaches its icon as well, which is why the icon sets its
  // own grey only in other rows.
  const colour = danger ? 'text-danger data-highlighted:bg-danger-soft' : 'data-highlighted:bg-surface-hover';
  return (
    <>
      {apart && <Menu.Separator className="mx-3 my-1.5 h-px bg-line" />}
      <Menu.Item
        disabled={disabled}
        onClick={onSelect}
        className={`flex min-h-11 cursor-pointer items-center gap-3 rounded-xl px-3 text-sm font-medium outline-none select-none data-disabled:cursor-default data-disabled:text-ink-muted ${colour}`}
      >
        {Glyph && <Glyph aria-hidden className={`size-[18px] shrink-0 ${danger ? '' : 'text-ink-sub'}`} />}
        <span className="flex-1">{label}</span>
        {checked && <Check aria-hidden className="size-4 text-blue-600 dark:text-blue-400" />}
      </Menu.Item>
    </>
  );
}
