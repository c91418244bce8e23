import { txk } from '@/i18n/tx';
import type { Particular } from '@/utils/ships/shipParticulars';

type Group = { title: string; fields: readonly (readonly [name: Particular, label: string])[] };

/** What is shown of a file that has been read. */
export const PARTICULARS_GROUPS: readonly Group[] = [
  {
    title: txk('Gemi Kimliği (Ship Identity)'),
    fields: [
      ['shipName', txk('SHIP NAME')],
      ['imoNo', txk('IMO NO')],
      ['mmsi', 'MMSI'],
      ['callSign', txk('CALL SIGN')],
      ['vesselType', txk('VESSEL TYPE')],
      ['nationality', txk('FLAG')],
      ['portRegistry', txk('PORT REG.')],
      ['classNo', txk('CLASS NO')],
      ['owner', txk('OWNER')],
      ['operator', txk('OPERATOR')],
    ],
  },
  {
    title: txk('Boyutlar & Kapasite'),
    fields: [
      ['loa', txk('LOA')],
      ['lbp', txk('LBP')],
      ['breadth', txk('BREADTH')],
      ['depth', txk('DEPTH')],
      ['draft', txk('DRAFT')],
      ['grossNetTonnage', txk('TONNAGE')],
      ['deadweight', txk('DEADWEIGHT')],
      ['capacity', txk('CAPACITY')],
      ['tankCapacity', txk('TANK CAP.')],
      ['fwAllowance', txk('FW ALLOW.')],
      ['freeboard', txk('FREEBOARD')],
      ['holdHatch', txk('HOLD/HATCH')],
      ['tpc', txk('TPC')],
      ['lightShip', txk('LIGHT SHIP')],
      ['maxHeight', txk('MAX HEIGHT')],
    ],
  },
  {
    title: txk('Makine ve İnşa'),
    fields: [
      ['mainEngine', txk('ANA MAKİNE')],
      ['enginePower', txk('GÜÇ')],
      ['serviceSpeed', txk('SERVICE SPEED')],
      ['keelLaidDate', txk('KEEL LAID')],
      ['builtYard', txk('TERSANE')],
    ],
  },
];
