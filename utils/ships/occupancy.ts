export const CREW_SLOTS_PER_SHIP = 20;
/** With fewer on board a ship is in need. */
export const CREW_ENOUGH = 15;

/** How many people are on each ship, by its name; also on ships that the fleet does not know. */
export function crewPerShip(crew: readonly { vessel?: string }[]): Map<string, number> {
  const counts = new Map<string, number>();
  for (const { vessel } of crew) if (vessel) counts.set(vessel, (counts.get(vessel) ?? 0) + 1);
  return counts;
}

/** Per cent of all places that are taken; more than 100 when ships are overfull. */
export function occupancyOf(counts: ReadonlyMap<string, number>, ships: number): number {
  if (!ships) return 0;
  const onBoard = [...counts.values()].reduce((sum, count) => sum + count, 0);
  return Math.round((100 * onBoard) / (CREW_SLOTS_PER_SHIP * ships));
}
