import { type DocumentEntries, hasStoredFile } from '@/utils/documents/documentEntry';
import type { EventMetadata, EventType, GamificationEvent } from './events';

/** A badge and the value that its progress has now. */
export type Measurement = [achievementId: string, value: number];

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

const PROFILE_WEIGHTS = {
  name: 15,
  position: 20,
  photoURL: 15,
  gemiadamiData: 20,
  certificates: 15,
  experience: 15,
} as const;

const isPresent = (value: unknown) => (Array.isArray(value) ? value.length > 0 : Boolean(value));
const lengthOf = (value: unknown) => (Array.isArray(value) ? value.length : 0);

export function profileMeasurements(account: AccountFacts): Measurement[] {
  const score = Object.entries(PROFILE_WEIGHTS)
    .filter(([field]) => isPresent(account[field as keyof typeof PROFILE_WEIGHTS]))
    .reduce((sum, [, weight]) => sum + weight, 0);
  return [
    ['profile_pro', score],
    ...(account.isVerified === true ? [['verified_seafarer', 1] satisfies Measurement] : []),
    ['multilingual', lengthOf(account.languages ?? account.gemiadamiData?.languages)],
  ];
}

export function paperMeasurements({ documents = {}, gemiadamiData }: AccountFacts): Measurement[] {
  const stored = Object.entries(documents).filter(([key, entry]) => key !== 'cv' && hasStoredFile(entry));
  return aboveZero([
    ['document_manager', stored.length],
    ['stcw_complete', lengthOf(gemiadamiData?.trainingCertificates)],
  ]);
}

export const streakMeasurements = (days: number): Measurement[] =>
  aboveZero([
    ['streak_7', days],
    ['streak_30', days],
  ]);

/** `hour` is that of the device's clock. */
export function hourMeasurements(hour: number): Measurement[] {
  if (hour >= 23 || hour < 5) return [['night_watch', 1]];
  return hour < 8 ? [['early_bird', 1]] : [];
}

export const aboveZero = (measurements: Measurement[]) => measurements.filter(([, value]) => value > 0);

type Values = [achievementId: string, value: number | undefined][];
const when = (isSo: boolean | undefined) => (isSo ? 1 : undefined);

const TOLD: { [Type in EventType]?: (metadata: EventMetadata[Type]) => Values } = {
  job_view: ({ weeklyViews }) => [['explorer', weeklyViews]],
  application: ({ totalApplications, dailyApplications }) => [
    ['active_applicant', totalApplications],
    ['full_gas', dailyApplications],
  ],
  interview_complete: ({ totalInterviews, respondedIn24h }) => [
    ['interview_master', totalInterviews],
    ['quick_responder', when(respondedIn24h)],
  ],
  exam_complete: ({ totalExams, examScore }) => [
    ['exam_novice', totalExams],
    ['exam_expert', examScore],
    ['exam_perfect', examScore],
  ],
  mock_interview: ({ totalMockInterviews, overallScore, format }) => [
    ['mock_first', totalMockInterviews],
    ['mock_veteran', totalMockInterviews],
    ['mock_high_score', overallScore],
    ['mock_perfect', overallScore],
    ['mock_english', when(format === 'english')],
  ],
  tournament_join: () => [['tournament_debut', 1]],
  document_upload: ({ totalDocuments }) => [['document_manager', totalDocuments]],
  joined: ({ totalJoined, hasOffer }) => [
    ['loyal_crew', totalJoined],
    ['offer_received', when(hasOffer)],
  ],
};

/** The values that an event itself tells. Figures that its sender did not know move no badge. */
export function eventMeasurements({ type, metadata = {} }: GamificationEvent): Measurement[] {
  const valuesOf = TOLD[type] as ((metadata: object) => Values) | undefined;
  return (valuesOf?.(metadata) ?? []).filter((row): row is Measurement => row[1] !== undefined);
}
