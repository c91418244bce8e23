import { X } from 'lucide-react';
import { tx } from '@/i18n/tx';
import { Pressable, type PressableProps } from './Pressable';

/** The round x of sheets and dialogs. */
export const CloseButton = ({ className = '', ...rest }: PressableProps) => (
  <Pressable
    aria-label={tx('Kapat')}
    className={`touch press grid size-10 shrink-0 place-items-center rounded-full bg-surface-hover text-ink-sub hover:bg-surface-selected hover:text-ink ${className}`}
    {...rest}
  >
    <X aria-hidden className="size-5" />
  </Pressable>
);
