import { SeaDrawing } from './SeaDrawing';

/** A knight that keeps watch on its raft. */
export const ChessDrawing = () => (
  <SeaDrawing>
    <path
      fill="var(--sea-paper)"
      d="M98 106c0-22 18-28 16-42-8 6-18 12-26 10s-8-12-2-17l19-17c1-8 5-14 12-17l4 9c24 2 36 24 34 48-1 12-3 18-3 26z"
    />
    <path fill="var(--sea-shade)" d="M121 32c24 2 36 24 34 48-1 12-3 18-3 26h-20c8-24 8-52-11-74" />
    <circle cx={110} cy={50} r={3} fill="#0f172a" />
    <path fill="none" stroke="var(--sea-line)" strokeWidth={2.4} d="m90 67 5-3" />
    <rect width={70} height={9} x={90} y={104} fill="#2563eb" rx={4} />
    <path fill="#1d4ed8" d="M84 113h82l6 12H78z" />
    <path fill="var(--sea-paper)" d="M64.2 124h111.6l16.2 22H48z" />
    <path fill="none" stroke="#f97316" strokeWidth={3} d="M59 123h122" transform="matrix(.9 0 0 1 12 0)" />
    <path
      fill="var(--sea-ink)"
      d="M82.8 124h18.6L96 135H76.8zm37.2 0h18.6l3 11H120zm37.2 0h18.6l8.1 11h-20.4zM56 135h20.7l-6 11H48zm39.9 0h24v11H96zm45.6 0h21.9l5.7 11H144z"
    />
  </SeaDrawing>
);
