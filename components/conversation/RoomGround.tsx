import { Anchor, Compass, Ship, Waves } from 'lucide-react';
import { memo, type ReactNode } from 'react';

const ICONS = [Anchor, Compass, Ship, Waves];
const TURN = 17; // degrees from one icon to the next

/** 80 icons stand in cells of 88 px, 24 in a grid that fills the ground. */
const GRIDS = {
  80: { grid: 'auto-rows-[88px] grid-cols-[repeat(auto-fill,minmax(88px,1fr))]', size: 30 },
  24: { grid: 'grid-cols-6 grid-rows-4', size: 38 },
};

const Pattern = memo(({ icons }: { icons: keyof typeof GRIDS }) => (
  <div
    aria-hidden
    className={`pointer-events-none absolute inset-0 -z-10 grid place-items-center overflow-hidden text-white/40 forced-colors:hidden dark:text-white/[.045] ${GRIDS[icons].grid}`}
  >
    {Array.from({ length: icons }, (_, index) => {
      const Glyph = ICONS[index % ICONS.length]!;
      return (
        <Glyph
          // biome-ignore lint/suspicious/noArrayIndexKey: drawn once
          key={index}
          size={GRIDS[icons].size}
          strokeWidth={1.5}
          style={{ rotate: `${(TURN * index) % 360}deg` }}
        />
      );
    })}
  </div>
));

type RoomGroundProps = { icons?: keyof typeof GRIDS; className?: string; children?: ReactNode };

/** Still water: the light grey ground of a conversation between people, with faint maritime icons. */
export const RoomGround = ({ icons = 80, className = '', children }: RoomGroundProps) => (
  <div
    className={`relative isolate flex min-h-0 flex-1 flex-col bg-[#e2e8f0] [--ground:#e2e8f0] dark:bg-[#050505] dark:[--ground:#050505] ${className}`}
  >
    <Pattern icons={icons} />
    {children}
  </div>
);
