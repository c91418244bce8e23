/*
 * Turns a small table of notes that companies keep on seafarers into documents ready to be stored,
 * with ages counted back from the moment of the call.
 */
import type { SeafarerNote } from '@/services/crew/seafarerNote';
import type { NewDocument } from '@/services/storedDocument';
import { COMPANIES } from './companies';
import { daysAgo } from './dates';
import type { Document } from './document';

/** [seafarer, company, days ago, what it tells the others] */
const NOTES: readonly (readonly [string, string, number, string])[] = [
  [
    'hakanomurga',
    'poyrazkapisi',
    210,
    'Altı ay birlikte çalıştık. Makine dairesi düzeni örnek, stok takibi tam.',
  ],
  ['hakanomurga', 'turkuazpusula', 34, 'Sözleşmesini uzatmak istiyor, Şubat’ta kızının düğünü var.'],
  ['egehalat', 'martiburnu', 320, 'Palamar manevralarında sakin ve hızlı. Gece vardiyasını tercih ediyor.'],
  ['adakiyi', 'poyrazkapisi', 140, 'Denetim dosyasını eksiksiz teslim etti, iletişimi açık.'],
  [
    'boracapa',
    'martiburnu',
    95,
    'Kılavuzsuz limanlarda tecrübeli. Uzun sefer için önce ailesiyle konuşuyor.',
  ],
];

/**
 * The path joins both uids, so a company has one note per seafarer; a second row for the same pair
 * would get the same path. The company must be in COMPANIES, or reading its name throws. Equal
 * ages for both dates make a note that was never edited.
 */
export const companyNoteDocuments = (): Document[] =>
  NOTES.map(([seafarerUid, companyUid, days, note]) => [
    `seafarerNotes/${seafarerUid}_${companyUid}`,
    {
      ...{ seafarerUid, companyUid, note },
      companyName: COMPANIES.find(({ uid }) => uid === companyUid)!.name,
      createdAt: daysAgo(days),
      updatedAt: daysAgo(days),
    } satisfies NewDocument<SeafarerNote>,
  ]);
