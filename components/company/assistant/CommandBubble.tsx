/*
 * Draws one typed message as a bubble at the right, keeping its line breaks, with a tile holding
 * the first letter of the trimmed company name; when no letter comes out of that, the tile shows
 * the translated 'U'.
 */
import { memo } from 'react';
import { buyukHarf } from '@/i18n/buyukHarf';
import { tx } from '@/i18n/tx';

type CommandBubbleProps = { text: string; companyName: string };

/** What the company has typed, beside its initial. */
export const CommandBubble = memo(({ text, companyName }: CommandBubbleProps) => (
  <div className="flex items-end justify-end gap-2.5">
    <p className="wrap-break-word max-w-[min(680px,80%)] select-text whitespace-pre-wrap rounded-[20px] rounded-br-md bg-blue-600 px-4 py-2.5 text-body text-white lg:text-[15px]/6">
      {text}
    </p>
    <span
      aria-hidden
      className="grid size-9 shrink-0 place-items-center rounded-xl bg-slate-900 font-bold text-sm text-white dark:bg-slate-700"
    >
      {buyukHarf(companyName.trim().charAt(0)) || tx('U')}
    </span>
  </div>
));
