/** On wide windows the column lies on a sea chart. It stays while the text scrolls, and fades out behind the text. */
export const MarginChart = () => (
  <div
    aria-hidden
    className="pointer-events-none absolute inset-0 -z-10 hidden mask-[linear-gradient(90deg,#000,transparent_calc(50%-360px),transparent_calc(50%+360px),#000)] min-[1100px]:block"
  >
    <div className="absolute inset-0 bg-[radial-gradient(44%_48%_at_100%_50%,rgba(3,105,161,.38),transparent),radial-gradient(42%_60%_at_0%_88%,rgba(3,105,161,.32),transparent)]" />
    {/* Lazy: a phone, which does not show it, does not fetch it either. */}
    <img src="/assets/images/sea-chart.svg" alt="" loading="lazy" className="size-full object-cover" />
  </div>
);
