import type { CrewMember } from '@/services/crew/crewMember';
import { CREW_EXPIRY_FIELDS, EMPTY_CREW } from '@/utils/crew/crewRecord';
import { parseFlexibleDate } from '@/utils/dates/crewDates';
import { foldTurkish } from '@/utils/text/foldTurkish';
import { phoneKey } from '@/utils/text/phoneDigits';

type Person = Pick<CrewMember, 'name' | 'email' | 'phone' | 'userUid'>;

const nameKey = ({ name = '' }: Person) => foldTurkish(name).trim().replace(/\s+/g, ' ');
const emailKey = ({ email = '' }: Person) => email.trim().toLowerCase();

/** Several people can share a company's address or a family's number: the name has to fit too. */
function isSamePerson(one: Person, other: Person): boolean {
  if (nameKey(one) !== nameKey(other)) return false;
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
 * replaces what stands there, and a paper's date only an earlier one. Others fill what is empty, but nobody's ship.
 */
export function newsAbout(
  member: CrewMember,
  sheet: Partial<CrewMember>,
  /** Holds whatever the register says: corrections by hand, and what the person's account has verified. */
  certain: Partial<CrewMember> = {},
): Partial<CrewMember> {
  const start = parseFlexibleDate(sheet.joinDate);
  const lastStart = parseFlexibleDate(member.joinDate);
  const isNewer = start !== null && (lastStart === null || start > lastStart);
  const isLater = (date: unknown, known: unknown) => {
    const [one, other] = [parseFlexibleDate(date), parseFlexibleDate(known)];
    return one !== null && other !== null && one > other;
  };
  const known = { ...member, contractMonths: member.contractMonths || member.contractDuration };
  const news = Object.entries(sheet).filter(([field, value]) => {
    const before = known[field as keyof CrewMember];
    if (!isTold(value)) return false;
    if (OF_DUTY.has(field) && isNewer) return true;
    if (PAPERS.has(field) && isLater(value, before)) return true;
    return field !== 'vessel' && !isTold(before);
  });
  return Object.fromEntries(
    Object.entries({ ...Object.fromEntries(news), ...certain }).filter(
      ([field, value]) => value !== member[field as keyof CrewMember],
    ),
  );
}
