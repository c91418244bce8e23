/**
 * Draws the decorative sea: a container ship and, painted after it and so over its lower part,
 * four waves, each lower one in front of the one above. For each wave swell draws one crest, and
 * every "t" mirrors the curve before it, giving trough and crest in turn. A length of 150 takes 10
 * repeats for 1500 units, enough to pass the 1200 wide view even from a start at -160. The path
 * then closes at 500, below the view's 360.
 */
const swell = (x: number, y: number, length: number, height: number) =>
  `M${x} ${y}q${length / 2}-${height} ${length} 0${`t${length} 0`.repeat(Math.ceil(1500 / length))}V500H${x}z`;

/** Calm water with one of the fleet on it. It goes as soon as the conversation begins. */
export const OpenSea = () => (
  <div
    aria-hidden
    className="pointer-events-none absolute inset-x-0 bottom-0 -z-10 h-[43%] overflow-hidden [container-type:size]"
  >
    <Ship />
    <svg
      viewBox="0 0 1200 360"
      preserveAspectRatio="xMidYMin slice"
      className="absolute inset-x-0 top-21 h-full w-full"
      aria-hidden="true"
    >
      <path d={swell(-30, 10, 150, 7)} className="fill-[#c5e8fd] dark:fill-[#0b3550]" />
      <path d={swell(-110, 40, 190, 10)} className="fill-[#d3edfd] dark:fill-[#092b42]" />
      <path d={swell(-20, 82, 250, 13)} className="fill-[#e2f3fe] dark:fill-[#082234]" />
      <path d={swell(-160, 140, 320, 16)} className="fill-[#eef7fe] dark:fill-[#071a28]" />
    </svg>
  </div>
);

/**
 * Boxes in each stack, from the bridge towards the bow. Stacks stand 17.5 apart from x 126, so the
 * eleventh begins at 301 and ends at 317.6, just before the deck's edge at 318. A twelfth would
 * hang over the bow.
 */
const STACKS = [3, 4, 4, 3, 4, 5, 4, 3, 4, 3, 2];
/**
 * The index moves by 2 per level and 3 per stack, modulo the 7 colours, so boxes next to or above
 * each other differ. With only 3 colours, neighbouring stacks would match level by level.
 */
const BOXES = ['#0369a1', '#b4432f', '#94a3b8', '#ea580c', '#cbd5e1', '#38bdf8', '#0c4a6e'];

/** Stays away where the composer would lie across it. */
const Ship = () => (
  <svg
    viewBox="48 76 310 116"
    className="absolute top-9 right-[9%] w-44 [@container_(height<340px)]:hidden dark:brightness-80 lg:top-3.5 lg:right-[15%] lg:w-60"
    aria-hidden="true"
  >
    {STACKS.flatMap((height, row) =>
      Array.from({ length: height }, (_, level) => (
        <path
          // biome-ignore lint/suspicious/noArrayIndexKey: boxes that never move
          key={`${row} ${level}`}
          d={`M${126 + row * 17.5} ${141 - level * 10}h16.6v9.2h-16.6z`}
          fill={BOXES[(row * 3 + level * 2) % BOXES.length]}
        />
      )),
    )}
    <path d="M76 102h38v48H76z" fill="#f1f5f9" />
    <path d="M102 102h12v48h-12z" fill="#cbd5e1" />
    <path d="M69 94h54v11H69z" fill="#f8fafc" stroke="#cbd5e1" />
    <path d="M72 97h48v4H72z" fill="#0c4a6e" />
    <path d="M80 114h28M80 124h28M80 134h28" stroke="#64748b" strokeWidth="2.4" strokeDasharray="3 4" />
    <path d="M60 110h13v40H60z" fill="#1e3a8a" />
    <path d="M60 116h13v6H60z" fill="#fff" />
    <path d="M96 94V78M90 84h12" stroke="#94a3b8" strokeWidth="2" />
    <path
      d="M52 150H318C330 150 338 144 352 138 347 158 340 172 330 186H74C62 180 55 168 52 150Z"
      fill="#1e3a8a"
    />
    <path d="M62 174h276l-8 12H74z" fill="#b4432f" />
  </svg>
);
