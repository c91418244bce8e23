/** What each kind of event tells besides its kind. */
export type EventMetadata = {
  daily_login: Record<never, never>;
  /** Posts that this device has seen. */
  job_view: { weeklyViews?: number };
  application: { description?: string; totalApplications?: number; dailyApplications?: number };
  interview_complete: { description?: string; totalInterviews?: number; respondedIn24h?: boolean };
  /** `examScore` is a whole percentage. */
  exam_complete: { description?: string; examScore?: number; totalExams?: number };
  mock_interview: {
    description?: string;
    totalMockInterviews?: number;
    overallScore?: number;
    format?: 'quick_tech' | 'full' | 'english';
  };
  profile_update: { description?: string };
  /** Finished, and neither won nor drawn. */
  chess_game_played: { gameId: string };
  chess_game_win: { gameId: string };
  chess_game_draw: { gameId: string };
  tournament_join: { tournamentId: string };
  document_upload: { totalDocuments?: number };
  joined: { totalJoined?: number; hasOffer?: boolean };
};

export type EventType = keyof EventMetadata;

/** Something a seafarer did that is worth a reward. What `once` names is rewarded once, however often it happens. */
export type GamificationEvent = {
  [Type in EventType]: { type: Type; metadata?: EventMetadata[Type]; once?: string };
}[EventType];

/** What an event has brought. */
export type EventResult = {
  xpGained: number;
  leveledUp: boolean;
  /** Before and after, when a level was reached. */
  oldLevel?: number;
  newLevel?: number;
  newAchievements: string[];
  /** The day counts for the streak. */
  streakContinued: boolean;
  /** 1, 7, 30 or 100 days. */
  streakMilestone?: number;
};

export const noResult = (): EventResult => ({
  xpGained: 0,
  leveledUp: false,
  newAchievements: [],
  streakContinued: false,
});
