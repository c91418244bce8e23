/** Something a seafarer did that is worth a reward. */
export type GamificationEvent = {
  type: 'application' | 'job_view' | 'interview_complete' | 'exam_complete';
  metadata: Record<string, string | number | boolean>;
};

/** Gives the points and badges for an event. There are none yet, so there is nothing to give. */
export async function trackEvent(
  _uid: string,
  _event: GamificationEvent,
  _account?: { role?: string } | null,
): Promise<void> {}
