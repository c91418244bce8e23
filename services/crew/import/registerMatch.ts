import type { CrewMember } from '@/services/crew/crewMember';
import { changedFields } from '@/utils/changedFields';
import { CREW_EXPIRY_FIELDS, EMPTY_CREW } from '@/utils/crew/crewRecord';
import { isSameName } from '@/utils/crew/isSameName';
import { parseFlexibleDate } from '@/utils/dates/crewDates';
import { phoneKey } from '@/utils/text/phoneDigits';

type Person = Pick<CrewMember, 'name' | 'email' | 'phone' | 'userUid'>;

export const emailKey = ({ email = '' }: Pick<Person, 'email'>) => email.trim().toLowerCase();

/** Several people can share a company's address or a family's number: the name has to fit too. */
function isSamePerson(one: Person, other: Person): boolean {
  if (!isSameName(one, other)) return false;
  const isReachedAlike =
    (emailKey(one) !== '' && emailKey(one) === emailKey(other)) ||
    (phoneKey(one.phone) !== '' && phoneKey(one.phone) === phoneKey(other.phone));
  return isReachedAlike || Boolean(one.userUid && one.userUid === other.userUid);
}

/** Who of the register a person of the spreadsheet is: by the account that the company has approved, else as a reader would tell. */
export const memberInRegister = (
  person: Person,
  register: readonly CrewMember[],
  approvedUid?: string,
): CrewMember | undefined =>
  register.find(({ userUid }) => approvedUid && userUid === approvedUid) ??
  register.find((member) => isSamePerson(person, member));

const PAPERS = new Set<string>(CREW_EXPIRY_FIELDS);
/** Held by the duty that began last; the name is the register's own. */
const OF_DUTY = new Set(['vessel', 'joinDate', 'contractMonths', 'rank', 'phone', 'email']);

const isTold = (value: unknown) => Boolean(value) && value !== EMPTY_CREW.phone;

/**
 * What a spreadsheet changes about a known member. It may be older than the register: only a row with a later first day
 * replaces what stands there, and a paper's date only an earlier one. Others fill what is empty, but nobody's ship. A
 * duty without a ship that has not begun yet gives way to any.
 */
export function newsAbout(
  member: Omit<CrewMember, 'id'>,
  sheet: Partial<CrewMember>,
  /** Holds whatever the register says: corrections by hand, and what the person's account has verified. */
  certain: Partial<CrewMember> = {},
): Partial<CrewMember> {
  const start = parseFlexibleDate(sheet.joinDate);
  const lastStart = parseFlexibleDate(member.joinDate);
  const isPlanned = !member.vessel && lastStart !== null && lastStart > new Date();
  const isNewer = start !== null && (lastStart === null || isPlanned || start > lastStart);
  const isLater = (date: unknown, known: unknown) => {
    const [one, other] = [parseFlexibleDate(date), parseFlexibleDate(known)];
    return one !== null && other !== null && one > other;
  };
  const told = Object.entries(sheet).filter(([field, value]) => {
    const before = member[field as keyof typeof member];
    if (!isTold(value)) return false;
    if (OF_DUTY.has(field) && isNewer) return true;
    if (PAPERS.has(field) && isLater(value, before)) return true;
    return field !== 'vessel' && !isTold(before);
  });
  const news = changedFields<Partial<CrewMember>>({ ...Object.fromEntries(told), ...certain }, member);
  // Nobody is on board without a first day.
  if (news.vessel && !(news.joinDate || member.joinDate)) delete news.vessel;
  return news;
}

/** Whether the register goes on with another ship or number than the spreadsheet names. */
export const keepsItsOwn = (member: Omit<CrewMember, 'id'>, { vessel, phone }: Partial<CrewMember>) =>
  Boolean(vessel && vessel !== member.vessel) ||
  (phoneKey(phone) !== '' && phoneKey(phone) !== phoneKey(member.phone));
