/*
 * Rewards the winner of a tournament with points and, the first time, a badge. The work is split
 * in two because a Firestore transaction refuses reads after its first write: the outer function
 * reads, and the function it returns only writes. A caller can therefore open the reward, finish
 * its other reads, and call the result among its own writes. Both halves must run in the same
 * attempt of the same transaction.
 */
import { FieldValue, type Transaction } from 'firebase-admin/firestore';
import type { Tournament } from '@/services/chess/tournament';
import { utcDay } from '@/utils/dates/utcDay';
import { lockedAchievement, measureProgress } from '@/utils/gamification/achievementProgress';
import { getAchievementDefinition } from '@/utils/gamification/achievements';
import { type GrantMetadata, grantXP, historyEntryOf, type XPRecord } from '@/utils/gamification/grantXP';
import type { XPActionName } from '@/utils/gamification/xpActions';
import { db } from '../../shared/backend';

/** Reads what a champion has, and returns the way to add the points and the badge of the tournament's scope. */
export async function openChampionsReward(
  transaction: Transaction,
  uid: string,
  { id, scope }: Tournament,
): Promise<() => void> {
  const account = db.doc(`users/${uid}`);
  const definition = getAchievementDefinition(`${scope}_champion`)!;
  const [points, badge] = await transaction.getAll(
    account.collection('xp').doc('main'),
    account.collection('achievements').doc(definition.id),
  );
  return () => {
    const now = FieldValue.serverTimestamp();
    const grants: [XPActionName, GrantMetadata][] = [['tournament_champion', { tournamentId: id }]];
    // A badge that is already unlocked is left untouched, and its holder gets the points for the
    // win alone.
    const { wasUnlocked, change } = measureProgress(badge!.data(), definition.target, definition.target);
    if (!wasUnlocked) {
      const { tier, title } = definition;
      grants.push([`achievement_${tier}`, { tier, description: `${title} rozeti kazanıldı` }]);
      // The fields of a locked badge and its creation time are laid down only when no document
      // exists. A badge with progress keeps what it has, as the write merges.
      const beginning = badge!.exists ? {} : { ...lockedAchievement(definition), createdAt: now };
      transaction.set(
        badge!.ref,
        { ...beginning, ...change, unlockedAt: now, isNew: true, updatedAt: now },
        { merge: true },
      );
    }
    let record = points!.data() as XPRecord | undefined;
    // Each grant builds on the record that the one before left, so that the points of win and
    // badge add up in a single write below. The history entry is named after action and
    // tournament, so one tournament has one entry for each action.
    for (const [action, metadata] of grants) {
      const { grant, record: changed } = grantXP(record, action, metadata, utcDay(Date.now()));
      record = changed ?? record;
      transaction.set(account.collection('xpHistory').doc(`${action}-${id}`), {
        ...historyEntryOf(action, grant.xpGained, metadata),
        timestamp: now,
      });
    }
    // Named field by field, so that the totals of an earlier day go.
    const changed = { ...record, updatedAt: now };
    // Merging with mergeFields replaces each named field whole, where a plain merge would keep old
    // keys inside a nested map. Stored fields that are not named stay.
    transaction.set(points!.ref, changed, { mergeFields: Object.keys(changed) });
  };
}
