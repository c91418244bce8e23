import { SeaDrawing } from './SeaDrawing';

/** A sailing boat: a journey to begin. */
export const BoatDrawing = () => (
  <SeaDrawing>
    <g transform="translate(73 32) scale(1.18)">
      <path d="M38.5 12h3v66h-3z" fill="#475569" />
      <path d="M36 20v50H8c14-12 24-29 28-50z" fill="#f97316" />
      <path d="M44 14c18 14 28 34 30 56H44z" fill="#2563eb" />
      <path d="M44 14c6 18 8 36 7 56h-7z" fill="#1d4ed8" />
      <path d="M4 78h72c-3 12-10 20-18 24H22C14 98 7 90 4 78z" fill="#fff" />
      <path d="M4 78h72l-1.5 5h-69z" fill="#cbd5e1" />
    </g>
  </SeaDrawing>
);
