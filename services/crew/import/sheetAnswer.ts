import type { CrewFields } from '@/utils/crew/crewRecord';

export const MOST_PEOPLE = 5000;

export type SheetFault = 'empty' | 'unreadable' | 'locked' | 'tooLarge' | 'tooSlow';

/** What became of a spreadsheet. */
export type SheetAnswer = { people: CrewFields[] } | { fault: SheetFault };
