import { SeaDrawing } from './SeaDrawing';

/** A sea chart: whoever has lost the way looks there. */
export const ChartDrawing = () => (
  <SeaDrawing>
    <path fill="var(--sea-paper)" d="m48.8 56 43.7-16.8L100 125l-43.7 16.9z" />
    <path fill="#bae6fd" d="m92.5 39.2 47 9 7.4 85.6-47-9z" />
    <path fill="var(--sea-paper)" d="m139.4 48.1 43.7-16.8 7.5 85.6-43.7 17z" />
    <path
      fill="#86efac"
      d="M52.4 98q16.6-17.6 26-2.3T97.5 98l2.4 26.9-43.7 16.9zm94.6 35.8-2-21.9q10.6-17 23-12T188 88l2.6 28.8z"
    />
    <path
      fill="none"
      stroke="#f97316"
      strokeDasharray="1 6"
      strokeWidth={3.2}
      d="M65 80.8q16.3-19.5 33.5-7T128 89.3t36-1.1"
    />
    <path
      fill="none"
      stroke="var(--sea-line)"
      strokeWidth={1.6}
      d="M92.5 39.2 100 125m39.4-77 7.5 85.7"
      opacity={0.6}
    />
    <path fill="none" stroke="#ea580c" strokeWidth={3.2} d="m60.7 77.1 8.6 7.3m-.7-8-7.3 8.7" />
    <g transform="translate(-7 4)">
      <path fill="#2563eb" d="M168 84c-14-16-20-24-20-34a20 20 0 0 1 40 0c0 10-6 18-20 34" />
      <path fill="#1d4ed8" d="M168 84c14-16 20-24 20-34a20 20 0 0 0-20-20z" />
      <circle cx={168} cy={50} r={8} fill="#fff" />
    </g>
  </SeaDrawing>
);
