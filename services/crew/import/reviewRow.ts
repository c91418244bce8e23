import { txk } from '@/i18n/tx';
import type { CrewMember } from '@/services/crew/crewMember';
import { makeTempPassword } from '@/services/crew/makeTempPassword';
import type { MatchedAccount } from '@/services/crew/matchedAccount';
import type { CrewFields } from '@/utils/crew/crewRecord';
import { isPhoneEmpty } from '@/utils/text/formatTurkishPhoneNumber';

export type Decision = 'approved_match' | 'rejected_to_new' | 'include_new' | 'skip' | 'skip_new';

/** One person of the spreadsheet, with the account that was found and what the user decides. */
export type ReviewRow = {
  excelData: CrewFields;
  matchStatus: 'matched' | 'new' | 'invalid';
  /** With the contact data of the spreadsheet. */
  matchedUser: MatchedAccount | null;
  decision: Decision | null;
  /** For an account that is opened for this person. */
  tempPassword: string;
  /** The panel with corrections is open. */
  editMode?: boolean;
  /** What was typed there for the crew record, in place of what the account says. */
  editedOverride?: Partial<Pick<CrewFields, 'name' | 'rank' | 'vessel'>>;
};

const NEEDED = {
  [txk('Ad Soyad')]: ({ name }) => name !== '',
  [txk('Rütbe')]: ({ rank }) => rank !== '',
  [txk('Telefon')]: ({ phone }) => phone.startsWith('+') && !isPhoneEmpty(phone),
  [txk('E-posta')]: ({ email }) => email.includes('@'),
} satisfies Record<string, (person: CrewFields) => boolean>;

/** What keeps somebody out: without contact data nobody can be found or told of an account. Pass it through `tx`. */
export const missingOf = (person: CrewFields): string[] =>
  Object.entries(NEEDED).flatMap(([label, isThere]) => (isThere(person) ? [] : label));

export const isReachable = (person: CrewFields) => missingOf(person).length === 0;

/**
 * The accounts answer the reachable people alone, in their order. Nobody is asked again about an account that stands in
 * the register.
 */
export function reviewRows(
  people: readonly CrewFields[],
  accounts: readonly (MatchedAccount | null | undefined)[],
  register: readonly Pick<CrewMember, 'userUid'>[] = [],
): ReviewRow[] {
  const found = accounts[Symbol.iterator]();
  return people.map((excelData) => {
    const undecided = { excelData, matchedUser: null, decision: null, tempPassword: '' };
    if (!isReachable(excelData)) return { ...undecided, matchStatus: 'invalid', decision: 'skip' };
    const account = found.next().value;
    if (!account) return { ...undecided, matchStatus: 'new', tempPassword: makeTempPassword() };
    const { email, phone } = excelData;
    const isLinked = register.some(({ userUid }) => userUid === account.uid);
    return {
      ...undecided,
      matchStatus: 'matched',
      matchedUser: { ...account, email, phone },
      decision: isLinked ? 'approved_match' : null,
    };
  });
}

const isLeftOut = ({ decision }: ReviewRow) => decision === 'skip' || decision === 'skip_new';

/** Everybody who is not left out: with the account that was found, else with a new one. */
export const approveAll = (rows: readonly ReviewRow[]): ReviewRow[] =>
  rows.map((row) =>
    isLeftOut(row)
      ? row
      : { ...row, decision: row.matchStatus === 'matched' ? 'approved_match' : 'include_new' },
  );

/** People with an account for whom nobody has said yet whether it is theirs. */
export const isUndecided = ({ matchStatus, decision }: ReviewRow) =>
  matchStatus === 'matched' && decision === null;

/** Who is sure to be stored. */
export const isAccepted = (row: ReviewRow) => !isLeftOut(row) && !isUndecided(row);
