import { Check, Copy, ExternalLink } from 'lucide-react';
import { Pressable, type PressableProps } from '@/components/ui/Pressable';
import { rem } from '@/components/ui/theme/rem';
import type { Icon } from '@/components/ui/theme/tones';
import { tx } from '@/i18n/tx';
import { openExternal } from '@/services/openExternal';
import { useCopiedMark } from './useCopiedMark';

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

/** An address, a place or a number to take along. */
export function CopyableValue({
  value,
  isLink,
  copyValue,
  color,
  size = 13,
  numberOfLines = 2,
}: CopyableValueProps) {
  const [isCopied, markCopied] = useCopiedMark();
  if (!value) return null;

  const leads = isLink ?? WEB_PAGE.test(value);
  const copy = async () => {
    try {
      await navigator.clipboard.writeText(copyValue || value);
      markCopied();
    } catch {
      // The browser refused; the text can still be selected.
    }
  };
  return (
    <span className="flex min-w-0 flex-wrap items-center gap-2">
      <span
        className={`min-w-0 flex-auto select-text overflow-hidden break-words font-bold leading-snug [-webkit-box-orient:vertical] [display:-webkit-box] ${leads ? 'text-sky-700 dark:text-sky-400' : 'text-neutral-800 dark:text-ink'}`}
        style={{ fontSize: rem(size), color: leads ? undefined : color, WebkitLineClamp: numberOfLines }}
      >
        {value}
      </span>
      {/* Together under a long value that has no room beside them. */}
      <span className="flex shrink-0 gap-2">
        <SmallButton
          icon={isCopied ? Check : Copy}
          onClick={copy}
          // As wide as its longer text, so that the value beside it does not break anew.
          className={`min-w-26 ${isCopied ? 'border-transparent bg-emerald-100 text-emerald-700 dark:bg-emerald-500/15 dark:text-emerald-300' : OPEN}`}
        >
          <span aria-live="polite">{tx(isCopied ? 'Kopyalandı' : 'Kopyala')}</span>
        </SmallButton>
        {leads && (
          <SmallButton icon={ExternalLink} onClick={() => openExternal(value)} className={OPEN}>
            {tx('Aç')}
          </SmallButton>
        )}
      </span>
    </span>
  );
}

const OPEN = 'border-line bg-card text-ink-sub hover:border-line-strong hover:text-ink';

const SmallButton = ({ icon: Glyph, className, children, ...rest }: PressableProps & { icon: Icon }) => (
  <Pressable
    className={`press relative inline-flex min-h-7 shrink-0 items-center justify-center gap-1 rounded-lg border px-2 font-semibold text-caption after:absolute after:-inset-2 ${className}`}
    {...rest}
  >
    <Glyph aria-hidden className="size-3.5" />
    {children}
  </Pressable>
);
