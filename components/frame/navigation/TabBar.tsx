/*
 * Draws the floating tab bar with a highlight that glides to the current tab. The current screen's
 * name decides the highlight and the focused item, while hooks for hiding, the keyboard and
 * scrolling decide whether the bar slides out below the window. Badge numbers are looked up by tab
 * name and handed to the items, which get their addresses from addressOf.
 */
import { useTabBadges } from '@/components/core/tabs/TabBadgeProvider';
import { BAR_EDGE, BAR_HEIGHT, BOTTOM_INSET } from '@/components/core/tabs/tabBarMeasures';
import { MIDDLE, TABS } from '@/components/core/tabs/tabs';
import { useIsTabBarHidden } from '@/components/core/tabs/useHideTabBar';
import { useTourTarget } from '@/components/core/tour/useTour';
import { useKeyboardHeight } from '@/components/core/useKeyboardHeight';
import { springTransition } from '@/components/ui/motion/spring';
import { LAYERS } from '@/components/ui/overlays/layers';
import type { TabBarProps } from '@/router';
import { CareerTabButton } from './CareerTabButton';
import { TabBarItem } from './TabBarItem';
import { useGivesWay } from './useGivesWay';

/**
 * SLIDE moves the whole bar in and out, GLIDE moves only the highlight between tabs.
 */
const SLIDE = springTransition('translate', { damping: 20, stiffness: 180, mass: 0.9 });
const GLIDE = springTransition('translate', { damping: 22, stiffness: 300, mass: 0.7 });
/**
 * A `translate` value: nothing sideways, and down by the bar's height, 20 px more and the bottom
 * inset, so that no edge stays in view.
 */
const BELOW_THE_WINDOW = `0 calc(${BAR_HEIGHT + 20}px + ${BOTTOM_INSET})`;

/** Floats over the foot of the seafarer's screens on phones and tablets. */
export function TabBar({ current, addressOf }: TabBarProps) {
  const { jobsBadge, newsBadge } = useTabBadges();
  const { ref } = useTourTarget<HTMLDivElement>('tab.bar');
  // Both hooks are called while the array is built. Joining them with || would skip the second
  // whenever the first is true and break the order of hooks.
  const isHidden = [useIsTabBarHidden(), useKeyboardHeight() > 0].includes(true);
  // Away is weaker than hidden: the bar only slides out, and focus inside it brings it back
  // through `focus-within:translate-none!`, which overrides the inline translate. A hidden bar
  // also turns invisible and so cannot take focus.
  const isAway = useGivesWay(current);
  // A tab without an entry gets undefined, which TabBarItem treats as 0.
  const badges: Partial<Record<string, number>> = { jobs: jobsBadge, news: newsBadge };
  // On a screen without a tab the highlight rests under the first one.
  const highlighted = Math.max(
    0,
    TABS.findIndex(({ name }) => name === current),
  );
  // The visibility transition keeps a hiding bar visible while it slides out. The highlight is a
  // fifth of the bar wide and its translate counts in its own width, so index 3 gives 300%, the
  // fourth place; this holds only for five equal tabs.
  return (
    <nav
      lang="tr"
      aria-label="Ana menü"
      className={`pointer-events-none absolute inset-x-0 bottom-0 flex justify-center bg-linear-to-t from-canvas via-canvas/80 to-transparent pt-2.5 ${isHidden ? 'invisible' : 'focus-within:translate-none!'}`}
      style={{
        zIndex: LAYERS.tabBar,
        paddingInline: BAR_EDGE,
        paddingBottom: BOTTOM_INSET,
        translate: isHidden || isAway ? BELOW_THE_WINDOW : '0 0',
        transition: `${SLIDE}, visibility 600ms`,
      }}
    >
      <div
        ref={ref}
        className="pointer-events-auto relative flex w-full rounded-[32px] border border-slate-200/90 bg-white shadow-[0_8px_24px_rgba(100,116,139,.14)] dark:border-slate-700/60 dark:bg-neutral-950 dark:shadow-none"
        style={{ height: BAR_HEIGHT }}
      >
        <i
          aria-hidden
          className={`absolute top-2.5 left-0 grid w-1/5 justify-center ${highlighted === MIDDLE ? 'invisible' : ''}`}
          style={{ translate: `${highlighted * 100}%`, transition: GLIDE }}
        >
          <span className="size-11 cramped:w-14 rounded-full border-[1.5px] border-blue-600/20 bg-blue-600/10 dark:border-blue-500/35 dark:bg-blue-500/18" />
        </i>
        {TABS.map((tab, position) => {
          // The middle place has a button of its own, fed with the same props; the highlight is
          // invisible there.
          const Item = position === MIDDLE ? CareerTabButton : TabBarItem;
          return (
            <Item
              key={tab.name}
              tab={tab}
              href={addressOf(tab.name)}
              focused={tab.name === current}
              badge={badges[tab.name]}
            />
          );
        })}
      </div>
    </nav>
  );
}
