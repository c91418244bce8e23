import lines from './depthLines.svg';

/**
 * The sea of a public page: a chart's depth lines in the page's own colour, behind its first words. Where the whole
 * window is a chart already, see MarginChart, they would only cross its lines.
 */
export const DepthLines = () => (
  <div
    aria-hidden
    className="pointer-events-none absolute min-[1100px]:in-data-chart:hidden inset-x-0 top-0 -z-10 h-100 bg-(--accent) opacity-70 [mask-composite:intersect] mask-no-repeat [mask-position:right_top] [mask-size:1440px_480px,100%_100%]"
    style={{ maskImage: `url("${lines}"), radial-gradient(95% 100% at 88% 0%, #000 8%, transparent 78%)` }}
  />
);
