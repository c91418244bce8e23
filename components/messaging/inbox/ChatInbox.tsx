import { Search } from 'lucide-react';
import { type ReactNode, useCallback, useMemo, useState } from 'react';
import { EmptyState } from '@/components/ui/EmptyState';
import { IconTile } from '@/components/ui/IconTile';
import { LoadState } from '@/components/ui/lists/LoadState';
import { LongList } from '@/components/ui/lists/LongList';
import { SplitView } from '@/components/ui/lists/SplitView';
import { Spinner } from '@/components/ui/Spinner';
import type { FolderThread } from '@/services/messaging/inbox/chatFolder';
import {
  countUnread,
  foldEntries,
  type InboxEntry,
  type InboxTab,
  visibleEntries,
} from '@/services/messaging/inbox/inboxEntry';
import type { Accent } from './accents';
import { GroupedChatCard } from './GroupedChatCard';
import { InboxHead } from './InboxHead';
import { NothingChosen } from './NothingChosen';
import type { Inbox } from './useKeptInbox';

export type InboxWords = Record<InboxTab, string> & {
  caption: string;
  title: string;
  unread: (count: number) => string;
  search: string;
  nothingFound: string;
  noMatch: (search: string) => string;
  /** Beside the list while no conversation is open. */
  choose: string;
  chooseHint: string;
};

type ChatInboxProps = {
  accent: Accent;
  words: InboxWords;
  inbox: Inbox;
  onOpen: (entry: InboxEntry) => void;
  back?: ReactNode;
  /** Above the conversations, whatever is searched. */
  requests?: ReactNode;
  /** While there is no conversation. */
  empty: ReactNode;
  /** Beneath the last conversation. */
  more?: ReactNode;
};

const ROW = 80;

/** Conversations folded by company or person; seafarers and companies bring their own, and their words. */
export function ChatInbox({ accent, words, inbox, onOpen, back, requests, empty, more }: ChatInboxProps) {
  const { entries, isLoading } = inbox;
  const [search, setSearch] = useState('');
  const [tab, setTab] = useState<InboxTab>('active');
  const [expanded, setExpanded] = useState<Partial<Record<string, boolean>>>({});
  const folders = useMemo(() => foldEntries(visibleEntries(entries, tab, search)), [entries, tab, search]);
  const toggle = useCallback((id: string) => setExpanded((now) => ({ ...now, [id]: !now[id] })), []);
  const openThread = useCallback(({ raw }: FolderThread<InboxEntry>) => onOpen(raw), [onOpen]);

  const nothing = search ? (
    <EmptyState
      drawing={<IconTile icon={Search} tone="neutral" size="lg" round />}
      title={words.nothingFound}
      description={words.noMatch(search)}
    />
  ) : (
    empty
  );
  return (
    <SplitView
      from="md"
      label={words.title}
      head={
        <InboxHead
          {...{ accent, words, back, search, tab }}
          unread={countUnread(entries)}
          onSearch={setSearch}
          onTab={setTab}
        />
      }
      list={
        <div className="flex min-h-full flex-col px-2 pb-(--foot,16px) md:px-1">
          {requests}
          <LoadState
            isEmpty={folders.length === 0}
            loading={isLoading}
            skeleton={<Spinner className="mx-auto my-24 size-9 text-blue-600" />}
            empty={!requests && nothing}
          >
            <LongList items={folders} height={ROW} as="ul" item="li">
              {(folder) => (
                <GroupedChatCard
                  key={folder.id}
                  folder={folder}
                  isExpanded={expanded[folder.id] === true}
                  onToggleExpand={toggle}
                  onSelectThread={openThread}
                  isSplit={false}
                  accent={accent}
                />
              )}
            </LongList>
            {more}
          </LoadState>
        </div>
      }
      detail={null}
      onBack={() => {}}
      placeholder={<NothingChosen title={words.choose} hint={words.chooseHint} />}
    />
  );
}
