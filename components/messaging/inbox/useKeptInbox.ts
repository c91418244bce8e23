import { useEffect, useState } from 'react';
import { checkConnection } from '@/services/backend/connection';
import type { InboxEntry } from '@/services/messaging/inbox/inboxEntry';
import { keepInbox, readKeptInbox } from '@/services/messaging/inbox/keptInbox';

export type Inbox = { entries: readonly InboxEntry[]; isLoading: boolean };

/**
 * An inbox's conversations; `merged` is undefined until all sources have answered. Until then, and while an empty
 * answer only means that there is no connection, what the device showed last stays.
 */
export function useKeptInbox(key: string, merged: readonly InboxEntry[] | undefined): Inbox {
  const [kept, setKept] = useState(() => readKeptInbox(key));
  useEffect(() => {
    if (!merged) return;
    let isOver = false;
    const keep = () => {
      if (isOver) return;
      setKept(merged);
      keepInbox(key, merged);
    };
    if (merged.length > 0) keep();
    else void checkConnection().then((isConnected) => isConnected && keep());
    return () => {
      isOver = true;
    };
  }, [key, merged]);
  return { entries: merged?.length ? merged : kept, isLoading: !merged && kept.length === 0 };
}
