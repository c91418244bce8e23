/**
 * Draws an eight-pointed rose by turning one two-toned point around the centre. The diagonals come
 * first, at 0.6 size, so the full-size main points are painted over them.
 */
const POINTS = [45, 135, 225, 315, 0, 90, 180, 270];

/** Inlaid in the planks of the deck, therefore flattened. */
export const CompassRose = () => (
  <svg aria-hidden="true" viewBox="-50 -50 100 100" className="h-[130%] scale-y-50 opacity-70">
    <circle r="46" fill="none" stroke="#5b3416" strokeWidth="2" />
    {POINTS.map((angle) => (
      <g key={angle} transform={`rotate(${angle}) scale(${angle % 90 ? 0.6 : 1})`}>
        <path d="M0-44 8-8 0 0z" fill="#5b3416" />
        <path d="M0-44-8-8 0 0z" fill="#e7c49a" />
      </g>
    ))}
  </svg>
);
