/*
 * Draws the bar at the top of the dashboard with the company's name, ways to the fleet, the
 * critical reliefs and the messages, and the theme switch. The numbers for ships and reliefs come
 * from the fleet view, but pass through useLastFigures, which is told when the lists behind them
 * are not loaded. The fleet and critical buttons hand a window to onOpen, while the analytics,
 * tournament and message buttons lead to other pages. The unread count is read by the message
 * button itself and needs no props.
 */
import { Bot, ChartColumn, MessageCircle, Ship, TriangleAlert, Trophy } from 'lucide-react';
import { useCompanyCrew, useCompanyShips, useCompanyUnread } from '@/components/core/CompanyDataProvider';
import { useCompanyUid } from '@/components/core/CompanyScreen';
import { useLastFigures } from '@/components/core/useLastFigures';
import { Pressable, type PressableProps } from '@/components/ui/Pressable';
import type { Icon } from '@/components/ui/theme/tones';
import { tx } from '@/i18n/tx';
import type { FleetView } from '@/services/staffAssistant/fleetView';
import { isKnown } from '@/utils/loading';
import type { DashboardWindow } from './dashboard';
import { ThemeSwitch } from './ThemeSwitch';

type AssistantHeaderProps = {
  companyName: string;
  fleet: FleetView;
  onOpen: (window: DashboardWindow) => void;
};

/** Stays at the top. Phones see icons and numbers, desktops the words too. */
export const AssistantHeader = ({ companyName, fleet, onOpen }: AssistantHeaderProps) => {
  // Each figure waits for its own list: ships for the total, crew for the reliefs. Null says "not
  // known now", so that a number counted before the list has arrived is not taken for a real one.
  const figures = useLastFigures(useCompanyUid(), {
    totalShips: isKnown(useCompanyShips()) ? fleet.totalShips : null,
    criticalRelief: isKnown(useCompanyCrew()) ? fleet.criticalRelief : null,
  });
  // A real 0 stays 0 on the button, as ?? replaces only a missing figure by the dash.
  const fleetListSayisi = figures.totalShips ?? '–';
  // A missing figure counts as 0 here, which leaves the red button out instead of showing it
  // without a number.
  const criticalRelief = figures.criticalRelief ?? 0;
  return (
    <header className="flex min-h-17 shrink-0 cramped:flex-wrap items-center gap-2.5 border-line border-b bg-surface px-4 pt-[env(safe-area-inset-top)] cramped:py-1.5 max-[379px]:gap-1.5 max-[379px]:px-3 lg:min-h-18 lg:gap-3 lg:px-5 xl:px-8">
      <span className="grid size-9 shrink-0 place-items-center rounded-xl bg-accent text-white lg:size-11 dark:text-neutral-950">
        <Bot aria-hidden className="size-5 lg:size-6" />
      </span>
      <div className="min-w-0 flex-1 cramped:basis-3/4">
        <h1 className="truncate font-bold text-[15px]/5 lg:text-panel">{tx('Keldo Asistan')}</h1>
        <CompanyName name={companyName} />
      </div>
      <div className="flex shrink-0 items-center gap-1 xl:gap-2">
        <HeaderButton icon={Ship} onClick={() => onOpen({ name: 'fleet' })}>
          {tx('{fleetListSayisi} Filo', { fleetListSayisi })}
        </HeaderButton>
        <HeaderButton icon={ChartColumn} href="/(company)/fleet-analytics" className="max-lg:hidden">
          {tx('Analitik')}
        </HeaderButton>
        <HeaderButton icon={Trophy} href="/(company)/tournaments" className="max-lg:hidden">
          {tx('Turnuva')}
        </HeaderButton>
        {criticalRelief > 0 && (
          <CriticalButton count={criticalRelief} onClick={() => onOpen({ name: 'critical' })} />
        )}
        <ThemeSwitch />
        <Messages />
      </div>
    </header>
  );
};

/**
 * One of these letters makes the whole name Turkish. Ö, ü and ç are not among them, since other
 * languages use them too.
 */
const TURKISH = /[ıİğĞşŞ]/;
/**
 * "MAVİ UFUK A.Ş." as "Mavi Ufuk A.Ş.": by the name's own language, whatever the page's is. What is not written wholly in
 * capitals is as its company wants it.
 */
function inWords(name: string) {
  const language = TURKISH.test(name) ? 'tr' : 'en';
  // Equal to its own upper case means that the name has no small letter; digits and dots do not
  // matter. "MAVİ Ufuk" is returned as it is. An empty name passes and stays empty, so the
  // caller's fallback takes over.
  if (name !== name.toLocaleUpperCase(language)) return name;
  // After lowering everything, the pattern raises each letter that has no character before it
  // other than a space, dot, opening bracket, ampersand or hyphen. The double negative lets the
  // very first letter match too. So "a.ş." becomes "A.Ş.", both letters raised.
  return name
    .toLocaleLowerCase(language)
    .replace(/(?<![^\s.(&-])\p{L}/gu, (first) => first.toLocaleUpperCase(language));
}

const CompanyName = ({ name }: { name: string }) => (
  <p className="flex items-baseline gap-1.5 text-[11px]/[14px] text-ink-sub lg:text-[13px]/5">
    <i aria-hidden className="size-1.5 shrink-0 -translate-y-px rounded-full bg-emerald-500" />
    <span className="line-clamp-2 lg:line-clamp-1">{inWords(name) || tx('Kurumsal')}</span>
  </p>
);

/**
 * Below lg only the icon is seen, and the words stay for screen readers as the button's name. From
 * lg to xl only the words are seen, from xl on both.
 */
const HeaderButton = ({
  icon: Glyph,
  className = '',
  children,
  ...press
}: PressableProps & { icon: Icon }) => (
  <Pressable
    className={`touch press inline-flex size-10 items-center justify-center gap-2 rounded-xl font-semibold text-ink-sub text-sm hover:bg-surface-hover hover:text-ink lg:h-11 lg:w-auto lg:px-2 xl:px-3 ${className}`}
    {...press}
  >
    <Glyph aria-hidden className="size-5 lg:size-4 lg:max-xl:hidden" />
    <span className="max-lg:sr-only">{children}</span>
  </Pressable>
);

/**
 * Phones see the bare number, so the label speaks the whole phrase at every width. Whether there
 * is anything critical is decided by the caller; a count of 0 would be drawn like any other.
 */
const CriticalButton = ({ count, onClick }: { count: number; onClick: () => void }) => (
  <Pressable
    aria-label={tx('{criticalRelief} Kritik', { criticalRelief: count })}
    onClick={onClick}
    className="touch press inline-flex h-10 items-center gap-1.5 rounded-xl bg-red-600 px-2.5 font-bold text-sm text-white tabular-nums hover:bg-red-700 lg:h-11 lg:px-4"
  >
    <TriangleAlert aria-hidden className="size-4" />
    <span className="lg:hidden">{count}</span>
    <span className="max-lg:hidden">{tx('{criticalRelief} Kritik', { criticalRelief: count })}</span>
  </Pressable>
);

/**
 * The highest number written out: 9 is shown as "9", 10 as "9+", which keeps the badge narrow.
 */
const MOST = 9;

function Messages() {
  const { unreadCompanyAppsCount: unread } = useCompanyUnread();
  const count = unread > MOST ? `${MOST}+` : unread;
  // The label replaces the content for screen readers, badge included, so the count has to be
  // repeated in it. With nothing unread both the count and the badge are left out.
  return (
    <Pressable
      href="/(company)/company-chats"
      aria-label={unread ? `${tx('Mesajlar')}, ${count}` : tx('Mesajlar')}
      className="touch press relative grid size-10 place-items-center rounded-xl text-ink-sub hover:bg-surface-hover hover:text-ink lg:size-11"
    >
      <MessageCircle aria-hidden className="size-5" />
      {unread > 0 && (
        <b className="absolute -top-0.5 left-5.5 grid min-h-[max(18px,1.5em)] min-w-[max(18px,1.5em)] place-items-center rounded-full bg-orange-500 px-1 font-bold text-[min(11px,4vw)]/none text-orange-950 tabular-nums ring-2 ring-surface">
          {count}
        </b>
      )}
    </Pressable>
  );
}
