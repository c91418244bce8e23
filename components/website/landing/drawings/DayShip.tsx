/*
 * Draws a cargo ship on a bright sea as one decorative SVG. The caller picks a cargo by name and
 * may replace the colours of hull, sky and sea. The parts are painted from back to front, so their
 * order in the markup decides what covers what: sky, sun and sea, then cargo and bridge, then the
 * hull, and last the waves.
 */
import { type ReactNode, useId } from 'react';

/**
 * The allowed cargo names are read from the keys of CARGOES, so a new drawing there is accepted
 * here without further change.
 */
type DayShipProps = {
  cargo: keyof typeof CARGOES;
  hull?: string;
  sky?: string;
  sea?: string;
  className?: string;
};

/**
 * `satisfies` checks the values but keeps the exact keys; a plain Record annotation would widen
 * `cargo` to any string. Each cargo stands on the deck line y = 148 and stays right of the bridge,
 * which ends at x = 120. Containers are 22 high, so the rows start at 126, 104 and 82.
 */
const CARGOES = {
  pipes: (
    <>
      <path
        d="M120 140h196M120 134h196M160 148v-14M204 148v-14M248 148v-14M292 148v-14"
        stroke="#94a3b8"
        strokeWidth="2.500"
      />
      <path d="M204 138v-36l26-10" fill="none" stroke="#475569" strokeWidth="3" />
      <path d="M222 148v-18h14v18z" fill="#f97316" />
    </>
  ),
  containers: (
    <>
      <path d="M124 126h24v22h-24zM176 104h24v22h-24zM228 126h24v22h-24zM280 126h24v22h-24z" fill="#0369a1" />
      <path d="M150 104h24v22h-24zM202 126h24v22h-24zM254 104h24v22h-24z" fill="#f97316" />
      <path
        d="M124 104h24v22h-24zM150 126h24v22h-24zM176 126h24v22h-24zM202 82h24v22h-24zM254 126h24v22h-24z"
        fill="#cbd5e1"
      />
      <path d="M202 104h24v22h-24zM176 82h24v22h-24zM228 104h24v22h-24z" fill="#7dd3fc" />
    </>
  ),
  cranes: (
    <>
      <path d="M126 148v-9h38v9zM174 148v-9h38v9zM222 148v-9h38v9zM270 148v-9h38v9z" fill="#94a3b8" />
      <path
        d="M169 148v-48l26 17M217 148v-48l26 17M265 148v-48l26 17"
        fill="none"
        stroke="#f59e0b"
        strokeWidth="4"
        strokeLinejoin="round"
      />
    </>
  ),
} satisfies Record<string, ReactNode>;

/**
 * Starts at the stern at deck height, runs 272 to the right to x = 320, rises to the bow at 358,
 * 136 and comes down to the keel at y = 186.
 */
const HULL = 'M48 148h272c14 0 24-6 38-12-5 20-13 36-22 50H72c-13-8-21-22-24-38z';

/** A ship by day, 400 × 240. */
export function DayShip({
  cargo,
  hull = '#1e3a5f',
  sky = '#bae6fd',
  sea = '#38bdf8',
  className,
}: DayShipProps) {
  // An SVG reference looks up its id in the whole document. With a fixed id, a second ship would
  // take the sky of the first.
  const id = useId();
  // The front waves begin around y = 186 in the colour of the sea, so they hide the lower edge of
  // the hull and make the ship sit in the water.
  return (
    <svg viewBox="0 0 400 240" className={className} aria-hidden="true">
      <defs>
        <linearGradient id={id} x2="0" y2="1">
          <stop stopColor={sky} />
          <stop offset="1" stopColor="#fff" />
        </linearGradient>
      </defs>
      <path d="M0 0h400v176H0z" fill={`url(#${id})`} />
      <circle cx="250" cy="62" r="17" fill="#fdba74" />
      <path d="M0 172h400v68H0z" fill={sea} />
      {CARGOES[cargo]}
      <path d="M70 98h42v50H70z" fill="#f1f5f9" />
      <path d="M62 88h58v12H62z" fill="#fff" />
      <path d="M66 91h50v5H66z" fill="#0c4a6e" />
      <path d="M78 110h28M78 122h28M78 134h28" stroke="#64748b" strokeWidth="3" strokeDasharray="4 4" />
      <path d="M91 88V70" stroke="#94a3b8" strokeWidth="2.500" />
      <path d={HULL} fill={hull} />
      <path d="M66 176h270l-6 10H72z" fill="#b4432f" />
      <path d="M0 186q25-8 50 0t50 0 50 0 50 0 50 0 50 0 50 0 50 0v54H0z" fill={sea} />
      <path d="M-20 204q30-9 60 0t60 0 60 0 60 0 60 0 60 0 60 0 60 0v40H0z" fill="#0284c7" opacity=".35" />
    </svg>
  );
}
