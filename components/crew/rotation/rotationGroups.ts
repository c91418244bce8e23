import type { CrewEntry } from '@/components/crew/register/crewEntry';

export type ShipGroup = { ship: string; entries: CrewEntry[] };

const ENDING_WITHIN = 30;
const { compare } = new Intl.Collator('tr');

/** Who sails on which ship, in the order of the list; ships by their names. */
export function shipGroups(entries: readonly CrewEntry[]): ShipGroup[] {
  const groups = new Map<string, CrewEntry[]>();
  for (const entry of entries) {
    const { vessel } = entry.member;
    if (vessel) groups.set(vessel, [...(groups.get(vessel) ?? []), entry]);
  }
  return [...groups]
    .map(([ship, members]) => ({ ship, entries: members }))
    .sort((one, other) => compare(one.ship, other.ship));
}

/** Whose contract ends within a month. */
export const endingSoon = (entries: readonly CrewEntry[]) =>
  entries.filter(({ member, progress: { daysLeft } }) => {
    const isDated = member.vessel && member.joinDate && daysLeft !== undefined;
    return isDated && daysLeft >= 0 && daysLeft <= ENDING_WITHIN;
  });
