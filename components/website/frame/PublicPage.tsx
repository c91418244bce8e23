import { ArrowLeft } from 'lucide-react';
import type { ReactNode } from 'react';
import { useHead } from '@/router';
import type { HeadTags } from '@/router/head';
import { leaveForPublicSite } from '@/services/leaveForPublicSite';
import { MarginChart } from './MarginChart';

type PublicPageProps = {
  /** Stands in the top bar. */
  name: string;
  /** Made by `pageHead`, outside the component where nothing in it changes. */
  head: HeadTags;
  /** The page's ground where it is not black: a class like "bg-[#020617]". */
  ground?: string;
  /** What the arrow does; without it, it leaves for the public site. */
  onBack?: () => void;
  /** "column" for reading, "wide" for lines across the whole window, "bare" for content with margins of its own. */
  content?: keyof typeof CONTENT;
  children: ReactNode;
};

const COLUMN = 'mx-auto max-w-202';
const CONTENT = {
  column: `${COLUMN} px-6 pt-6 pb-15`,
  wide: 'px-6 pt-6 pb-15',
  bare: '',
};
/** The arrow and the name stand in line with the content's left edge. */
const BAR = {
  column: `${COLUMN} px-6`,
  wide: 'px-6',
  bare: 'mx-auto max-w-[1640px] px-5 min-[1000px]:px-10',
};

/** Top bar and content keep the same room for a scroll bar, so that their columns stand in line. */
const GUTTER = 'min-[808px]:[scrollbar-gutter:stable]';

/**
 * The frame of every page that anybody may open: top bar, and below it one scrolling column. Always dark and always
 * Turkish, so the kit's pieces show their dark side in here whatever the visitor's scheme is.
 */
export function PublicPage({
  name,
  head,
  ground = 'bg-black',
  onBack,
  content = 'column',
  children,
}: PublicPageProps) {
  useHead(head);
  return (
    <div lang="tr" className={`dark flex h-full flex-col text-white ${ground}`}>
      <header className={`shrink-0 overflow-hidden border-white/10 border-b ${GUTTER}`}>
        <div className={`flex min-h-20 items-center gap-4 ${BAR[content]}`}>
          <button
            type="button"
            aria-label="Geri"
            onClick={onBack ?? (() => leaveForPublicSite())}
            className="press touch grid size-10 shrink-0 place-items-center rounded-full bg-white/8 hover:bg-white/15"
          >
            <ArrowLeft size={20} aria-hidden />
          </button>
          <p className="truncate font-bold text-[18px]">{name}</p>
        </div>
      </header>
      <div data-chart={content === 'column' || undefined} className="relative isolate min-h-0 flex-1">
        {content === 'column' && <MarginChart />}
        <main
          // biome-ignore lint/a11y/noNoninteractiveTabindex: arrow keys scroll what has the focus
          tabIndex={0}
          className={`relative isolate h-full overflow-y-auto pb-(--foot-taken) -outline-offset-2 ${GUTTER}`}
        >
          <div className={CONTENT[content]}>{children}</div>
        </main>
      </div>
    </div>
  );
}
