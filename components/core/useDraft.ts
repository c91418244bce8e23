import { useSyncExternalStore } from 'react';
import { deviceStore } from '@/services/deviceStore';
import { contentOf } from '@/utils/contentOf';
import { Listeners } from '@/utils/Listeners';
import { useAuthUser } from './useAuth';

const drafts = new Map<string, object | undefined>();
const listeners = new Listeners();

const deviceKeyOf = (key: string) => `keldo:draft:${key}`;

/** What this page found on the device, and nobody has typed on here. */
const found = new Set<string>();
// Another page has sent or stored it: here it would be sent once more.
globalThis.addEventListener?.('storage', ({ key: changed, newValue }) => {
  const key = [...found].find((name) => deviceKeyOf(name) === changed);
  if (key === undefined || newValue !== null) return;
  found.delete(key);
  drafts.delete(key);
  listeners.tell();
});

/** What an earlier version has left counts only where it still fits. */
function readKept<Value extends object>(key: string, start: Value): Value | undefined {
  const kept = deviceStore.readValue(deviceKeyOf(key)) as Partial<Value> | null;
  if (typeof kept !== 'object' || !kept) return undefined;
  const fields = Object.entries(start).map(([name, value]) => {
    const known = kept[name as keyof Value];
    return [name, typeof known === typeof value ? known : value];
  });
  return Object.fromEntries(fields) as Value;
}

type Options = {
  /** Stays on the device, also when the page is loaded anew: phones do that by themselves. Only for texts and figures. */
  lasting?: boolean;
};

/**
 * What is typed where no window asks before it closes: it is there again for whoever returns, until it is stored or
 * cancelled, as long as the program is open. `name` says of what it is the draft.
 */
export function useDraft<Value extends object>(name: string, start: Value, { lasting }: Options = {}) {
  const uid = useAuthUser()?.uid; // the next person on this device sees none of it
  const key = `${uid} ${name}`;
  const early = `${undefined} ${name}`;
  const set = (value: Value | undefined) => {
    drafts.set(key, value);
    found.delete(key);
    if (!lasting || !uid) return;
    if (value && contentOf(value) !== contentOf(start)) deviceStore.writeValue(deviceKeyOf(key), value);
    else deviceStore.remove(deviceKeyOf(key));
  };
  const read = () => {
    if (lasting && uid && !drafts.has(key)) {
      drafts.set(key, readKept(key, start));
      found.add(key);
    }
    // On a slow line somebody types before the page knows who it is.
    if (uid && drafts.get(early)) {
      set(drafts.get(early) as Value);
      drafts.delete(early);
    }
    return drafts.get(key) as Value | undefined;
  };
  const keep = (value: Value | undefined) => {
    set(value);
    listeners.tell();
  };
  const kept = useSyncExternalStore(listeners.subscribe, read, () => undefined);
  return {
    draft: kept ?? start,
    isKept: kept !== undefined,
    /** A function gets what has been typed by then: for after an `await`. */
    change(part: Partial<Value> | ((now: Value) => Partial<Value>)) {
      const now = read() ?? start;
      keep({ ...now, ...(typeof part === 'function' ? part(now) : part) });
    },
    forget: () => keep(undefined),
    /** What could not be stored, unless something else has been begun meanwhile. */
    putBack: (value: Value) => read() ?? keep(value),
  };
}
