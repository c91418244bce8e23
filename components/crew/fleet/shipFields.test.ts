import { expect, test } from 'vitest';
import type { Ship } from '@/services/ships/ship';
import { EMPTY_SHIP_DATA } from '@/utils/ships/shipRecord';
import { SHIP_FACTS } from './detail/shipFacts';
import { SHIP_FORM_SECTIONS } from './form/shipFormSections';

const FIELDS = Object.keys(EMPTY_SHIP_DATA);

test('every particular of a ship has its place in the form and on its page', () => {
  const asked = SHIP_FORM_SECTIONS.flatMap(({ lines }) => lines.flat());
  expect([...asked].sort()).toEqual([...FIELDS].sort());

  const ship = Object.fromEntries(FIELDS.map((field) => [field, `<${field}>`])) as unknown as Ship;
  const told = SHIP_FACTS.flatMap(({ facts }) => facts.map(([, value]) => value(ship))).join();
  expect(FIELDS.filter((field) => !told.includes(`<${field}>`))).toEqual([]);
});
