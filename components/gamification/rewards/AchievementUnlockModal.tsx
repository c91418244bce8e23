/*
 * Dresses the common reward window for a newly won badge. The tier picks colours, pill and sparks
 * from a table, the caller brings title, text and icon, and RewardFrame does the opening, closing
 * and sound. The sparks are handed over as the burst, so they are mounted and removed together
 * with the window.
 */
import type { LucideIcon } from 'lucide-react';
import { type CSSProperties, useState } from 'react';
import { appear, grow } from '@/components/ui/motion/entrance';
import type { AchievementTier } from '@/utils/gamification/achievements';
import { RewardFrame, type RewardProps } from './RewardFrame';
import { Medallion, RewardHeading, TierPill } from './RewardParts';

/**
 * visible and onClose from RewardProps are not read here; they go on to RewardFrame in the rest
 * object.
 */
type AchievementUnlockModalProps = RewardProps & {
  title: string;
  description: string;
  icon: LucideIcon;
  tier: AchievementTier;
};

/**
 * `satisfies` demands an entry for each AchievementTier, so a new tier without colours fails to
 * compile, while `as const` keeps the exact values.
 */
const TIERS = {
  bronze: {
    ...{ accent: '#f59e0b', glow: '#d97706', label: 'BRONZ', emoji: '🥉' },
    sparks: ['#f59e0b', '#fbbf24', '#d97706', '#b45309'],
  },
  silver: {
    ...{ accent: '#94a3b8', glow: '#64748b', label: 'GÜMÜŞ', emoji: '🥈' },
    sparks: ['#94a3b8', '#cbd5e1', '#64748b', '#e2e8f0'],
  },
  gold: {
    ...{ accent: '#eab308', glow: '#ca8a04', label: 'ALTIN', emoji: '🏆' },
    sparks: ['#eab308', '#fbbf24', '#facc15', '#f59e0b'],
  },
  platinum: {
    ...{ accent: '#38bdf8', glow: '#0ea5e9', label: 'PLATİN', emoji: '💎' },
    sparks: ['#38bdf8', '#7dd3fc', '#0ea5e9', '#bae6fd'],
  },
  diamond: {
    ...{ accent: '#c084fc', glow: '#a855f7', label: 'ELMAS', emoji: '💠' },
    sparks: ['#c084fc', '#e9d5ff', '#a855f7', '#d8b4fe'],
  },
} as const satisfies Record<AchievementTier, object>;

const WORDS = appear(300, 500);
/**
 * RewardFrame plays card, words and button; medallion is used here, for the picture. Title and
 * button share one animation and so come together.
 */
const MOTION = {
  card: `${grow({ damping: 14, stiffness: 100 }, 80)}, ${appear(200, 80)}`,
  medallion: `${grow({ damping: 8, stiffness: 90 }, 300)}, medal-shake 300ms 300ms both`,
  words: WORDS,
  button: WORDS,
};

/** A badge was won. */
export function AchievementUnlockModal({
  title,
  description,
  icon: Glyph,
  tier,
  ...reward
}: AchievementUnlockModalProps) {
  // RewardFrame turns accent and glow into --reward and --glow, which is how the icon gets its
  // colour without being told the tier.
  const { accent, glow, label, emoji, sparks } = TIERS[tier];
  return (
    <RewardFrame
      {...reward}
      accent={accent}
      glow={glow}
      backdrop="bg-black/82 transition-opacity duration-300 starting:opacity-0"
      card="w-[min(100vw-48px,380px)] bg-(--medal) [--from:0.6] [--medal:#fff] dark:[--medal:#0a0a0a]"
      closable
      heading={<RewardHeading>ROZET KAZANILDI</RewardHeading>}
      picture={
        <>
          <Medallion motion={MOTION.medallion} orbits={[200]}>
            <Glyph size={36} strokeWidth={2.2} className="text-(--reward)" />
          </Medallion>
          <TierPill emoji={emoji} label={label} />
        </>
      }
      title={title}
      text={description}
      button={`Harika! ${emoji}`}
      motion={MOTION}
      feedback="badgeUnlock"
      burst={<Sparks colors={sparks} />}
    />
  );
}

/** Lots are drawn once for each opening. */
const drawSparks = (colors: readonly string[]): CSSProperties[] =>
  Array.from({ length: 12 }, (_, at) => {
    // Even steps of 30 degrees, each shifted by at most a quarter of a radian, about 14 degrees,
    // to either side. Two neighbours can therefore come close but do not change places.
    const angle = (at / 12) * 2 * Math.PI + (Math.random() - 0.5) / 2;
    // From 60 to just under 140 pixels from the centre.
    const distance = 60 + Math.random() * 80;
    const size = 4 + Math.random() * 5;
    // The colours go round by remainder: with four of them, spark 5 takes the one at index 1.
    return {
      width: size,
      height: size,
      backgroundColor: colors[at % colors.length],
      translate: `${Math.cos(angle) * distance}px ${Math.sin(angle) * distance}px`,
    };
  });

function Sparks({ colors }: { colors: readonly string[] }) {
  // The initializer runs on the first render alone, so later renders leave the sparks where they
  // are. A closed RewardFrame renders nothing, which unmounts this component, and the next opening
  // draws anew.
  const [sparks] = useState(() => drawSparks(colors));
  return (
    <i
      aria-hidden
      className="pointer-events-none absolute top-[38%] left-1/2 opacity-0"
      style={{ animation: 'sparks 1400ms 300ms both' }}
    >
      {sparks.map((spark, at) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the index is the spark's place
        <span key={at} className="absolute rounded-full" style={spark} />
      ))}
    </i>
  );
}
