import { daysAgo } from './dates';
import type { Document } from './document';

export interface Ship {
  id: string;
  companyUid: string;
  name: string;
  type: string;
  flag: string;
  built: string;
  dwt: string;
  length: string;
  engine: string;
}

const FLEET: Record<
  string,
  [name: string, type: string, flag: string, built: string, dwt: string, length: string, engine: string][]
> = {
  turkuazpusula: [
    ['M/V TURKUAZ YILDIZ', 'Bulk Carrier', 'Türkiye', '2014', '37500', '180', '7200 kW'],
    ['M/V TURKUAZ ADA', 'General Cargo', 'Türkiye', '2009', '8200', '118', '3300 kW'],
    ['M/V TURKUAZ RÜZGAR', 'General Cargo', 'Panama', '2011', '9600', '126', '3840 kW'],
    ['M/V TURKUAZ UFUK', 'Bulk Carrier', 'Malta', '2018', '58000', '199', '8900 kW'],
  ],
  poyrazkapisi: [
    ['M/T POYRAZ INCI', 'Chemical Tanker', 'Malta', '2016', '19900', '147', '5850 kW'],
    ['M/T POYRAZ MERCAN', 'Oil Tanker', 'Türkiye', '2012', '45000', '183', '8580 kW'],
    ['M/T POYRAZ SEDEF', 'Chemical Tanker', 'Türkiye', '2020', '12500', '129', '4500 kW'],
  ],
  martiburnu: [
    ['M/V MARTI EGE', 'Container Ship', 'Liberya', '2010', '23000', '172', '15800 kW'],
    ['M/V MARTI DATÇA', 'Container Ship', 'Türkiye', '2013', '13700', '148', '9000 kW'],
  ],
  yakamozkiyi: [
    ['YAKAMOZ 1', 'Tug Boat', 'Türkiye', '2019', '250', '28', '4200 kW'],
    ['YAKAMOZ 2', 'Tug Boat', 'Türkiye', '2021', '270', '30', '4700 kW'],
  ],
  incifeneri: [
    ['M/V INCI FENERI', 'Ro-Ro', 'Türkiye', '2008', '9800', '186', '16200 kW'],
    ['M/V INCI SAHIL', 'Passenger Ship', 'Türkiye', '2015', '1200', '96', '5400 kW'],
  ],
};

export const SHIPS: Ship[] = Object.entries(FLEET).flatMap(([companyUid, ships]) =>
  ships.map(([name, type, flag, built, dwt, length, engine], index) => ({
    ...{ id: `${companyUid}Ship${index + 1}`, companyUid },
    ...{ name, type, flag, built, dwt, length, engine },
  })),
);

/** No ship can have this number: its last digit is not the sum that it has to be. */
function inventedImo(index: number): string {
  const digits = String(900_100 + index);
  const sum = [...digits].reduce((total, digit, place) => total + Number(digit) * (7 - place), 0);
  return `${digits}${(sum + 5) % 10}`;
}

const share = (text: string, part: number) => String(Math.round(Number(text) * part));

export const shipDocuments = (): Document[] =>
  SHIPS.map((ship, index) => [
    `ships/${ship.id}`,
    {
      name: ship.name,
      nationality: ship.flag,
      callSign: `TEST${index + 1}`,
      imo: inventedImo(index),
      mmsi: '',
      portRegister: ship.flag === 'Türkiye' ? 'İstanbul' : '',
      portRegisterNo: '',
      classNo: '',
      type: ship.type,
      owner: '',
      operator: '',
      address: '',
      length: ship.length,
      lbp: share(ship.length, 0.95),
      breadth: share(ship.length, 0.16),
      depth: share(ship.length, 0.08),
      maxHeight: '',
      summerDraft: '',
      freeboard: '',
      fwAllowance: '',
      grt: share(ship.dwt, 0.62),
      nrt: share(ship.dwt, 0.34),
      dwt: ship.dwt,
      displacement: '',
      lightShip: '',
      tpc: '',
      capacityGrain: '',
      capacityBale: '',
      oilTankCapacity: '',
      holdHatch: '',
      engineType: ship.engine,
      kw: String(Number.parseInt(ship.engine, 10)),
      serviceSpeed: '13',
      shipyard: '',
      keelLaidDate: '',
      launchDate: '',
      buildYear: ship.built,
      photoUrl: '',
      companyUid: ship.companyUid,
      status: 'active',
      createdAt: daysAgo(200),
    },
  ]);
