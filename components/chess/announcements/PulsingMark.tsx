/*
 * Draws an icon centred in a round disc, as decoration hidden from assistive technology. The
 * caller gives the colours, while `SIZES` keeps the glyph half as wide as its disc.
 */
import './announcement.css';
import type { Icon } from '@/components/ui/theme/tones';

type PulsingMarkProps = { icon: Icon; className: string; size?: keyof typeof SIZES };

const SIZES = {
  md: { disc: 'size-12', glyph: 'size-6' },
  lg: { disc: 'size-20', glyph: 'size-10' },
};

export const PulsingMark = ({ icon: Glyph, className, size = 'lg' }: PulsingMarkProps) => (
  <span
    aria-hidden
    className={`announcement-pulse mx-auto grid shrink-0 place-items-center rounded-full ${SIZES[size].disc} ${className}`}
  >
    <Glyph className={SIZES[size].glyph} strokeWidth={1.8} />
  </span>
);
