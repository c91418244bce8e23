/**
 * Draws a decorative oval of sea with one floating object, picked by key from a table of SVG
 * fragments; the buoy is the default. The object's picture comes first and the waves are laid over
 * it, so its lower part looks sunk in the water. The whole is hidden from screen readers, so the
 * screen needs words of its own.
 */
type SeaDrawingProps = {
  /** What drifts on the water: a marked place, a journey to begin, a message to come. */
  thing?: keyof typeof THINGS;
};

/**
 * Each fragment is drawn for the same 80 by 112 box, and its key becomes an allowed `thing` by
 * itself.
 */
const THINGS = {
  buoy: (
    <>
      <path d="M22 12h36v48L40 47 22 60z" fill="#2563eb" />
      <path d="M22 12h9v41l-9 7z" fill="#1d4ed8" />
      <path d="M39 47h3v26h-3z" fill="#475569" />
      <path d="M24 72h32l7 24H17z" fill="#f97316" />
      <path d="M21.5 81h37l2.5 8H19z" fill="#fff" />
    </>
  ),
  boat: (
    <>
      <path d="M38.500 12h3v66h-3z" fill="#475569" />
      <path d="M36 20v50H8c14-12 24-29 28-50z" fill="#f97316" />
      <path d="M44 14c18 14 28 34 30 56H44z" fill="#2563eb" />
      <path d="M44 14c6 18 8 36 7 56h-7z" fill="#1d4ed8" />
      <path d="M4 78h72c-3 12-10 20-18 24H22C14 98 7 90 4 78z" fill="#fff" />
      <path d="M4 78h72l-1.500 5h-69z" fill="#cbd5e1" />
    </>
  ),
  bottle: (
    <g transform="rotate(24 40 66)">
      <path d="M34 16h12v10H34z" fill="#b45309" />
      <path
        d="M33 24h14v16c0 6 9 10 9 22v38c0 6-4 10-10 10H34c-6 0-10-4-10-10V62c0-12 9-16 9-22z"
        fill="#34d399"
      />
      <path d="M32 58h16v38H32z" fill="#fff7ed" />
      <path d="M32 70h16v7H32z" fill="#f97316" />
      <path d="M27 64c0-8 4-12 6-16v52h-3c-2 0-3-1-3-3z" fill="#fff" opacity=".35" />
    </g>
  ),
};

/** The sea of a screen that has nothing else to show. */
export function SeaDrawing({ thing = 'buoy' }: SeaDrawingProps) {
  // The wave box of 208 by 160 matches h-40 and w-52, so one unit is one pixel at the usual root
  // size: the back swell, at y 114, lies 114 - 8 = 106 px down.
  return (
    <span
      aria-hidden
      className="relative mx-4 my-2 grid h-40 w-52 place-items-center overflow-hidden rounded-[50%] bg-sky-100 dark:bg-sky-950"
    >
      <svg viewBox="0 0 80 112" className="bob -mt-5 h-30" aria-hidden="true">
        {THINGS[thing]}
      </svg>
      <svg viewBox="16 8 208 160" className="absolute inset-0 size-full" aria-hidden="true">
        <path
          d="M0 114q17-9 34 0t34 0 34 0 34 0 34 0 34 0 34 0V176H0z"
          className="fill-sky-300 dark:fill-sky-800"
        />
        <path
          d="M-12 134q17-8 34 0t34 0 34 0 34 0 34 0 34 0 34 0 34 0V176H-12z"
          className="fill-sky-400/70 dark:fill-sky-700/70"
        />
      </svg>
    </span>
  );
}
