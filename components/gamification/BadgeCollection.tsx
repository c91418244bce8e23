/*
 * Shows the badges it is given as a list that can be narrowed to one category. The chosen chip is
 * local state; on every render the prop is filtered by it, sorted and laid out again. When nothing
 * is left, a notice takes the place of the list, and it comes later if there are no badges at all
 * than if just the category is empty.
 */
import { Lock } from 'lucide-react';
import { useState } from 'react';
import { EmptyState } from '@/components/ui/EmptyState';
import { IconTile } from '@/components/ui/IconTile';
import { ChipChoice } from '@/components/ui/lists/ChipChoice';
import { type Achievement, unlockTimeOf } from '@/services/gamification/achievement';
import type { AchievementCategory } from '@/utils/gamification/achievements';
import { AchievementBadge } from './AchievementBadge';
import { badgeIcon } from './badgeIcons';
import { entrance } from './screenEntrance';

/**
 * The first entry is the starting choice, so 'all' has to stay in front. A value that is no
 * AchievementCategory fails to compile, but a category left out here is not reported: its badges
 * would show under 'all' alone.
 */
const FILTERS: readonly { value: 'all' | AchievementCategory; label: string }[] = [
  { value: 'all', label: 'Tümü' },
  { value: 'profile', label: 'Profil' },
  { value: 'application', label: 'Başvuru' },
  { value: 'exam', label: 'Sınav' },
  { value: 'document', label: 'Belge' },
  { value: 'streak', label: 'Streak' },
  { value: 'social', label: 'Sosyal' },
  { value: 'chess', label: 'Satranç' },
  { value: 'secret', label: 'Gizli' },
];

/** Milliseconds: badges often come a moment after the points, and nobody should read meanwhile that there are none. */
const BADGES_FOLLOW = 1500;

/** Earned ones first, the newest at the top; then by how little is missing, and secrets last. */
function inOrder(a: Achievement, b: Achievement): number {
  // The later time goes first. Should the difference be NaN, `|| 0` makes it a tie, and the stable
  // sort keeps the incoming order.
  if (a.unlockedAt && b.unlockedAt) return unlockTimeOf(b) - unlockTimeOf(a) || 0;
  if (a.unlockedAt || b.unlockedAt) return a.unlockedAt ? -1 : 1;
  // Neither is earned here. An open badge at 10 still precedes a secret at 90, as 0 - 1 is already
  // decisive; between two open ones, 80 precedes 30 because 30 - 80 is negative.
  return Number(a.hidden) - Number(b.hidden) || b.progress - a.progress;
}

/** All badges, or those of one category. */
export function BadgeCollection({ achievements }: { achievements: readonly Achievement[] }) {
  const [filter, setFilter] = useState(FILTERS[0]!.value);
  // filter returns a new array, so the sort that follows does not reorder the caller's prop.
  const shown = achievements.filter(({ category }) => filter === 'all' || category === filter).sort(inOrder);
  return (
    <section aria-label="Rozetler" className="mt-6 min-w-0 xl:mt-0">
      <div style={entrance(200)}>
        <ChipChoice label="Kategoriler" options={FILTERS} value={filter} onChange={setFilter} />
      </div>
      {shown.length ? (
        <ul className="mt-4 grid gap-3 min-[501px]:grid-cols-2 lg:gap-4">
          {shown.map(({ id, icon, unlockedAt, ...badge }, place) => (
            <li key={id} style={entrance(50 * place)}>
              <AchievementBadge
                title={badge.title}
                description={badge.description}
                icon={badgeIcon(icon)}
                tier={badge.tier}
                progress={badge.progress}
                unlocked={Boolean(unlockedAt)}
                isNew={badge.isNew}
                hidden={badge.hidden}
              />
            </li>
          ))}
        </ul>
      ) : (
        <div style={entrance(achievements.length ? 0 : BADGES_FOLLOW)}>
          <EmptyState
            drawing={<IconTile icon={Lock} tone="neutral" size="lg" round />}
            title="Bu kategoride rozet bulunmuyor"
          />
        </div>
      )}
    </section>
  );
}
