import { expect, test } from 'vitest';
import { mergeLists } from '@/utils/mergeLists';
import { careerFormOf, englishLevelOf, openEdits, storedLists, unshownIn, withEdits } from './careerProfile';

const ENGLISH = { name: 'İngilizce', level: 'B2' };

test.each([
  ['known only by its level', { englishLevel: 'B2' }, [ENGLISH], 'B2'],
  ['taken off the list', { englishLevel: 'B2', languages: [] }, [], ''],
  ['on the list at another level', { englishLevel: 'A2', languages: [ENGLISH] }, [ENGLISH], 'B2'],
  ['never told', {}, [], ''],
])('English %s', (_, account, languages, level) => {
  const form = careerFormOf(account);
  expect(form.languages).toEqual(languages);
  expect(englishLevelOf(form.languages)).toBe(level);
});

test('an edit is over when the account holds it, in whatever order its fields come back', () => {
  const stored = careerFormOf({ education: { school: 'İTÜ', degree: 'Lisans' }, languages: [ENGLISH] });
  const edits = {
    education: { school: 'Piri Reis' },
    languages: [{ level: 'B2', name: 'İngilizce' }],
    summary: 'Merhaba',
  };
  expect(withEdits(stored, edits).education).toEqual({ school: 'Piri Reis', degree: 'Lisans' });
  expect(openEdits(stored, edits)).toEqual({ education: edits.education, summary: 'Merhaba' });
  expect(openEdits(withEdits(stored, edits), edits)).toEqual({});
});

test('an entry that cannot be shown is passed over, and stays where it is stored', () => {
  const broken = [null, { name: { tr: 'Rusça' } }] as unknown as (typeof ENGLISH)[];
  const account = { languages: [...broken, ENGLISH] };
  const { languages } = careerFormOf(account);
  expect(languages).toEqual([ENGLISH]);
  const german = { name: 'Almanca', level: 'A1' };
  const stored = mergeLists(storedLists(account).languages, languages, [german]);
  expect(stored).toEqual([...broken, german]);
  expect(englishLevelOf(stored)).toBe('');
  expect(unshownIn(account)).toEqual({ count: 2, without: { languages: [ENGLISH] } });
});
