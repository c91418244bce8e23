/*
 * Reads the papers of a ship into label and value pairs through a fixed table, leaving out what is
 * empty.
 */
import { tx, txk } from '@/i18n/tx';
import type { Ship } from '@/services/ships/ship';
import { joinFilled } from '@/utils/text/joinFilled';

export const flagOf = ({ nationality }: Ship) => nationality && `🏳️ ${nationality}`;

/**
 * Built once on loading, so labels are translated later, in identityOf. The tonnage line hangs on
 * grt: nrt alone shows nothing.
 */
const FACTS: readonly (readonly [label: string, read: (ship: Ship) => string | undefined])[] = [
  ['IMO', (ship) => ship.imo],
  ['MMSI', (ship) => ship.mmsi],
  [txk('Çağrı İşareti'), (ship) => ship.callSign],
  [txk('Bayrak'), flagOf],
  [txk('GRT / NRT'), ({ grt, nrt }) => grt && joinFilled([grt, nrt], ' / ')],
  ['DWT', (ship) => ship.dwt],
  [
    txk('Boy (LOA)'),
    ({ length }) => length && tx('{selectedFleetShipSayisi}m', { selectedFleetShipSayisi: length }),
  ],
  [txk('Ana Makine'), (ship) => ship.engineType],
];

/** What is known of a ship, in the order in which papers tell it. */
export const identityOf = (ship: Ship) =>
  FACTS.flatMap(([label, read]) => {
    const value = read(ship);
    // An empty array adds nothing under flatMap.
    return value ? [{ label: tx(label), value }] : [];
  });
