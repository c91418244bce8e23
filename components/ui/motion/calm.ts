/** Whether the reader asked the system for less motion. Styles know by themselves; scripted motion asks here. */
export const prefersCalm = () => matchMedia('(prefers-reduced-motion: reduce)').matches;
