/*
 * Draws one plain tab of the company's bar. Choosing it lifts the icon, spreads a tinted pill
 * behind it and fades the name in underneath. All states are classes on elements that stay
 * mounted, so CSS can animate between them in both directions.
 */
import { memo } from 'react';
import { springTransition } from '@/components/ui/motion/spring';
import type { Icon } from '@/components/ui/theme/tones';
import { Link } from '@/router';

/**
 * Also the props of the crew's button, which lets the bar swap one for the other.
 */
export type CompanyTabItemProps = { icon: Icon; label: string; href: string; focused: boolean };

/**
 * One spring for pill, icon and name, so that they move as a group.
 */
const FOCUS = { damping: 14, stiffness: 180 };
/**
 * Shared by the pill, which changes scale and opacity, and the icon, which changes translate and
 * scale. A bare join() puts in the commas that a transition list needs.
 */
const MOVE = {
  transition: [
    springTransition('translate', FOCUS),
    springTransition('scale', FOCUS),
    'opacity 180ms',
  ].join(),
};
/** The name only appears once the icon has made room for it, and leaves before the icon comes back. */
const nameMove = (focused: boolean) => ({
  transition: `${springTransition('translate', FOCUS)}, opacity 90ms ${focused ? '90ms' : '0ms'}`,
});

/** An icon; the chosen tab shows its name too. */
export const CompanyTabItem = memo(function CompanyTabItem({
  icon: Glyph,
  label,
  href,
  focused,
}: CompanyTabItemProps) {
  // The name of an unchosen tab is transparent but not removed, so the link keeps its accessible
  // name.
  return (
    <Link
      href={href}
      aria-current={focused ? 'page' : undefined}
      className={`relative flex-1 select-none rounded-[28px] active:opacity-70 ${focused ? 'text-orange-500' : 'text-ink-hint'}`}
    >
      <i
        aria-hidden
        className={`absolute inset-x-0.5 inset-y-1 rounded-[28px] bg-orange-500/10 dark:bg-orange-500/12 ${focused ? '' : 'scale-x-40 opacity-0'}`}
        style={MOVE}
      />
      <span
        className={`absolute inset-x-0 top-5 grid place-items-center ${focused ? 'cramped:top-3 -translate-y-[2.5px] scale-110' : ''}`}
        style={MOVE}
      >
        <Glyph aria-hidden size={22} strokeWidth={focused ? 2.5 : 1.8} />
      </span>
      <span
        className={`absolute inset-x-0 bottom-2 text-center font-bold text-[min(9.5px,4.1vw)]/3 cramped:leading-none ${focused ? 'text-orange-700 dark:text-orange-500' : 'translate-y-[5px] opacity-0'}`}
        style={nameMove(focused)}
      >
        {label}
      </span>
    </Link>
  );
});
