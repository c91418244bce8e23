/**
 * A container ship under way at night, lit by the glow ahead of her. 660 × 176, waterline at 152.
 * Each letter of a stack is one box, lowest first.
 */
const STACKS = [
  'nsbn',
  'bnon',
  'snbsn',
  'nbnso',
  'bsnbn',
  'onsnb',
  'nbosn',
  'snbn',
  'bnsn',
  'nob',
  'sn',
  'b',
];
/**
 * The keys are the letters used in STACKS, and the component draws one path for each entry. A
 * letter in STACKS without an entry here is never drawn, yet it still takes up its row, so a gap
 * shows and the boxes above it keep their height.
 */
const BOXES = { n: '#12304a', b: '#1d5c96', s: '#6f93ad', o: '#c2571b' };
/**
 * Columns stand WIDTH + 2 apart, so the twelve stacks take 12 × 33 = 396 units from x 150. The
 * shade laid over them in the component has that 396 written out, so a new width or another stack
 * needs it changed too.
 */
const WIDTH = 31;
/**
 * Rows are HEIGHT + 1 = 12.5 apart. A stack of five therefore tops out at 100 - 62.5 = 37.5, just
 * below the upper edge of the shade at 36; a sixth box would rise to 25 and stick out unshaded.
 */
const HEIGHT = 11.5;
/**
 * The y on which the stacks stand. SVG counts y downwards, so higher rows subtract: the lowest box
 * runs from 87.5 to 99 and leaves one unit free above the deck. The hull, funnel and accommodation
 * have 100 written into their paths and do not follow this constant.
 */
const DECK = 100;

/** All boxes of one colour as a single path. */
const boxesOf = (colour: string) =>
  STACKS.flatMap((stack, column) =>
    [...stack].map((letter, row) =>
      letter === colour
        ? `M${150 + column * (WIDTH + 2)} ${DECK - (row + 1) * (HEIGHT + 1)}h${WIDTH}v${HEIGHT}h-${WIDTH}z`
        : '',
    ),
  ).join('');

/**
 * Serves twice: as the visible hull and as the clip for the red band along the keel. The band is a
 * plain rectangle from y 140 to 160, and the clip cuts it to the slanting ends and the bottom at
 * 152. The pale line along the deck repeats the first part of this path by hand, so both must
 * change together.
 */
const HULL = 'M22 100H566c24 0 40-9 66-17-9 26-22 52-36 69H52c-16-13-26-32-30-52z';

/**
 * The caller sets size and place through className; the view box only fixes the proportions. The
 * gradient and clip ids are looked up in the whole page, so nothing else on it may use the same
 * ids for something different.
 */
export function NightShip({ className }: { className?: string }) {
  // SVG paints in document order, and the picture depends on it: first the boxes, then the shade
  // that darkens them towards the stern, then the superstructure. The hull comes after the dark
  // ellipse on the water and hides its upper part, and the red band and the lettering must follow
  // the hull or it would cover them.
  return (
    <svg viewBox="0 0 660 176" className={className} aria-hidden="true">
      <defs>
        <linearGradient id="night-hull">
          <stop stopColor="#081a2b" />
          <stop offset=".7" stopColor="#10385a" />
          <stop offset="1" stopColor="#3d86b5" />
        </linearGradient>
        <linearGradient id="night-shade">
          <stop stopColor="#000a14" stopOpacity=".62" />
          <stop offset="1" stopColor="#000a14" stopOpacity="0" />
        </linearGradient>
        <clipPath id="night-keel">
          <path d={HULL} />
        </clipPath>
      </defs>
      {Object.entries(BOXES).map(([letter, colour]) => (
        <path key={letter} d={boxesOf(letter)} fill={colour} />
      ))}
      <path d="M150 36h396v64H150z" fill="url(#night-shade)" />
      {/* Funnel, accommodation, bridge */}
      <path d="M46 46h26l4 54H44z" fill="#0b2b45" />
      <path d="M46 54h27l1 10H45.500z" fill="#f97316" />
      <path d="M84 34h50v66H84z" fill="#a9c0d1" />
      <path d="M84 34h22v66H84z" fill="#6d8aa0" />
      <path d="M76 20h68v15H76z" fill="#d5e3ee" />
      <path d="M80 24h60v6H80z" fill="#fde68a" />
      <path d="M91 46h38M91 58h38M91 70h38M91 82h38" stroke="#fcd34d" strokeWidth="4" strokeDasharray="5 5" />
      <path d="M110 20V2M102 9h16M566 100V62" stroke="#b9cfdf" strokeWidth="2" />
      <ellipse cx="320" cy="153" rx="290" ry="11" fill="#00101c" opacity=".55" />
      <path d={HULL} fill="url(#night-hull)" />
      <path d="M20 140h620v20H20z" fill="#7c2d1c" clipPath="url(#night-keel)" />
      <path
        d="M22 100H566c24 0 40-9 66-17"
        fill="none"
        stroke="#bae6fd"
        strokeOpacity=".7"
        strokeWidth="1.500"
      />
      <text x="258" y="131" fill="#dbeafe" fillOpacity=".82" fontSize="26" fontWeight="800" letterSpacing="9">
        KELDO
      </text>
      {/* Masthead lights, and green to starboard */}
      <circle cx="110" cy="3" r="2.500" fill="#fff" />
      <circle cx="566" cy="62" r="2.500" fill="#fff" />
      <circle cx="141" cy="38" r="2.500" fill="#4ade80" />
      <path
        d="M600 152q20-6 44 4M0 152q16-5 50 0"
        stroke="#e0f2fe"
        strokeOpacity=".55"
        strokeWidth="2"
        fill="none"
      />
    </svg>
  );
}
