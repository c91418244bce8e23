import type { Validity } from './validity';

const PERIODS: { [period in Validity]?: string } = {
  expiring_3m: '⚠\uFE0F 3 ay',
  expiring_6m: '6 ay',
  expiring_9m: '9 ay',
};

/** "6 ay içinde bitiyor — 124 gün kaldı"; undefined for a paper that has run out or lasts longer. */
export const runningOutText = (status: Validity, days: number | null): string | undefined =>
  PERIODS[status] && `${PERIODS[status]} içinde bitiyor — ${days} gün kaldı`;
