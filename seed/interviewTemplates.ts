/*
 * Turns a table of ranks and question ids into the demo company's interview templates, one
 * document for each rank. The ids are kept as one string with spaces between them, split when the
 * documents are built and looked up in the question bank, whose Turkish text is what gets stored.
 * A template thus holds copies of six questions in the order of its string, not references to the
 * bank, and a later change to the bank reaches it only when the documents are built again.
 */
import type { InterviewTemplate } from '@/services/interviewTemplates/interviewTemplate';
import type { NewDocument } from '@/services/storedDocument';
import { QUESTION_BANK } from '@/utils/interviews/questionBank';
import { daysAgo } from './dates';
import type { Document } from './document';

/** Of the demo company, by rank: questions of the bank. */
const TEMPLATES: Record<string, string> = {
  'Kaptan (Master)': 'masters-03 masters-04 masters-05 masters-17 masters-21 general-26',
  '2. Kaptan (Chief Officer)':
    'deck-officers-09 deck-officers-12 deck-officers-14 deck-officers-15 deck-officers-17 general-11',
  '3. Kaptan (2nd Officer)':
    'deck-officers-05 deck-officers-06 deck-officers-10 deck-officers-21 deck-officers-24 general-04',
  '4. Kaptan (3rd Officer)':
    'deck-officers-01 deck-officers-04 deck-officers-16 deck-officers-18 deck-officers-20 general-07',
  'Vardiya Zabiti (Watchkeeping Officer)':
    'deck-officers-02 deck-officers-03 deck-officers-04 deck-officers-17 deck-officers-22 general-13',
  'Yakınyol Kaptanı (Near Coastal Master)':
    'masters-13 masters-14 masters-15 masters-19 masters-22 general-03',
  'Yat Kaptanı (Yacht Master)': 'masters-01 masters-11 masters-16 masters-25 general-02 general-16',
  'Baş Mühendis (Chief Engineer)':
    'chief-engineers-02 chief-engineers-04 chief-engineers-08 chief-engineers-12 chief-engineers-17 general-26',
  'Başmakinist (Chief Engineer)':
    'chief-engineers-01 chief-engineers-06 chief-engineers-13 chief-engineers-14 chief-engineers-20 general-05',
  '2. Mühendis (2nd Engineer)':
    'engine-officers-02 engine-officers-04 engine-officers-06 engine-officers-09 engine-officers-23 general-10',
  '3. Mühendis (3rd Engineer)':
    'engine-officers-01 engine-officers-05 engine-officers-07 engine-officers-13 engine-officers-18 general-04',
  '4. Mühendis (4th Engineer)':
    'engine-officers-08 engine-officers-12 engine-officers-17 engine-officers-19 engine-officers-22 general-07',
  'Elektrik Zabiti (ETO)':
    'engine-officers-13 engine-officers-14 engine-officers-15 engine-officers-24 engine-officers-25 general-13',
  'Elektrikçi (Electrician)':
    'engine-officers-13 engine-officers-15 engine-officers-16 engine-officers-25 general-19 general-25',
  'Güverte Lostromosu (Bosun)':
    'deck-ratings-16 deck-ratings-10 deck-ratings-18 deck-ratings-22 deck-ratings-23 general-23',
  'Usta Gemici (Able Seaman)':
    'deck-ratings-01 deck-ratings-02 deck-ratings-03 deck-ratings-05 deck-ratings-17 general-25',
  'Gemici (Ordinary Seaman)':
    'deck-ratings-04 deck-ratings-07 deck-ratings-09 deck-ratings-14 general-01 general-07',
  'Makine Lostromosu (Donkeyman)':
    'engine-and-hotel-ratings-03 engine-and-hotel-ratings-09 engine-and-hotel-ratings-10 engine-and-hotel-ratings-11 general-10 general-25',
  'Yağcı (Oiler)':
    'engine-and-hotel-ratings-01 engine-and-hotel-ratings-02 engine-and-hotel-ratings-06 engine-and-hotel-ratings-09 engine-and-hotel-ratings-12 general-19',
  'Silici (Wiper)':
    'engine-and-hotel-ratings-03 engine-and-hotel-ratings-06 engine-and-hotel-ratings-07 engine-and-hotel-ratings-08 general-01 general-23',
  Fitter:
    'engine-and-hotel-ratings-04 engine-and-hotel-ratings-05 engine-and-hotel-ratings-08 engine-officers-21 general-05 general-20',
  'Aşçı (Cook)':
    'engine-and-hotel-ratings-13 engine-and-hotel-ratings-14 engine-and-hotel-ratings-15 engine-and-hotel-ratings-16 engine-and-hotel-ratings-19 general-08',
  'Kamarot (Steward)':
    'engine-and-hotel-ratings-20 engine-and-hotel-ratings-21 engine-and-hotel-ratings-22 engine-and-hotel-ratings-24 general-08 general-17',
  'Güverte Stajyeri (Deck Cadet)':
    'deck-officers-01 deck-ratings-02 deck-ratings-09 general-01 general-04 general-11',
  'Makine Stajyeri (Engine Cadet)':
    'engine-officers-17 engine-and-hotel-ratings-01 engine-and-hotel-ratings-06 general-01 general-04 general-11',
};

/**
 * Ids must match the bank exactly. For an unknown one find gives undefined and reading its text
 * throws, so a misspelt id stops the seeding instead of leaving a hole in a template. The same
 * happens with a double space in the table, since split(' ') makes an empty id of it.
 */
const textOf = (wanted: string) => QUESTION_BANK.find(({ id }) => id === wanted)!.text.tr;

/**
 * Numbers and dates follow the order of the table, as Object.entries keeps the order in which such
 * keys were written. The first rank becomes template1, created 30 days ago, the second template2,
 * 31 days ago, and the last of the 25 template25, 54 days ago. New ranks belong at the end: one
 * put in the middle renumbers those below it and gives their paths to other ranks.
 */
export const interviewTemplateDocuments = (): Document[] =>
  Object.entries(TEMPLATES).map(([position, questions], index) => [
    `companies/turkuazpusula/interviewTemplates/template${index + 1}`,
    {
      position,
      questions: questions.split(' ').map(textOf),
      createdAt: daysAgo(30 + index),
      updatedAt: daysAgo(30 + index),
    } satisfies NewDocument<InterviewTemplate>,
  ]);
