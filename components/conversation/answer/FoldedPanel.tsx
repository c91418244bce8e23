/*
 * Draws a box whose header button shows or hides its content. It starts closed and keeps that
 * state to itself. The children are mounted just while it is open, so closing it discards any
 * state they hold.
 */
import { ChevronDown, ChevronUp } from 'lucide-react';
import { type ReactNode, useState } from 'react';
import { Pressable } from '@/components/ui/Pressable';

/**
 * `icon` and `title` land inside the button, so neither should hold a control of its own.
 */
type FoldedPanelProps = { icon: ReactNode; title: ReactNode; children: ReactNode };

/** Something beside an answer that few want to read. */
export function FoldedPanel({ icon, title, children }: FoldedPanelProps) {
  const [isOpen, setOpen] = useState(false);
  const Arrow = isOpen ? ChevronUp : ChevronDown;
  return (
    <section className="mt-3 rounded-2xl border border-line bg-card">
      <Pressable
        aria-expanded={isOpen}
        onClick={() => setOpen(!isOpen)}
        className="flex min-h-11 w-full items-center gap-2.5 rounded-2xl px-3.5 font-semibold text-[13px] text-ink"
      >
        {icon}
        {title}
        <Arrow aria-hidden className="ml-auto size-4 shrink-0 text-ink-sub" />
      </Pressable>
      {isOpen && children}
    </section>
  );
}
