import { deviceStore } from '@/services/deviceStore';
import { turkishDay } from '@/utils/dates/turkishDay';
import type { Department } from '@/utils/ranks/briefingDepartment';

export type Briefing = { title: string; briefing: string };
type Answer = Partial<Briefing> & { success: boolean; error?: string };

const USUAL_TITLE = 'Bugünün Denizcilik Gündemi ⚓';

/** One copy for a department and day; a new day begins with none. */
function keyOf(department: Department) {
  const day = turkishDay(Date.now()).split('.').reverse().join('-');
  return `@keldo_daily_briefing_${department}_${day}`;
}

export const readBriefingCopy = (department: Department) =>
  deviceStore.readValue(keyOf(department)) as Briefing | null;

/** Today's briefing, or what the server says in its place. Rejects when it does not answer. */
export async function askForBriefing(department: Department): Promise<Briefing | { error?: string }> {
  const { callFunction } = await import('@/services/backend/callFunction');
  const {
    success,
    title = '',
    briefing = '',
    error,
  } = await callFunction<Answer>('getDailyBriefing', { department });
  return success ? { title, briefing } : { error };
}

/** The same, kept on this device for the rest of the day. */
export async function fetchBriefing(department: Department): Promise<Briefing | { error?: string }> {
  const answer = await askForBriefing(department);
  if (!('briefing' in answer)) return answer;
  const today = { ...answer, title: answer.title || USUAL_TITLE };
  deviceStore.writeValue(keyOf(department), today);
  return today;
}
