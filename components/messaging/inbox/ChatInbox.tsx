import { Search } from 'lucide-react';
import { type ReactNode, useCallback, useEffect, useMemo, useState } from 'react';
import { PageFeedbackWidget } from '@/components/core/feedback/PageFeedbackWidget';
import { EmptyState } from '@/components/ui/EmptyState';
import { IconTile } from '@/components/ui/IconTile';
import { SplitView } from '@/components/ui/lists/SplitView';
import { useMedia } from '@/components/ui/lists/useMedia';
import { onDemand } from '@/components/ui/onDemand';
import type { MenuItem } from '@/components/ui/overlays/MenuPanel';
import { preload, useRouter } from '@/router';
import {
  countUnread,
  foldEntries,
  type InboxEntry,
  type InboxTab,
  visibleEntries,
} from '@/services/messaging/inbox/inboxEntry';
import { roomAddress } from '@/services/messaging/roomAddress';
import { keepTrying } from '@/utils/keepTrying';
import type { Accent } from './accents';
import { FolderList } from './FolderList';
import { InboxHead } from './InboxHead';
import type { InboxWords } from './inboxWords';
import { NothingChosen } from './NothingChosen';
import type { SplitRoomProps } from './SplitRoom';
import { useAskedChat } from './useAskedChat';
import type { Inbox } from './useKeptInbox';

type ChatInboxProps = {
  accent: Accent;
  words: InboxWords;
  /** The id under which the reader acts. */
  me: string;
  inbox: Inbox;
  /** The number that the navigation shows. */
  unread: number;
  /** What can be done with an open chat; `close` leaves it. */
  menuOf: (entry: InboxEntry, close: () => void) => readonly MenuItem[];
  /** The screen's key in `FEEDBACK_PAGES`. */
  feedback: string;
  /** The folder of the open chat unfolds by itself. */
  opensFolders?: boolean;
  back?: ReactNode;
  /** Above the conversations, whatever is searched. */
  requests?: ReactNode;
  /** While there is no conversation. */
  empty: ReactNode;
};

const SplitRoom = onDemand<SplitRoomProps>(() => import('./SplitRoom'));

const addressOf = ({ id, kind, otherUid, name, photoURL }: InboxEntry) =>
  roomAddress(id, kind === 'direct' ? { uid: otherUid, name, photoURL } : undefined);

/** Conversations folded by company or person; seafarers and companies bring their own, and their words. */
export function ChatInbox({
  accent,
  words,
  me,
  inbox,
  unread,
  menuOf,
  feedback,
  opensFolders,
  back,
  requests,
  empty,
}: ChatInboxProps) {
  const { items: entries, more } = inbox;
  const [search, setSearch] = useState('');
  const [tab, setTab] = useState<InboxTab>('active');
  const folders = useMemo(() => foldEntries(visibleEntries(entries, tab, search)), [entries, tab, search]);
  // A search goes through all of them.
  const needsAll = search.trim() !== '';
  useEffect(() => {
    if (needsAll && more?.status === 'ready') more.load();
  }, [needsAll, more]);
  const router = useRouter();
  const isAlone = useMedia('(width < 48rem)');
  const [selected, setSelected] = useState<InboxEntry>();
  const close = () => setSelected(undefined);
  const open = useCallback(
    (entry: InboxEntry) => (isAlone ? router.push(addressOf(entry)) : setSelected(entry)),
    [isAlone, router],
  );
  useAskedChat(me, words, open);
  // Once the list stands the next step is a chat, also when the line goes that very moment.
  const hasChats = entries.length > 0;
  useEffect(() => {
    if (!hasChats) return;
    const fetchRoom = () => (isAlone ? preload(roomAddress('any')) : SplitRoom.preload());
    const stop = keepTrying(fetchRoom);
    fetchRoom().then(stop, () => {});
    return stop;
  }, [hasChats, isAlone]);
  const shown = isAlone ? undefined : selected;
  /** The room keeps what it was opened with; its menu follows what is archived or muted meanwhile. */
  const current = entries.find(({ id }) => id === shown?.id) ?? shown;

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
    <>
      <SplitView
        from="md"
        label={words.title}
        head={
          <InboxHead
            {...{ accent, words, back, search, tab }}
            unread={unread}
            unreadInArchive={countUnread(entries.filter(({ isArchived }) => isArchived))}
            onSearch={setSearch}
            onTab={setTab}
          />
        }
        list={
          <div className="flex min-h-full flex-col px-2 pb-(--foot,16px) md:px-1">
            {requests}
            <FolderList
              list={{ ...inbox, items: folders }}
              empty={!requests && nothing}
              accent={accent}
              isSplit={!isAlone}
              selectedId={shown?.id}
              opensFolders={opensFolders}
              onOpen={open}
              onSeen={inbox.meet}
            />
          </div>
        }
        open={shown?.id}
        detailLabel={shown?.name}
        detail={shown && <SplitRoom entry={shown} menu={menuOf(current!, close)} onGone={close} />}
        onBack={close}
        placeholder={<NothingChosen title={words.choose} hint={words.chooseHint} />}
      />
      {/* Its button would lie over the composer. */}
      {!shown && <PageFeedbackWidget uid={me} page={feedback} />}
    </>
  );
}
