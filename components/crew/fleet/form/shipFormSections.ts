/*
 * Holds the ship form as two tables: which fields stand together and in what order, and how each
 * one is labelled and typed. The form walks the first and looks up the second by field name. Texts
 * are kept as keys and translated when drawn. Only the second table is checked for completeness by
 * its type, so a field left out of the first compiles and is just not shown.
 */
import { txk } from '@/i18n/tx';
import type { ShipFields } from '@/utils/ships/shipRecord';

/**
 * Derived from the record's own type, so renaming a field there makes the tables here fail to
 * compile until they follow.
 */
export type ShipFieldName = keyof ShipFields;

/** The inner lists hold the fields that share a line on wide screens. */
export type ShipFormSection = {
  /**
   * Also the React key of the section, so titles must differ.
   */
  title: string;
  /**
   * The first name of a line is its React key, so it must not begin two lines of a section. Lines
   * of one, two or three names have columns made for them.
   */
  lines: readonly (readonly ShipFieldName[])[];
};

/**
 * The order has a meaning beyond reading: the first entry is placed at the left beside the photo,
 * the rest at the right.
 */
export const SHIP_FORM_SECTIONS: readonly ShipFormSection[] = [
  {
    title: txk('1. Genel Bilgiler (Identity)'),
    lines: [
      ['name', 'callSign'],
      ['imo', 'mmsi'],
      ['nationality', 'type'],
      ['portRegister', 'portRegisterNo'],
      ['classNo'],
      ['owner'],
      ['operator'],
      ['address'],
    ],
  },
  {
    title: txk('2. Boyutlar (Dimensions)'),
    lines: [
      ['length', 'lbp'],
      ['breadth', 'depth'],
      ['maxHeight', 'summerDraft'],
      ['freeboard', 'fwAllowance'],
    ],
  },
  {
    title: txk('3. Tonaj ve Kapasite'),
    lines: [
      ['grt', 'nrt', 'dwt'],
      ['displacement', 'lightShip', 'tpc'],
      ['capacityGrain', 'capacityBale'],
      ['oilTankCapacity'],
      ['holdHatch'],
    ],
  },
  {
    title: txk('4. Makine ve İnşa'),
    lines: [
      ['engineType', 'kw'],
      ['serviceSpeed'],
      ['shipyard'],
      ['keelLaidDate', 'launchDate', 'buildYear'],
    ],
  },
];

/**
 * Without `numeric` a field is plain text, as capacityGrain and holdHatch are. With it the field
 * gets a matching keypad and even digits, and may share a line on phones. It is a hint for the
 * keyboard and checks nothing: other characters can still be typed or pasted.
 */
type FieldLook = {
  label: string;
  /** Digits alone, or a figure that may have a decimal point. */
  numeric?: 'numeric' | 'decimal';
  placeholder?: string;
};

/**
 * Record demands an entry for each field name, so the lookup by name in the form can't miss.
 */
export const SHIP_FIELD_LOOKS: Record<ShipFieldName, FieldLook> = {
  name: { label: txk('Gemi Adı'), placeholder: txk('M/V NAME') },
  callSign: { label: txk('Call Sign'), placeholder: txk('CALL SIGN') },
  imo: { label: txk('IMO No'), numeric: 'numeric' },
  mmsi: { label: 'MMSI', numeric: 'numeric' },
  nationality: { label: txk('Bayrak') },
  type: { label: txk('Gemi Tipi'), placeholder: txk('Bulk Carrier, Tanker vb.') },
  portRegister: { label: txk('Port of Registry') },
  portRegisterNo: { label: txk('Registry No') },
  classNo: { label: txk('Class No') },
  owner: { label: txk('Owner') },
  operator: { label: txk('Operator') },
  address: { label: txk('Address') },
  length: { label: txk('LOA (m)'), numeric: 'decimal' },
  lbp: { label: txk('LBP (m)'), numeric: 'decimal' },
  breadth: { label: txk('Breadth (m)'), numeric: 'decimal' },
  depth: { label: txk('Depth (m)'), numeric: 'decimal' },
  maxHeight: { label: txk('Max Height (m)'), numeric: 'decimal' },
  summerDraft: { label: txk('Summer Draft (m)'), numeric: 'decimal' },
  freeboard: { label: txk('Freeboard (m)'), numeric: 'decimal' },
  fwAllowance: { label: txk('F.W. Allowance (mm)'), numeric: 'decimal' },
  grt: { label: txk('GRT'), numeric: 'decimal' },
  nrt: { label: txk('NRT'), numeric: 'decimal' },
  dwt: { label: 'DWT', numeric: 'decimal' },
  displacement: { label: txk('Displacement'), numeric: 'decimal' },
  lightShip: { label: txk('Light Ship'), numeric: 'decimal' },
  tpc: { label: txk('TPC'), numeric: 'decimal' },
  capacityGrain: { label: txk('Capacity Grain') },
  capacityBale: { label: txk('Capacity Bale') },
  oilTankCapacity: { label: txk('Oil Tank Capacity') },
  holdHatch: { label: txk('Hold / Hatch') },
  engineType: { label: txk('Main Engine') },
  kw: { label: txk('Power (KW)'), numeric: 'decimal' },
  serviceSpeed: { label: txk('Service Speed') },
  shipyard: { label: txk('Shipyard') },
  keelLaidDate: { label: txk('Keel Laid Date'), placeholder: txk('YYYY-MM-DD') },
  launchDate: { label: txk('Launch Date'), placeholder: txk('YYYY-MM-DD') },
  buildYear: { label: txk('Build Year'), numeric: 'numeric' },
};
