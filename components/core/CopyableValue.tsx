import { Check, Copy, ExternalLink } from 'lucide-react';
import { useEffect, useState } from 'react';
import { Pressable, type PressableProps } from '@/components/ui/Pressable';
import type { Icon } from '@/components/ui/tones';
import { tx } from '@/i18n/tx';
import { openExternal } from '@/services/openExternal';

type CopyableValueProps = {
  value?: string | null;
  /** Decided by the value itself when left out. */
  isLink?: boolean;
  /** What the clipboard gets in place of the value. */
  copyValue?: string;
  color?: string;
  size?: number;
  numberOfLines?: number;
};

const WEB_PAGE = /^https?:\/\//i;
const SHOWN_FOR = 1800;

/** An address, a place or a number to take along. */
export function CopyableValue({
  value,
  isLink,
  copyValue,
  color,
  size = 13,
  numberOfLines = 2,
}: CopyableValueProps) {
  const [copied, setCopied] = useState<{ value: string }>();
  useEffect(() => {
    if (!copied) return;
    const timer = setTimeout(setCopied, SHOWN_FOR, undefined);
    return () => clearTimeout(timer);
  }, [copied]);
  if (!value) return null;

  const leads = isLink ?? WEB_PAGE.test(value);
  const copy = async () => {
    const text = copyValue || value;
    try {
      await navigator.clipboard.writeText(text);
      setCopied({ value: text });
    } catch {
      // The browser refused; the text can still be selected.
    }
  };
  return (
    <span className="flex min-w-0 items-center gap-2">
      <span
        className={`min-w-0 flex-1 select-text overflow-hidden break-words font-bold leading-snug [-webkit-box-orient:vertical] [display:-webkit-box] ${leads ? 'text-sky-600 dark:text-sky-400' : 'text-neutral-800 dark:text-ink'}`}
        style={{ fontSize: size, color: leads ? undefined : color, WebkitLineClamp: numberOfLines }}
      >
        {value}
      </span>
      <SmallButton
        icon={copied ? Check : Copy}
        onClick={copy}
        // As wide as its longer text, so that the value beside it does not break anew.
        className={`min-w-26 justify-center ${copied ? 'bg-emerald-100 text-emerald-700 dark:bg-emerald-500/15 dark:text-emerald-300' : OPEN}`}
      >
        <span aria-live="polite">{tx(copied ? 'Kopyalandı' : 'Kopyala')}</span>
      </SmallButton>
      {leads && (
        <SmallButton icon={ExternalLink} onClick={() => openExternal(value)} className={OPEN}>
          {tx('Aç')}
        </SmallButton>
      )}
    </span>
  );
}

const OPEN = 'bg-surface-hover text-ink-sub hover:bg-surface-selected hover:text-ink';

const SmallButton = ({ icon: Glyph, className, children, ...rest }: PressableProps & { icon: Icon }) => (
  <Pressable
    className={`press relative inline-flex h-7 shrink-0 items-center gap-1 rounded-lg px-2 font-semibold text-caption after:absolute after:-inset-2 ${className}`}
    {...rest}
  >
    <Glyph aria-hidden className="size-3.5" />
    {children}
  </Pressable>
);
