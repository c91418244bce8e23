/** Two swells at the foot of a filled card, which needs `relative isolate overflow-hidden`. */
export const WaveFoot = ({ className = 'h-24' }: { className?: string }) => (
  <svg
    viewBox="0 0 400 96"
    preserveAspectRatio="none"
    aria-hidden="true"
    className={`pointer-events-none absolute inset-x-0 bottom-0 -z-10 w-full fill-white ${className}`}
  >
    <path d="M0 40q50-22 100 0t100 0 100 0 100 0V96H0z" opacity=".06" />
    <path d="M-40 62q50-20 100 0t100 0 100 0 100 0 100 0V96H-40z" opacity=".07" />
  </svg>
);
