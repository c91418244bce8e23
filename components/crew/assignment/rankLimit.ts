import type { CrewMember } from '@/services/crew/crewMember';

/** How many of one rank a ship carries; one of every other. */
const RANK_LIMIT_PER_SHIP = new Map([
  ['Yağcı (Oiler)', 4],
  ['Usta Gemici (AB)', 4],
  ['Usta Gemici (Able Seaman)', 4],
]);

/** Who holds the member's post on the ship, when it has no room for another one. */
export function fullPost(
  member: Pick<CrewMember, 'id' | 'rank'>,
  ship: string,
  crew: readonly CrewMember[],
): { limit: number; holders: CrewMember[] } | null {
  if (!member.rank) return null;
  const limit = RANK_LIMIT_PER_SHIP.get(member.rank) ?? 1;
  const holders = crew.filter(
    ({ id, vessel, rank }) => id !== member.id && vessel === ship && rank === member.rank,
  );
  return holders.length >= limit ? { limit, holders } : null;
}
