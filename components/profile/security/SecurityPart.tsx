import type { ReactNode } from 'react';
import { IconTile } from '@/components/ui/IconTile';
import type { Icon, Tone } from '@/components/ui/theme/tones';

type SecurityPartProps = {
  title: string;
  icon?: Icon;
  /** In place of an icon. */
  sign?: ReactNode;
  tone?: Tone;
  /** At the right: how it stands. */
  state?: ReactNode;
  /** What it is about. */
  text?: ReactNode;
  children?: ReactNode;
};

/** One matter of the security sheet. */
export const SecurityPart = ({
  title,
  icon,
  sign,
  tone = 'neutral',
  state,
  text,
  children,
}: SecurityPartProps) => (
  <section className="py-5">
    <div className="flex items-center gap-3 cramped:flex-wrap">
      {icon ? (
        <IconTile icon={icon} tone={tone} size="sm" />
      ) : (
        <span className="grid size-9 shrink-0 place-items-center rounded-xl bg-surface-hover">{sign}</span>
      )}
      <h3 className="min-w-0 flex-1 font-bold text-body">{title}</h3>
      {state}
    </div>
    {text && <p className="mt-4 text-ink-sub text-sm">{text}</p>}
    {children && <div className={text ? 'mt-3' : 'mt-4'}>{children}</div>}
  </section>
);
