import { txk } from '@/i18n/tx';
import type { CrewMember } from '@/services/crew/crewMember';
import { makeTempPassword } from '@/services/crew/makeTempPassword';
import type { MatchedAccount } from '@/services/crew/matchedAccount';
import type { CrewFields } from '@/utils/crew/crewRecord';
import { isSameName } from '@/utils/crew/isSameName';
import { isPhoneEmpty } from '@/utils/text/formatTurkishPhoneNumber';
import { emailKey } from './registerMatch';

export type Decision = 'approved_match' | 'rejected_to_new' | 'include_new' | 'skip' | 'skip_new';

/** One person of the spreadsheet, with the account that was found and what the user decides. */
export type ReviewRow = {
  excelData: CrewFields;
  matchStatus: 'matched' | 'new' | 'invalid';
  /** With the contact data of the spreadsheet. */
  matchedUser: MatchedAccount | null;
  decision: Decision | null;
  /**
   * An account to which the contact data lead is this person's: by the name, or by an address that nobody else gives. A
   * telephone may be an agent's.
   */
  isCertain: boolean;
  /** What was typed in the preview: it holds whatever the register and the account say. */
  corrected?: readonly (keyof CrewFields)[];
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

/** Addresses under which the spreadsheet has people of several names. */
function sharedAddresses(people: readonly CrewFields[]): Set<string> {
  const owners = new Map<string, CrewFields>();
  const shared = new Set<string>();
  for (const person of people) {
    const address = emailKey(person);
    const owner = owners.get(address) ?? person;
    owners.set(address, owner);
    if (!isSameName(owner, person)) shared.add(address);
  }
  return shared;
}

/**
 * The accounts answer the reachable people alone, in their order. Nobody is asked again about an account that stands in
 * the register and is certain.
 */
export function reviewRows(
  people: readonly CrewFields[],
  accounts: readonly (MatchedAccount | null | undefined)[],
  register: readonly CrewMember[] = [],
  corrected: Readonly<Record<number, ReviewRow['corrected']>> = {},
): ReviewRow[] {
  const found = accounts[Symbol.iterator]();
  const shared = sharedAddresses(people);
  return people.map((excelData, at) => {
    const isOwnAddress = !shared.has(emailKey(excelData));
    const undecided = {
      ...{ excelData, matchedUser: null, decision: null, tempPassword: '' },
      ...{ isCertain: isOwnAddress, corrected: corrected[at] },
    };
    if (!isReachable(excelData)) return { ...undecided, matchStatus: 'invalid', decision: 'skip' };
    const account = found.next().value;
    if (!account) return { ...undecided, matchStatus: 'new', tempPassword: makeTempPassword() };
    const { email, phone } = excelData;
    const linked = register.filter(({ userUid }) => userUid === account.uid);
    const isCertain =
      (isOwnAddress && account.matchedBy === 'email') ||
      [account, ...linked].some((known) => isSameName(known, excelData));
    return {
      ...undecided,
      matchStatus: 'matched',
      matchedUser: { ...account, email, phone },
      isCertain,
      decision: isCertain && linked.length > 0 ? 'approved_match' : null,
    };
  });
}

/** An account is one person's: with whom it is approved, it is taken from others of the spreadsheet. */
export function changeRow(rows: readonly ReviewRow[], at: number, part: Partial<ReviewRow>): ReviewRow[] {
  const changed = { ...rows[at]!, ...part };
  return rows.map((row, place) => {
    if (place === at) return changed;
    const isTaken =
      changed.decision === 'approved_match' &&
      row.decision === 'approved_match' &&
      row.matchedUser?.uid === changed.matchedUser?.uid &&
      !isSameName(row.excelData, changed.excelData);
    return isTaken ? { ...row, decision: null, editMode: false } : row;
  });
}

const isLeftOut = ({ decision }: ReviewRow) => decision === 'skip' || decision === 'skip_new';

/** Everybody who is not left out: with the account that is certainly theirs, else with a new one. Others stay open. */
export const approveAll = (rows: readonly ReviewRow[]): ReviewRow[] =>
  rows.map((row) => {
    if (isLeftOut(row)) return row;
    if (row.matchStatus === 'new') return { ...row, decision: 'include_new' };
    return row.isCertain ? { ...row, decision: 'approved_match' } : row;
  });

/** People with an account for whom nobody has said yet whether it is theirs. */
export const isUndecided = ({ matchStatus, decision }: ReviewRow) =>
  matchStatus === 'matched' && decision === null;

/** Who is sure to be stored. */
export const isAccepted = (row: ReviewRow) => !isLeftOut(row) && !isUndecided(row);
