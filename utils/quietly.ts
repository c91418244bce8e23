/**
 * For a failure that is nobody's trouble, as in `markSeen().catch(quietly)`. Users hear nothing of it; while developing
 * the console tells it, with the place that asked.
 */
export function quietly(error: unknown): void {
  if (import.meta.env?.MODE === 'development') console.warn('Failed quietly:', error);
}
