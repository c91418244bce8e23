import { expect, test, vi } from 'vitest';
import { basvuruyaDevamEdilsinMi, type EksikKarari } from './basvuruyaDevamEdilsinMi';

const job = { position: 'Kaptan (Master)' };

test.each([
  ['yinede', true, 0],
  ['profil', false, 1],
  ['vazgec', false, 0],
] as [EksikKarari, boolean, number][])('the answer "%s"', async (answer, goesOn, visits) => {
  const profileGit = vi.fn();
  const request = { user: {}, job, matchScore: 70, sor: async () => answer, profileGit };
  expect(await basvuruyaDevamEdilsinMi(request)).toBe(goesOn);
  expect(profileGit).toHaveBeenCalledTimes(visits);
});
