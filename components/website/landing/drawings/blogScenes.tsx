import type { ReactNode } from 'react';

/**
 * The pictures of the three articles, 400 × 176; the upper left stays free for the icon. In narrow cards they lie
 * below it, and their sky goes on above them.
 */
const Scene = ({ children }: { children: ReactNode }) => (
  <svg
    viewBox="0 0 400 176"
    preserveAspectRatio="xMaxYMax slice"
    className="absolute inset-x-0 bottom-0 -z-10 size-full overflow-visible md:max-lg:h-32"
    aria-hidden="true"
  >
    {children}
  </svg>
);

const CARGO = ['#7dd3fc', '#f97316', '#e0f2fe', '#0284c7'];

/** Pay grows like the stacks on a quay. */
export const SalaryScene = () => (
  <Scene>
    <path d="M0-200h400v376H0z" fill="#0b3a5c" />
    <circle cx="290" cy="86" r="66" fill="#38bdf8" opacity=".16" />
    {[1, 2, 3, 4, 5].map((height) =>
      [1, 2, 3, 4, 5]
        .slice(0, height)
        .map((row) => (
          <rect
            key={`${height}-${row}`}
            x={48 + height * 50}
            y={156 - row * 21}
            width="47"
            height="19"
            rx="1.500"
            fill={CARGO[(height * 3 + row * row) % CARGO.length]}
          />
        )),
    )}
    <path d="M0 156h400v20H0z" fill="#06233a" />
  </Scene>
);

/** A light that shows the way through the papers. */
export const GuideScene = () => (
  <Scene>
    <path d="M0-200h400v376H0z" fill="#0b3f3b" />
    <path d="M236 48L0 84v46z" fill="#fde68a" opacity=".2" />
    <path d="M236 48L400 14v76z" fill="#fde68a" opacity=".28" />
    <path d="M0 150q100-26 200-6t200-10v42H0z" fill="#06302d" />
    <path d="M222 62h28l9 84h-46z" fill="#f8fafc" />
    <path d="M220 80h32l2 20h-36zM216 118h40l2 20h-44z" fill="#dc5a33" />
    <path d="M226 38h20v24h-20z" fill="#fde68a" />
    <path d="M217 60h38v5h-38zM223 38l13-13 13 13z" fill="#0f2e2b" />
    <path d="M178 176c8-26 34-34 58-32 30 0 48 12 60 32z" fill="#04211f" />
  </Scene>
);

const STARS = [
  [252, 26],
  [252, 58],
  [226, 58],
  [278, 58],
  [252, 122],
  [206, 92],
  [298, 92],
  [222, 114],
  [282, 114],
];
/** What the machine sees in the sky: an anchor. */
export const TechnologyScene = () => (
  <Scene>
    <path d="M0-200h400v376H0z" fill="#2b1f5e" />
    <path
      d="M252 26v96M226 58h52M206 92l16 22 30 8 30-8 16-22"
      fill="none"
      stroke="#c4b5fd"
      strokeOpacity=".6"
      strokeWidth="1.500"
    />
    {STARS.map(([x, y]) => (
      <circle key={`${x}-${y}`} cx={x} cy={y} r="4" fill="#fff" />
    ))}
    <path
      d="M150 40h.1M176 74h.1M330 30h.1M362 66h.1M340 112h.1M166 118h.1M308 60h.1M380 24h.1"
      stroke="#ddd6fe"
      strokeWidth="3"
      strokeLinecap="round"
    />
    <path d="M0 150q25-8 50 0t50 0 50 0 50 0 50 0 50 0 50 0 50 0v30H0z" fill="#1a1242" />
    <path d="M322 134h44l-6 14h-31zM342 106v26h-16zM346 112c10 6 14 12 16 20h-16z" fill="#ede9fe" />
  </Scene>
);
