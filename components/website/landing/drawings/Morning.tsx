/** A sailing ship on a bright morning, along the foot of a blue panel. */
export const Morning = () => (
  <svg
    viewBox="0 0 1200 300"
    preserveAspectRatio="xMidYMax slice"
    className="absolute inset-x-0 bottom-0 -z-10 h-60 w-full md:h-75"
    aria-hidden="true"
  >
    <circle cx="764" cy="150" r="120" fill="#fff" opacity=".1" />
    <circle cx="764" cy="150" r="78" fill="#fff" opacity=".14" />
    <circle cx="764" cy="150" r="42" fill="#fed7aa" />
    <path
      d="M404 72q14-14 25 0 12-14 25 0M446 108q10-10 18 0 9-10 18 0"
      fill="none"
      stroke="#fff"
      strokeWidth="3"
      strokeLinecap="round"
    />
    <path d="M0 196q120-10 240 0t240 0 240 0 240 0 240 0V300H0z" fill="#1d4ed8" />
    <g>
      <path d="M598 44h5v164h-5z" fill="#1e293b" />
      <path d="M592 58v138H500c48-34 80-82 92-138z" fill="#fff" />
      <path d="M592 58v138h-30c18-40 28-88 30-138z" fill="#dbeafe" />
      <path d="M610 48c50 34 82 88 90 148h-90z" fill="#f97316" />
      <path d="M610 48c20 44 30 96 28 148h-28z" fill="#ea580c" />
      <path d="M488 206h226c-9 28-26 44-46 52H540c-26-10-43-28-52-52z" fill="#fff" />
      <path d="M488 206h226l-4 12H493z" fill="#bfdbfe" />
      <path d="M603 44l26 8-26 8z" fill="#fff" />
    </g>
    <path
      d="M-60 238q60-16 120 0t120 0 120 0 120 0 120 0 120 0 120 0 120 0 120 0 120 0 120 0V300H0z"
      fill="#1e40af"
    />
    <path
      d="M-20 268q60-14 120 0t120 0 120 0 120 0 120 0 120 0 120 0 120 0 120 0 120 0 120 0V300H0z"
      fill="#172f8a"
    />
  </svg>
);
