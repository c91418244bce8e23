/** Fills the end of a row of tiles: a ship far out. */
export const HorizonDrawing = ({ className = '' }: { className?: string }) => (
  <svg
    viewBox="0 0 560 112"
    fill="none"
    stroke="currentColor"
    strokeWidth="1.6"
    strokeLinecap="round"
    strokeLinejoin="round"
    aria-hidden="true"
    className={`text-sky-800/35 dark:text-sky-300/30 ${className}`}
  >
    <path d="M0 88h176M392 88h168" />
    <path d="M196 74h170c8 0 12-3 18-6-2 10-5 16-9 20H206c-5-3-9-8-10-14zM210 74V48h18v26M206 48h28M202 74V58h8M246 74V62h16v12M266 74V56h16v18M286 74V60h16v14M306 74V56h16v18M326 74V64h16v10M219 48V38" />
    <path d="M188 98q10-4 20 0t20 0 20 0 20 0 20 0 20 0 20 0 20 0 20 0" opacity=".7" />
    <path d="M92 40q7-7 12 0 6-7 12 0M132 54q5-5 9 0 4-5 9 0" />
  </svg>
);
