import type { CrewMember } from '@/services/liveData/records';
import { calculateProgress } from '@/utils/crew/calculateProgress';

const COST_OF_CRITICAL = 10;

function isCritical(member: CrewMember) {
  const duration = member.contractDuration as string | number | undefined; // older records
  try {
    return calculateProgress(member.joinDate, member.contractMonths || duration || '6', member).isCritical;
  } catch {
    return false; // an imported record may hold anything
  }
}

/** 100 for a fleet whose contracts and documents are all in order. */
export const fleetHealth = (crew: readonly CrewMember[]) =>
  Math.max(0, 100 - COST_OF_CRITICAL * crew.filter(isCritical).length);

export function healthTone(health: number) {
  if (health > 80) return 'ok';
  return health > 60 ? 'warn' : 'danger';
}
