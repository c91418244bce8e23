import type { ReactNode } from 'react';

/** Bright colours have too little contrast on white, hence the dark ground. */
export const RewardHeading = ({ children }: { children: string }) => (
  <p className="mx-auto flex min-h-8 w-fit items-center gap-1.5 rounded-full bg-[#14120b] px-4 font-extrabold text-(--reward) text-[12px] tracking-[.1em]">
    <span aria-hidden>✦ </span>
    {children}
    <span aria-hidden> ✦</span>
  </p>
);

/** The tier, in a darker shade of its colour that can be read on its tint. */
export const TierPill = ({ emoji, label }: { emoji: string; label: string }) => (
  <p className="mx-auto flex min-h-8 w-fit items-center gap-1.5 rounded-full border border-(--reward)/45 bg-(--reward)/12 px-3.5 font-extrabold text-[13px] text-[color-mix(in_srgb,var(--reward)_55%,var(--ink))]">
    <span aria-hidden>{emoji}</span> {label}
  </p>
);

type MedallionProps = {
  motion: string;
  /** Diameters of the circles around it. */
  orbits: readonly number[];
  children: ReactNode;
};

/** Halo, ring and tinted disc around what is celebrated. */
export const Medallion = ({ motion, orbits, children }: MedallionProps) => (
  // In low windows the news itself has the room.
  <div aria-hidden className="relative mx-auto mt-7 mb-5 size-30 footless:hidden">
    {orbits.map((size) => (
      <Orbit key={size} size={size} />
    ))}
    <span
      className="grid size-full place-items-center rounded-full bg-(--reward)/12 [--from:0]"
      style={{ animation: motion }}
    >
      <span className="grid size-24 place-items-center rounded-full border-[3px] border-(--reward) bg-(--medal)">
        <span className="grid size-19 place-items-center rounded-full bg-(--reward)/16">{children}</span>
      </span>
    </span>
  </div>
);

/** A faint circle, which fades where words stand. */
const Orbit = ({ size }: { size: number }) => (
  <i
    className="-translate-x-1/2 -translate-y-1/2 mask-[linear-gradient(transparent_12%,#000_38%,#000_62%,transparent_84%)] pointer-events-none absolute top-1/2 left-1/2 rounded-full border border-(--reward) opacity-35"
    style={{ width: size, height: size }}
  />
);
