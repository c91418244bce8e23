/*
 * Draws the company's floating tab bar from the tabs that companyTabsFor gives for the signed-in
 * user. The bar can be gone in two ways: hidden, when a screen asks for it or the keyboard is up,
 * or merely slid away, when useGivesWay says so. Both move it below the window, but only hiding
 * also makes it invisible.
 */
import { Briefcase, Building2, House, Ship, Users } from 'lucide-react';
import { BAR_EDGE, BAR_HEIGHT } from '@/components/core/tabs/tabBarMeasures';
import { useIsTabBarHidden } from '@/components/core/tabs/useHideTabBar';
import { useAuthData } from '@/components/core/useAuth';
import { useKeyboardHeight } from '@/components/core/useKeyboardHeight';
import { springTransition } from '@/components/ui/motion/spring';
import { LAYERS } from '@/components/ui/overlays/layers';
import type { Icon } from '@/components/ui/theme/tones';
import { tx, txk } from '@/i18n/tx';
import type { TabBarProps } from '@/router';
import { type CompanyTab, companyTabsFor } from '@/services/company/companyTabs';
import { CompanyTabItem } from './CompanyTabItem';
import { CrewTabButton } from './CrewTabButton';
import { useGivesWay } from './useGivesWay';

/**
 * The Record type demands a face for each company tab, so a new tab can't be added without one.
 * Labels are put through tx during rendering.
 */
const FACES: Record<CompanyTab, { icon: Icon; label: string }> = {
  index: { icon: House, label: txk('Panel') },
  fleet: { icon: Ship, label: txk('Filo') },
  crew: { icon: Users, label: txk('Personel') },
  'company-jobs': { icon: Briefcase, label: txk('İlanlar') },
  'company-profile': { icon: Building2, label: txk('Şirket') },
};

/** Staff with few tabs have a short bar, and on tablets none lies far from the next. */
const WIDEST_TAB = 104;
/**
 * Keeps at least 8 px under the bar where the device has no inset of its own.
 */
const INSET = 'max(8px, env(safe-area-inset-bottom, 0px))';
/**
 * The whole strip is 10 px of top padding, the bar and the inset, so a shift of bar + 24 px +
 * inset clears the edge with 14 px to spare.
 */
const BELOW_THE_WINDOW = `0 calc(${BAR_HEIGHT + 24}px + ${INSET})`;
/**
 * Visibility is in the list so that the bar stays visible until its 220 ms slide has ended.
 */
const LEAVE = 'translate 220ms, visibility 220ms';
const RETURN = springTransition('translate', { damping: 18, stiffness: 160 });

/** Floats over the foot of the company's screens on phones and tablets. */
export default function CompanyTabBar({ current, addressOf }: TabBarProps) {
  const { userData } = useAuthData();
  // Both hooks sit in an array because || would skip the second one whenever the first is true,
  // and React needs the same hooks in each render.
  const isHidden = [useIsTabBarHidden(), useKeyboardHeight() > 0].includes(true);
  const isAway = useGivesWay(current);
  // Until the user data arrives there are no tabs, and the bar is left out altogether.
  const tabs = userData ? companyTabsFor(userData) : [];
  if (!tabs.length) return null;
  // A bar that is only slid away can still take keyboard focus, which brings it back; the class
  // needs its ! to win over the inline translate. With five tabs the bar is at most 5 × 104 = 520
  // px wide.
  return (
    <nav
      aria-label={tx('Ana menü')}
      className={`pointer-events-none absolute inset-x-0 bottom-0 bg-linear-to-t from-canvas via-canvas/80 to-transparent pt-2.5 ${isHidden ? 'invisible' : 'focus-within:translate-none!'}`}
      style={{
        zIndex: LAYERS.tabBar,
        paddingInline: BAR_EDGE,
        paddingBottom: INSET,
        translate: isHidden || isAway ? BELOW_THE_WINDOW : '0 0',
        transition: isHidden ? LEAVE : RETURN,
      }}
    >
      <div
        className="pointer-events-auto mx-auto flex rounded-[32px] border border-black/6 bg-white/97 shadow-[0_8px_24px_rgb(30_58_138/.12)] dark:border-white/7 dark:bg-[rgb(10_18_35/.96)] dark:shadow-[0_8px_24px_rgb(0_0_0/.6)]"
        style={{ height: BAR_HEIGHT, maxWidth: tabs.length * WIDEST_TAB }}
      >
        {tabs.map((tab) => {
          // Both components take the same props, so the crew's raised button can stand in for the
          // plain item.
          const Item = tab === 'crew' ? CrewTabButton : CompanyTabItem;
          const { icon, label } = FACES[tab];
          return (
            <Item key={tab} icon={icon} label={tx(label)} href={addressOf(tab)} focused={tab === current} />
          );
        })}
      </div>
    </nav>
  );
}
