/*
 * Derives from a crew record what the register shows and filters by: progress, whether there is a
 * ship, whether relief is due, and which papers need care. The days are counted at the call, so an
 * entry kept past midnight grows stale.
 */
import type { CrewMember } from '@/services/crew/crewMember';
import { type CrewProgress, calculateProgress } from '@/utils/crew/calculateProgress';
import { CREW_DOC_ROWS } from '@/utils/crew/crewDocuments';
import { isReliefEligible } from '@/utils/crew/isReliefEligible';
import { getDaysLeft } from '@/utils/dates/crewDates';

/** A paper that asks for something. `name` goes through `tx`. */
type DuePaper = { name: string; daysLeft: number };

/** A record with what the register derives from it. */
export type CrewEntry = {
  member: CrewMember;
  progress: CrewProgress;
  isOnBoard: boolean;
  isReliefDue: boolean;
  /** From the day itself. */
  expiredDocs: DuePaper[];
  expiringDocs: DuePaper[];
};

const SOON = 60;

export const progressOfMember = (member: CrewMember) =>
  calculateProgress(member.joinDate, member.contractMonths, member);

export function crewEntry(member: CrewMember): CrewEntry {
  // Each paper lands in one list at most: 0 days left is expired, 1 to 60 is expiring, and 61 is
  // in neither.
  const papers = CREW_DOC_ROWS.map(([name, field]) => ({ name, daysLeft: getDaysLeft(member[field]) }));
  return {
    member,
    progress: progressOfMember(member),
    isOnBoard: Boolean(member.vessel),
    isReliefDue: isReliefEligible(member),
    expiredDocs: papers.filter(({ daysLeft }) => daysLeft <= 0),
    expiringDocs: papers.filter(({ daysLeft }) => daysLeft > 0 && daysLeft <= SOON),
  };
}
