/*
 * Draws five decorative pictures as inline SVG, each a component without props or state that hands
 * its shapes to one shared frame. The frame turns filling off by default, so a shape without its
 * own fill shows only its stroke. It also lets drawing run past the view box, which the globe and
 * the waves of the morning picture rely on. The seal, the shoulder boards and the voice bars are
 * computed from small numbers; the other shapes are written out as fixed coordinates. The frame is
 * hidden from assistive technology, so nothing a reader needs may be told by a picture alone.
 */
import type { ReactNode } from 'react';

/** The small pictures above the seafarer features, 320 × 150 each. */
const Scene = ({ children }: { children: ReactNode }) => (
  <svg viewBox="0 0 320 150" className="h-37 w-full overflow-visible" fill="none" aria-hidden="true">
    {children}
  </svg>
);

/** A globe with a voyage half round it. */
export const GlobeScene = () => (
  <Scene>
    <g stroke="#38bdf8" strokeOpacity=".38">
      <circle cx="160" cy="150" r="122" fill="#082136" />
      <ellipse cx="160" cy="150" rx="84" ry="122" />
      <ellipse cx="160" cy="150" rx="38" ry="122" />
      <path d="M160 28v122M54 90q106 30 212 0M82 56q78 22 156 0" />
    </g>
    <path
      d="M70 122C100 46 196 34 250 106"
      stroke="#fb923c"
      strokeWidth="2.500"
      strokeDasharray="1 7"
      strokeLinecap="round"
    />
    <circle cx="70" cy="122" r="5" fill="#fff" />
    <circle cx="250" cy="106" r="5" fill="#fff" />
    <circle cx="250" cy="106" r="11" stroke="#fff" strokeOpacity=".45" />
    <path d="M146 52h26l-5 9h-17zM153 44h6v7h-6z" fill="#fff" />
  </Scene>
);

/** Twelve discs round a centre: the edge of a seal. */
const petals = (radius: number) =>
  Array.from({ length: 12 }, (_, at) => {
    // Steps of π/6 are 30 degrees, so twelve discs close the ring. The centre 238, 104 is that of
    // the blue circle in VerifiedScene, and moving the seal means changing both, along with the
    // tick.
    const x = 238 + 23 * Math.cos((at * Math.PI) / 6);
    // Neighbouring centres on the ring of 23 lie about 11.9 apart, so discs of radius 8 overlap
    // into an unbroken scalloped edge. Called with 13 first and 8 after it, the white discs reach
    // 36 from the centre and the blue ones 31, which leaves a white rim of 5.
    const y = 104 + 23 * Math.sin((at * Math.PI) / 6);
    // Two half circles, because SVG draws nothing for an arc that ends where it starts. The pen
    // begins at the left edge of the disc: for the first disc with radius 8 that is 261 - 8 = 253,
    // then 16 to the right and 16 back. The minus sign also separates the numbers, so the radius
    // must be positive.
    return `M${(x - radius).toFixed(1)} ${y.toFixed(1)}a${radius} ${radius} 0 1 0 ${2 * radius} 0a${radius} ${radius} 0 1 0-${2 * radius} 0z`;
  }).join('');

/** Job posts in a pile, the upper one stamped. */
export const VerifiedScene = () => (
  <Scene>
    <rect x="76" y="26" width="168" height="70" rx="14" fill="#0b2740" />
    <rect x="62" y="40" width="196" height="76" rx="15" fill="#123a5c" />
    <rect x="48" y="56" width="224" height="110" rx="16" fill="#fff" />
    <rect x="64" y="72" width="40" height="40" rx="10" fill="#0c4a6e" />
    <path d="M73 98l11-18 11 18c-7 4-15 4-22 0z" fill="#fff" />
    <path d="M116 84h82M116 102h54" stroke="#94a3b8" strokeWidth="8" strokeLinecap="round" />
    <path d="M64 134h96" stroke="#e2e8f0" strokeWidth="8" strokeLinecap="round" />
    <path d={petals(13)} fill="#fff" />
    <path d={petals(8)} fill="#2563eb" />
    <circle cx="238" cy="104" r="26" fill="#2563eb" />
    <path d="M226 106l9 9 17-19" stroke="#fff" strokeWidth="6" strokeLinecap="round" strokeLinejoin="round" />
  </Scene>
);

/** Shoulder boards from third officer to master. */
export const RanksScene = () => (
  <Scene>
    {[1, 2, 3, 4].map((stripes) => {
      // Boards are 50 wide and 62 apart, which leaves gaps of 12: they start at 36, 98, 160 and
      // 222, and the last one ends at 272.
      const x = stripes * 62 - 26;
      // The shoulder of the board, at 86, 64, 42 and 20. All boards end at y 160, so a smaller
      // value makes a taller board.
      const top = 108 - stripes * 22;
      // Stripes are laid from the bottom up at 142, 127, 112 and 97. Each rank raises the board by
      // 22 but adds only 15 of stripes, so the button at top + 18 stays clear of them: 38 units
      // above the stripe on the first board, 59 above the highest on the last.
      return (
        <g key={stripes}>
          <path
            d={`M${x} ${top + 14}l25-14 25 14V160h-50z`}
            fill="#0d2b47"
            stroke="#38bdf8"
            strokeOpacity=".45"
          />
          <circle cx={x + 25} cy={top + 18} r="4" fill="#fbbf24" />
          {[1, 2, 3, 4].slice(0, stripes).map((line) => (
            <path key={line} d={`M${x + 1} ${157 - line * 15}h48`} stroke="#fbbf24" strokeWidth="7" />
          ))}
        </g>
      );
    })}
  </Scene>
);

/** The sun comes up behind the morning paper. */
export const MorningScene = () => (
  <Scene>
    <circle cx="160" cy="78" r="38" fill="#fb923c" />
    <g stroke="#fdba74" strokeWidth="3" strokeLinecap="round" strokeOpacity=".7">
      <path d="M160 26V12M123 41l-10-10M197 41l10-10M106 74H92M214 74h14" />
    </g>
    <path d="M-60 84q20-9 40 0t40 0 40 0 40 0 40 0 40 0 40 0 40 0 40 0 40 0 40 0v70H-60z" fill="#0c4a6e" />
    <path
      d="M-74 98q20-9 40 0t40 0 40 0 40 0 40 0 40 0 40 0 40 0 40 0 40 0 40 0 40 0v60H-74z"
      fill="#082f49"
    />
    <rect x="88" y="66" width="144" height="100" rx="10" fill="#f8fafc" />
    <path d="M102 84h116" stroke="#0f172a" strokeWidth="9" />
    <path d="M102 102h52v34h-52z" fill="#bae6fd" />
    <path d="M106 128h42l-5 8h-32zM116 120h8v8h-8zM126 116h8v12h-8z" fill="#0369a1" />
    <path d="M164 105h54M164 117h54M164 129h38M102 146h116" stroke="#cbd5e1" strokeWidth="5" />
  </Scene>
);

/**
 * Heights of the bars, set 12 apart from x 64 and centred on y 75, the middle of the bubble.
 * Seventeen of them end at 256, which centres the row at 160; another entry would push it off
 * centre to the right. The tallest, 74, runs from 38 to 112 and stays inside the bubble, which
 * spans 26 to 124.
 */
const VOICE = [10, 22, 14, 34, 54, 30, 66, 44, 74, 50, 28, 60, 38, 18, 42, 24, 12];
/** An answer, spoken, and what the listener makes of it. */
export const VoiceScene = () => (
  <Scene>
    <path
      d="M58 26h204a20 20 0 0 1 20 20v58a20 20 0 0 1-20 20H104l-26 22v-22H58a20 20 0 0 1-20-20V46a20 20 0 0 1 20-20z"
      fill="#1a1d45"
      stroke="#a78bfa"
      strokeOpacity=".5"
    />
    <path
      d={VOICE.map((height, at) => `M${64 + at * 12} ${75 - height / 2}v${height}`).join('')}
      stroke="#c4b5fd"
      strokeWidth="5"
      strokeLinecap="round"
    />
  </Scene>
);
