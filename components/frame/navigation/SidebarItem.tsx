/*
 * Draws one link of the sidebar, with a glyph, a label that is cut off when too long, and a count
 * pushed to the right edge. The active flag switches colours, stroke width and aria-current
 * together.
 */
import { Count } from '@/components/ui/Count';
import type { Icon } from '@/components/ui/theme/tones';
import { Link } from '@/router';

type SidebarItemProps = { icon: Icon; label: string; route: string; active: boolean; unread?: number };

/**
 * The stripe at the left edge is an absolutely placed pseudo-element, so it needs the `relative`
 * on the link.
 */
const ACTIVE =
  'bg-accent-soft font-semibold text-accent-ink before:absolute before:inset-y-0 before:left-0 before:w-0.5 before:bg-accent';
const IDLE = 'text-ink-sub hover:bg-surface-hover hover:text-ink';

/**
 * A missing unread becomes 0 here, so Count gets a number.
 */
export function SidebarItem({ icon: Glyph, label, route, active, unread = 0 }: SidebarItemProps) {
  return (
    <Link
      href={route}
      aria-current={active ? 'page' : undefined}
      className={`relative flex min-h-9.5 items-center gap-3 overflow-hidden rounded-lg px-3 text-row transition-colors duration-150 ${active ? ACTIVE : IDLE}`}
    >
      <Glyph aria-hidden className="size-4.25 shrink-0" strokeWidth={active ? 2.3 : 1.9} />
      <span className="truncate">{label}</span>
      <Count value={unread} className="ml-auto" />
    </Link>
  );
}
