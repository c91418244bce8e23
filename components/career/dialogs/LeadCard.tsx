/*
 * Draws a card that can be pressed as a whole: a PressLayer takes the press, while badge, title
 * and line are only display. While busy, a spinner takes the place of the arrow.
 */
import { ChevronRight } from 'lucide-react';
import { Badge } from '@/components/ui/Badge';
import { Card } from '@/components/ui/Card';
import { PressLayer } from '@/components/ui/PressLayer';
import { Spinner } from '@/components/ui/Spinner';
import type { Tone } from '@/components/ui/theme/tones';

/**
 * What is not named in the component's parameters, here href and onClick, goes on to PressLayer
 * untouched. PressLayer must stay the first child of the card, because the shrinking on press
 * looks at the first child's active state.
 */
type LeadCardProps = {
  /** Shown in capitals. */
  capsule: string;
  tone: Tone;
  title: string;
  line: string;
  href?: string;
  onClick?: () => void;
  busy?: boolean;
};

/** Above an empty conversation: leads to something worth a look before the first question. */
export const LeadCard = ({ capsule, tone, title, line, busy, ...press }: LeadCardProps) => (
  <Card
    padding="tight"
    className="flex items-center gap-3 transition-transform duration-[180ms] ease-settle has-[>:first-child:active]:scale-[.97]"
  >
    <PressLayer aria-label={title} busy={busy} {...press} />
    <div className="min-w-0 flex-1">
      <Badge tone={tone} className="uppercase">
        {capsule}
      </Badge>
      <h3 className="mt-2 font-bold text-[15px]/5">{title}</h3>
      <p className="mt-0.5 text-pretty text-[13px]/4.5 text-ink-sub">{line}</p>
    </div>
    {busy ? (
      <Spinner className="size-5 text-ink-sub" />
    ) : (
      <ChevronRight aria-hidden className="size-5 shrink-0 text-ink-sub" />
    )}
  </Card>
);
