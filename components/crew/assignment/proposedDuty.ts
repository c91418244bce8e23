import type { Duty } from '@/services/crew/crewDuties';
import type { CrewMember } from '@/services/crew/crewMember';
import { isContractOver } from '@/utils/crew/crewCondition';
import { CREW_DOC_ROWS } from '@/utils/crew/crewDocuments';
import { writtenDay } from '@/utils/dates/crewDates';
import { utcDay } from '@/utils/dates/utcDay';

/** What one may type; the ship is a press. */
export type DutyFields = Omit<Duty, 'vessel'>;

function proposedStart({ vessel, joinDate, contractMonths }: CrewMember): string {
  // With the days of a contract that has ended the member would be sent on leave again at once.
  if (!vessel && isContractOver(joinDate, contractMonths)) return '';
  return writtenDay(joinDate || utcDay(Date.now()));
}

/** What the assignment begins with. */
export const proposedDuty = (member: CrewMember): DutyFields => ({
  joinDate: proposedStart(member),
  contractMonths: String(member.contractMonths || '6'),
  ...Object.fromEntries(CREW_DOC_ROWS.map(([, field]) => [field, writtenDay(member[field] ?? '')])),
});
