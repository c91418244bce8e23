import type { CrewMember } from '@/services/crew/crewMember';
import { EMPTY_CREW } from '@/utils/crew/crewRecord';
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

/** What a spreadsheet changes about a known member: an empty cell nothing, a contract's length only with its start. */
export function newsAbout(member: CrewMember, sheet: Partial<CrewMember>): Partial<CrewMember> {
  const isTold = (field: string, value: unknown) =>
    value && value !== EMPTY_CREW.phone && (field !== 'contractMonths' || sheet.joinDate);
  return Object.fromEntries(
    Object.entries(sheet).filter(
      ([field, value]) => isTold(field, value) && value !== member[field as keyof CrewMember],
    ),
  );
}
