/*
 * Checks the percentage, its colour and the next field to ask for against accounts from empty to
 * full, with and without unsaved form values. What else the result holds is compared with
 * PROFILE_FIELDS itself, so changed labels or tips need no change here, while changed weights or
 * order do.
 */
import { expect, test } from 'vitest';
import { calculateProfileCompletion, getCompletionColor, PROFILE_FIELDS } from './calculateProfileCompletion';

/**
 * A plain text fills every field, also education and experience, which are otherwise judged by
 * their parts.
 */
const FULL = Object.fromEntries(PROFILE_FIELDS.map(({ key }) => [key, 'dolu']));
const NEW = { name: 'Deniz Akıntı', photoURL: 'https://keldo.example/d.webp', position: 'Güverte Stajyeri' };

// The weights add up to 105: NEW tells 10 + 10 + 15 = 35 of them, which is 33 percent, and a
// registry record alone 20, which is 19.
test.each([
  ['nothing but who one is', NEW, undefined, 33, '#3b82f6', 'gemiadamiData'],
  ['a registry record alone', { gemiadamiData: {} }, undefined, 19, '#ef4444', 'name'],
  ['all but the goal', { ...FULL, goal: null }, undefined, 95, '#10b981', 'goal'],
  [
    'all but the five small fields',
    { ...FULL, location: '', summary: ' ', skills: [], education: {}, goal: 0 },
    undefined,
    76,
    '#f59e0b',
    'location',
  ],
  ['everything', FULL, undefined, 100, '#10b981', ''],
  [
    'one old contract and a degree',
    { experience: { lastCompany: 'Pruva' }, education: { degree: 'Lisans' } },
    undefined,
    19,
    '#ef4444',
    'name',
  ],
  ['a goal emptied in the form', FULL, { goal: null, summary: undefined }, 95, '#10b981', 'goal'],
  ['a goal typed in the form', { ...FULL, goal: '' }, { goal: 'Kaptan' }, 100, '#10b981', ''],
  ['no account, whatever a form holds', null, FULL, 0, '#ef4444', 'name'],
])('%s', (_case, account, overrides, percent, color, nextKey) => {
  const completion = calculateProfileCompletion(account, overrides);
  expect(completion).toMatchObject({ percent, nextKey });
  expect(getCompletionColor(percent)).toBe(color);
  const next = PROFILE_FIELDS.find(({ key }) => key === nextKey);
  expect(completion.nextTip).toBe(next?.tip ?? '');
  // With nothing missing both sides are undefined, so the full profile passes here too.
  expect(completion.missing[0]).toBe(next?.label);
  // Each key must stand in exactly one of the two lists; a lost or doubled one would change the
  // sorted result.
  expect([...completion.completedKeys, ...completion.missingKeys].sort()).toEqual(Object.keys(FULL).sort());
});
