/*
 * Sets one seated figure between two dashed outlines on the shared sea scene. SVG paints later
 * elements over earlier ones, so the order here is the depth: outlines first, then the figure from
 * body to face, and the hull last. The hull starts at y 106 and so covers the lower ends of the
 * outlines, which reach down to 108.
 */
import { SeaDrawing } from './SeaDrawing';

/**
 * Drawn around x = 0, so `at` is the middle of the figure: 74 puts the shoulders from 53 to 95.
 */
const FreePlace = ({ at }: { at: number }) => (
  <g fill="none" stroke="var(--sea-line)" strokeWidth={2.6} transform={`translate(${at})`}>
    <circle cy={62} r={12.5} strokeDasharray="4 4.2" />
    <path strokeDasharray="4 4.4" d="M-21 108v-9q0-19 21-19t21 19v9" />
  </g>
);

/** A boat with one sailor aboard and two places still free. */
export const CrewDrawing = () => (
  <SeaDrawing>
    <FreePlace at={74} />
    <FreePlace at={166} />
    <path fill="#2563eb" d="M94 110V94q0-20 26-20t26 20v16z" />
    <path fill="#1d4ed8" d="M132 75q14 4 14 19v16h-10V92q0-12-4-17" />
    <path fill="var(--sea-paper)" d="M111 74h18l-9 14z" />
    <rect width={12} height={13} x={114} y={64} fill="#d69c74" rx={3} />
    <circle cx={120} cy={56} r={14.5} fill="#e8b48e" />
    <path fill="var(--sea-paper)" d="M104 46c-5-13 6-20 16-20s21 7 16 20q-16 6-32 0" />
    <path fill="#0f172a" d="M104.5 44q15.5 6 31 0l.5 5q-16 5.5-32 0z" />
    <circle cx={120} cy={37} r={2.8} fill="#f97316" />
    <circle cx={114.5} cy={57} r={1.9} fill="#0f172a" />
    <circle cx={125.5} cy={57} r={1.9} fill="#0f172a" />
    <path fill="none" stroke="#0f172a" strokeWidth={1.8} d="M115.5 63q4.5 3.5 9 0" />
    <path fill="var(--sea-paper)" d="M40 106h160c-5 17-14 30-26 40H66a80 80 0 0 1-26-40" />
    <path fill="#f97316" d="M40 106h160l-2.4 7H42.4z" />
    <path fill="none" stroke="var(--sea-shade)" strokeWidth={8} d="M76 126zm29 0zm30 0zm29 0z" />
  </SeaDrawing>
);
