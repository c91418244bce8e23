import './windowMarks.css';
import { useLayoutEffect } from 'react';

type WindowMarkProps = {
  name:
    | 'foot-covered'
    | 'cookie-bar-shown'
    | 'install-card-low'
    | 'install-card-high'
    | 'offline'
    | 'touring';
};

const standing = new Map<string, number>();

function count(name: string, change: 1 | -1) {
  const now = (standing.get(name) ?? 0) + change;
  standing.set(name, now);
  document.documentElement.toggleAttribute(`data-${name}`, now > 0);
}

/**
 * Tells the whole window, for style sheets, what stands in it: the page's root has the attribute `data-<name>` meanwhile.
 * A rule with `body:has()` would have the browser search the page at every new element.
 */
export function WindowMark({ name }: WindowMarkProps) {
  useLayoutEffect(() => {
    count(name, 1);
    return () => count(name, -1);
  }, [name]);
  return null;
}
