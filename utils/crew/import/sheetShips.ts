/** Ships as a spreadsheet writes them: in any letter case, with blanks around them. Everywhere else a name counts exactly. */
const keyOf = (name: string) => name.trim().toLowerCase();

type Aboard = { vessel: string };
type Fleet = readonly { name?: string }[];

export const isSameShip = (one: string, other: string) => keyOf(one) === keyOf(other);

const inFleet = (vessel: string, fleet: Fleet) =>
  fleet.find(({ name }) => name === vessel.trim()) ??
  fleet.find(({ name }) => name && isSameShip(name, vessel));

/** Names that the fleet does not hold: each spelling once, in the order of the rows. */
export const unknownShips = (rows: readonly Aboard[], fleet: Fleet): string[] =>
  [...new Set(rows.map(({ vessel }) => vessel.trim()))].filter((name) => name && !inFleet(name, fleet));

/** As the fleet writes it: a member is on board of the ship whose name is the very same text. */
export const fleetSpelling = (vessel: string, fleet: Fleet): string =>
  inFleet(vessel, fleet)?.name ?? vessel.trim();

/** Papers and spreadsheet may write a ship differently. Undefined when several were created and none has the name. */
export const shipMeantBy = (name: string, created: readonly string[]): string | undefined =>
  created.find((ship) => isSameShip(ship, name)) ?? (created.length === 1 ? created[0] : undefined);

/** Everybody of one ship goes to another; "" is none. */
export const moveCrew = <Row extends Aboard>(rows: readonly Row[], from: string, to: string): Row[] =>
  rows.map((row) => (isSameShip(row.vessel, from) ? { ...row, vessel: to } : row));
