import { beforeEach, expect, test, vi } from 'vitest';
import { EMPTY_CREW } from './crewRecord';
import {
  byContractLength,
  contractEnds,
  countAboard,
  countRanks,
  crewFigures,
  criticalCrew,
  type Hand,
  paperFigures,
} from './fleetFigures';
import { rankCategory } from './rankCategory';

beforeEach(() => void vi.useFakeTimers({ now: new Date(2026, 11, 31, 15, 30) }));

const hand = (name: string, more: Partial<Hand> = {}): Hand => ({ ...EMPTY_CREW, name, ...more });
const names = (crew: readonly Hand[]) => crew.map(({ name }) => name);

test.each([
  ['Elektrik Zabiti (ETO)', 'Zabit'],
  ['Makine Zabiti (Watchkeeping Engineer)', 'Mühendis'],
  ['Baş Mühendis (Chief Engineer)', 'Mühendis'],
  ['Güverte Lostromosu (Bosun)', 'Gemici'],
  ['Usta Makine Tayfası (Able Seafarer Engine)', 'Gemici'],
  ['Aşçı (Cook)', 'Kamarot'],
  ['Elektrikçi (Electrician)', 'Elektrik'],
  ['Yağcı (Oiler)', 'Diğer'],
  ['MÜHENDİS', 'Diğer'],
  [undefined, 'Diğer'],
])('the rank %s is counted as %s', (rank, category) => expect(rankCategory(rank)).toBe(category));

test('health falls by ten for each critical member', () => {
  expect([0, 3, 12].map((count) => crewFigures([], count).systemHealth)).toEqual([100, 70, 0]);
});

test('contract lengths are read as people write them', () => {
  const crew = ['4', '6 ay', '', 'uzun', 0, 8, undefined].map((contractMonths) =>
    hand('x', { contractMonths }),
  );
  expect(crewFigures(crew, 0).avgContractMonths).toBe(6); // of 4, 6, 6, 8, 6
  expect(byContractLength(crew).map(({ contractMonths }) => contractMonths)).toEqual([
    8,
    '6 ay',
    '',
    'uzun',
    0,
    undefined,
    '4',
  ]);
});

test('contracts end on the day itself, or run over where the month lacks it', () => {
  const ends = contractEnds([
    hand('later', { joinDate: '01.12.2026', contractMonths: '6' }),
    hand('today', { joinDate: '31.10.2026', contractMonths: 2 }),
    hand('over', { joinDate: '2026-08-31', contractMonths: '6' }),
    hand('past', { joinDate: '15.03.2025' }),
    hand('unread', { joinDate: 'yakında' }),
    hand('endless', { joinDate: '15.03.2025', contractMonths: '' }),
  ]);
  expect(ends.map(({ name, endDate, daysLeft }) => [name, endDate.toDateString(), daysLeft])).toEqual([
    ['past', 'Mon Sep 15 2025', -472],
    ['today', 'Thu Dec 31 2026', 0],
    ['over', 'Wed Mar 03 2027', 62],
  ]);
});

test('people are listed by their worst paper, papers are counted each', () => {
  const figures = paperFigures([
    hand('both', { passportExp: '30.12.2026', visaExp: '15.01.2027' }),
    hand('today', { medicalExp: '31.12.2026' }),
    hand('spring', { stcwExp: '31.03.2027' }),
    hand('fine', { stcwExp: '01.04.2027', visaExp: 'süresiz' }),
  ]);
  expect([figures.expiring30, figures.expiring90]).toEqual([2, 1]);
  expect([figures.expired, figures.warning, figures.ok].map(names)).toEqual([
    ['both'],
    ['today', 'spring'],
    ['fine'],
  ]);
});

test('charts show the largest group first and ships as they are written', () => {
  const crew = [
    hand('a', { vessel: 'Ada', rank: 'Fitter' }),
    hand('b', { vessel: 'ADA', rank: 'Kaptan (Master)' }),
    hand('c', { vessel: 'ADA', rank: '2. Kaptan (Chief Officer)' }),
    hand('d'),
  ];
  expect(countAboard(crew)).toEqual([
    ['ADA', 2],
    ['Ada', 1],
  ]);
  expect(countRanks(crew)).toEqual([
    ['Diğer', 2],
    ['Kaptan', 2],
  ]);
});

test('the critical are those of the register, the most urgent first', () => {
  const crew = [
    hand('soon', { vessel: 'Ada', joinDate: '10.07.2026' }),
    hand('paper', { visaExp: '01.01.2026' }),
    hand('fine', { vessel: 'Ada', joinDate: '01.12.2026' }),
  ];
  expect(names(criticalCrew(crew))).toEqual(['paper', 'soon']);
});
