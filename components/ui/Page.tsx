import type { ReactNode } from 'react';
import { PageHeader, type PageHeaderProps } from './PageHeader';
import { SkyWash } from './SkyWash';

type PageProps = PageHeaderProps & {
  /** The light over the water at the head of the seafarer's own pages. */
  wash?: boolean;
  /** "text" for forms and reading, 720 px; "cards" leaves three of them 1180. */
  width?: keyof typeof WIDTHS;
  children: ReactNode;
};

const WIDTHS = { full: 'max-w-[1280px]', cards: 'max-w-[1244px]', text: 'max-w-[720px]' };

/**
 * The frame of a page. A layout with a floating bar at the foot sets `--foot` to the room that it needs, one that
 * keeps room at the sides sets `--bleed` to what the page may paint over.
 */
export function Page({ wash, width = 'full', children, ...header }: PageProps) {
  return (
    <main className="relative isolate mx-(--bleed,0px) min-h-full bg-canvas text-ink">
      {wash && <SkyWash />}
      <div
        className={`mx-auto px-5 pt-[max(32px,calc(env(safe-area-inset-top)+16px))] pb-(--foot,48px) lg:px-8 ${WIDTHS[width]}`}
      >
        <PageHeader {...header} />
        <div className="mt-5 lg:mt-6">{children}</div>
      </div>
    </main>
  );
}
