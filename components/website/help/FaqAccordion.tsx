/*
 * Shows the help questions as buttons that unfold their answers. A single index in state decides
 * for the whole list which answer is visible, so opening a question closes the one open before.
 * Every answer stays in the document and is merely hidden, so each button's `aria-controls` has an
 * element to point at.
 */
import { ChevronDown } from 'lucide-react';
import { useId, useState } from 'react';
import { HELP_FAQ } from './helpFaq';

/** One answer at a time. */
export function FaqAccordion() {
  // Index into `HELP_FAQ`, or null while all are closed. With 2 open, a press on 2 sets null and a
  // press on 4 sets 4.
  const [open, setOpen] = useState<number | null>(null);
  // Prefix that keeps the answer ids apart from those of another accordion on the same page.
  const id = useId();
  return (
    <ul className="space-y-3">
      {HELP_FAQ.map(({ q, a }, at) => {
        const isOpen = open === at;
        return (
          <li
            key={q}
            className={`rounded-2xl border bg-white/4 transition-colors ${isOpen ? 'border-blue-500' : 'border-white/10 hover:border-white/20'}`}
          >
            <h3>
              <button
                type="button"
                aria-expanded={isOpen}
                aria-controls={`${id}-${at}`}
                onClick={() => setOpen(isOpen ? null : at)}
                className="flex min-h-14 w-full items-center gap-4 rounded-2xl px-5 py-4 text-left font-semibold text-[15px] leading-6"
              >
                <span className="flex-1">{q}</span>
                <ChevronDown
                  size={20}
                  aria-hidden
                  className={`shrink-0 transition-transform duration-200 ${isOpen ? 'rotate-180 text-blue-500' : 'text-slate-500'}`}
                />
              </button>
            </h3>
            <p
              id={`${id}-${at}`}
              hidden={!isOpen}
              className="px-5 pb-5 text-[14px] text-slate-400 leading-[22px]"
            >
              {a}
            </p>
          </li>
        );
      })}
    </ul>
  );
}
