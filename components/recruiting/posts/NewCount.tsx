import '@/components/ui/motion/swell.css';
import type { ReactNode } from 'react';

type NewCountProps = { className: string; children?: ReactNode };

/** Pulses as long as there are applications that nobody has looked at. */
export const NewCount = ({ className, children }: NewCountProps) => (
  <span className={`animate-[swell_600ms_ease-in-out_infinite_alternate] [--swell:1.35] ${className}`}>
    {children}
  </span>
);
