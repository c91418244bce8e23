/*
 * Draws an ordinary tab of the bar: a link with a glyph, a label and, above zero, a badge. The
 * focused flag sets weight, colour and a small lift of the glyph, and usePress supplies the
 * handlers that make the content bounce.
 */
import { memo, useRef } from 'react';
import type { Tab } from '@/components/core/tabs/tabs';
import { springTransition } from '@/components/ui/motion/spring';
import { Link } from '@/router';
import { usePress } from './usePress';

export type TabBarItemProps = { tab: Tab; href: string; focused: boolean; badge?: number };

const RISE = { transition: springTransition('translate', { damping: 14, stiffness: 200, mass: 0.6 }) };

/**
 * memo skips drawing while the props stay equal by shallow comparison.
 */
export const TabBarItem = memo(function TabBarItem({ tab, href, focused, badge = 0 }: TabBarItemProps) {
  // The bounce scales this inner span and not the link, so the area that takes the press keeps its
  // size.
  const content = useRef<HTMLSpanElement>(null);
  const press = usePress(content, { scale: 0.85, stiffness: 300, knock: 'light' });
  const { label, icon: Glyph } = tab;
  // With a badge the spoken label replaces the visible text and carries the full number: 120 is
  // drawn as 99+ but announced as 120.
  return (
    <Link
      href={href}
      aria-current={focused ? 'page' : undefined}
      aria-label={badge > 0 ? `${label}, ${badge} yeni` : undefined}
      {...press}
      className={`relative flex-1 select-none rounded-2xl text-[min(9.5px,4.1vw)]/3 ${focused ? 'font-bold text-blue-600 dark:text-blue-500' : 'font-medium text-ink-hint'}`}
    >
      <span ref={content} className="flex h-full flex-col items-center justify-center gap-1">
        <span className={`relative ${focused ? '-translate-y-0.5' : ''}`} style={RISE}>
          <Glyph aria-hidden size={22} strokeWidth={focused ? 2.5 : 1.8} />
          {badge > 0 && (
            <b className="absolute -top-2 left-3 grid min-h-4 min-w-4 place-items-center rounded-full bg-red-500 px-1 font-black text-[9px]/none text-white tabular-nums ring-2 ring-white dark:ring-neutral-950">
              {badge > 99 ? '99+' : badge}
            </b>
          )}
        </span>
        {label}
      </span>
    </Link>
  );
});
