import { tx } from '@/i18n/tx';
import { TypingDots } from './TypingDots';

/** The other side is writing. `withText` says so beside it. */
export const TypingBubble = ({ withText }: { withText?: boolean }) => (
  <p className="flex items-center gap-2 px-4 pt-4">
    <span className="flex h-9 items-center rounded-[18px] bg-slate-300/70 px-4 text-slate-500 dark:bg-neutral-800 dark:text-slate-400">
      <TypingDots color="currentColor" />
    </span>
    <span className={withText ? 'text-[12.5px] text-slate-600 dark:text-slate-400' : 'sr-only'}>
      {tx('yazıyor')}
    </span>
  </p>
);
