/*
 * Dresses the common reward window for a rise in level: the old level's number, an arrow and a
 * star in the new colour, with the new name and description below. Both levels are looked up by
 * number, and the new one's colour serves the whole window. RewardFrame handles opening, closing
 * and sound, and it mounts the flying stars along with the window.
 */
import { ChevronUp, Star } from 'lucide-react';
import { type CSSProperties, useState } from 'react';
import { appear, climb, grow } from '@/components/ui/motion/entrance';
import { levelOfNumber } from '@/utils/gamification/levels';
import { RewardFrame, type RewardProps } from './RewardFrame';
import { RewardHeading } from './RewardParts';

/**
 * The two levels need not be neighbours: a jump from 2 to 4 shows 2 beside the star and 4 in the
 * line below it.
 */
type LevelUpModalProps = RewardProps & { oldLevel: number; newLevel: number };

/**
 * The last number of the helper calls rises from 100 for the card through 350, 450 and 650 to 800
 * for the button, following the order in which the card is read. arrow and badge are used in the
 * picture here; RewardFrame plays the other three.
 */
const MOTION = {
  card: `${grow({ damping: 14, stiffness: 100 }, 100)}, ${appear(250, 100)}`,
  arrow: `grow 200ms 350ms both, ${appear(200, 350)}`,
  badge: `${grow({ damping: 7, stiffness: 80 }, 450)}, ${climb({ damping: 10, stiffness: 100 }, 450)}`,
  words: appear(350, 650),
  button: appear(300, 800),
};

/** The points have reached another level. */
export function LevelUpModal({ oldLevel, newLevel, ...reward }: LevelUpModalProps) {
  // Gives the faded circle its number and colour. That colour is set on the circle itself, since
  // --reward already belongs to the new level.
  const before = levelOfNumber(oldLevel);
  // The number on the card is taken from the record and not from the prop, so it agrees with the
  // name and colour beside it.
  const { level, name, description, color } = levelOfNumber(newLevel);
  return (
    <RewardFrame
      {...reward}
      accent={color}
      glow={color}
      backdrop="bg-black/85 transition-opacity duration-300 starting:opacity-0"
      card="w-[min(100vw-48px,380px)] bg-white [--from:0.6] dark:bg-[#0a0a0a]"
      closable
      heading={<RewardHeading>SEVİYE ATLADIN</RewardHeading>}
      picture={
        <>
          <div aria-hidden className="mt-8 flex items-center justify-center gap-4 [--climb:40px] [--from:0]">
            <span
              className="grid size-16 place-items-center rounded-full border-2 border-current font-black text-[24px] opacity-50"
              style={{ color: before.color }}
            >
              {before.level}
            </span>
            <span
              className="grid size-9 place-items-center rounded-full bg-(--reward)/15 text-(--reward)"
              style={{ animation: MOTION.arrow }}
            >
              <ChevronUp className="size-5" strokeWidth={2.6} />
            </span>
            <span
              className="grid size-24 place-items-center rounded-full bg-(--reward)/12"
              style={{ animation: MOTION.badge }}
            >
              <span className="grid size-19 place-items-center rounded-full border-[3px] border-(--reward) bg-(--reward)/12">
                <Star className="size-8 fill-(--reward) text-(--reward)" />
              </span>
            </span>
          </div>
          <p
            className="-mb-2 mt-6 font-extrabold text-[13px]/5 text-[color-mix(in_srgb,var(--reward)_55%,var(--ink))] tracking-[.1em]"
            style={{ animation: MOTION.words }}
          >
            SEVİYE {level}
          </p>
        </>
      }
      title={name}
      text={description}
      button="Devam Et! ⭐"
      motion={MOTION}
      feedback="levelUp"
      burst={<Stars color={color} />}
    />
  );
}

/** Lots are drawn once for each opening. */
const drawStars = (): CSSProperties[] =>
  Array.from({ length: 8 }, (_, at) => {
    // Even steps of 45 degrees without a shift, so that just the distance is left to chance. Star
    // 2 stands at 90 degrees, where the cosine is 0 and the sine 1: straight below the centre, as
    // y grows downwards on the screen.
    const angle = (at / 8) * 2 * Math.PI;
    // From 50 to just under 90 pixels.
    const distance = 50 + Math.random() * 40;
    return { translate: `${Math.cos(angle) * distance}px ${Math.sin(angle) * distance}px` };
  });

function Stars({ color }: { color: string }) {
  // The function itself is passed, not its result, so React calls it on the first render and the
  // stars keep their places afterwards. The colour is no part of the draw and comes in through the
  // parent's style.
  const [stars] = useState(drawStars);
  return (
    <i
      aria-hidden
      className="pointer-events-none absolute top-1/2 left-1/2 opacity-0"
      style={{ color, animation: 'stars 1200ms 400ms both' }}
    >
      {stars.map((star, at) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the index is the star's place
        <Star key={at} size={10} className="absolute fill-current" style={star} />
      ))}
    </i>
  );
}
