/*
 * Translates account data, streaks, the hour and events into pairs of badge id and value, which
 * can then be held against the targets. Most sources first name a condition with its value, and
 * `measured` spreads that over the badges with this condition; the hour names its badges directly.
 * An undefined value means unknown and is dropped, whereas 0 is a real value that some sources
 * filter out with `aboveZero`.
 */
import { type DocumentEntries, hasStoredFile } from '@/utils/documents/documentEntry';
import { ACHIEVEMENT_DEFINITIONS, type AchievementCondition } from './achievements';
import type { EventMetadata, EventType, GamificationEvent } from './events';

/** A badge and the value that its progress has now. */
export type Measurement = [achievementId: string, value: number];

type Values = [AchievementCondition, value: number | undefined][];

/** The value of each badge that measures one of these. What nobody knows moves none. */
export const measured = (values: Values): Measurement[] =>
  values.flatMap(([condition, value]) =>
    value === undefined
      ? []
      : ACHIEVEMENT_DEFINITIONS.filter((badge) => badge.condition === condition).map(
          ({ id }): Measurement => [id, value],
        ),
  );

/** What an account tells about its seafarer. */
export type AccountFacts = {
  role?: string;
  name?: unknown;
  position?: unknown;
  photoURL?: unknown;
  gemiadamiData?: { trainingCertificates?: unknown; languages?: unknown } | null;
  certificates?: unknown;
  experience?: unknown;
  languages?: unknown;
  isVerified?: boolean;
  documents?: DocumentEntries;
};

/**
 * The weights add up to 100, so the sum is a percentage. One absent field costs at least 15 and
 * leaves 85 at most, below the 90 that `profile_pro` asks for.
 */
const PROFILE_WEIGHTS = {
  name: 15,
  position: 20,
  photoURL: 15,
  gemiadamiData: 20,
  certificates: 15,
  experience: 15,
} as const;

/**
 * Gives undefined instead of 0 for "no", so that `measured` leaves the badge alone.
 */
const when = (isSo: boolean | undefined) => (isSo ? 1 : undefined);

/**
 * An empty list counts as absent, although it is truthy in JavaScript.
 */
const isPresent = (value: unknown) => (Array.isArray(value) ? value.length > 0 : Boolean(value));
const lengthOf = (value: unknown) => (Array.isArray(value) ? value.length : 0);

/**
 * Zeros are kept here, so an emptied profile or language list is reported as 0. An empty
 * `languages` list on the account also wins over the one in `gemiadamiData`, because `??` skips
 * just null and undefined.
 */
export function profileMeasurements(account: AccountFacts): Measurement[] {
  const score = Object.entries(PROFILE_WEIGHTS)
    .filter(([field]) => isPresent(account[field as keyof typeof PROFILE_WEIGHTS]))
    .reduce((sum, [, weight]) => sum + weight, 0);
  return measured([
    ['profile_completion', score],
    ['verified', when(account.isVerified === true)],
    ['languages', lengthOf(account.languages ?? account.gemiadamiData?.languages)],
  ]);
}

/**
 * A CV is no certificate and does not count, nor does an entry without a stored file. The STCW
 * figure comes from the registry data, not from these entries.
 */
export function paperMeasurements({ documents = {}, gemiadamiData }: AccountFacts): Measurement[] {
  const stored = Object.entries(documents).filter(([key, entry]) => key !== 'cv' && hasStoredFile(entry));
  return aboveZero(
    measured([
      ['document_count', stored.length],
      ['stcw_complete', lengthOf(gemiadamiData?.trainingCertificates)],
    ]),
  );
}

export const streakMeasurements = (days: number) => aboveZero(measured([['streak_days', days]]));

/** Each badge for a `login_time` has hours of its own. `hour` is that of the device's clock. */
export function hourMeasurements(hour: number): Measurement[] {
  // The night spans midnight, hence "or": 23 and 0 to 4 match. Hours 5 to 7 go to the early bird,
  // and 8 to 22 earn nothing.
  if (hour >= 23 || hour < 5) return [['night_watch', 1]];
  return hour < 8 ? [['early_bird', 1]] : [];
}

export const aboveZero = (measurements: Measurement[]) => measurements.filter(([, value]) => value > 0);

/**
 * Event types without a line here, such as `daily_login`, tell no values by themselves.
 */
const TOLD: { [Type in EventType]?: (metadata: EventMetadata[Type]) => Values } = {
  job_view: ({ weeklyViews }) => [['job_views_weekly', weeklyViews]],
  application: ({ totalApplications, dailyApplications }) => [
    ['application_count', totalApplications],
    ['daily_applications', dailyApplications],
  ],
  interview_complete: ({ totalInterviews, respondedIn24h }) => [
    ['interview_count', totalInterviews],
    ['quick_respond', when(respondedIn24h)],
  ],
  exam_complete: ({ totalExams, examScore }) => [
    ['exam_count', totalExams],
    ['exam_score', examScore],
  ],
  mock_interview: ({ totalMockInterviews, overallScore, format }) => [
    ['mock_count', totalMockInterviews],
    ['mock_score', overallScore],
    ['mock_english', when(format === 'english')],
  ],
  tournament_join: () => [['tournament_joined', 1]],
  document_upload: ({ totalDocuments }) => [['document_count', totalDocuments]],
  joined: ({ totalJoined, hasOffer }) => [
    ['joined_count', totalJoined],
    ['offer_count', when(hasOffer)],
  ],
};

/** The values that an event itself tells. Figures that its sender did not know move no badge. */
export function eventMeasurements({ type, metadata = {} }: GamificationEvent): Measurement[] {
  // The cast is needed because TypeScript cannot tie the looked-up function to the metadata of the
  // same event type. Missing metadata becomes an empty object, so the destructuring works and its
  // fields are undefined.
  const valuesOf = TOLD[type] as ((metadata: object) => Values) | undefined;
  return measured(valuesOf?.(metadata) ?? []);
}
