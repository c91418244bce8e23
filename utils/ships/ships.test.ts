/*
 * Checks how crew counts, the ship's part of a post and the reading of a sheet behave at their
 * edges: missing values, odd spellings and fleets of no ships. The functions are called directly
 * with small literals.
 */
import { expect, it, test } from 'vitest';
import { crewPerShip, occupancyOf } from './occupancy';
import { shipInPost } from './shipInPost';
import { shipFromParticulars } from './shipParticulars';

// Only the fields named in a row are compared, as toMatchObject ignores the others.
test.each([
  [{ grossNetTonnage: '1234 / 567' }, { grt: '1234', nrt: '567' }],
  [{ grossNetTonnage: 'GT 5,400' }, { grt: '5', nrt: '' }],
  [{ grossNetTonnage: ' / 2788 / 9' }, { grt: '', nrt: '2788' }],
  [
    { imoNo: 'IMO 9001-0541', mmsi: '271 000 0541' },
    { imo: '9001054', mmsi: '271000054' },
  ],
  [{ vesselType: 'LPG Tanker' }, { type: 'LNG/LPG Carrier' }],
  [{}, { name: '', imo: '', grt: '', nrt: '', type: '' }],
])('%j becomes %j', (sheet, ship) => expect(shipFromParticulars(sheet)).toMatchObject(ship));

it('counts crew by the exact name of the ship, also on ships that nobody knows', () => {
  const on = (vessel: string | undefined, count: number) => Array.from({ length: count }, () => ({ vessel }));
  const counts = crewPerShip([
    ...on('ADA', 20),
    ...on('Ada', 5),
    ...on('ADA ', 5),
    ...on('', 9),
    ...on(undefined, 1),
  ]);
  expect(counts.get('ADA')).toBe(20);
  // 20 + 5 + 5 people on 2 × 20 places make 75 per cent; the ten entries with an empty or missing
  // vessel are not counted.
  expect(occupancyOf(counts, 2)).toBe(75);
  expect(occupancyOf(counts, 1)).toBe(150);
  expect(occupancyOf(counts, 0)).toBe(0);
});

it('a ship brings what it knows and leaves nothing of another one', () => {
  const ship = { id: 's', name: 'M/V ADA', type: 'mpv', buildYear: '2010', dwt: '', nationality: 'Malta' };
  // The year is passed in, so that the age 2026 - 2010 = 16 does not change with the clock.
  expect(shipInPost(ship, 2026)).toEqual({
    ...{ vesselName: 'M/V ADA', vesselId: 's', vesselPhotoUrl: '' },
    ...{ vesselType: 'General Cargo', vesselFlag: 'Malta', vesselAge: '16', vesselDwt: '', mainEngine: '' },
  });
  expect(shipInPost({ id: 's', buildYear: 'belirsiz' })).toMatchObject({ vesselAge: '', vesselFlag: '' });
  // The key itself must be absent: an empty one would overwrite the post's own type when the two
  // are merged.
  expect(shipInPost({ id: 's' })).not.toHaveProperty('vesselType');
});
