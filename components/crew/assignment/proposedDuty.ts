import type { CrewMember } from '@/services/crew/crewMember';
import { isContractOver } from '@/utils/crew/crewCondition';
import { CREW_DOC_ROWS } from '@/utils/crew/crewDocuments';
import type { CrewExpiryDates } from '@/utils/crew/crewRecord';
import { writtenDay } from '@/utils/dates/crewDates';
import { utcDay } from '@/utils/dates/utcDay';

/** What one may type; the ship is a press. */
export type DutyFields = CrewExpiryDates & { joinDate: string; contractMonths: string };

/** As the record has it. */
export const dutyOf = (member: CrewMember): DutyFields => ({
  joinDate: writtenDay(member.joinDate ?? ''),
  contractMonths: String(member.contractMonths ?? ''),
  ...Object.fromEntries(CREW_DOC_ROWS.map(([, field]) => [field, writtenDay(member[field] ?? '')])),
});

function proposedStart({ vessel, joinDate, contractMonths }: CrewMember): string {
  // With the days of a contract that has ended the member would be sent on leave again at once.
  if (!vessel && isContractOver(joinDate, contractMonths)) return '';
  return writtenDay(joinDate || utcDay(Date.now()));
}

/** What the assignment begins with. */
export const proposedDuty = (member: CrewMember): DutyFields => ({
  ...dutyOf(member),
  joinDate: proposedStart(member),
  contractMonths: String(member.contractMonths || '6'),
});
