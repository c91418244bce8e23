import { CrewAdmission, KnownMember } from '@/services/crew/CrewAdmission';
import type { CrewMember } from '@/services/crew/crewMember';
import { crewOfMatchedAccount } from '@/services/crew/crewOfMatchedAccount';
import { makeTempPassword } from '@/services/crew/makeTempPassword';
import { type OpenedAccount, openCrewAccount } from '@/services/crew/openCrewAccount';
import { updateMember } from '@/services/crew/updateMember';
import { type CrewFields, EMPTY_CREW } from '@/utils/crew/crewRecord';
import { extractDocDatesFromUserData } from '@/utils/crew/extractDocDatesFromUserData';
import { fleetSpelling } from '@/utils/crew/import/sheetShips';
import { isSameName } from '@/utils/crew/isSameName';
import { keepsItsOwn, memberInRegister, newsAbout } from './registerMatch';
import type { ReviewRow } from './reviewRow';

const NOTHING_DONE = {
  createdAccountCount: 0,
  linkedAccountCount: 0,
  onLeaveCount: 0,
  /** Have a ship in the spreadsheet, but no contract for it. */
  contractIssueCount: 0,
};
export type ImportSummary = typeof NOTHING_DONE & {
  /** New in the register. */
  successCount: number;
  /** Were in the register already, and the spreadsheet had news of them. */
  renewedCount: number;
  /** The same without news. */
  unchangedCount: number;
  invalidCount: number;
  /** Whose ship or telephone is another one in the register, and stayed. */
  keptNames: readonly string[];
  /** Who was added without an account. */
  unopenedNames: readonly string[];
};

type Outcome = 'added' | 'renewed' | 'unchanged';

export type ImportingCompany = {
  companyUid: string;
  companyName: string;
  fleet: readonly { name?: string }[];
  /** Who is in the register. */
  crew: readonly CrewMember[];
};

type Imported = Partial<CrewMember> & CrewFields;

const correctedIn = ({ excelData, corrected = [] }: ReviewRow): Partial<CrewFields> =>
  Object.fromEntries(corrected.map((field) => [field, excelData[field]]));

/** What the account knows better, and over it what the user has typed for the record. */
function linkedMember(row: ReviewRow): Imported {
  const { excelData, matchedUser, editedOverride = {} } = row;
  const { source: _, photoURL, ...found } = crewOfMatchedAccount(excelData, matchedUser!);
  const crew = { ...found, ...correctedIn(row) };
  return {
    ...crew,
    ...(photoURL && { photoURL }),
    name: editedOverride.name || crew.name,
    rank: editedOverride.rank || crew.rank,
    vessel: editedOverride.vessel ?? crew.vessel,
  };
}

/** What holds whatever the register says. */
function certainOf(row: ReviewRow): Partial<CrewMember> {
  const { matchedUser, decision, editedOverride = {} } = row;
  if (decision !== 'approved_match' || !matchedUser) return correctedIn(row);
  const { name, rank, vessel } = editedOverride;
  return {
    ...extractDocDatesFromUserData(matchedUser),
    ...correctedIn(row),
    userUid: matchedUser.uid,
    ...(name && { name }),
    ...(rank && { rank }),
    ...(vessel !== undefined && { vessel }),
  };
}

class ImportRun {
  readonly #counts = { ...NOTHING_DONE };
  /** By the record's id: several rows can tell of one person. */
  readonly #outcomes = new Map<string, Outcome>();
  readonly #kept = new Map<string, string>();
  readonly #unopened: string[] = [];

  /** Grows, because a spreadsheet can name somebody twice. */
  readonly #register: CrewMember[];

  constructor(readonly company: ImportingCompany) {
    this.#register = company.crew.map((member) => ({ ...member }));
  }

  get summary() {
    const outcomes = [...this.#outcomes.values()];
    const count = (wanted: Outcome) => outcomes.filter((outcome) => outcome === wanted).length;
    return {
      ...this.#counts,
      successCount: count('added'),
      renewedCount: count('renewed'),
      unchangedCount: count('unchanged'),
      keptNames: [...this.#kept.values()],
      unopenedNames: this.#unopened,
    };
  }

  async take(row: ReviewRow) {
    const { excelData, matchedUser, decision, isCertain } = row;
    if (decision === 'approved_match') {
      const crew = linkedMember(row);
      // The register may know the person as the spreadsheet does, and the account by another name.
      const known = memberInRegister(excelData, this.#register, matchedUser?.uid);
      return this.#store(crew, known ?? memberInRegister(crew, this.#register), row);
    }
    const rejectedUid = decision === null && isCertain ? undefined : matchedUser?.uid;
    const others = this.#register.filter(({ userUid }) => !rejectedUid || userUid !== rejectedUid);
    const known = memberInRegister(excelData, others);
    if (known?.userUid) return this.#store(excelData, known, row);
    const { alreadyExists, userUid = null } = await this.#openAccount(row, rejectedUid);
    const crew = { ...excelData, userUid };
    return this.#store(
      crew,
      known ?? memberInRegister(crew, others),
      row,
      userUid !== null && !alreadyExists,
    );
  }

  async #openAccount(
    { excelData, tempPassword, isCertain }: ReviewRow,
    rejectedUid: string | undefined,
  ): Promise<Partial<OpenedAccount>> {
    const { companyUid, companyName } = this.company;
    const account = await openCrewAccount(
      excelData,
      { companyUid, companyName },
      { consentConfirmed: true, tempPassword: tempPassword || makeTempPassword(), rejectedUid },
    );
    const holder = account.userUid && this.#register.find(({ userUid }) => userUid === account.userUid);
    // An agent's address leads everybody to the account of the first.
    const isSomebodyElses = holder && !isCertain && !isSameName(holder, excelData);
    return account.failure === undefined && !isSomebodyElses ? account : {};
  }

  async #store(crew: Imported, known: CrewMember | undefined, row: ReviewRow, isNewAccount = false) {
    if (isNewAccount) this.#counts.createdAccountCount++;
    const isLinked = known ? await this.#renew(known, crew, row) : await this.#add(crew, row);
    if (isLinked && !isNewAccount) this.#counts.linkedAccountCount++;
  }

  /** Both tell whether the record has got an account. */
  async #add(crew: Imported, row: ReviewRow): Promise<boolean> {
    const isNamed = crew.vessel.trim() !== '';
    const isAboard = isNamed && Boolean(crew.joinDate);
    const vessel = isAboard ? fleetSpelling(crew.vessel, this.company.fleet) : '';
    const contractMonths = crew.contractMonths || EMPTY_CREW.contractMonths;
    const record = { ...crew, vessel, contractMonths };
    try {
      const id = await new CrewAdmission(this.company).add(record);
      this.#register.push({ ...record, id });
      this.#outcomes.set(id, 'added');
    } catch (error) {
      if (!(error instanceof KnownMember)) throw error;
      const known = { id: error.memberId }; // a colleague has been faster
      this.#register.push(known);
      return this.#renew(known, crew, row);
    }
    if (isNamed && !isAboard) this.#counts.contractIssueCount++;
    if (!isAboard) this.#counts.onLeaveCount++;
    if (!crew.userUid) this.#unopened.push(crew.name);
    return Boolean(crew.userUid);
  }

  async #renew(member: CrewMember, crew: Imported, row: ReviewRow): Promise<boolean> {
    const { id } = member;
    const certain = certainOf(row);
    if (certain.vessel) certain.vessel = fleetSpelling(certain.vessel, this.company.fleet);
    const vessel = fleetSpelling(crew.vessel, this.company.fleet);
    // Somebody's own profile may still name the rank of an earlier duty.
    const sheet = { ...crew, vessel, rank: row.excelData.rank };
    // What an attempt has stored whose answer was lost is no news to the next one.
    const news: Partial<CrewMember> = {};
    await updateMember(id, (stored) => {
      const change = newsAbout(stored, sheet, certain);
      Object.assign(news, change);
      Object.assign(member, stored, change);
      return change;
    });
    const last = this.#outcomes.get(id);
    if (last !== 'added') {
      this.#outcomes.set(id, Object.keys(news).length > 0 ? 'renewed' : (last ?? 'unchanged'));
      if (keepsItsOwn(member, sheet)) this.#kept.set(id, member.name || crew.name);
    }
    return Boolean(news.userUid);
  }
}

/** Stores the people one after the other; a failed write ends it, and those before it stay. */
export async function commitCrewImport(
  rows: readonly ReviewRow[],
  company: ImportingCompany,
  /** Hears how much of it is done, from 0 to 1. */
  onProgress: (share: number) => void = () => {},
): Promise<ImportSummary> {
  const accepted = rows.filter(({ decision }) => decision !== 'skip' && decision !== 'skip_new');
  const run = new ImportRun(company);
  for (const [at, row] of accepted.entries()) {
    await run.take(row);
    onProgress((at + 1) / accepted.length);
  }
  const invalidCount = rows.filter(({ matchStatus }) => matchStatus === 'invalid').length;
  return { ...run.summary, invalidCount };
}
