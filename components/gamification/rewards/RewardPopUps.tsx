/*
 * Shows one reward at a time. The oldest pending badge, or else a rise in level, is the candidate.
 * While the page has focus and is quiet, a timer tries it again and again: load the window, check
 * the moment, claim the celebration, show it. Closing drops the reward at its source, which brings
 * up the next candidate.
 */
import { useEffectEvent, useState } from 'react';
import { isFreeMoment } from '@/components/core/isFreeMoment';
import { useTour } from '@/components/core/tour/useTour';
import { useQuietMoment } from '@/components/core/useQuietMoment';
import { useGamification } from '@/components/gamification/useGamification';
import { onDemand } from '@/components/ui/onDemand';
import { useFocusEffect } from '@/router';
import { claimCelebration } from '@/services/gamification/claimCelebration';
import { shownBadges } from '@/services/gamification/shownBadges';
import { quietly } from '@/utils/quietly';
import type { Reward, RewardModalProps } from './RewardModal';
import { useLevelRise } from './useLevelRise';

const RewardModal = onDemand<RewardModalProps>(() => import('./RewardModal'));

/** Milliseconds between two looks whether the moment is a good one. */
const LOOK = 250;

/** Celebrates new badges and levels, one after the other, when nothing else has the seafarer's attention. */
export default function RewardPopUps({ uid }: { uid: string }) {
  const { xp, pendingAchievements, dismissAchievement } = useGamification();
  const { active: isTouring } = useTour();
  const isQuiet = useQuietMoment() && !isTouring;
  const [rise, dropRise] = useLevelRise(xp?.level, isTouring);
  const [shown, setShown] = useState<Reward | null>(null);

  const badge = pendingAchievements[0];
  const next: Reward | null = badge ? { badge } : rise && { rise };
  // Key of the claim and dependency of the effect: a string stays equal between renders, while
  // `next` is a new object each time. A rise to level 3 gives `level_3`.
  const nextName = badge?.id ?? (rise && `level_${rise.newLevel}`);

  const drop = (reward: Reward) => ('badge' in reward ? dismissAchievement(reward.badge.id) : dropRise());
  const celebrate = useEffectEvent(async (name: string) => {
    await RewardModal.preload();
    // Loading takes time, so the moment is checked again; a missed one is left to a later look.
    if (!next || !isFreeMoment()) return;
    // A refused claim drops the reward unseen, or it would block those behind it.
    if (!(await claimCelebration(uid, name))) return drop(next);
    setShown(next);
    if ('badge' in next) shownBadges.add(uid, next.badge.id).catch(quietly);
  });
  useFocusEffect(() => {
    if (!nextName || !isQuiet || shown) return;
    let isLooking = false;
    const timer = setInterval(async () => {
      // A claim may outlast the 250 ms, and a second one must not start meanwhile.
      if (isLooking) return;
      isLooking = true;
      await celebrate(nextName).catch(quietly); // without a connection its code has to wait
      isLooking = false;
    }, LOOK);
    return () => clearInterval(timer);
  }, [nextName, isQuiet, shown]);

  const close = () => {
    if (shown) drop(shown);
    setShown(null);
  };
  return shown && <RewardModal reward={shown} visible onClose={close} />;
}
