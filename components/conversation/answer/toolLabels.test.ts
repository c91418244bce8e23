import { expect, test } from 'vitest';
import { sourceHost } from './sourceHost';
import { liveToolLabel, summaryOf, toolLabel } from './toolLabels';

test('a step is summed up in one line', () => {
  const search = (sourceCount?: number) => ({ name: 'web_search', sourceCount });
  expect(summaryOf([search(3), search(), { name: 'match_jobs' }, search(5)])).toBe(
    'Web araması ×3 · İlan taraması · 8 kaynak',
  );
  expect(summaryOf([])).toBe('');
});

test('an unknown tool shows its name when it is done, and its kind while it runs', () => {
  expect([toolLabel('query_ships'), toolLabel('constructor'), toolLabel('')]).toEqual([
    'query_ships',
    'constructor',
    'Araç',
  ]);
  expect(liveToolLabel('subagent', 'query_ships')).toBe('Uzman analiz');
  expect(liveToolLabel('data', 'constructor')).toBe('Araç çalışıyor');
  expect(liveToolLabel('data', 'match_jobs')).toBe('İlan taraması');
});

test.each([
  ['https://www.deniz.example:8080/a?b', 'deniz.example'],
  ['deniz.example/a/b', 'deniz.example'],
  ['http://', ''],
])('%s comes from "%s"', (url, host) => {
  expect(sourceHost(url)).toBe(host);
});
