const DAY = 86_400_000;
const SPANS: Record<string, number | undefined> = {
  '24h': DAY,
  '3d': 3 * DAY,
  '7d': 7 * DAY,
  '30d': 30 * DAY,
};

/** The moment since when posts count; none for "all". */
export const getDateThreshold = (choice: string): Date | undefined =>
  choice === 'all' ? undefined : new Date(Date.now() - (SPANS[choice] ?? 0));
