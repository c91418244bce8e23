/** Depth lines and soundings; drawn, not measured. */
const CHART = '/assets/images/sea-chart.svg';

/**
 * The chart beneath the sign-in: it stays while the form scrolls over it. Its box needs `relative isolate`.
 * A little larger than the screen, so that its edges stay outside while the screen grows to its size.
 */
export const SeaChart = () => (
  <div aria-hidden data-sea className="pointer-events-none absolute inset-0 -z-10">
    <div className="sticky top-0 h-[calc(100dvh-var(--top-inset,0px))] overflow-hidden sea-ground">
      <img
        src={CHART}
        alt=""
        className="absolute -inset-[6%] h-[112%] w-[112%] max-w-none object-cover opacity-90 motion-safe:transition-[opacity,scale] motion-safe:duration-1000 motion-safe:ease-settle motion-safe:starting:scale-90 motion-safe:starting:opacity-0"
      />
      <div className="absolute -top-24 left-1/2 size-[560px] -translate-x-1/2 rounded-full bg-[radial-gradient(closest-side,rgba(56,189,248,.25),transparent)] dark:opacity-60" />
    </div>
  </div>
);
