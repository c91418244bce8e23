import type { ReactNode } from 'react';

const MOMENTS = {
  screen: 'motion-safe:duration-1000 motion-safe:starting:scale-90',
  header: 'motion-safe:duration-800 motion-safe:delay-200 motion-safe:starting:translate-y-4',
  card: 'motion-safe:duration-800 motion-safe:delay-400 motion-safe:starting:translate-y-6',
  completion: 'motion-safe:duration-800',
};

type EntranceProps = { as: keyof typeof MOMENTS; className?: string; children: ReactNode };

/** Lets a part of the screen appear when the screen opens, one after the other. */
export const Entrance = ({ as, className = '', children }: EntranceProps) => (
  <div
    className={`motion-safe:transition-[opacity,scale,translate] motion-safe:ease-settle motion-safe:starting:opacity-0 ${MOMENTS[as]} ${className}`}
  >
    {children}
  </div>
);
