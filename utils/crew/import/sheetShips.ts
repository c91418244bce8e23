import { foldSearch } from '@/utils/text/normalizeSearch';

/** Ships as a spreadsheet writes them: in any letter case, with blanks around them. Everywhere else a name counts exactly. */
export const shipKey = (name: string) => foldSearch(name).trim();

type Aboard = { vessel: string };
type Fleet = readonly { name?: string }[];

export const isSameShip = (one: string, other: string) => shipKey(one) === shipKey(other);

const inFleet = (vessel: string, fleet: Fleet) =>
  fleet.find(({ name }) => name === vessel.trim()) ??
  fleet.find(({ name }) => name && isSameShip(name, vessel));

/** Ships that the fleet does not hold: each once, in the order and the spelling of the first row. */
export function unknownShips(rows: readonly Aboard[], fleet: Fleet): string[] {
  const names = new Map<string, string>();
  for (const { vessel } of rows) if (!names.has(shipKey(vessel))) names.set(shipKey(vessel), vessel.trim());
  return [...names.values()].filter((name) => name && !inFleet(name, fleet));
}

/** As the fleet writes it: a member is on board of the ship whose name is the very same text. */
export const fleetSpelling = (vessel: string, fleet: Fleet): string =>
  inFleet(vessel, fleet)?.name ?? vessel.trim();

/** Papers and spreadsheet may write a ship differently. Undefined when several were created and none has the name. */
export const shipMeantBy = (name: string, created: readonly string[]): string | undefined =>
  created.find((ship) => isSameShip(ship, name)) ?? (created.length === 1 ? created[0] : undefined);

/** Everybody of one ship goes to another; "" is none. */
export const moveCrew = <Row extends Aboard>(rows: readonly Row[], from: string, to: string): Row[] =>
  rows.map((row) => (isSameShip(row.vessel, from) ? { ...row, vessel: to } : row));
