/*
 * Picks one of three windows for a reward: one for a rise in level, one for a platinum or diamond
 * badge, one for a badge of another tier. The frame's props pass unchanged to the chosen window,
 * so the caller keeps control of it.
 */
import { badgeIcon } from '@/components/gamification/badgeIcons';
import type { Achievement } from '@/services/gamification/achievement';
import { AchievementUnlockModal } from './AchievementUnlockModal';
import { EpicRewardModal } from './EpicRewardModal';
import { LevelUpModal } from './LevelUpModal';
import type { RewardProps } from './RewardFrame';
import type { LevelRise } from './useLevelRise';

export type Reward = { badge: Achievement } | { rise: LevelRise };
export type RewardModalProps = RewardProps & { reward: Reward };

/** Each reward in the window of its rank. */
export default function RewardModal({ reward, ...frame }: RewardModalProps) {
  // The union has no tag field: the key `rise` alone tells the two apart, and below this line only
  // a badge is left.
  if ('rise' in reward) return <LevelUpModal {...frame} {...reward.rise} />;
  const { title, description, icon, tier } = reward.badge;
  if (tier === 'platinum' || tier === 'diamond')
    return <EpicRewardModal {...frame} title={title} subtitle={description} tier={tier} />;
  return (
    <AchievementUnlockModal
      {...frame}
      title={title}
      description={description}
      icon={badgeIcon(icon)}
      tier={tier}
    />
  );
}
