/** Hangs from above the window and comes up with the hand. */
export const AnchorAndChain = () => (
  <div
    aria-hidden
    className="absolute inset-x-0 bottom-[17%] grid translate-y-[calc(var(--d,0)*-1px)] justify-items-center will-change-[translate]"
  >
    <svg aria-hidden="true" className="h-[110vh] w-4 [mask-image:linear-gradient(transparent_72%,#000_96%)]">
      <pattern id="onboarding-chain" width="16" height="40" patternUnits="userSpaceOnUse">
        <g fill="none" stroke="#8ea3b7" strokeWidth="3">
          <rect x="3" y="8" width="10" height="24" rx="5" />
          <path d="M8 0v14M8 26v14" />
        </g>
      </pattern>
      <rect width="16" height="100%" fill="url(#onboarding-chain)" />
    </svg>
    <svg
      aria-hidden="true"
      viewBox="0 0 120 142"
      className="-mt-1 w-[clamp(96px,26vw,132px)] origin-top rotate-[calc(var(--p,0)*5deg)] will-change-[rotate] drop-shadow-[0_12px_24px_rgba(0,0,0,0.45)]"
    >
      <linearGradient id="onboarding-steel" x1="0" x2="1">
        <stop offset="0" stopColor="#e2e8f0" />
        <stop offset=".5" stopColor="#94a3b8" />
        <stop offset="1" stopColor="#64748b" />
      </linearGradient>
      <g fill="url(#onboarding-steel)">
        <path d="M60 2a14 14 0 1 0 0 28 14 14 0 0 0 0-28m0 7a7 7 0 1 1 0 14 7 7 0 0 1 0-14" />
        <rect x="54.5" y="28" width="11" height="104" rx="3" />
        <rect x="30" y="38" width="60" height="10" rx="5" />
        <path d="M60 140C33 137 14 119 10 93l-9 4L10 66l22 23-10 2c5 17 19 30 38 33 19-3 33-16 38-33l-10-2 22-23 9 31-9-4c-4 26-23 44-50 47" />
      </g>
    </svg>
  </div>
);
