import type { CrewMember } from '@/services/crew/crewMember';
import { calculateProgress } from '@/utils/crew/calculateProgress';

const COST_OF_CRITICAL = 10;

const isCritical = (member: CrewMember) =>
  calculateProgress(member.joinDate, member.contractMonths, member).isCritical;

/** 100 for a fleet whose contracts and documents are all in order. */
export const fleetHealth = (crew: readonly CrewMember[]) =>
  Math.max(0, 100 - COST_OF_CRITICAL * crew.filter(isCritical).length);

export function healthTone(health: number) {
  if (health > 80) return 'ok';
  return health > 60 ? 'warn' : 'danger';
}
