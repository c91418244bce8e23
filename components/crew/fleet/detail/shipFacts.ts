/*
 * Describes the particulars page as data: sections in order, and in each a label with a function
 * that reads its value from a ship. The component that draws them walks this table, calls each
 * function with the ship at hand and puts '-' where the result is empty. Labels and titles are
 * stored as keys and translated only when drawn, so the table can be built once at load. A new
 * fact needs just a new pair here.
 */
import { Gauge, Ship as ShipIcon } from 'lucide-react';
import type { Icon } from '@/components/ui/theme/tones';
import { tx, txk } from '@/i18n/tx';
import type { Ship } from '@/services/ships/ship';
import { withUnit } from '@/utils/text/withUnit';

/**
 * The label is also the React key, so it must be unique within its section. 'Address' is compared
 * by its text when drawn, to give it the full width; another label there would lose that. The
 * function may return undefined for a value the ship lacks.
 */
type Fact = readonly [label: string, value: (ship: Ship) => string | undefined];
/**
 * The title serves as the React key of its panel, so no two sections may share one.
 */
type FactSection = { title: string; icon: Icon; facts: readonly Fact[] };

/**
 * Fills each gap by itself, so the reader sees which half is missing: '9001054' and undefined give
 * '9001054 / -'. With both missing the result is '- / -', which is not empty, so the drawing
 * side's own '-' is not used for pairs.
 */
const pair = (one: string | undefined, other: string | undefined) => `${one || '-'} / ${other || '-'}`;

/** What the page of a ship tells, in its order. */
export const SHIP_FACTS: readonly FactSection[] = [
  {
    title: txk('1. Genel Bilgiler (Identity)'),
    icon: ShipIcon,
    facts: [
      [txk('Gemi Adı'), (ship) => ship.name],
      [txk('Çağrı İşareti'), (ship) => ship.callSign],
      [txk('IMO / MMSI'), (ship) => pair(ship.imo, ship.mmsi)],
      [txk('Gemi Tipi'), (ship) => tx(ship.type)],
      [txk('Bayrak'), (ship) => ship.nationality],
      [txk('Port of Reg. / No'), (ship) => pair(ship.portRegister, ship.portRegisterNo)],
      [txk('Class No'), (ship) => ship.classNo],
      [txk('Owner'), (ship) => ship.owner],
      [txk('Operator'), (ship) => ship.operator],
      [txk('Address'), (ship) => ship.address],
    ],
  },
  {
    title: txk('2. Boyutlar (Dimensions)'),
    icon: Gauge,
    facts: [
      [txk('Boy (LOA)'), (ship) => withUnit(ship.length, 'm')],
      [txk('L.B.P.'), (ship) => withUnit(ship.lbp, 'm')],
      [txk('En (Breadth)'), (ship) => withUnit(ship.breadth, 'm')],
      [txk('Derinlik (Depth)'), (ship) => withUnit(ship.depth, 'm')],
      [txk('Max Height'), (ship) => withUnit(ship.maxHeight, 'm')],
      [txk('Summer Draft'), (ship) => withUnit(ship.summerDraft, 'm')],
      [txk('Freeboard'), (ship) => withUnit(ship.freeboard, 'm')],
      [txk('F.W. Allowance'), (ship) => withUnit(ship.fwAllowance, 'mm')],
    ],
  },
  {
    title: txk('3. Tonaj ve Kapasite'),
    icon: Gauge,
    facts: [
      [txk('GRT / NRT'), (ship) => pair(ship.grt, ship.nrt)],
      ['DWT', (ship) => ship.dwt],
      [txk('Displacement'), (ship) => ship.displacement],
      [txk('Light Ship'), (ship) => ship.lightShip],
      [txk('TPC'), (ship) => ship.tpc],
      [txk('Capacity (Grain/Bale)'), (ship) => pair(ship.capacityGrain, ship.capacityBale)],
      [txk('Hold / Hatch'), (ship) => ship.holdHatch],
      [txk('Oil Tank Capacity'), (ship) => ship.oilTankCapacity],
    ],
  },
  {
    title: txk('4. Makine ve İnşa'),
    icon: Gauge,
    facts: [
      [txk('Ana Makine'), (ship) => ship.engineType],
      [txk('Güç (KW)'), (ship) => ship.kw],
      [txk('Service Speed'), (ship) => ship.serviceSpeed],
      [txk('Tersane'), (ship) => ship.shipyard],
      [txk('Keel Laid'), (ship) => ship.keelLaidDate],
      [txk('Launch Date'), (ship) => ship.launchDate],
      [txk('Build Year'), (ship) => ship.buildYear],
    ],
  },
];
