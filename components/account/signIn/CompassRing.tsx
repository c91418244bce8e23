/**
 * Draws a dial of 59 ticks, at 6 to 354 degrees; `slice(1)` drops 0, where the orange mark stands.
 * Each tick is drawn at the top and rotated about the origin, the viewBox's centre.
 */
const TICKS = Array.from({ length: 60 }, (_, index) => index * 6).slice(1);

/** The compass rose around the app icon; north is orange. */
export const CompassRing = () => (
  <svg viewBox="-66 -66 132 132" aria-hidden="true" className="absolute -inset-4 size-[132px]">
    <g stroke="#bae6fd" strokeLinecap="round">
      {TICKS.map((angle) => (
        <path
          key={angle}
          d={angle % 30 ? 'M0-64v4' : 'M0-64v6'}
          strokeWidth={angle % 30 ? 1 : 1.5}
          opacity={angle % 30 ? 0.5 : 0.85}
          transform={`rotate(${angle})`}
        />
      ))}
    </g>
    <path d="M0-64v9" stroke="#f97316" strokeWidth="3" strokeLinecap="round" />
  </svg>
);
