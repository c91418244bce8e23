import './jobWindow.css';
import { ArrowRight, Ship } from 'lucide-react';
import { type ReactNode, useEffect, useRef } from 'react';
import { WindowMark } from '@/components/ui/overlays/WindowMark';
import { tx } from '@/i18n/tx';
import { Link } from '@/router';

type JobWindowProps = { label: string; onClose: () => void; children: ReactNode };

/** Over the dimmed screen from which the post was opened: a sheet on phones, a card on wide windows. */
export function JobWindow({ label, onClose, children }: JobWindowProps) {
  const card = useRef<HTMLDivElement>(null);
  useEffect(() => card.current?.focus({ preventScroll: true }), []);
  return (
    <div className="job-window relative flex h-full items-end justify-center [--job-head:280px] low:[--job-head:220px] md:items-center md:[--job-head:264px]">
      <div aria-hidden className="absolute inset-0 bg-black/60" onClick={onClose} />
      <div
        ref={card}
        role="dialog"
        aria-modal
        aria-label={label}
        tabIndex={-1}
        onKeyDown={(event) => {
          // Dialogs above this one answer for themselves.
          if (event.key === 'Escape' && event.currentTarget.contains(event.target as Node)) onClose();
        }}
        className="relative h-[94%] w-full outline-none md:h-[85%] md:w-[calc(100%-64px)] md:max-w-3xl"
      >
        <WindowMark name="foot-covered" />
        <WayIntoKeldo />
        <div className="relative flex h-full flex-col overflow-hidden rounded-t-[28px] bg-canvas text-ink shadow-panel md:rounded-[28px] dark:bg-card">
          <i
            aria-hidden
            className="absolute top-2.5 left-1/2 z-2 h-[5px] w-10 -translate-x-1/2 rounded-full bg-white/60 md:hidden"
          />
          {children}
        </div>
      </div>
    </div>
  );
}

/** For who followed a shared link: above the card, where else the screen beneath shows. */
const WayIntoKeldo = () => (
  <div className="job-way absolute inset-x-0 bottom-full h-10 items-center justify-between px-4 text-ink md:h-12 md:px-1">
    <Link href="/" className="touch flex items-center gap-2 font-extrabold text-[15px] tracking-[.04em]">
      <span className="grid size-7 place-items-center rounded-lg bg-accent text-white">
        <Ship aria-hidden className="size-4" />
      </span>
      KELDO
    </Link>
    <Link
      href="/jobs"
      className="touch flex items-center gap-1 font-semibold text-blue-700 text-sm hover:underline dark:text-blue-400"
    >
      {tx('İş İlanları')}
      <ArrowRight aria-hidden className="size-4" />
    </Link>
  </div>
);
