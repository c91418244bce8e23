/*
 * Draws the head of an inbox: caption and title, the number of unread chats, the search field and
 * the two tabs. It holds no state; typing and tab presses go to the parent, which passes search
 * and tab back down. Numbers are given twice, as a figure for the eye and as a sentence for screen
 * readers.
 */
import { Archive, Inbox } from 'lucide-react';
import type { ReactNode } from 'react';
import { Count } from '@/components/ui/Count';
import { SearchField } from '@/components/ui/fields/SearchField';
import { Pressable } from '@/components/ui/Pressable';
import type { InboxTab } from '@/services/messaging/inbox/inboxEntry';
import { ACCENTS, type Accent } from './accents';
import type { InboxWords } from './inboxWords';

type InboxHeadProps = {
  accent: Accent;
  words: InboxWords;
  /** Before the title. */
  back?: ReactNode;
  /**
   * At 0 the badge is left out. The parent supplies this number on its own, apart from
   * unreadInArchive; they are not added up here.
   */
  unread: number;
  /** They show only there. */
  unreadInArchive: number;
  search: string;
  onSearch: (search: string) => void;
  tab: InboxTab;
  onTab: (tab: InboxTab) => void;
};

/**
 * `as const` keeps the values as literals, so each can serve both as an InboxTab for onTab and as
 * the key of its label in `words`. A new tab therefore needs a word of the same name.
 */
const TABS = [
  ['active', Inbox],
  ['archive', Archive],
] as const;

/** Stays above the list: what is new, search, the two halves of the inbox. */
export function InboxHead({ accent, words, back, unread, search, tab, ...props }: InboxHeadProps) {
  const look = ACCENTS[accent];
  const { unreadInArchive, onSearch, onTab } = props;
  // The badge shows 99 as "99" and 100 as "99+", while the hidden sentence gives the exact number.
  // The archive's count sits on its tab whichever tab is chosen, so unread chats there can be
  // noticed from the active one. The figures are aria-hidden so that they are not read out twice.
  return (
    <header className="space-y-3.5 px-5 pt-[max(16px,env(safe-area-inset-top))] pb-3 md:px-4 md:pt-5">
      <div className="flex items-center gap-3">
        {back}
        <div className="min-w-0 flex-1">
          <p className={`font-bold text-[11px]/4 tracking-[.08em] ${look.caption}`}>{words.caption}</p>
          <h1 className="font-extrabold text-h2 md:text-h3">{words.title}</h1>
        </div>
        {unread > 0 && (
          <b
            className={`grid h-7 min-w-7 place-items-center rounded-full px-2.5 text-[13px]/none tabular-nums ${look.fill}`}
          >
            <span aria-hidden>{unread > 99 ? '99+' : unread}</span>
            <span className="sr-only">{words.unread(unread)}</span>
          </b>
        )}
      </div>
      <SearchField size="sm" value={search} onChange={onSearch} placeholder={words.search} />
      <div className="grid grid-cols-2 gap-2">
        {TABS.map(([value, Glyph]) => (
          <Pressable
            key={value}
            aria-pressed={tab === value}
            onClick={() => onTab(value)}
            className={`touch press flex min-h-9 items-center justify-center gap-2 rounded-full border font-semibold text-[13px] ${tab === value ? `border-transparent ${look.fill}` : 'border-line-strong text-ink-sub hover:text-ink'}`}
          >
            <Glyph aria-hidden className="size-4" />
            {words[value]}
            {value === 'archive' && unreadInArchive > 0 && (
              <>
                <span aria-hidden className="contents">
                  <Count value={unreadInArchive} />
                </span>
                <span className="sr-only">{words.unread(unreadInArchive)}</span>
              </>
            )}
          </Pressable>
        ))}
      </div>
    </header>
  );
}
