/*
 * Runs filterCandidates over three people with different tabs, backups and queries, and compares
 * the ids found, including their order.
 */
import { expect, test } from 'vitest';
import { toApplicant } from '@/services/applications/applicant';
import { type ApplicantTab, filterCandidates } from './filterCandidates';

/**
 * "KAPTAN" finds all three: Ada and Can by rank, Ece, a cook, by surname.
 */
const PEOPLE = [
  ['ada', 'Ada Çağlar', 'Yakınyol Kaptanı (Near Coastal Master)'],
  ['can', 'Can Işık', 'Kaptan (Master)'],
  ['ece', 'Ece Kaptanoğlu', 'Aşçı (Cook)'],
].map(([uid, name, position]) => toApplicant({ id: uid!, candidateUid: uid }, { name, position }));

// Backups are given as ece, can but expected as can, ece, because the order of the people counts.
test.each<[ApplicantTab, string[], string, string[]]>([
  ['all', [], '', ['ada', 'can', 'ece']],
  ['all', [], 'KAPTAN', ['ada', 'can', 'ece']],
  ['all', [], 'ışık can ', ['can']],
  ['backups', [], '', []],
  ['backups', ['ece', 'can'], '', ['can', 'ece']],
  ['backups', ['ece', 'can'], 'cook', ['ece']],
])('%s of %j with "%s"', (activeTab, companyBackups, query, found) => {
  const shown = filterCandidates(PEOPLE, { activeTab, companyBackups, query });
  expect(shown.map(({ application }) => application.id)).toEqual(found);
});
