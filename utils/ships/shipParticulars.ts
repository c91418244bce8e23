/*
 * Turns the texts read from a ship's official sheet into the fields of a ship record. The list of
 * keys also makes the type of a sheet, so a new key is allowed in the input at once but reaches a
 * ship only when the mapping names it too. Texts pass as they are, except that two numbers are cut
 * to their digits, the tonnage is split and the type is standardised. What the sheet lacks becomes
 * an empty text.
 */
import { digitsOf } from '@/utils/text/digitsOf';
import type { ShipFields } from './shipRecord';
import { findStandardShipType } from './vesselTypes';

/** What can be read from the official sheet of a ship; all are texts, and any may be missing. */
export const PARTICULARS = [
  'shipName',
  'imoNo',
  'mmsi',
  'callSign',
  'vesselType',
  'nationality',
  'portRegistry',
  'classNo',
  'owner',
  'operator',
  'loa',
  'lbp',
  'breadth',
  'depth',
  'draft',
  /** Both, parted by a slash. */
  'grossNetTonnage',
  'deadweight',
  'capacity',
  'tankCapacity',
  'fwAllowance',
  'freeboard',
  'holdHatch',
  'tpc',
  'lightShip',
  'maxHeight',
  'mainEngine',
  'enginePower',
  'serviceSpeed',
  'keelLaidDate',
  'builtYard',
  'displacement',
  'launchDate',
] as const;
export type Particular = (typeof PARTICULARS)[number];
export type ShipParticulars = Partial<Record<Particular, string>>;

/** Numbers are copied with blanks, dots and the words around them. */
export const IMO_LENGTH = 7;
/**
 * The digits are joined before the cut: "271 000 0541" becomes "271000054". A shorter number stays
 * short and is not refused.
 */
export const MMSI_LENGTH = 9;

const firstNumber = (text: string | undefined) => text?.match(/\d+/)?.[0] ?? '';

/** The fields of a ship that its sheet tells. */
export function shipFromParticulars(sheet: ShipParticulars) {
  // "1234 / 567" gives "1234 " and " 567", and firstNumber drops the blanks. Without a slash net
  // is undefined, which firstNumber turns into an empty text.
  const [gross, net] = (sheet.grossNetTonnage ?? '').split('/');
  return {
    name: sheet.shipName ?? '',
    nationality: sheet.nationality ?? '',
    callSign: sheet.callSign ?? '',
    imo: digitsOf(sheet.imoNo ?? '', IMO_LENGTH),
    mmsi: digitsOf(sheet.mmsi ?? '', MMSI_LENGTH),
    portRegister: sheet.portRegistry ?? '',
    grt: firstNumber(gross),
    nrt: firstNumber(net),
    lbp: sheet.lbp ?? '',
    length: sheet.loa ?? '',
    breadth: sheet.breadth ?? '',
    depth: sheet.depth ?? '',
    summerDraft: sheet.draft ?? '',
    dwt: sheet.deadweight ?? '',
    displacement: sheet.displacement ?? '',
    tpc: sheet.tpc ?? '',
    lightShip: sheet.lightShip ?? '',
    capacityGrain: sheet.capacity ?? '',
    fwAllowance: sheet.fwAllowance ?? '',
    classNo: sheet.classNo ?? '',
    type: findStandardShipType(sheet.vesselType),
    keelLaidDate: sheet.keelLaidDate ?? '',
    maxHeight: sheet.maxHeight ?? '',
    holdHatch: sheet.holdHatch ?? '',
    serviceSpeed: sheet.serviceSpeed ?? '',
    engineType: sheet.mainEngine ?? '',
    kw: sheet.enginePower ?? '',
    shipyard: sheet.builtYard ?? '',
    owner: sheet.owner ?? '',
    operator: sheet.operator ?? '',
    launchDate: sheet.launchDate ?? '',
    oilTankCapacity: sheet.tankCapacity ?? '',
    freeboard: sheet.freeboard ?? '',
  } satisfies Partial<ShipFields>;
}
