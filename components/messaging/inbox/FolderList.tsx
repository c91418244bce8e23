/*
 * Lists the folders of an inbox and remembers which of them are unfolded. The folder that holds
 * the selected chat is looked up at each render; it may unfold by itself and it tells the rows
 * whether the open chat has a row to show. A click in a card comes back either as a toggle, which
 * stays here, or as a thread, whose raw entry goes up to onOpen. Rows also report their folder's
 * id through onSeen when they mount.
 */
import { type ReactNode, useCallback, useEffect, useMemo, useState } from 'react';
import { ListSkeleton } from '@/components/ui/ListSkeleton';
import { LoadState } from '@/components/ui/lists/LoadState';
import { LongList } from '@/components/ui/lists/LongList';
import { RowStops } from '@/components/ui/lists/rowStops';
import type { ChatFolder, FolderThread } from '@/services/messaging/inbox/chatFolder';
import type { InboxEntry } from '@/services/messaging/inbox/inboxEntry';
import type { LoadedList } from '@/utils/loading';
import type { Accent } from './accents';
import { GroupedChatCard } from './GroupedChatCard';

type FolderListProps = {
  list: LoadedList<ChatFolder<InboxEntry>>;
  empty: ReactNode;
  accent: Accent;
  /** The room stands beside the list. */
  isSplit: boolean;
  selectedId?: string;
  /** The folder of the open chat unfolds by itself. */
  opensFolders?: boolean;
  onOpen: (entry: InboxEntry) => void;
  /** A folder has come into view. */
  onSeen: (id: string) => void;
};

/**
 * The height of a folded card with a 16px root font: 76px from the row's min-h-19 plus 2px of
 * padding above and below. Change it together with GroupedChatCard.
 */
const ROW = 80;

export function FolderList({ list, empty, onOpen, onSeen, ...look }: FolderListProps) {
  const { accent, isSplit, selectedId, opensFolders } = look;
  const { items: folders } = list;
  // A missing key means the folder was never touched, false that it was folded again. The
  // automatic unfolding below depends on that difference.
  const [expanded, setExpanded] = useState<Partial<Record<string, boolean>>>({});
  // toggle and openThread keep their identity between renders, otherwise the memo around
  // GroupedChatCard would have no effect. A missing key toggles to true.
  const toggle = useCallback((id: string) => setExpanded((now) => ({ ...now, [id]: !now[id] })), []);
  const openThread = useCallback(({ raw }: FolderThread<InboxEntry>) => onOpen(raw), [onOpen]);

  // Without a selected chat, or when a search hides it, this is -1 and holder is undefined.
  const current = folders.findIndex(({ threads }) => threads.some(({ id }) => id === selectedId));
  const holder = folders[current];
  // Sets state while rendering, which React answers with an immediate new render. The undefined
  // check ends it: the key is true by then. Once the reader folds the folder the key is false, so
  // it does not spring open again.
  if (opensFolders && holder && expanded[holder.id] === undefined) toggle(holder.id);
  // While the open chat has no row of its own, the Tab key reaches all the others.
  const hasCurrent = holder !== undefined && (holder.threads.length === 1 || expanded[holder.id] === true);
  const stops = useMemo(() => ({ hasCurrent }), [hasCurrent]);
  return (
    <LoadState list={list} skeleton={<ListSkeleton rows={7} />} empty={empty}>
      <RowStops value={stops}>
        <LongList items={folders} height={ROW} kept={current} as="ul" item="li">
          {(folder) => (
            <Seen key={folder.id} id={folder.id} onSeen={onSeen}>
              <GroupedChatCard
                folder={folder}
                isExpanded={expanded[folder.id] === true}
                onToggleExpand={toggle}
                onSelectThread={openThread}
                isSplit={isSplit}
                selectedChatId={selectedId}
                accent={accent}
              />
            </Seen>
          )}
        </LongList>
      </RowStops>
    </LoadState>
  );
}

/**
 * A component around each row, since the effect needs a place per row and the list's render
 * callback cannot hold hooks. It reports on mount and again when id or onSeen changes, so onSeen
 * should be stable.
 */
function Seen({
  id,
  onSeen,
  children,
}: Pick<FolderListProps, 'onSeen'> & { id: string; children: ReactNode }) {
  useEffect(() => onSeen(id), [id, onSeen]);
  return children;
}
