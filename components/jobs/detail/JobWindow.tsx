import '@/components/ui/overlays/coversFoot.css';
import './jobWindow.css';
import { type ReactNode, useEffect, useRef } from 'react';

type JobWindowProps = { label: string; onClose: () => void; children: ReactNode };

/** Over the dimmed screen from which the post was opened: a sheet on phones, a card on wide windows. */
export function JobWindow({ label, onClose, children }: JobWindowProps) {
  const card = useRef<HTMLDivElement>(null);
  useEffect(() => card.current?.focus({ preventScroll: true }), []);
  return (
    <div className="job-window relative flex h-full items-end justify-center md:items-center">
      <div aria-hidden className="absolute inset-0 bg-black/60" onClick={onClose} />
      <div
        ref={card}
        role="dialog"
        aria-modal
        aria-label={label}
        tabIndex={-1}
        data-covers-foot
        onKeyDown={(event) => {
          // Dialogs above this one answer for themselves.
          if (event.key === 'Escape' && event.currentTarget.contains(event.target as Node)) onClose();
        }}
        className="relative flex h-[94%] w-full flex-col overflow-hidden rounded-t-[28px] bg-canvas text-ink shadow-panel outline-none md:h-[85%] md:w-[calc(100%-64px)] md:max-w-3xl md:rounded-[28px] dark:bg-card"
      >
        <i
          aria-hidden
          className="absolute top-2.5 left-1/2 z-2 h-[5px] w-10 -translate-x-1/2 rounded-full bg-white/60 md:hidden"
        />
        {children}
      </div>
    </div>
  );
}
