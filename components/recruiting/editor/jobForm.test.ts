import { expect, test } from 'vitest';
import { EMPTY_JOB_FORM, fieldsOfShip, formOf } from './jobForm';

test("a stored post fills the form, without what is not the form's", () => {
  const time = { seconds: 1, nanoseconds: 0 };
  const form = formOf({
    id: 'j',
    title: 'Aşçı',
    listingDays: 20,
    applicationCount: 4,
    lastApplicationAt: time,
  });
  expect(form).toEqual({ ...EMPTY_JOB_FORM, title: 'Aşçı', listingDays: 20 });
});

test('a ship brings what it knows and leaves nothing of another one', () => {
  const ship = { id: 's', name: 'M/V ADA', type: 'mpv', buildYear: '2010', dwt: '', nationality: 'Malta' };
  expect(fieldsOfShip(ship, 2026)).toEqual({
    ...{ vesselName: 'M/V ADA', vesselId: 's', vesselPhotoUrl: '' },
    ...{ vesselType: 'General Cargo', vesselFlag: 'Malta', vesselAge: '16', vesselDwt: '', mainEngine: '' },
  });
  expect(fieldsOfShip({ id: 's', buildYear: 'belirsiz' })).toMatchObject({ vesselAge: '', vesselFlag: '' });
  expect(fieldsOfShip({ id: 's' })).not.toHaveProperty('vesselType');
});
