import type { CSSProperties, ReactNode } from 'react';
import { BAR_HEIGHT, BOTTOM_INSET } from '@/components/core/tabs/tabBarMeasures';
import { useIsDesktop, useIsTakingOver } from '@/components/core/useBreakpoints';
import { type TabBarProps, Tabs } from '@/router';
import { Sidebar } from './Sidebar';

type AreaFrameProps = {
  /** The bar of phones and tablets. */
  tabBar?: (props: TabBarProps) => ReactNode;
  /** Above the screens. */
  children?: ReactNode;
  /** In place of the screens, while it is not known yet whose area this will be. */
  waiting?: ReactNode;
};

const AT_HOME: TabBarProps = {
  current: 'index',
  addressOf: (name) => (name === 'index' ? '/(app)' : `/${name}`),
};

const FOOT = {
  // Room at the foot of a page, so that its end can be read above the floating bar and the feedback button over it.
  '--foot': 'calc(154px + env(safe-area-inset-bottom, 0px))',
  // For a field that stands right above the bar.
  '--above-bar': `calc(${BAR_HEIGHT + 28}px + ${BOTTOM_INSET})`,
} as CSSProperties;

/** The room that other pages leave for the cookie question. */
const NO_FOOT = { '--foot': 'initial' } as CSSProperties;

/**
 * In wide windows the content is at most 1680 px wide, with 24 px at its sides. The screens keep that room inside
 * themselves, so that their scroll bar stands at the window's edge; `--bleed` lets a page paint over it.
 */
const CONTENT =
  'min-[1024px]:[--bleed:calc(-1*var(--side))] min-[1024px]:[--side:max(24px,calc((100vw-248px-1680px)/2))] min-[1024px]:[&_.screen]:px-(--side)';

/** What lies around the screens of an area: the sidebar in wide windows, else the tab bar. */
export function AreaFrame({ tabBar, children, waiting }: AreaFrameProps) {
  const isDesktop = useIsDesktop();
  const isTakingOver = useIsTakingOver();
  const bar = (props: TabBarProps) => (
    <div className={isTakingOver ? 'contents min-[1024px]:hidden' : 'contents'}>{tabBar?.(props)}</div>
  );
  return (
    // The cookie question and the install cards stand below it, and cover neither its bar nor its input lines.
    <div className="isolate flex h-[calc(100%-var(--foot-taken,0px))]">
      {(isDesktop || isTakingOver) && (
        <div className={isTakingOver ? 'contents max-[1023px]:hidden' : 'contents'}>
          <Sidebar />
        </div>
      )}
      <div
        className={`relative flex min-w-0 flex-1 flex-col ${CONTENT}`}
        style={isDesktop || !tabBar ? NO_FOOT : FOOT}
      >
        {children}
        {waiting ? (
          <>
            <div className="screens">
              <div className="screen">{waiting}</div>
            </div>
            {!isDesktop && bar(AT_HOME)}
          </>
        ) : (
          <Tabs tabBar={isDesktop ? undefined : bar} />
        )}
      </div>
    </div>
  );
}
