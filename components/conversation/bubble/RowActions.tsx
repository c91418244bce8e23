import { EllipsisVertical, Reply } from 'lucide-react';
import { Pressable, type PressableProps } from '@/components/ui/Pressable';
import type { Icon } from '@/components/ui/theme/tones';
import { tx } from '@/i18n/tx';

type RowActionsProps = { onReply?: () => void; onMenu?: () => void };

/**
 * Beside a bubble under the pointer. Fingers hold the bubble instead, keyboards press Enter on it, and screen readers
 * find them always.
 */
export const RowActions = ({ onReply, onMenu }: RowActionsProps) => (
  <span className="pointer-coarse:sr-only flex shrink-0 gap-1 self-center opacity-0 transition-opacity duration-150 group-focus-within:opacity-100 group-hover:opacity-100">
    {onReply && <Action icon={Reply} aria-label={tx('Yanıtla')} onClick={onReply} />}
    {onMenu && <Action icon={EllipsisVertical} aria-label={tx('Diğer')} onClick={onMenu} />}
  </span>
);

const Action = ({ icon: Glyph, ...rest }: PressableProps & { icon: Icon }) => (
  <Pressable
    tabIndex={-1}
    className="touch press grid size-7 place-items-center rounded-full bg-white text-slate-600 shadow-card hover:text-slate-900 dark:bg-neutral-800 dark:text-slate-300 dark:hover:text-white"
    {...rest}
  >
    <Glyph aria-hidden className="size-4" />
  </Pressable>
);
