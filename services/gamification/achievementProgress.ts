/*
 * Moves badges towards their targets and gives the points for those that are reached. Each
 * measured value passes a cache in memory first, and only a higher one opens a transaction that
 * reads the badge, works out the change and writes badge and points together. The cache is filled
 * by seedProgressCache and after each successful transaction, and it lasts as long as the page.
 */
import { doc, serverTimestamp, type Transaction } from 'firebase/firestore';
import { db } from '@/services/backend/db';
import { transact } from '@/services/backend/transact';
import { lockedAchievement, measureProgress } from '@/utils/gamification/achievementProgress';
import { type AchievementDefinition, getAchievementDefinition } from '@/utils/gamification/achievements';
import {
  type AccountFacts,
  hourMeasurements,
  type Measurement,
  profileMeasurements,
  streakMeasurements,
} from '@/utils/gamification/measurements';
import type { Achievement } from './achievement';
import { openPoints } from './addXP';

type ProgressResult = {
  unlocked: boolean;
  wasAlreadyUnlocked: boolean;
  /** Points for the badge, given together with it. */
  xpGained: number;
};
const NO_PROGRESS: ProgressResult = { unlocked: false, wasAlreadyUnlocked: false, xpGained: 0 };

/** "{uid}:{badge}" -> what is stored: a value that is not higher costs nothing. */
const known = new Map<string, { current: number; unlocked: boolean }>();

/**
 * Overwrites what is cached for these badges, so the list should be as recent as the cache.
 */
export function seedProgressCache(uid: string, achievements: readonly Achievement[]) {
  for (const { id, current, unlockedAt } of achievements)
    known.set(`${uid}:${id}`, { current, unlocked: Boolean(unlockedAt) });
}

export const achievementDocument = (uid: string, id: string) => doc(db, 'users', uid, 'achievements', id);

export function newAchievement(definition: AchievementDefinition) {
  const now = serverTimestamp();
  return { ...lockedAchievement(definition), updatedAt: now, createdAt: now };
}

/**
 * Runs inside a transaction, which Firestore may repeat after a conflict. It therefore changes
 * nothing outside the transaction and hands the new value back for the cache.
 */
async function measure(
  transaction: Transaction,
  uid: string,
  definition: AchievementDefinition,
  value: number,
) {
  const record = achievementDocument(uid, definition.id);
  const stored = (await transaction.get(record)).data() as Achievement | undefined;
  const { wasUnlocked, isUnlocked, change } = measureProgress(stored, definition.target, value);
  const isEarned = isUnlocked && !wasUnlocked;
  // Firestore wants the reads of a transaction before its writes, so the points are opened here,
  // ahead of the first write to the badge.
  const points = isEarned ? await openPoints(transaction, uid) : null;
  const changed = {
    ...change,
    ...(isEarned && { unlockedAt: serverTimestamp(), isNew: true }),
    updatedAt: serverTimestamp(),
  };
  // A badge without a record is created even if the value changes nothing; an existing one is
  // written only when there is a change.
  if (!stored) transaction.set(record, { ...newAchievement(definition), ...changed });
  else if (change) transaction.update(record, changed);

  const { tier, title } = definition;
  // Points are null unless the badge is earned in this very run, so a badge that was unlocked
  // before yields 0.
  const grant = points?.add(`achievement_${tier}`, { tier, description: `${title} rozeti kazanıldı` });
  const current = change?.current ?? stored?.current ?? 0;
  return { unlocked: isUnlocked, wasAlreadyUnlocked: wasUnlocked, xpGained: grant?.xpGained ?? 0, current };
}

/** Moves a badge to a newly measured value, an absolute one. Badge and points come together or not at all. */
export async function updateAchievementProgress(
  uid: string,
  id: string,
  value: number,
): Promise<ProgressResult> {
  const key = `${uid}:${id}`;
  const last = known.get(key);
  // With 5 cached, a value of 5 or 3 returns here and 6 goes on. Both flags get the same cached
  // state, so a caller does not take the badge for newly earned.
  if (last && value <= last.current)
    return { unlocked: last.unlocked, wasAlreadyUnlocked: last.unlocked, xpGained: 0 };
  const definition = getAchievementDefinition(id);
  if (!definition) return NO_PROGRESS;
  const { current, ...result } = await transact((transaction) =>
    measure(transaction, uid, definition, value),
  );
  // Reached only once the transaction has succeeded. After a failure the cache keeps its old
  // value, and the same measurement is tried again next time.
  known.set(key, { current, unlocked: result.unlocked });
  return result;
}

/** The badges that these values have earned, and the points for them. */
export type Earned = { achievements: string[]; xpGained: number };

/**
 * Badges are handled one after another, each in its own transaction. If one fails the rest are
 * skipped, but those already written stay.
 */
export async function updateAchievements(uid: string, measurements: readonly Measurement[]): Promise<Earned> {
  const earned: Earned = { achievements: [], xpGained: 0 };
  for (const [id, value] of measurements) {
    const { unlocked, wasAlreadyUnlocked, xpGained } = await updateAchievementProgress(uid, id, value);
    if (unlocked && !wasAlreadyUnlocked) earned.achievements.push(id);
    earned.xpGained += xpGained;
  }
  return earned;
}

/**
 * This check and the two below differ only in how they turn their input into pairs of badge id and
 * value.
 */
export const checkProfileAchievements = (uid: string, account: AccountFacts) =>
  updateAchievements(uid, profileMeasurements(account));
export const checkStreakAchievements = (uid: string, days: number) =>
  updateAchievements(uid, streakMeasurements(days));
/** `hour` is that of the device's clock. */
export const checkSecretAchievements = (uid: string, hour: number) =>
  updateAchievements(uid, hourMeasurements(hour));
