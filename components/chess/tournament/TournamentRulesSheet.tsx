/*
 * Shows the tournament rules in a sheet, the general ones first and, for organisers, their own
 * below a divider in a warning tone. Both parts go through the same list component, so they differ
 * only in data and tone.
 */
import { Trophy } from 'lucide-react';
import { Button } from '@/components/ui/Button';
import { IconTile } from '@/components/ui/IconTile';
import { Sheet } from '@/components/ui/overlays/Sheet';
import type { Tone } from '@/components/ui/theme/tones';
import { ORGANISERS_RULES, RULES, type Rule } from './rules';

type TournamentRulesSheetProps = {
  visible: boolean;
  /**
   * Called by the sheet and by the footer button alike. Nothing here keeps the open state, so the
   * caller has to set visible to false in response.
   */
  onClose: () => void;
  /** Adds what only organisers need. */
  organizer: boolean;
};

export const TournamentRulesSheet = ({ visible, onClose, organizer }: TournamentRulesSheetProps) => (
  <Sheet
    open={visible}
    onClose={onClose}
    mark={<Trophy aria-hidden className="size-6 shrink-0 text-gold" />}
    title="Turnuva Nasıl İşler?"
    height="max-h-[88%]"
    backdrop="bg-black/60"
    footer={
      <Button size="lg" className="w-full" onClick={onClose}>
        Anladım
      </Button>
    }
  >
    {/* biome-ignore lint/a11y/noNoninteractiveTabindex: the keyboard scrolls it */}
    <article tabIndex={0} aria-label="Kurallar" className="outline-offset-4">
      <Rules rules={RULES} tone="neutral" />
      {organizer && (
        <section className="mt-6 border-line border-t pt-5">
          <h3 className="mb-4 font-bold text-[12px]/4 text-warn tracking-[.06em]">ORGANİZATÖR İÇİN</h3>
          <Rules rules={ORGANISERS_RULES} tone="warn" />
        </section>
      )}
    </article>
  </Sheet>
);

/**
 * The title serves as the React key, so it must be unique within one list; the two lists may share
 * a title.
 */
const Rules = ({ rules, tone }: { rules: readonly Rule[]; tone: Tone }) => (
  <ul className="space-y-5">
    {rules.map(({ icon, title, text }) => (
      <li key={title} className="flex gap-3.5">
        <IconTile icon={icon} tone={tone} size="sm" round />
        <div className="min-w-0">
          <h3 className="font-bold text-[15px]/5.5">{title}</h3>
          <p className="mt-1 text-ink-sub text-sm/5.5">{text}</p>
        </div>
      </li>
    ))}
  </ul>
);
