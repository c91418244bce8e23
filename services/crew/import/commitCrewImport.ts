import type { CrewMember } from '@/services/crew/crewMember';
import { crewOfMatchedAccount } from '@/services/crew/crewOfMatchedAccount';
import { makeTempPassword } from '@/services/crew/makeTempPassword';
import { openCrewAccount } from '@/services/crew/openCrewAccount';
import { updateMember } from '@/services/crew/updateMember';
import { type CrewFields, EMPTY_CREW } from '@/utils/crew/crewRecord';
import { extractDocDatesFromUserData } from '@/utils/crew/extractDocDatesFromUserData';
import { fleetSpelling } from '@/utils/crew/import/sheetShips';
import { addImportedMember } from './importedMember';
import { memberInRegister, newsAbout } from './registerMatch';
import type { ReviewRow } from './reviewRow';

const NOTHING_DONE = {
  /** New in the register. */
  successCount: 0,
  /** Were in the register already. */
  renewedCount: 0,
  createdAccountCount: 0,
  linkedAccountCount: 0,
  onLeaveCount: 0,
  /** Have a ship in the spreadsheet, but no contract for it. */
  contractIssueCount: 0,
  invalidCount: 0,
};
export type ImportSummary = typeof NOTHING_DONE;

export type ImportingCompany = {
  companyUid: string;
  companyName: string;
  fleet: readonly { name?: string }[];
  /** Who is in the register. */
  crew: readonly CrewMember[];
};

type Imported = Partial<CrewMember> & CrewFields;

/** What the account knows better, and over it what the user has typed for the record. */
function linkedMember({ excelData, matchedUser, editedOverride = {} }: ReviewRow): Imported {
  const { source: _, photoURL, ...crew } = crewOfMatchedAccount(excelData, matchedUser!);
  return {
    ...crew,
    ...(photoURL && { photoURL }),
    name: editedOverride.name || crew.name,
    rank: editedOverride.rank || crew.rank,
    vessel: editedOverride.vessel ?? crew.vessel,
  };
}

/** What holds whatever the register says. */
function certainOf({ matchedUser, decision, editedOverride = {} }: ReviewRow): Partial<CrewMember> {
  if (decision !== 'approved_match' || !matchedUser) return {};
  const { name, rank, vessel } = editedOverride;
  return {
    ...extractDocDatesFromUserData(matchedUser),
    userUid: matchedUser.uid,
    ...(name && { name }),
    ...(rank && { rank }),
    ...(vessel !== undefined && { vessel }),
  };
}

class ImportRun {
  readonly summary = { ...NOTHING_DONE };

  /** Grows, because a spreadsheet can name somebody twice. */
  readonly register: CrewMember[];

  constructor(readonly company: ImportingCompany) {
    this.register = company.crew.map((member) => ({ ...member }));
  }

  async take(row: ReviewRow) {
    const { excelData, matchedUser, decision } = row;
    if (decision === 'approved_match') {
      this.summary.linkedAccountCount++;
      const crew = linkedMember(row);
      // The register may know the person as the spreadsheet does, and the account by another name.
      const known = memberInRegister(excelData, this.register, matchedUser?.uid);
      return this.#store(crew, known ?? memberInRegister(crew, this.register), row);
    }
    const rejectedUid = decision === null ? undefined : matchedUser?.uid;
    const others = rejectedUid
      ? this.register.filter(({ userUid }) => userUid !== rejectedUid)
      : this.register;
    const known = memberInRegister(excelData, others);
    if (known?.userUid) return this.#store(excelData, known, row);
    const crew = await this.#withNewAccount(row, rejectedUid);
    return this.#store(crew, known ?? memberInRegister(crew, others), row);
  }

  #store(crew: Imported, member: CrewMember | undefined, row: ReviewRow) {
    return member ? this.#renew(member, crew, row) : this.#add(crew);
  }

  async #withNewAccount(
    { excelData, tempPassword }: ReviewRow,
    rejectedUid: string | undefined,
  ): Promise<Imported> {
    const { companyUid, companyName } = this.company;
    const account = await openCrewAccount(
      excelData,
      { companyUid, companyName },
      { consentConfirmed: true, tempPassword: tempPassword || makeTempPassword(), rejectedUid },
    );
    if (account.failure === undefined)
      this.summary[account.alreadyExists ? 'linkedAccountCount' : 'createdAccountCount']++;
    return { ...excelData, userUid: account.userUid ?? null };
  }

  async #add(crew: Imported) {
    const isNamed = crew.vessel.trim() !== '';
    const isAboard = isNamed && Boolean(crew.joinDate);
    if (isNamed && !isAboard) this.summary.contractIssueCount++;
    if (!isAboard) this.summary.onLeaveCount++;
    const vessel = isAboard ? fleetSpelling(crew.vessel, this.company.fleet) : '';
    const contractMonths = crew.contractMonths || EMPTY_CREW.contractMonths;
    const record = { ...crew, vessel, contractMonths };
    this.register.push({ ...record, id: await addImportedMember(this.company, record) });
    this.summary.successCount++;
  }

  async #renew(member: CrewMember, crew: Imported, row: ReviewRow) {
    const certain = certainOf(row);
    if (certain.vessel) certain.vessel = fleetSpelling(certain.vessel, this.company.fleet);
    const vessel = fleetSpelling(crew.vessel, this.company.fleet);
    // Somebody's own profile may still name the rank of an earlier duty.
    const news = newsAbout(member, { ...crew, vessel, rank: row.excelData.rank }, certain);
    if (news.vessel && !(news.joinDate || member.joinDate)) delete news.vessel;
    if (Object.keys(news).length) await updateMember(member.id, news);
    Object.assign(member, news);
    this.summary.renewedCount++;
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
  run.summary.invalidCount = rows.filter(({ matchStatus }) => matchStatus === 'invalid').length;
  for (const [at, row] of accepted.entries()) {
    await run.take(row);
    onProgress((at + 1) / accepted.length);
  }
  return run.summary;
}
