/*
 * Dresses the common reward window for a badge of a high tier, with a symbol in place of an icon,
 * a row of bars and a line of text below the words. The tier picks colours, ground and symbol, and
 * RewardFrame handles opening, closing and the sound, which is asked for 400 ms after the opening.
 * As closable is not set, the card has no cross in its corner.
 */
import { appear, climb, grow } from '@/components/ui/motion/entrance';
import { spring } from '@/components/ui/motion/spring';
import { RewardFrame, type RewardProps } from './RewardFrame';
import { Medallion, TierPill } from './RewardParts';

/**
 * The tiers are the keys of the table below, so bronze and silver are refused by the compiler.
 */
type EpicRewardModalProps = RewardProps & { title: string; subtitle: string; tier?: keyof typeof TIERS };

/**
 * ground holds whole class names because Tailwind finds classes by reading the source; a name put
 * together from a colour at run time would get no style.
 */
const TIERS = {
  gold: {
    ...{ color: '#eab308', glow: '#ca8a04', ground: 'bg-[#1a1207]' },
    ...{ label: 'ALTIN ÖDÜL', emoji: '🏆', symbol: '⚓' },
  },
  platinum: {
    ...{ color: '#38bdf8', glow: '#0ea5e9', ground: 'bg-[#0f0f0f]' },
    ...{ label: 'PLATİN ÖDÜL', emoji: '💎', symbol: '🚢' },
  },
  diamond: {
    ...{ color: '#c084fc', glow: '#a855f7', ground: 'bg-[#1a0533]' },
    ...{ label: 'ELMAS ÖDÜL', emoji: '💠', symbol: '👑' },
  },
};

/**
 * Heights in pixels, the same read from either end.
 */
const BARS = [8, 16, 24, 32, 24, 32, 24, 16, 8];

const right = spring({ damping: 5, stiffness: 200 });
/**
 * The medallion's tilt starts at 350 ms and lasts 150, so it ends at 500, just when the swing back
 * begins. Change one of these numbers and the others have to follow, or the medal jumps or rests
 * askew.
 */
const MOTION = {
  card: `${grow({ damping: 14, stiffness: 90 }, 100)}, ${appear(350, 100)}`,
  medallion: `${grow({ damping: 6, stiffness: 120 }, 350)}, medal-tilt 150ms 350ms both, medal-right ${right.duration}ms ${right.easing} 500ms forwards`,
  words: `${climb({ damping: 12, stiffness: 150 }, 600)}, ${appear(400, 600)}`,
  button: appear(300, 800),
};

/** A badge of the highest tiers was won. Its card is dark in both schemes. */
export function EpicRewardModal({ title, subtitle, tier = 'gold', ...reward }: EpicRewardModalProps) {
  // A caller that leaves the tier out gets gold.
  const { color, glow, ground, label, emoji, symbol } = TIERS[tier];
  return (
    <RewardFrame
      {...reward}
      accent={color}
      glow={glow}
      backdrop="bg-black/92 transition-opacity duration-300 starting:opacity-0"
      card={`dark w-[min(100vw-40px,400px)] [--climb:30px] [--from:0.7] [--stripe:4px] ${ground}`}
      heading={<TierPill emoji={emoji} label={label} />}
      picture={
        <Medallion motion={MOTION.medallion} orbits={[220, 300]}>
          <span className="text-[48px]/none">{symbol}</span>
        </Medallion>
      }
      title={title}
      text={subtitle}
      more={
        <>
          <div aria-hidden className="mt-6 flex items-end justify-center gap-1">
            {BARS.map((height, at) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: bars that never move
              <i key={at} className="w-1 rounded-full bg-(--reward)/30" style={{ height }} />
            ))}
          </div>
          <p className="mt-3 text-(--reward)/80 text-[13px]/5 italic">
            🔔 Korna sesi tüm denizlerde duyuldu!
          </p>
        </>
      }
      button={`Harika! ${emoji}`}
      motion={MOTION}
      feedback="epicHorn"
      feedbackAt={400}
    />
  );
}
