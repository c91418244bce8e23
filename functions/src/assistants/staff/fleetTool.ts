import { shipsMeant } from '@/utils/ships/shipNames';
import { type Definition, type Found, tool } from '../conversation/tool';
import { type Field, type Fields, type InputOf, text } from '../conversation/toolInput';
import { fetchShipNames, type Office } from './office';

/** What is found about a ship that the company does not have. */
export interface NoSuchShip {
  noSuchShip: string;
  ownShips: string[];
}
const MOST_NAMED = 30;

type WithShip<Known extends Fields> = Known & { ship: Field<string> };
/** Whether a record is about the ship that was asked for; each is when none was. */
export type IsOnShip = (ship: string | undefined) => boolean;

interface FleetDefinition<Known extends Fields, Data>
  extends Omit<Definition<Office, WithShip<Known>, Data>, 'fields' | 'run'> {
  fields: Known;
  run: (input: InputOf<WithShip<Known>>, office: Office, isOnShip: IsOnShip) => Promise<Found<Data>>;
}

/** A tool that can be asked about one ship, which it finds among the company's own by what people call it. */
export const fleetTool = <Known extends Fields, Data>({
  fields,
  run,
  ...definition
}: FleetDefinition<Known, Data>) =>
  tool({
    ...definition,
    fields: { ...fields, ship: text('Name of a ship, or a part of it') } as WithShip<Known>,
    run: async (input: InputOf<WithShip<Known>>, office: Office): Promise<Found<Data | NoSuchShip>> => {
      const { ship: wanted } = input as { ship?: string };
      if (!wanted) return run(input, office, () => true);
      const fleet = await fetchShipNames(office);
      const meant = shipsMeant(wanted, fleet);
      return meant.length
        ? run(input, office, (ship = '') => meant.includes(ship))
        : { data: { noSuchShip: wanted, ownShips: fleet.slice(0, MOST_NAMED) } };
    },
  });
