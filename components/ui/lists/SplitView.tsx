import { ArrowLeft } from 'lucide-react';
import { createContext, type ReactNode, useContext, useRef } from 'react';
import { IconButton } from '@/components/ui/IconButton';
import { SCROLLS_ALONG } from '@/components/ui/overlays/lowWindows';
import { useBackToClose } from '@/components/ui/overlays/useBackToClose';
import { tx } from '@/i18n/tx';
import { RowStops, walkRows } from './rowStops';
import { useMedia } from './useMedia';
import { useSplitFocus } from './useSplitFocus';

type SplitViewProps = {
  /** Names the list for screen readers. */
  label: string;
  /** Above the list: title, search. Stays while the list scrolls. */
  head?: ReactNode;
  /** Rows of `ListRow`, the open one `selected`. */
  list: ReactNode;
  /** Key of the open row. */
  open?: string;
  /** Names the detail for screen readers: whose it is. */
  detailLabel?: string;
  /** Of the open row; `SplitBack` in its head leads back where the list does not show. */
  detail: ReactNode;
  onBack: () => void;
  /** Beside the list while no row is open. */
  placeholder?: ReactNode;
  /** From this window width on both stand side by side: 768 or 1024 px. "never" is for a board beneath the detail. */
  from?: keyof typeof SIDES;
};

const SIDES = {
  md: {
    alone: '(width < 48rem)',
    list: 'md:w-80 md:border-r',
    covered: 'max-md:invisible',
    open: 'max-md:absolute max-md:inset-0 max-md:starting:translate-x-6 max-md:starting:opacity-0',
    closed: 'max-md:hidden',
    back: 'md:hidden',
  },
  lg: {
    alone: '(width < 64rem)',
    list: 'lg:w-93 lg:border-r',
    covered: 'max-lg:invisible',
    open: 'max-lg:absolute max-lg:inset-0 max-lg:starting:translate-x-6 max-lg:starting:opacity-0',
    closed: 'max-lg:hidden',
    back: 'lg:hidden',
  },
  never: {
    alone: 'all',
    list: '',
    covered: 'invisible',
    open: 'absolute inset-0 starting:translate-x-6 starting:opacity-0',
    closed: 'hidden',
    back: '',
  },
};

type Split = { back: string; onBack: () => void };
const SplitContext = createContext<Split | null>(null);

/** A list beside the detail of one row; narrow windows show one of the two. Fills the height of what is around it. */
export function SplitView({
  label,
  head,
  list,
  open,
  detailLabel,
  detail,
  onBack,
  placeholder,
  from = 'lg',
}: SplitViewProps) {
  const listPane = useRef<HTMLElement>(null);
  const detailPane = useRef<HTMLElement>(null);
  const side = SIDES[from];
  const isOpen = open !== undefined;
  const isCovered = useMedia(side.alone) && isOpen;
  useSplitFocus({ open, isCovered, list: listPane, detail: detailPane });
  useBackToClose({ open: isCovered, onClose: onBack });
  return (
    <div className="relative flex h-full min-h-0 overflow-hidden text-ink">
      <section
        ref={listPane}
        aria-label={label}
        className={`flex min-h-0 w-full shrink-0 flex-col border-line bg-surface scroll-pb-(--foot,0px) footless:block footless:overflow-y-auto footless:overscroll-contain ${side.list} ${isOpen ? side.covered : ''}`}
      >
        {head && <div className="shrink-0">{head}</div>}
        {/* biome-ignore lint/a11y/noStaticElementInteractions: the rows inside are pressed; arrow keys lead from one to the next */}
        <div className={`${SCROLLS_ALONG} scroll-pb-(--foot,0px)`} onKeyDown={walkRows}>
          <RowStops value={{ hasCurrent: isOpen }}>{list}</RowStops>
        </div>
      </section>
      <section
        key={open}
        ref={detailPane}
        tabIndex={-1}
        aria-label={detailLabel}
        className={`min-w-0 flex-1 overflow-y-auto overscroll-contain bg-canvas outline-none transition-[translate,opacity] duration-240 ease-settle ${isOpen ? side.open : side.closed}`}
      >
        <SplitContext value={{ back: side.back, onBack }}>{isOpen ? detail : placeholder}</SplitContext>
      </section>
    </div>
  );
}

/** Leads from a detail back to the list, while it covers it. Belongs into the detail's head. */
export function SplitBack() {
  const { back, onBack } = useContext(SplitContext)!;
  return <IconButton icon={ArrowLeft} label={tx('Geri')} className={back} onClick={onBack} />;
}
