/*
 * Turns the result of `calculateProfileCompletion` into a card that is pressed as a whole: a title
 * with the percentage, the next tip and a bar. It calculates nothing about the profile itself and
 * leaves the way onward to `onPress`.
 */
import { ChevronRight } from 'lucide-react';
import { Card } from '@/components/ui/Card';
import type { calculateProfileCompletion } from '@/utils/profile/calculateProfileCompletion';
import { getCompletionColor } from '@/utils/profile/calculateProfileCompletion';

/**
 * Taken from the function's return type, so the card follows when that result changes its shape.
 */
type CompletionCardProps = {
  completion: ReturnType<typeof calculateProfileCompletion>;
  /** Opens the way to what is missing. */
  onPress: () => void;
};

/** How much of the profile is there, and what comes next. */
export function CompletionCard({ completion, onPress }: CompletionCardProps) {
  const { percent, missing, nextTip } = completion;
  // With 80 percent and two gaps it reads "%80 Tamamlandı · 2 eksik"; with none the second half
  // falls away. It is also the card's label, which is why the bar can be hidden from screen
  // readers.
  const title = `%${percent} Tamamlandı${missing.length > 0 ? ` · ${missing.length} eksik` : ''}`;
  return (
    <Card size="lg" onClick={onPress} label={title} className="flex flex-col">
      <div className="flex items-center justify-between gap-2">
        <h2 className="font-bold text-body tracking-[-.2px]">{title}</h2>
        <ChevronRight aria-hidden className="size-5 shrink-0 text-ink-muted" />
      </div>
      <p className="mt-1 text-ink-sub text-sm">{nextTip || 'Profilini tamamla'}</p>
      <div aria-hidden className="mt-4 h-2 shrink-0 overflow-hidden rounded-full bg-surface-selected/60">
        <i
          className="block h-full rounded-full transition-[width] duration-420 ease-settle"
          style={{ width: `${percent}%`, background: getCompletionColor(percent) }}
        />
      </div>
      <p className="mt-auto pt-4 font-normal text-caption text-ink-sub">
        Şirketler aday havuzunda profilini inceliyor; doldurmadığın alanlar onlara boş görünür.
      </p>
    </Card>
  );
}
