import type { ShipFormSection } from '@/components/crew/fleet/form/shipFormSections';
import { txk } from '@/i18n/tx';

/** What is worth asking in the middle of an import; the fleet's own form has the rest. */
export const IMPORT_SHIP_SECTIONS: readonly ShipFormSection[] = [
  {
    title: txk('1. Genel Bilgiler'),
    lines: [
      ['name', 'callSign'],
      ['imo', 'mmsi'],
      ['nationality', 'type'],
      ['portRegister', 'classNo'],
      ['owner'],
      ['operator'],
    ],
  },
  {
    title: txk('2. Boyutlar'),
    lines: [
      ['length', 'lbp'],
      ['breadth', 'depth'],
      ['summerDraft', 'freeboard'],
    ],
  },
  {
    title: txk('3. Tonaj ve Kapasite'),
    lines: [
      ['grt', 'nrt', 'dwt'],
      ['displacement', 'lightShip'],
    ],
  },
  {
    title: txk('4. Makine ve İnşa'),
    lines: [['engineType', 'kw'], ['serviceSpeed'], ['shipyard'], ['buildYear', 'keelLaidDate']],
  },
];
