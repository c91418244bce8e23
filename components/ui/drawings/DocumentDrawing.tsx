import { SeaDrawing } from './SeaDrawing';

/** A certificate kept dry by a lifebuoy. */
export const DocumentDrawing = () => (
  <SeaDrawing>
    <g transform="rotate(-7 120 84)">
      <path fill="var(--sea-paper)" d="M88 22h44l24 24v92H88z" />
      <path fill="var(--sea-shade)" d="m132 22 24 24h-24z" />
      <rect width={22} height={24} x={98} y={34} fill="#bae6fd" rx={3} />
      <circle cx={109} cy={43} r={5} fill="#e8b48e" />
      <path fill="#2563eb" d="M100 58q1-10 9-10t9 10z" />
      <path fill="none" stroke="var(--sea-line)" strokeWidth={4} d="M98 68h46M98 78h46M98 88h28" />
      <path fill="#ea580c" d="m134 94-4 18 8-4 8 4-3-18z" />
      <circle cx={139} cy={90} r={9} fill="#f97316" />
      <path fill="none" stroke="#fff" strokeWidth={2.5} d="m135 90 3 3 5-6" />
    </g>
    <path
      fill="#f97316"
      fillRule="evenodd"
      d="M62 120a58 19 0 0 1 116 0 58 22 0 0 1-116 0m30-2a28 8 0 0 0 56 0z"
    />
    <path
      fill="var(--sea-paper)"
      d="M62 120q0 9 11 15l17-12q-4-3-2-5l-22-8q-4 5-4 10m116 0q0 9-11 15l-17-12q4-3 2-5l22-8q4 5 4 10m-72 21.5 3-15.5h22l3 15.5q-14 1.5-28 0"
    />
    <path fill="none" stroke="var(--sea-ink)" strokeWidth={1.8} d="M62 121q4 20 58 21t58-21" opacity={0.3} />
  </SeaDrawing>
);
