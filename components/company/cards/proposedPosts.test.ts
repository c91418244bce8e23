/*
 * Checks how proposed posts become lines to press, how a press takes them out or puts them back,
 * and which ship names count as equal. The offer holds one line per position but one entry in
 * "all" per post, and most expectations turn on that difference.
 */
import { expect, test } from 'vitest';
import { isPicked, isSameName, lineLabel, offerFor, pickedAfter } from './proposedPosts';

const SHIP = 'M/V ADA';
const aboard = (...ranks: string[]) => ranks.map((rank, id) => ({ id: `${id}`, rank, vessel: SHIP }));
const MISSING = { type: 'action_proposal', action: 'find_missing' };
const FREE = { type: 'action_proposal', action: 'create_jobs' };

const OFFICERS = [
  'Kaptan (Master)',
  '2. Kaptan (Chief Officer)',
  'Baş Mühendis (Chief Eng)',
  '2. Mühendis (2nd Eng)',
];

test('what a ship lacks is picked beforehand; what is taken out can be put back', () => {
  expect(offerFor(MISSING, undefined, []).all).toEqual([]);
  const crew = aboard(...OFFICERS, 'Elektrik Zabiti (ETO)', 'Aşçı (Cook)');
  const offer = offerFor(MISSING, SHIP, crew);
  // Three able seamen and two oilers are missing: two lines, but five posts in "all".
  expect(offer.lines).toEqual(['Usta Gemici (AB) (3 Eksik)', 'Yağcı (Oiler) (2 Eksik)']);
  expect(offer.all).toHaveLength(5);
  const [, oiler] = offer.lines as [string, string];
  const without = pickedAfter(oiler, offer.all, offer)!;
  // One press takes out both oilers, as every entry of that position goes at once.
  expect(without).toEqual(Array(3).fill('Usta Gemici (AB)'));
  expect(isPicked(oiler, without)).toBe(false);
  // Posts put back go to the end. This equals the first list only because the oilers were last in
  // it.
  expect(pickedAfter(oiler, without, offer)).toEqual(offer.all);
  expect(pickedAfter(oiler, [], offer)).toEqual(['Yağcı (Oiler)', 'Yağcı (Oiler)']);
  expect(lineLabel(oiler)).toBe('Yağcı (Oiler) (2 Eksik)');
});

test('a complete ship says so, and nothing can be picked', () => {
  // The able seamen are written "(Able Seaman)" here, not "(AB)" as in the line of a shortfall,
  // and must still count towards the three.
  const crew = aboard(
    ...OFFICERS,
    'Elektrik Zabiti (ETO)',
    'Aşçı (Cook)',
    ...Array<string>(3).fill('Usta Gemici (Able Seaman)'),
    ...Array<string>(2).fill('Yağcı (Oiler)'),
  );
  const offer = offerFor(MISSING, SHIP, crew);
  expect(offer).toEqual({ lines: ['Asgari donatım tam'], all: [] });
  // The line is no position in "all", so a press finds nothing to add.
  expect(pickedAfter('Asgari donatım tam', [], offer)).toEqual([]);
});

test('freely chosen positions are added one by one, whoever is on board', () => {
  const offer = offerFor({ ...FREE, missingPositions: ['Fitter', 'Kaptan (Master)'] }, SHIP, []);
  expect(pickedAfter('Fitter', ['Kaptan (Master)'], offer)).toEqual(['Kaptan (Master)', 'Fitter']);
  expect(offerFor({ ...FREE, missingPositions: ['Fitter', 'Fitter'] }, SHIP, [])).toEqual({
    lines: ['Fitter'],
    all: ['Fitter', 'Fitter'],
  });
});

test.each([
  ['M/V VICTORIA', 'M/V Victoria', true],
  ['M/V YILDIZ', 'M/V Yıldız', true],
  ['M/T İNCİ', 'M/T İnci', true],
  ['M/V CAM', 'M/V Çam', false],
])('%s and %s are one ship: %s', (one, other, isOne) => {
  expect(isSameName(one, other)).toBe(isOne);
});
