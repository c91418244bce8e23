import type { CSSProperties } from 'react';
import { appear, climb } from '@/components/ui/motion/entrance';

/** For the element around all that comes in: the spring's long curve stands there once. */
export const ENTERING = {
  '--enter': `${appear(240)}, ${climb({ damping: 16, stiffness: 140 })}`,
  '--climb': '16px',
} as CSSProperties;

export const entrance = (delay: number): CSSProperties => ({
  animation: 'var(--enter)',
  animationDelay: `${delay}ms`,
});
