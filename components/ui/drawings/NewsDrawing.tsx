import { SeaDrawing } from './SeaDrawing';

/** A boat folded from a newspaper. */
export const NewsDrawing = () => (
  <SeaDrawing>
    <path fill="var(--sea-paper)" d="m120 32 42 70H78z" />
    <path fill="var(--sea-shade)" d="m120 32 42 70h-42z" />
    <path fill="none" stroke="var(--sea-line)" strokeWidth={3.6} d="M108 66h24m-30 10h36M97 86h20" />
    <rect width={22} height={14} x={122} y={82} fill="#2563eb" rx={2} />
    <circle cx={138} cy={87} r={2.4} fill="#fde68a" />
    <path fill="#7dd3fc" d="m122 94 7-6 6 5 4-3 5 4v2h-22z" />
    <path fill="var(--sea-paper)" d="m36 92 42 10h84l42-10c-8 24-20 42-38 56H74c-18-14-30-32-38-56" />
    <path fill="var(--sea-shade)" d="M120 102h42l42-10c-8 24-20 42-38 56h-46z" opacity={0.6} />
    <path fill="none" stroke="var(--sea-line)" strokeWidth={4} d="M66 112h44m-38 10h36" />
    <rect width={52} height={7} x={124} y={110} fill="#f97316" rx={2} />
    <path fill="none" stroke="var(--sea-line)" strokeWidth={4} d="M126 125h40" />
  </SeaDrawing>
);
