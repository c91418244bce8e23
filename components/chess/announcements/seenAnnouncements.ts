import { deviceStore } from '@/services/deviceStore';

const MOST = 30;

/** What this device has already announced to an account; the oldest are forgotten. */
export function seenAnnouncements(uid: string) {
  const name = `@keldo_chess_round_intro_${uid}`;
  const stored = deviceStore.readValue(name);
  let keys: string[] = Array.isArray(stored) ? stored : [];
  return {
    has: (key: string) => keys.includes(key),
    add(key: string) {
      keys = [...keys, key].slice(-MOST);
      deviceStore.writeValue(name, keys);
    },
  };
}
