import { collection, doc, serverTimestamp, type Transaction } from 'firebase/firestore';
import { tx } from '@/i18n/tx';
import { db } from '@/services/backend/db';
import { inOneStep } from '@/services/backend/inOneStep';
import type { NewDocument } from '@/services/storedDocument';
import type { CrewFields } from '@/utils/crew/crewRecord';
import type { CrewMember } from './crewMember';
import { crewOfMatchedAccount } from './crewOfMatchedAccount';
import { eslesenPersonelleriBul } from './eslesenPersonelleriBul';
import { findMember } from './findMember';
import type { ContactItem, MatchedAccount } from './matchedAccount';
import { type OpenedAccount, openCrewAccount, type UnopenedAccount } from './openCrewAccount';
import { crewRecord } from './readMember';

type Company = { companyUid: string; companyName: string };
export type FoundAccount = MatchedAccount & {
  /** In the crew already. */
  memberId?: string;
};
const contactOf = ({ phone = '', email = '' }: ContactItem) => `${phone} ${email}`;

/** Writes the record, perhaps with what belongs to it. */
export type WriteMember = (write: (transaction: Transaction) => void) => Promise<void>;

const writeAlone: WriteMember = (write) => inOneStep(async (transaction) => write(transaction));

/**
 * Adds one person to a company's crew. What one try has achieved stays for the next: above all the account, of which its
 * owner has a letter by then.
 */
export class CrewAdmission {
  private rejectedUid?: string;
  /** Contact data for which no account is looked for any more. */
  private settled?: string;
  private opened?: { email: string; account: OpenedAccount };

  /** `id` of the record; a hire's is that of the application, so that nobody stands twice. */
  constructor(
    private readonly company: Company,
    private readonly id = doc(collection(db, 'crew')).id,
    private readonly write = writeAlone,
  ) {}

  /**
   * The account that may already be this person's, and the company's record of it if there is one. Not asked again about
   * the same contact data, and never the account that the company has turned down.
   */
  async findAccount({ phone, email }: CrewFields): Promise<FoundAccount | null> {
    if (this.settled === contactOf({ phone, email }) || this.opened?.email === email) return null;
    const [found] = await eslesenPersonelleriBul([{ phone, email }], 'phone-first');
    if (!found || found.uid === this.rejectedUid) return null;
    return { ...found, phone, email, memberId: await findMember(this.company.companyUid, found.uid) };
  }

  reject(account: MatchedAccount) {
    this.rejectedUid = account.uid;
    this.settled = contactOf(account);
  }

  link(crew: CrewFields, account: MatchedAccount): Promise<void> {
    return this.add(crewOfMatchedAccount(crew, account));
  }

  /** Adds the person with an account of their own, or without one where that fails. Tells which. */
  async addWithAccount(
    crew: CrewFields,
    consentConfirmed?: boolean,
  ): Promise<OpenedAccount | UnopenedAccount> {
    const account = await this.openAccount(crew, consentConfirmed);
    // The address can lead to a member although the phone has led to somebody else.
    const memberId = account.alreadyExists && (await findMember(this.company.companyUid, account.userUid!));
    if (memberId && memberId !== this.id)
      throw new Error(tx('Bu kişi şirketinizin personel listesinde zaten kayıtlı.'));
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

  /** Writes the record as it is given. */
  add(member: Omit<CrewMember, 'id'>): Promise<void> {
    const record = {
      ...member,
      companyUid: this.company.companyUid,
      createdAt: serverTimestamp(),
    } satisfies NewDocument<CrewMember>;
    return this.write((transaction) => void transaction.set(crewRecord(this.id), record));
  }
}
