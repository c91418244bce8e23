import { SeaDrawing } from './SeaDrawing';

/** A pencil for a mast, the answer sheet for a sail. */
export const ExamDrawing = () => (
  <SeaDrawing>
    <path fill="#f97316" d="M116 30h9v92h-9z" />
    <path fill="#ea580c" d="M122 30h3v92h-3z" />
    <path fill="#fde68a" d="m116 30 4.5-14 4.5 14z" />
    <path fill="#0f172a" d="m118.9 21 1.6-5 1.6 5z" />
    <path fill="var(--sea-paper)" d="M130 36c22 4 38 10 48 12-4 22-4 40 2 58-18-2-34-4-50-2z" />
    <path fill="var(--sea-shade)" d="M166 45.5q6 1.6 12 2.5c-4 22-4 40 2 58l-12-1.5c-5-19-6-38-2-59" />
    <path fill="none" stroke="#10b981" strokeWidth={3.6} d="m139 56 4 4.5 7-8M138 73l4 4.5 7-8" />
    <path fill="none" stroke="#ef4444" strokeWidth={3.6} d="m139 88 7 7m0-7-7 7" />
    <path fill="none" stroke="var(--sea-line)" strokeWidth={3.6} d="m155 59 8 1.5M154 75l9 1m-9 16 9 1" />
    <path fill="#2563eb" d="M110 44c-14 24-30 44-50 60h50z" />
    <path fill="#1d4ed8" d="M110 44c-4 22-6 40-6 60h6z" />
    <path fill="var(--sea-paper)" d="M52 114h136c-5 17-14 28-24 36H76c-10-8-19-19-24-36" />
    <path fill="#f97316" d="M52 114h136l-2 7H54z" />
  </SeaDrawing>
);
