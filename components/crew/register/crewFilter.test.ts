/*
 * Checks which people `filterCrew` lets through and in what order, with entries built by the real
 * `crewEntry`.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import type { CrewMember } from '@/services/crew/crewMember';
import { crewEntry } from './crewEntry';
import { type CrewFilter, filterCrew, NO_FILTER } from './crewFilter';

// Months count from 0, so this is 31 December 2026, 15:00 local time. The clock must stand still
// because days left depend on it.
beforeEach(() => vi.useFakeTimers({ now: new Date(2026, 11, 31, 15) }));
afterEach(() => vi.useRealTimers());

const ADA = 'M/V ADA';
/**
 * From that day 1 March is 31 + 28 + 1 = 60 days away and 2 March is 61, the two sides of the
 * limit. The lower-case 'm/v ada' is found by the text search but not by the ship filter.
 */
const CREW: CrewMember[] = [
  { id: 'today', name: 'Çınar', rank: 'Fitter', vessel: ADA, visaExp: '31.12.2026' },
  { id: 'in60', name: 'Deniz', rank: 'Aşçı (Cook)', vessel: ADA, visaExp: '2027-03-01' },
  { id: 'in61', name: 'Cem', rank: 'Kaptan (Master)', vessel: 'M/V YILDIZ', visaExp: '02.03.2027' },
  { id: 'onLeave', name: 'Ümit', rank: 'Fitter', vessel: '', medicalExp: '01.01.2020' },
  { id: 'halfway', name: 'Umut', vessel: 'm/v ada', joinDate: '01.10.2026', contractMonths: 6 },
];

const found = (change: Partial<CrewFilter>) =>
  filterCrew(CREW.map(crewEntry), { ...NO_FILTER, ...change }).map(({ member }) => member.id);

test.each<[Partial<CrewFilter>, string[]]>([
  [{}, ['in61', 'today', 'in60', 'halfway', 'onLeave']], // Turkish: C before Ç, U before Ü
  [{ text: 'M/V ada' }, ['today', 'in60', 'halfway']],
  [{ text: 'yıldız cem ' }, ['in61']],
  [{ status: 'critical' }, ['today', 'in60', 'onLeave']],
  [{ status: 'onleave' }, ['onLeave']],
  [{ ship: ADA }, ['today', 'in60']],
  [{ rank: 'Fitter', status: 'onboard' }, ['today']],
  [{ papers: 'expired' }, ['today', 'onLeave']],
  [{ papers: 'expiring' }, ['in60']],
  [{ papers: 'ok' }, ['in61', 'halfway']],
  // Papers in need come first.
  [{ order: 'contract', status: 'onboard' }, ['today', 'in60', 'in61', 'halfway']],
])('%o finds %o', (change, ids) => {
  expect(found(change)).toEqual(ids);
});
