/** How many days a post stays published. Urgent ones stand for a week at most. */
export const NORMAL_LISTING_OPTIONS = [7, 14, 30, 40] as const;
export const EMERGENCY_LISTING_OPTIONS = [1, 3, 7] as const;
export const DEFAULT_LISTING_DAYS = 30;
export const DEFAULT_EMERGENCY_LISTING_DAYS = 3;

const LONGEST = 40;
const LONGEST_EMERGENCY = 7;
const DAY = 86_400_000;

/** Makes whole days within the limits of whatever is stored. */
export function clampListingDays(days: unknown, isEmergency = false): number {
  const read = Number.parseInt(String(days), 10);
  if (!(read >= 1)) return isEmergency ? DEFAULT_EMERGENCY_LISTING_DAYS : DEFAULT_LISTING_DAYS;
  return Math.min(read, isEmergency ? LONGEST_EMERGENCY : LONGEST);
}

export const listingExpiryDate = (days: number) => new Date(Date.now() + days * DAY);
