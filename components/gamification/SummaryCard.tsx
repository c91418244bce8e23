/*
 * Counts the badges and sets the figures above the person's level. The counts are worked out from
 * the list on every render; the level part is passed on from xp and left out, with its dividing
 * line, while xp is null.
 */
import { Card } from '@/components/ui/Card';
import { FigureRow } from '@/components/ui/figures/FigureRow';
import type { Achievement } from '@/services/gamification/achievement';
import type { XPData } from '@/utils/gamification/levels';
import { entrance } from './screenEntrance';
import { XPLevelCard } from './XPLevelCard';

type SummaryCardProps = { achievements: readonly Achievement[]; xp: XPData | null };

/** How many badges there are and how many are won, over the level. */
export function SummaryCard({ achievements, xp }: SummaryCardProps) {
  const total = achievements.length;
  const unlocked = achievements.filter(({ unlockedAt }) => unlockedAt).length;
  // Without badges `&&` hands on the 0 itself, which avoids 0 / 0 and a NaN on the screen. 5 of 24
  // is 20.83 and shows as %21.
  const completion = total && Math.round((unlocked / total) * 100);
  return (
    <Card as="section" size="lg" style={entrance(100)}>
      <FigureRow
        figures={[
          { label: 'Kazanılan', value: unlocked },
          { label: 'Toplam', value: total },
          { label: 'Tamamlama', value: `%${completion}`, strong: true },
        ]}
      />
      {xp && (
        <div className="mt-5 border-line border-t pt-5">
          <XPLevelCard
            totalXP={xp.totalXP}
            level={xp.level}
            levelName={xp.levelName}
            xpToNextLevel={xp.xpToNextLevel}
          />
        </div>
      )}
    </Card>
  );
}
