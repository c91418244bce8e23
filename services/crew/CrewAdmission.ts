import { collection, doc, getDocFromServer, serverTimestamp, type Transaction } from 'firebase/firestore';
import { tx } from '@/i18n/tx';
import { db } from '@/services/backend/db';
import { inOneStep } from '@/services/backend/inOneStep';
import type { NewDocument } from '@/services/storedDocument';
import { changedFields } from '@/utils/changedFields';
import type { CrewFields } from '@/utils/crew/crewRecord';
import { isSameName } from '@/utils/crew/isSameName';
import { codeOf } from '@/utils/errorFields';
import type { CrewMember } from './crewMember';
import { crewOfMatchedAccount } from './crewOfMatchedAccount';
import { eslesenPersonelleriBul } from './eslesenPersonelleriBul';
import { findMember } from './findMember';
import type { ContactItem, MatchedAccount } from './matchedAccount';
import { type OpenedAccount, openCrewAccount, type UnopenedAccount } from './openCrewAccount';
import { crewRecord } from './readMember';

type Company = { companyUid: string; companyName: string };
type NewMember = Omit<CrewMember, 'id'>;
const contactOf = ({ phone = '', email = '' }: ContactItem) => `${phone} ${email}`;

/** The company has a record of this person: nobody stands in the crew twice. */
export class KnownMember extends Error {
  override name = 'KnownMember';
  constructor(readonly memberId: string) {
    super(tx('Bu kişi şirketinizin personel listesinde zaten kayıtlı.'));
  }
}

/** Writes the record, perhaps with what belongs to it. */
export type WriteMember = (write: (transaction: Transaction) => void) => Promise<void>;

const writeAlone: WriteMember = (write) => inOneStep(async (transaction) => write(transaction));

/**
 * Adds one person to a company's crew. What one try has achieved stays for the next: above all the account, of which its
 * owner has a letter by then.
 */
export class CrewAdmission {
  private readonly newId = doc(collection(db, 'crew')).id;
  private rejectedUid?: string;
  /** Contact data for which no account is looked for any more. */
  private settled?: string;
  private opened?: { email: string; account: OpenedAccount };
  /** How often the record was sent. */
  private tries = 0;

  /** `id` of the record where it is given: a hire's is that of the application. */
  constructor(
    private readonly company: Company,
    private readonly id?: string,
    private readonly write = writeAlone,
  ) {}

  /**
   * The account that may already be this person's. Not asked again about the same contact data, and never the account
   * that the company has turned down. Fails with `KnownMember` for who is in the crew; with another name it may be a
   * relative, or an agent, and is asked about.
   */
  async findAccount({ name, phone, email }: CrewFields): Promise<MatchedAccount | null> {
    if (this.settled === contactOf({ phone, email }) || this.opened?.email === email) return null;
    const [found] = await eslesenPersonelleriBul([{ phone, email }], 'phone-first');
    if (!found || found.uid === this.rejectedUid) return null;
    if (isSameName(found, { name })) await this.refuseKnown(found.uid);
    return { ...found, phone, email };
  }

  reject(account: MatchedAccount) {
    this.rejectedUid = account.uid;
    this.settled = contactOf(account);
  }

  async link(crew: CrewFields, account: MatchedAccount): Promise<void> {
    await this.add(crewOfMatchedAccount(crew, account));
  }

  /** Adds the person with an account of their own, or without one where that fails. Tells which. */
  async addWithAccount(
    crew: CrewFields,
    consentConfirmed?: boolean,
  ): Promise<OpenedAccount | UnopenedAccount> {
    const account = await this.openAccount(crew, consentConfirmed);
    await this.add(account.failure === undefined ? { ...crew, userUid: account.userUid } : crew);
    return account;
  }

  private async openAccount(crew: CrewFields, consentConfirmed?: boolean) {
    const { email } = crew;
    if (this.opened?.email === email) return this.opened.account;
    const { rejectedUid } = this;
    const account = await openCrewAccount(crew, this.company, { consentConfirmed, rejectedUid });
    if (account.failure === undefined) this.opened = { email, account };
    return account;
  }

  private async refuseKnown(userUid: string, ownId?: string) {
    const memberId = await findMember(this.company.companyUid, userUid);
    const isOwn = memberId === ownId && this.tries > 0;
    if (memberId && !isOwn) throw new KnownMember(memberId);
  }

  /** Writes the record as it is given, and answers its id. Fails with `KnownMember` where a colleague was faster. */
  async add(member: NewMember): Promise<string> {
    const { companyUid } = this.company;
    const { userUid } = member;
    // Two colleagues who add a seafarer at the same moment write the same record, which only one of them can create.
    const id = this.id ?? (userUid ? `${companyUid}_${userUid}` : this.newId);
    if (userUid) await this.refuseKnown(userUid, id);
    const record = { ...member, companyUid, createdAt: serverTimestamp() } satisfies NewDocument<CrewMember>;
    try {
      await this.write((transaction) => {
        this.tries++;
        transaction.set(crewRecord(id), record);
      });
    } catch (error) {
      if (codeOf(error) !== 'permission-denied') throw error;
      const stored = await getDocFromServer(crewRecord(id)).catch(() => null);
      if (!stored) throw error;
      const isSame = Object.keys(changedFields(member, stored.data() as NewMember)).length === 0;
      // An earlier try has stored it, and its answer was lost.
      if (!isSame || this.tries === 1) throw new KnownMember(id);
    }
    return id;
  }
}
