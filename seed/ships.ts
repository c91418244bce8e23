/*
 * Makes the demo fleet and the documents that describe it. Short rows grouped by company hold what
 * differs from ship to ship; shipsOf gives each row an id, and shipDocuments adds owner, port,
 * registry numbers and measures worked out from the row. Position carries meaning: a row's place
 * within its company sets the ship's id, and its place in the whole list sets its call sign, IMO,
 * MMSI and register numbers. A row put in the middle therefore renumbers what follows it, while
 * one at the very end leaves the others as they are.
 */
import type { Ship as StoredShip } from '@/services/ships/ship';
import type { NewDocument } from '@/services/storedDocument';
import { COMPANIES, LARGE_COMPANY } from './companies';
import { daysAgo } from './dates';
import type { Document } from './document';
import { pictureAddress } from './pictures/pictureAddress';

/**
 * All of it is text, numbers too; share and metres turn a value into a number for one calculation
 * and back into text.
 */
export interface Ship {
  /**
   * Company uid, the word Ship and a number from 1, such as turkuazpusulaShip1. It is part of the
   * document's path and of the picture's address.
   */
  id: string;
  /**
   * Has to be the uid of a company in COMPANIES or of LARGE_COMPANY, or shipDocuments throws.
   */
  companyUid: string;
  name: string;
  /**
   * Spelled like the keys of TRADES in trades.ts, which has an entry for each type used in the
   * rows here.
   */
  type: string;
  /**
   * The country's name in Turkish, which is also the key into PORTS.
   */
  flag: string;
  /**
   * Four digits, since dates are put together from it: 2014 gives a launch in 2014 and a keel laid
   * in 2013.
   */
  built: string;
  /**
   * Digits without a separator: Number would read 37.500 as 37.5 and make NaN of 37,500.
   */
  dwt: string;
  /**
   * In metres, and the base of most measures. Above 150 a ship gets five holds and hatches, at 150
   * or less two holds and three hatches.
   */
  length: string;
  /**
   * The number has to come first: parseInt reads 7200 kW as 7200 and stops at the space.
   */
  engine: string;
}

/**
 * The order is the one that shipsOf takes apart. All seven are strings, so the compiler does not
 * notice when two of them, say dwt and length, change places.
 */
export type ShipRow = [
  name: string,
  type: string,
  flag: string,
  built: string,
  dwt: string,
  length: string,
  engine: string,
];

/**
 * Keyed by company uid. Object.entries keeps the written order of these keys, so moving a company
 * renumbers the documents of its ships though their ids stay. A fifth row for turkuazpusula would
 * also shift the ids of its ships in WITHOUT_POSTS, which are counted on from here.
 */
const FLEET: Record<string, ShipRow[]> = {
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
  karayelyolu: [
    ['M/V KARAYEL BORA', 'Bulk Carrier', 'Marshall Adaları', '2016', '57200', '190', '8890 kW'],
    ['M/V KARAYEL ÇAM', 'Bulk Carrier', 'Panama', '2011', '33400', '179', '6150 kW'],
    ['M/V KARAYEL DORUK', 'Bulk Carrier', 'Malta', '2020', '63500', '200', '8300 kW'],
    ['M/V KARAYEL EFE', 'Bulk Carrier', 'Türkiye', '2008', '28100', '169', '5850 kW'],
  ],
  mercanufku: [
    ['LPG/C MERCAN UFKU', 'LPG Tanker', 'Malta', '2015', '7600', '120', '4440 kW'],
    ['LPG/C MERCAN ŞAFAK', 'LPG Tanker', 'Türkiye', '2010', '5300', '107', '3250 kW'],
    ['LNG/C MERCAN DENİZ', 'LNG Tanker', 'Marshall Adaları', '2021', '82000', '290', '25400 kW'],
  ],
  kizilsamandira: [
    ['ŞAMANDIRA 1', 'Offshore Supply Vessel', 'Türkiye', '2018', '3900', '82', '7060 kW'],
    ['ŞAMANDIRA 2', 'Offshore Supply Vessel', 'Türkiye', '2019', '4100', '85', '7060 kW'],
    ['ŞAMANDIRA EKİP', 'Crew Boat', 'Türkiye', '2022', '90', '34', '4300 kW'],
  ],
  yelkovanhatti: [
    ['M/V YELKOVAN SABAH', 'Container Ship', 'Portekiz', '2014', '34300', '211', '21770 kW'],
    ['M/V YELKOVAN ÖĞLE', 'Container Ship', 'Liberya', '2009', '23300', '180', '16980 kW'],
    ['M/V YELKOVAN İKİNDİ', 'Container Ship', 'Türkiye', '2017', '20900', '172', '13280 kW'],
  ],
  gumusyunus: [
    ['GÜMÜŞ YUNUS', 'Ferry', 'Türkiye', '2012', '640', '81', '3600 kW'],
    ['YUNUS GÖKÇEADA', 'Ferry', 'Türkiye', '2016', '720', '88', '4200 kW'],
    ['YUNUS BOZCAADA', 'Passenger Ship', 'Türkiye', '2020', '310', '52', '2900 kW'],
  ],
  altindumen: [
    ['M/V DÜMEN HATİCE', 'General Cargo', 'Türkiye', '2003', '5200', '99', '2640 kW'],
    ['M/V DÜMEN SALİH', 'General Cargo', 'Panama', '2006', '6700', '108', '2880 kW'],
    ['M/V DÜMEN NURİYE', 'General Cargo', 'Türkiye', '2010', '7900', '114', '3300 kW'],
  ],
  firtinakusu: [
    ['M/T FIRTINA ALBATROS', 'Crude Oil Tanker', 'Marshall Adaları', '2018', '113000', '249', '13570 kW'],
    ['M/T FIRTINA KIRLANGIÇ', 'Product Tanker', 'Malta', '2014', '49900', '183', '8580 kW'],
    ['M/T FIRTINA SUMRU', 'Product Tanker', 'Liberya', '2011', '37200', '182', '8200 kW'],
  ],
  sedefkoyu: [
    ['S/Y SEDEF RÜYA', 'Yacht', 'Türkiye', '2017', '180', '38', '760 kW'],
    ['M/Y SEDEF IŞIK', 'Motor Yacht', 'Malta', '2021', '290', '46', '2640 kW'],
  ],
  mavihalat: [
    ['HALAT ALİAĞA', 'Tug Boat', 'Türkiye', '2018', '260', '29', '4480 kW'],
    ['HALAT NEMRUT', 'Tug Boat', 'Türkiye', '2022', '280', '32', '5050 kW'],
  ],
  cinarliman: [
    ['M/V ÇINAR SAMSUN', 'General Cargo', 'Türkiye', '2007', '4300', '92', '1980 kW'],
    ['M/V ÇINAR ÜNYE', 'General Cargo', 'Türkiye', '2012', '5600', '102', '2450 kW'],
    ['M/V ÇINAR SİNOP', 'Multipurpose', 'Panama', '2015', '8100', '121', '3840 kW'],
  ],
  derinpusula: [
    ['R/V DERİN PUSULA', 'Research Vessel', 'Türkiye', '2013', '2100', '77', '4200 kW'],
    ['C/V DERİN HAT', 'Cable Layer', 'Türkiye', '2019', '7400', '124', '9600 kW'],
  ],
  ucfener: [
    ['M/V ÜÇ FENER ANADOLU', 'Bulk Carrier', 'Marshall Adaları', '2019', '81600', '229', '9660 kW'],
    ['M/V ÜÇ FENER RUMELİ', 'Bulk Carrier', 'Liberya', '2017', '61300', '200', '8050 kW'],
    ['M/V ÜÇ FENER ŞİLE', 'Bulk Carrier', 'Malta', '2013', '56700', '190', '9480 kW'],
  ],
  akdalga: [
    ['M/T AK DALGA YALOVA', 'Chemical Tanker', 'Malta', '2015', '9100', '119', '3840 kW'],
    ['M/T AK DALGA ESENKÖY', 'Chemical Tanker', 'Türkiye', '2018', '6800', '110', '3000 kW'],
    ['M/T AK DALGA ARMUTLU', 'Chemical Tanker', 'Türkiye', '2009', '5700', '105', '2700 kW'],
  ],
  rotakuzey: [
    ['M/V ROTA PENDİK', 'Ro-Ro', 'Türkiye', '2012', '11600', '193', '16200 kW'],
    ['M/V ROTA TRIESTE', 'Ro-Ro', 'Malta', '2020', '17600', '238', '18000 kW'],
  ],
  lodoscapa: [
    ['LODOS REİS', 'Balıkçı Gemisi', 'Türkiye', '2014', '410', '46', '1490 kW'],
    ['LODOS KAPTAN', 'Balıkçı Gemisi', 'Türkiye', '2019', '520', '52', '1860 kW'],
  ],
};

/** They seek nobody at the moment. */
const WITHOUT_POSTS: typeof FLEET = {
  turkuazpusula: [
    ['M/V TURKUAZ KOY', 'Container Ship', 'Panama', '2011', '23600', '172', '15200 kW'],
    ['M/T TURKUAZ İNCİ', 'Chemical Tanker', 'Malta', '2016', '19800', '146', '5850 kW'],
    ['M/V TURKUAZ DENİZ', 'Multipurpose', 'Türkiye', '2019', '12400', '138', '5400 kW'],
  ],
};

/**
 * Numbers the ships of each company from 1, or from where another list left off. With countBefore
 * giving 4 for turkuazpusula, its first three rows become Ship5, Ship6 and Ship7; without that
 * they would take the ids of Ship1 to Ship3.
 */
export const shipsOf = (fleet: typeof FLEET, countBefore = (_: string) => 0): Ship[] =>
  Object.entries(fleet).flatMap(([companyUid, ships]) =>
    ships.map(([name, type, flag, built, dwt, length, engine], index) => ({
      ...{ id: `${companyUid}Ship${countBefore(companyUid) + index + 1}`, companyUid },
      ...{ name, type, flag, built, dwt, length, engine },
    })),
  );

/** Those with job posts. */
export const SHIPS = shipsOf(FLEET);
/**
 * Ships with posts come first, so a new one without posts does not move their numbers. A company
 * in WITHOUT_POSTS must have a key in FLEET too, or reading the length throws as soon as the
 * module is loaded.
 */
export const ALL_SHIPS = [...SHIPS, ...shipsOf(WITHOUT_POSTS, (companyUid) => FLEET[companyUid]!.length)];

/** No ship can have this number: its last digit is not the sum that it has to be. */
function inventedImo(index: number): string {
  // Six digits as long as the index stays below 99,900; the seventh is worked out from them.
  const digits = String(900_100 + index);
  // Weights run from 7 down to 2, as for a real IMO number. Index 0 gives 900100, so 9 × 7 + 1 × 4
  // = 67, and the right last digit would be 7.
  const sum = [...digits].reduce((total, digit, place) => total + Number(digit) * (7 - place), 0);
  // Five more, modulo ten, can never be the same digit: 67 becomes 72, and the number ends in 2 as
  // 9001002.
  return `${digits}${(sum + 5) % 10}`;
}

/**
 * Has every flag that occurs in the rows above. A ship under another flag gets an empty port of
 * registry, not an error.
 */
const PORTS: Record<string, string> = {
  Türkiye: 'İstanbul',
  Panama: 'Panama',
  Malta: 'Valletta',
  Liberya: 'Monrovia',
  'Marshall Adaları': 'Majuro',
  Portekiz: 'Madeira',
};

/**
 * Whole numbers: 0.95 of a length of 180 is 171, and 0.16 of it, 28.8, becomes 29.
 */
const share = (text: string, part: number) => String(Math.round(Number(text) * part));
/**
 * One decimal, kept even when it is zero: 0.057 of 180 is 10.26 and becomes 10.3, while 0.15 of it
 * stays 27.0.
 */
const metres = (text: string, part: number) => (Number(text) * part).toFixed(1);

/**
 * Includes the large company, so that its ships can go through shipDocuments as well.
 */
const companies = new Map([...COMPANIES, LARGE_COMPANY].map((company) => [company.uid, company]));

/** Measures that fit one another, worked out from a ship's length and deadweight. */
const measuresOf = ({ length, dwt, engine }: Ship) => ({
  length,
  lbp: share(length, 0.95),
  breadth: share(length, 0.16),
  depth: share(length, 0.08),
  maxHeight: share(length, 0.24),
  summerDraft: metres(length, 0.057),
  freeboard: metres(length, 0.023),
  fwAllowance: share(length, 1.25),
  grt: share(dwt, 0.62),
  nrt: share(dwt, 0.34),
  dwt,
  displacement: share(dwt, 1.36),
  lightShip: share(dwt, 0.36),
  tpc: metres(length, 0.15),
  capacityGrain: share(dwt, 1.32),
  capacityBale: share(dwt, 1.27),
  oilTankCapacity: share(dwt, 0.06),
  holdHatch: Number(length) > 150 ? '5 / 5' : '2 / 3',
  engineType: engine,
  kw: String(Number.parseInt(engine, 10)),
  serviceSpeed: '13',
});

/**
 * A caller with a list of its own passes in before how many ships are already numbered. Starting
 * again at 0 would repeat the call signs, IMO and MMSI numbers of the first list.
 */
export const shipDocuments = (ships: readonly Ship[] = ALL_SHIPS, before = 0): Document[] =>
  ships.map((ship, place) => {
    // Counts from 0, so the first ship is TEST1 with MMSI 200000001, register number 4400 and
    // class number TL 80400.
    const index = before + place;
    // An unknown company uid stops the seeding here, before a ship without an owner is written.
    const { name: owner, city } = companies.get(ship.companyUid)!;
    // A pair of path and fields. The measures agree with each other before rounding: displacement
    // is deadweight plus light ship (37500 + 13500 = 51000), and depth is summer draft plus
    // freeboard, 0.057 + 0.023 = 0.08 of the length. Change one factor and its partners have to
    // follow.
    return [
      `ships/${ship.id}`,
      {
        name: ship.name,
        nationality: ship.flag,
        callSign: `TEST${index + 1}`,
        imo: inventedImo(index),
        mmsi: String(200_000_001 + index), // no country has 200
        portRegister: PORTS[ship.flag] ?? '',
        portRegisterNo: String(4400 + index),
        classNo: `TL ${80_400 + index}`,
        type: ship.type,
        owner,
        operator: owner,
        address: `Örnek İskele Sok. ${ship.companyUid.length}, ${city}`,
        ...measuresOf(ship),
        shipyard: 'Tuzla',
        keelLaidDate: `${Number(ship.built) - 1}-04-11`,
        launchDate: `${ship.built}-02-20`,
        buildYear: ship.built,
        photoUrl: pictureAddress(`ship-${ship.id}`),
        companyUid: ship.companyUid,
        status: 'active',
        createdAt: daysAgo(200),
      } satisfies NewDocument<StoredShip>,
    ];
  });
