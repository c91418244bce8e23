import { deviceStore } from '@/services/deviceStore';
import { utcDay } from '@/utils/dates/utcDay';
import type { GamificationEvent } from '@/utils/gamification/events';

/** An event that its seafarer has not been rewarded for in full yet. */
export type UnrewardedEvent = GamificationEvent & {
  /** Names its points: they are given once, however often it is reported. */
  id: string;
  /** When it happened, by the device's clock. */
  at: number;
};

const MOST = 100;
const keyOf = (uid: string) => `keldo_unrewarded_events_${uid}`;

/** A game, a tournament and a day are rewarded once; everything else happens anew each time. */
function nameOf({ type, metadata = {}, once }: GamificationEvent, at: number): string {
  if (once) return `${type}-${once}`;
  if (type === 'daily_login') return `${type}-${utcDay(at)}`;
  if ('gameId' in metadata) return `game-${metadata.gameId}`;
  if ('tournamentId' in metadata) return `tournament-${metadata.tournamentId}`;
  return `${at}-${Math.random().toString(36).slice(2)}`;
}

/** What the device keeps of them, oldest first: a lost connection or a closed page costs no points. */
export const unrewardedEvents = {
  read(uid: string): UnrewardedEvent[] {
    const stored = deviceStore.readValue(keyOf(uid));
    return Array.isArray(stored) ? stored : [];
  },

  add(uid: string, event: GamificationEvent): string {
    const at = Date.now();
    const id = nameOf(event, at);
    const others = this.read(uid).filter((other) => other.id !== id);
    deviceStore.writeValue(keyOf(uid), [...others, { ...event, id, at }].slice(-MOST));
    return id;
  },

  remove(uid: string, id: string) {
    const others = this.read(uid).filter((other) => other.id !== id);
    if (others.length > 0) deviceStore.writeValue(keyOf(uid), others);
    else deviceStore.remove(keyOf(uid));
  },
};
