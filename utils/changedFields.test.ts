/*
 * Checks that only fields whose value differs from the opening one come out, with lists and maps
 * compared by content and undefined taken as untouched.
 */
import { expect, test } from 'vitest';
import { changedFields } from './changedFields';

/**
 * Spread into the first two cases, which hand in all four fields and must get one back.
 */
const before = {
  title: '2. Kaptan',
  salary: '6500',
  dates: ['04.01.2027'],
  papers: { stcw: true, passport: false },
};

test.each([
  ['one field', { ...before, salary: '7000' }, { salary: '7000' }],
  ['a field that was emptied', { ...before, salary: '' }, { salary: '' }],
  ['a list with another entry', { dates: ['05.01.2027'] }, { dates: ['05.01.2027'] }],
  [
    'equal lists and maps of another reading',
    { dates: ['04.01.2027'], papers: { passport: false, stcw: true } },
    {},
  ],
  ['a field that was not there', { location: 'Tuzla' }, { location: 'Tuzla' }],
  ['an untouched field', { title: undefined }, {}],
])('%s', (_, now, changes) => {
  expect(changedFields<object>(now, before)).toEqual(changes);
});
