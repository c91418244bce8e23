/*
 * Draws a card that opens the sheet with the tournament rules. Whether the sheet is open is state
 * of this component, set by pressing the card and cleared by the sheet's onClose. The sheet stays
 * rendered while closed and learns of it through visible; organizer is passed on to it unchanged.
 */
import { ChevronRight, Info } from 'lucide-react';
import { useState } from 'react';
import { Card } from '@/components/ui/Card';
import { TournamentRulesSheet } from './TournamentRulesSheet';

type RulesEntryProps = { title: string; detail: string; organizer: boolean };

/** Opens the rules. */
export function RulesEntry({ title, detail, organizer }: RulesEntryProps) {
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <Card padding="tight" onClick={() => setOpen(true)} label={title} className="flex items-center gap-3.5">
        <Info aria-hidden className="size-6 shrink-0 text-blue-600 dark:text-blue-400" />
        <div className="min-w-0 flex-1">
          <h2 className="font-bold text-[15px]/5">{title}</h2>
          <p className="mt-0.5 text-[13px]/4.5 text-ink-sub">{detail}</p>
        </div>
        <ChevronRight aria-hidden className="size-5 shrink-0 text-ink-muted" />
      </Card>
      <TournamentRulesSheet visible={isOpen} onClose={() => setOpen(false)} organizer={organizer} />
    </>
  );
}
