import { SeaDrawing } from './SeaDrawing';

/** A flag on a buoy: something went aground here. */
export const BuoyDrawing = () => (
  <SeaDrawing>
    <g transform="translate(73 32) scale(1.18)">
      <path d="M22 12h36v48L40 47 22 60z" fill="#2563eb" />
      <path d="M22 12h9v41l-9 7z" fill="#1d4ed8" />
      <path d="M39 47h3v26h-3z" fill="#475569" />
      <path d="M24 72h32l7 24H17z" fill="#f97316" />
      <path d="M21.5 81h37l2.5 8H19z" fill="#fff" />
    </g>
  </SeaDrawing>
);
