/*
 * Draws a tinted box with an optional sign, title and free content. The tone picks a pair from
 * `TONES`: `ground` tints the box, `ink` colours the icon and title, while the content keeps the
 * quieter text colour whatever the tone.
 */
import type { ReactNode } from 'react';
import type { Icon } from './theme/tones';

type NoticeProps = {
  /**
   * Icon and emoji do not exclude each other; given both, both are drawn, the icon first.
   */
  icon?: Icon;
  /** In place of an icon: "💡". */
  emoji?: string;
  tone?: keyof typeof TONES;
  title?: ReactNode;
  /** Read out at once. */
  alert?: boolean;
  className?: string;
  children?: ReactNode;
};

const TONES = {
  plain: { ground: 'bg-surface-hover', ink: 'text-ink' },
  accent: { ground: 'bg-accent-soft', ink: 'text-accent-ink' },
  ok: { ground: 'bg-ok-soft', ink: 'text-ok' },
  warn: { ground: 'bg-warn-soft', ink: 'text-warn' },
  danger: { ground: 'bg-danger-soft', ink: 'text-danger' },
  violet: {
    ground: 'bg-violet-50 dark:bg-violet-500/15',
    ink: 'text-violet-700 dark:text-violet-300',
  },
};

/** What one should know before going on. A tint and no frame: it cannot be pressed. */
export function Notice({
  icon: Glyph,
  emoji,
  tone = 'plain',
  title,
  alert,
  className = '',
  children,
}: NoticeProps) {
  const { ground, ink } = TONES[tone];
  // Without `alert` the box has no role at all and is read in its turn, like ordinary text.
  return (
    <div
      role={alert ? 'alert' : undefined}
      className={`flex gap-3 rounded-xl px-4 py-3 font-normal text-ink-sub text-row ${ground} ${className}`}
    >
      {Glyph && <Glyph aria-hidden className={`mt-px size-4.5 shrink-0 ${ink}`} />}
      {emoji && <span aria-hidden>{emoji}</span>}
      <div className="min-w-0 flex-1">
        {title && <p className={`font-semibold text-sm ${ink}`}>{title}</p>}
        {children}
      </div>
    </div>
  );
}
