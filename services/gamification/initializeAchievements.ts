import { collection, getDocs } from 'firebase/firestore';
import { db } from '@/services/backend/db';
import { transact } from '@/services/backend/transact';
import { deviceStore } from '@/services/deviceStore';
import { ACHIEVEMENT_DEFINITIONS } from '@/utils/gamification/achievements';
import { achievementDocument, newAchievement } from './achievementProgress';

const running = new Map<string, Promise<void>>();

async function createMissing(uid: string, known: ReadonlySet<string>) {
  const missing = ACHIEVEMENT_DEFINITIONS.filter(({ id }) => !known.has(id));
  if (missing.length === 0) return;
  await transact(async (transaction) => {
    // Without a line one question fails in place of all, at each attempt.
    await transaction.get(achievementDocument(uid, missing[0]!.id));
    // Another tab or device may have been faster, and a badge may be earned by now.
    const found = await Promise.all(missing.map(({ id }) => transaction.get(achievementDocument(uid, id))));
    for (const [index, definition] of missing.entries())
      if (!found[index]!.exists()) transaction.set(found[index]!.ref, newAchievement(definition));
  });
}

/** Creates the badges that a seafarer lacks; `known` are the ids that there are for certain. */
export function seedAchievements(uid: string, known: ReadonlySet<string>): Promise<void> {
  const seeding = running.get(uid) ?? createMissing(uid, known).finally(() => running.delete(uid));
  running.set(uid, seeding);
  return seeding;
}

/** Once for each seafarer on a device. */
export async function initializeAchievements(uid: string): Promise<void> {
  const key = `@gamification_initialized_${uid}`;
  if (deviceStore.read(key) === 'true') return;
  const stored = await getDocs(collection(db, 'users', uid, 'achievements')).catch(() => null);
  await seedAchievements(uid, new Set(stored?.docs.map(({ id }) => id)));
  deviceStore.write(key, 'true');
}
