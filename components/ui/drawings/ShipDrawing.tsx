import { SeaDrawing } from './SeaDrawing';

/** A container ship, laden. */
export const ShipDrawing = () => (
  <SeaDrawing>
    <rect width={30} height={42} x={66} y={58} fill="var(--sea-paper)" rx={2} />
    <path fill="var(--sea-shade)" d="M86 58h10v42H86z" />
    <rect width={40} height={11} x={61} y={49} fill="var(--sea-paper)" rx={2} />
    <rect width={34} height={4.5} x={64} y={52} fill="#0f172a" rx={1} />
    <path
      fill="none"
      stroke="var(--sea-line)"
      strokeDasharray=".1 4.500"
      strokeWidth={2.6}
      d="M72 68h8m-8 8h8m-8 8h8"
    />
    <path fill="#f97316" d="M52 68h11v32H52z" />
    <path fill="var(--sea-paper)" d="M52 73h11v5H52z" />
    <path fill="none" stroke="var(--sea-line)" strokeWidth={2.4} d="M81 49V38m-5 0h10" />
    <rect width={17.5} height={12.5} x={102} y={86} fill="#2563eb" rx={1} />
    <rect width={17.5} height={12.5} x={102} y={72} fill="#f97316" rx={1} />
    <rect width={17.5} height={12.5} x={121} y={86} fill="var(--sea-paper)" rx={1} />
    <rect width={17.5} height={12.5} x={121} y={72} fill="#38bdf8" rx={1} />
    <rect width={17.5} height={12.5} x={121} y={58} fill="#2563eb" rx={1} />
    <rect width={17.5} height={12.5} x={140} y={86} fill="#f97316" rx={1} />
    <rect width={17.5} height={12.5} x={140} y={72} fill="var(--sea-paper)" rx={1} />
    <rect width={17.5} height={12.5} x={159} y={86} fill="#38bdf8" rx={1} />
    <path fill="var(--sea-ink)" d="M44 99h124c12 0 22-3 32-9-3 23-12 42-24 58H58c-10-12-14-28-14-49" />
    <path fill="var(--sea-paper)" d="M44 99h124c12 0 22-3 32-9l-1 6c-10 6-20 9-31 9H44.5z" opacity={0.9} />
    <path fill="#f97316" d="M45.8 126H189q-5 12-13 22H58c-6-7-10-14-12.2-22" />
  </SeaDrawing>
);
