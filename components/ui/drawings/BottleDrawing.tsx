import { SeaDrawing } from './SeaDrawing';

/** A letter in a bottle: it waits for the line. */
export const BottleDrawing = () => (
  <SeaDrawing>
    <g transform="translate(73 32) scale(1.18)">
      <g transform="rotate(24 40 66)">
        <path d="M34 16h12v10H34z" fill="#b45309" />
        <path
          d="M33 24h14v16c0 6 9 10 9 22v38c0 6-4 10-10 10H34c-6 0-10-4-10-10V62c0-12 9-16 9-22z"
          fill="#34d399"
        />
        <path d="M32 58h16v38H32z" fill="#fff7ed" />
        <path d="M32 70h16v7H32z" fill="#f97316" />
        <path d="M27 64c0-8 4-12 6-16v52h-3c-2 0-3-1-3-3z" fill="#fff" opacity=".35" />
      </g>
    </g>
  </SeaDrawing>
);
