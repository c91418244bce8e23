/*
 * Checks which fields of a draft are faulted, when too few rounds raise a question, and what is
 * finally published.
 */
import { expect, test } from 'vitest';
import { doubtAbout, EMPTY_DRAFT, faultsOf, formOf, type TournamentDraft } from './tournamentDraft';

/**
 * A draft without faults, so each case changes only what it tests. The spaces around the name are
 * there for the trimming check.
 */
const DRAFT = { ...EMPTY_DRAFT, name: ' Kış Kupası ', vessel: 'M/V YOSUN' };

test.each<[Partial<TournamentDraft>, string[]]>([
  [{}, []],
  [{ capacity: '4' }, []],
  [{ name: '  ', vessel: null, capacity: '3' }, ['name', 'vessel', 'capacity']],
  [{ capacity: '' }, ['capacity']],
  [{ vessel: null, scope: 'fleet' }, []],
])('a draft with %o', (part, fields) =>
  expect(faultsOf({ ...DRAFT, ...part }).flatMap((fault) => fault.fields)).toEqual(fields),
);

// A null expects no question: 6 rounds are enough for 64 places. The 999 is asked about as 512,
// the upper limit.
test.each<[Partial<TournamentDraft>, RegExp | null]>([
  [{}, /64 kişi için 6 tur/],
  [{ roundCount: 6 }, null],
  [{ capacity: '999', roundCount: 8 }, /512 kişi için 9 tur/],
])('a full tournament with %o', (part, doubt) => {
  const asked = doubtAbout({ ...DRAFT, ...part });
  if (doubt) expect(asked).toMatch(doubt);
  else expect(asked).toBeNull();
});

test('is published without the ship of another scope', () => {
  // With the clock at 0, one day of registration ends at exactly 86,400,000 ms.
  expect(formOf({ ...DRAFT, scope: 'fleet', registrationDays: 1, capacity: '999' }, 0)).toEqual({
    ...{ name: 'Kış Kupası', description: '', prizeText: '', scope: 'fleet', vessel: null },
    ...{ roundCount: 5, moveTimeLimitHours: 1 / 30, roundDurationDays: 1 / 24, autoStart: true },
    ...{ registrationDeadline: new Date(86_400_000), maxParticipants: 512 },
  });
});
