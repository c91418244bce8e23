import { collection, doc, onSnapshot } from 'firebase/firestore';
import { db } from '@/services/backend/db';
import type { Watch } from '@/services/backend/useLive';
import { meterQuery } from '@/services/meters/readMeter';
import { xpDataOf } from '@/utils/gamification/levels';
import { NO_STREAK } from '@/utils/gamification/streak';
import { quietly } from '@/utils/quietly';
import { readAchievement, unlockTimeOf } from './achievement';
import { seedProgressCache } from './achievementProgress';
import type { GamificationFeed } from './gamificationFeed';
import { seedAchievements } from './initializeAchievements';
import { shownBadges } from './shownBadges';

/** Or nobody would say that the backend has none either. */
const ANSWERS_TOO = { includeMetadataChanges: true };

export const watchGamification: Watch<GamificationFeed> = (uid, publish, fail) => {
  let isAnswered = false;

  const closePoints = onSnapshot(
    doc(db, 'users', uid, 'xp', 'main'),
    ANSWERS_TOO,
    (record) => {
      const stored = record.data();
      if (!stored && record.metadata.fromCache) return;
      meterQuery('Gamification · xp', [record], 'listen');
      publish({ ...(stored && { xp: { ...xpDataOf(0), ...stored } }), initialized: true });
    },
    fail,
  );
  const closeStreak = onSnapshot(
    doc(db, 'users', uid, 'streaks', 'main'),
    (record) => {
      meterQuery('Gamification · streak', [record], 'listen');
      if (record.exists()) publish({ streak: { ...NO_STREAK, ...record.data() } });
    },
    quietly,
  );
  const closeBadges = onSnapshot(
    collection(db, 'users', uid, 'achievements'),
    ANSWERS_TOO,
    (snapshot) => {
      const { docs, metadata } = snapshot;
      const isNews = !isAnswered && !metadata.fromCache;
      if (!isNews && snapshot.docChanges().length === 0) return;
      isAnswered ||= isNews;
      meterQuery('Gamification · achievements', docs, 'listen');
      const achievements = docs
        .filter((record) => record.get('id'))
        .map((record) => readAchievement(record.id, record.data()));
      const fresh = achievements.filter(({ isNew }) => isNew);
      const earned = fresh
        .filter(({ id }) => !shownBadges.has(uid, id))
        .sort((a, b) => unlockTimeOf(a) - unlockTimeOf(b));
      seedProgressCache(uid, achievements);
      publish({ achievements, newAchievementCount: fresh.length, earned }, isNews ? 'ready' : undefined);
      if (isNews) seedAchievements(uid, new Set(achievements.map(({ id }) => id))).catch(quietly);
    },
    fail,
  );
  return () => {
    closePoints();
    closeStreak();
    closeBadges();
  };
};
