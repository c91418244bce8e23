import type { CrewFields } from '@/utils/crew/crewRecord';

export const MOST_PEOPLE = 5000;

export type SheetFault = 'empty' | 'unreadable' | 'locked' | 'tooLarge' | 'tooSlow';

/** What became of a spreadsheet. */
export type SheetAnswer =
  | {
      people: CrewFields[];
      /** Headers of columns that are no part of a crew list. */
      unread: string[];
    }
  | { fault: SheetFault };
