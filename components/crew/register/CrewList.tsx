/*
 * Shows the first `shown` of the people found, or a hint when nobody fits. The parent holds that
 * number and raises it through `onMore`.
 */
import { SearchX } from 'lucide-react';
import { Button } from '@/components/ui/Button';
import { EmptyState } from '@/components/ui/EmptyState';
import { tx } from '@/i18n/tx';
import type { CrewMember } from '@/services/crew/crewMember';
import { CrewCard } from './CrewCard';
import type { CrewEntry } from './crewEntry';

type CrewListProps = {
  found: readonly CrewEntry[];
  /** So many cards stand here. */
  shown: number;
  onMore: () => void;
  onOpen: (member: CrewMember) => void;
  onRelief: (rank: string) => void;
};

/**
 * `onOpen` and `onRelief` go to the memoized cards unchanged, so the parent should keep them
 * stable.
 */
export function CrewList({ found, shown, onMore, onOpen, onRelief }: CrewListProps) {
  if (found.length === 0)
    return (
      <EmptyState
        icon={SearchX}
        title={tx('Personel bulunamadı')}
        description={tx('Filtreleri değiştirin veya yeni personel ekleyin.')}
      />
    );
  // With 45 found and 20 shown, the button offers 25 more; once `shown` reaches the number found,
  // it disappears.
  return (
    <>
      <ul className="card-grid items-start">
        {found.slice(0, shown).map((entry) => (
          <li key={entry.member.id}>
            <CrewCard entry={entry} onOpen={onOpen} onRelief={onRelief} />
          </li>
        ))}
      </ul>
      {found.length > shown && (
        <div className="mt-6 flex justify-center">
          <Button tone="plain" onClick={onMore}>
            {tx('Daha Fazla Personel Yükle ({v1} kalan)', { v1: found.length - shown })}
          </Button>
        </div>
      )}
    </>
  );
}
