/*
 * Paints a decorative backdrop in layers from back to front: a gradient, a tiled wave pattern, a
 * soft glow and, from the `md` breakpoint, a ship among swells. `swell` draws each band of water.
 */
import { useId } from 'react';

/**
 * The open sea behind a whole screen: sign-in, a public page's head. Lies beneath its box's content; the box needs
 * `relative isolate`. On wide screens a ship passes along the lower edge.
 */
export function Horizon() {
  // `url(#…)` looks the id up in the whole document, so a fixed one would clash as soon as two of
  // these were mounted.
  const pattern = useId();
  // In the ship's drawing the order of the paths is the depth. The hull reaches down to y 183 and
  // the swell drawn after it at 186 crests at 178.5, so the water laps over the keel; moved before
  // the ship, it would lie behind.
  return (
    <div
      aria-hidden
      className="pointer-events-none absolute inset-0 -z-10 overflow-hidden bg-[linear-gradient(180deg,#0c4a6e_0%,#0369a1_46%,#0ea5e9_100%)] dark:bg-[linear-gradient(180deg,#061c2c_0%,#082f49_50%,#075985_100%)]"
    >
      <svg className="absolute inset-0 size-full text-white" aria-hidden="true">
        <defs>
          <pattern id={pattern} width="96" height="28" patternUnits="userSpaceOnUse">
            <path
              d="M0 14q24-10 48 0t48 0"
              fill="none"
              stroke="currentColor"
              strokeOpacity=".07"
              strokeWidth="1.5"
            />
          </pattern>
        </defs>
        <rect width="100%" height="100%" fill={`url(#${pattern})`} />
      </svg>
      <div className="absolute -top-10 left-1/2 size-130 -translate-x-1/2 rounded-full bg-[radial-gradient(closest-side,rgba(125,211,252,.45),transparent)]" />
      <svg
        viewBox="0 0 1440 300"
        preserveAspectRatio="xMinYMax slice"
        className="absolute inset-x-0 bottom-0 hidden h-75 w-full md:block"
        aria-hidden="true"
      >
        <path d={swell(0, 150)} fill="#075985" opacity=".5" />
        <g fill="#e0f2fe" opacity=".92">
          <path d="M118 150h222c9 0 14-3 24-8-3 13-8 24-16 33H134c-8-5-13-14-16-25z" />
          <path d="M140 150v-46h26v46zM136 102h36v9h-36zM126 150v-34h9v34z" />
        </g>
        <path d="M184 150v-20h24v20zM234 150v-30h24v30zM284 150v-18h24v18z" fill="#7dd3fc" />
        <path d="M209 150v-30h24v30zM259 150v-22h24v22z" fill="#fdba74" />
        <path d={swell(0, 186)} fill="#0c4a6e" opacity=".6" />
        <path d={swell(-60, 226)} fill="#082f49" opacity=".65" />
        <path
          d="M1180 96q12-12 21 0 10-12 21 0M1244 122q9-9 16 0 8-9 16 0"
          fill="none"
          stroke="#e0f2fe"
          strokeWidth="2.5"
          strokeLinecap="round"
          opacity=".7"
        />
      </svg>
    </div>
  );
}

/**
 * The first arch is 120 wide, and each of the 12 `t` steps mirrors the one before, giving crest
 * and trough in turn: 13 × 120 = 1560 units. From 0 or -60 that ends at 1560 or 1500, past the
 * 1440 of the view box; an `x` below -120 would leave a gap at the right. The path then closes
 * along the bottom at 300.
 */
const swell = (x: number, y: number) => `M${x} ${y}q60-15 120 0${'t120 0'.repeat(12)}V300H${x}z`;
