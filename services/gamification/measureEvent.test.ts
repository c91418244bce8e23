// @vitest-environment jsdom
import { expect, test, vi } from 'vitest';
import { ACHIEVEMENT_DEFINITIONS } from '@/utils/gamification/achievements';
import type { EventMetadata, EventType } from '@/utils/gamification/events';
import { streakMeasurements } from '@/utils/gamification/measurements';
import { measureEvent } from './measureEvent';
import type { UnrewardedEvent } from './unrewardedEvents';

vi.mock('firebase/firestore', async (load) => ({
  ...(await load<typeof import('firebase/firestore')>()),
  getCountFromServer: async () => ({ data: () => ({ count: 1 }) }),
  getDoc: async () => ({ get: () => 1 }),
}));

const ACCOUNT = {
  ...{ name: 'Ada', languages: ['Türkçe'], isVerified: true },
  ...{ documents: { passport: { hasFile: true } }, gemiadamiData: { trainingCertificates: [1] } },
};
const EVENTS: { [Type in EventType]: Required<EventMetadata[Type]> } = {
  daily_login: {},
  job_view: { weeklyViews: 1 },
  application: { description: '', totalApplications: 1, dailyApplications: 1 },
  interview_complete: { description: '', totalInterviews: 1, respondedIn24h: true },
  exam_complete: { description: '', examScore: 1, totalExams: 1 },
  mock_interview: { description: '', totalMockInterviews: 1, overallScore: 1, format: 'english' },
  profile_update: { description: '' },
  chess_game_played: { gameId: 'g' },
  chess_game_win: { gameId: 'g' },
  chess_game_draw: { gameId: 'g' },
  tournament_join: { tournamentId: 't' },
  document_upload: { totalDocuments: 1 },
  joined: { totalJoined: 1, hasOffer: true },
};
/** How well a post fits is not known yet, and champions get their badge from the server. */
const NOT_MEASURED = ['match_score', 'tournament_won'];

test('something measures every badge: a new condition is not forgotten', async () => {
  const hours = Array.from({ length: 24 }, (_, hour) => new Date(2026, 0, 5, hour).getTime());
  const measurements = await Promise.all(
    Object.entries(EVENTS).flatMap(([type, metadata]) =>
      hours.map((at) => measureEvent('ada', { type, metadata, id: type, at } as UnrewardedEvent, ACCOUNT)),
    ),
  );
  const moved = new Set([...measurements.flat(), ...streakMeasurements(1)].map(([id]) => id));
  const still = ACHIEVEMENT_DEFINITIONS.filter(({ id }) => !moved.has(id)).map(({ condition }) => condition);
  expect([...new Set(still)].sort()).toEqual(NOT_MEASURED);
});
