import { deviceStore } from '@/services/deviceStore';

const keyOf = (uid: string) => `gamification_seen_achievements_${uid}`;

function read(uid: string): readonly unknown[] {
  const stored = deviceStore.readValue(keyOf(uid));
  return Array.isArray(stored) ? stored : [];
}

/** The badges whose celebration this device has shown. */
export const shownBadges = {
  has: (uid: string, id: string) => read(uid).includes(id),

  /** When its celebration opens, and not before: the page may be closed while one waits. */
  async add(uid: string, id: string) {
    deviceStore.writeValue(keyOf(uid), [...new Set([...read(uid), id])]);
    const { markAchievementSeen } = await import('./markAchievementSeen');
    await markAchievementSeen(uid, id);
  },
};
