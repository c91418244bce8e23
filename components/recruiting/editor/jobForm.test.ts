/*
 * Checks that formOf keeps the stored title and days, fills the rest from the empty form and drops
 * id, count and time.
 */
import { expect, test } from 'vitest';
import { EMPTY_JOB_FORM, formOf } from './jobForm';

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
