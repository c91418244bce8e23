/*
 * Draws the common frame of the assistant's cards: a coloured band with icon, title and an
 * optional mark, then the content, then optional buttons. It holds no state; what stands in it and
 * what the buttons do comes from the card that uses it.
 */
import type { ReactNode } from 'react';
import type { Icon } from '@/components/ui/theme/tones';

/**
 * `mark` is compared with undefined, so a 0 would be shown, and a card that wants no mark for 0
 * must pass undefined. `footer` is tested for truth, so `isAllowed && button` can be passed and
 * false leaves the footer out.
 */
type CardFrameProps = {
  icon: Icon;
  title: string;
  tone: keyof typeof BANDS;
  /** At the band's right end: a number. */
  mark?: ReactNode;
  /** Buttons. */
  footer?: ReactNode;
  /** The buttons stay in view while one chooses above them. */
  holdsFooter?: boolean;
  /** For an analysis; a choice is narrow. */
  wide?: boolean;
  /**
   * When this renders nothing, `empty:hidden` takes the body away together with its padding.
   */
  children: ReactNode;
};

/**
 * The title and the waves are white, so a band colour added here has to be dark enough for them.
 */
const BANDS = {
  blue: 'bg-blue-600',
  navy: 'bg-blue-900',
  indigo: 'bg-indigo-600',
  green: 'bg-emerald-700',
  red: 'bg-red-700',
};

/** What the assistant offers to do: a signal flag over white. */
export const CardFrame = ({
  icon: Glyph,
  title,
  tone,
  mark,
  footer,
  holdsFooter,
  wide,
  children,
}: CardFrameProps) => (
  <section
    aria-label={title}
    className={`overflow-clip rounded-2xl border border-line bg-card shadow-card ${wide ? 'max-w-[560px]' : 'sm:max-w-[360px]'}`}
  >
    <header
      className={`relative isolate flex min-h-11 items-center gap-2.5 px-4 py-1.5 text-white ${BANDS[tone]}`}
    >
      <svg
        viewBox="0 0 160 44"
        preserveAspectRatio="xMaxYMax slice"
        className="absolute inset-y-0 right-0 -z-10 h-full w-40 fill-white"
        aria-hidden="true"
      >
        <path d="M0 44q30-22 60-8t60-8 60-8V44z" opacity=".1" />
        <path d="M30 44q30-14 60-4t60-8 60-8V44z" opacity=".1" />
      </svg>
      <Glyph aria-hidden className="size-4.5 shrink-0" />
      <h2 className="min-w-0 flex-1 font-bold text-[12px]/4 uppercase tracking-[.05em]">{title}</h2>
      {mark !== undefined && (
        <b className="shrink-0 rounded-md bg-black/20 px-2 py-0.5 font-bold text-[12px]/4 tabular-nums">
          {mark}
        </b>
      )}
    </header>
    <div className="p-4 text-sm empty:hidden">{children}</div>
    {footer && (
      <footer
        className={`flex flex-wrap gap-2 px-4 pb-4 ${holdsFooter ? 'sticky bottom-0 bg-card pt-3' : ''}`}
      >
        {footer}
      </footer>
    )}
  </section>
);
