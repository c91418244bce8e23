import { deviceStore } from '@/services/deviceStore';

const MOST = 30;

/** What this device has already announced to an account; the oldest are forgotten. */
export function seenAnnouncements(uid: string) {
  const name = `@keldo_chess_round_intro_${uid}`;
  /** Anew each time: another tab may have announced it meanwhile. */
  const read = (): string[] => {
    const stored = deviceStore.readValue(name);
    return Array.isArray(stored) ? stored : [];
  };
  return {
    has: (key: string) => read().includes(key),
    add: (key: string) => deviceStore.writeValue(name, [...read(), key].slice(-MOST)),
  };
}
