import type { CSSProperties } from 'react';

/** Hands a colour of a page's table to the classes of its piece: `text-(--accent)`, `bg-(--accent)/10`. */
export const accent = (color: string) => ({ '--accent': color }) as CSSProperties;
