import { useSyncExternalStore } from 'react';
import { useAuthUser } from './useAuth';

const drafts = new Map<string, unknown>();
const listeners = new Set<() => void>();

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}
function tell() {
  for (const listener of [...listeners]) listener();
}

/**
 * What is typed where no window asks before it closes: it is there again for whoever returns, until it is stored or
 * cancelled, as long as the program is open. `name` says of what it is the draft.
 */
export function useDraft<Value extends object>(name: string, start: Value) {
  const uid = useAuthUser()?.uid; // the next person on this device sees none of it
  const key = `${uid} ${name}`;
  const kept = useSyncExternalStore(
    subscribe,
    () => drafts.get(key) as Value | undefined,
    () => undefined,
  );
  return {
    draft: kept ?? start,
    isKept: kept !== undefined,
    change(part: Partial<Value>) {
      drafts.set(key, { ...((drafts.get(key) as Value) ?? start), ...part });
      tell();
    },
    forget() {
      drafts.delete(key);
      tell();
    },
  };
}
