import type { CrewFields } from '@/utils/crew/crewRecord';

export const MOST_PEOPLE = 5000;

/** What became of a spreadsheet. */
export type SheetAnswer =
  { people: CrewFields[] } | { fault: 'empty' | 'unreadable' | 'locked' | 'tooLarge' | 'tooSlow' };
