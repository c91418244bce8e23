/*
 * Draws whom and what is being answered beside a coloured bar, with a button to give it up; it
 * keeps no state, so it stays until its owner stops rendering it.
 */
import { X } from 'lucide-react';
import { IconButton } from '@/components/ui/IconButton';
import { tx } from '@/i18n/tx';

/**
 * The text is held to one line: line breaks in it become spaces and the rest is cut.
 */
type ReplyBarProps = { author: string; text: string; onCancel: () => void };

/** The message that is being answered, above the field. */
export const ReplyBar = ({ author, text, onCancel }: ReplyBarProps) => (
  <div className="overflow-hidden rounded-xl bg-card">
    <div className="flex items-center gap-3 border-blue-600 border-l-[3px] bg-blue-600/8 py-1 pl-3 dark:bg-blue-500/15">
      <div className="min-w-0 flex-1">
        <b className="block text-[12.5px]/4.5 text-blue-700 dark:text-blue-300">{author}</b>
        <p className="truncate text-[13px]/5 text-ink-sub">{text}</p>
      </div>
      <IconButton
        icon={X}
        label={tx('Yanıtlamaktan vazgeç')}
        size="sm"
        round
        className="mr-1"
        onClick={onCancel}
      />
    </div>
  </div>
);
