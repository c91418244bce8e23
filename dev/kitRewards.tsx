/*
 * Offers one button per reward and opens the matching celebration window. The stored reward name
 * picks one of three modals, and closing it clears the name.
 */
import { useState } from 'react';
import { badgeIcon } from '@/components/gamification/badgeIcons';
import { AchievementUnlockModal } from '@/components/gamification/rewards/AchievementUnlockModal';
import { EpicRewardModal } from '@/components/gamification/rewards/EpicRewardModal';
import { LevelUpModal } from '@/components/gamification/rewards/LevelUpModal';
import { Button } from '@/components/ui/Button';
import { Sample } from './Sample';

/**
 * 'level' is not a tier. The comparisons below narrow the type, so each modal receives only the
 * tiers it is given there.
 */
const REWARDS = ['bronze', 'silver', 'gold', 'platinum', 'diamond', 'level'] as const;
const BADGE = { title: 'Belge Müdürü', description: 'Tüm zorunlu belgelerini yükle' };

/** The windows that celebrate badges and levels. */
export function KitRewards() {
  const [shown, setShown] = useState<(typeof REWARDS)[number] | null>(null);
  // visible can stay true because a modal is mounted only while its reward is stored; onClose
  // removes it by storing null.
  const frame = { visible: true, onClose: () => setShown(null) };
  return (
    <Sample title="Ödüller" note="rozet, büyük rozet, seviye">
      {REWARDS.map((reward) => (
        <Button key={reward} size="sm" tone="plain" onClick={() => setShown(reward)}>
          {reward}
        </Button>
      ))}
      {shown === 'level' && <LevelUpModal {...frame} oldLevel={2} newLevel={3} />}
      {(shown === 'platinum' || shown === 'diamond') && (
        <EpicRewardModal {...frame} title={BADGE.title} subtitle={BADGE.description} tier={shown} />
      )}
      {(shown === 'bronze' || shown === 'silver' || shown === 'gold') && (
        <AchievementUnlockModal {...frame} {...BADGE} icon={badgeIcon('FolderCheck')} tier={shown} />
      )}
    </Sample>
  );
}
