/*
 * Decides who gets in: lists the companies still undecided, copies out their documents, and
 * approves, returns, bans or readmits an account. The deciding commands find the account first,
 * check that the decision fits it, and then write to its user document; a failed check throws
 * before anything is written. The status is the shared state: what one command writes there
 * settles whether `waiting` lists the company and whether `unban` accepts it.
 */
import { FieldValue } from 'firebase-admin/firestore';
import type { AccountDocument } from '@/services/account/accountDocument';
import { addressKey } from '@/utils/addressKey';
import { statusFromCompany } from '@/utils/statusFromCompany';
import { type Command, listed, UsageError } from '../command';
import type { AdminServices } from '../connect';
import { copyFile } from '../copyFile';
import { addressOf, findAccount, nameOf } from '../findAccount';

/**
 * These take a company off the waiting list. Any other status counts as waiting, a missing one
 * too.
 */
const DECIDED: readonly AccountDocument['status'][] = ['Chosen', 'Revision', 'banned'];

/**
 * Keeps the commands meant for companies from writing a company's status into another role's
 * account.
 */
async function findCompany(services: AdminServices, who: string) {
  const account = await findAccount(services, who);
  if (account.data.role !== 'company') throw new UsageError(`${nameOf(account.data)} is not a company.`);
  return account;
}

/** Stored files; of older accounts, addresses. */
const documentsOf = ({ documentPath, documentUrl, documentPath2, documentUrl2 }: AccountDocument) =>
  [documentPath ?? documentUrl, documentPath2 ?? documentUrl2].filter((document) => document !== undefined);

export const waiting: Command = {
  does: 'lists the companies that wait for approval, with the documents they sent',
  takes: [],
  example: '',
  async run(_, services) {
    // The status is filtered after reading, because a Firestore query that excludes values would
    // also leave out companies without the field, and those are waiting.
    const companies = await services.db.collection('users').where('role', '==', 'company').get();
    const lines = companies.docs
      .filter((company) => !DECIDED.includes(company.get('status')))
      .map(async (stored) => {
        const company: AccountDocument = stored.data();
        const test = company.testRequest ? ` · test use: ${company.testRequestNote}` : '';
        // In each of the two places a stored path wins over an address. With neither, the joined
        // text is empty and the fallback shows.
        return `${await addressOf(services, stored.id)} · ${nameOf(company)} · ${documentsOf(company).join(', ') || 'no documents yet'}${test}`;
      });
    return listed(await Promise.all(lines), 'No company is waiting.');
  },
};

export const copyDocuments: Command = {
  does: "copies a company's documents into this folder, to look at them and delete them again",
  takes: ['account'],
  example: 'sislikoy@keldo.example',
  async run([who], services) {
    const { uid, data } = await findCompany(services, who!);
    const documents = documentsOf(data);
    if (!documents.length) throw new UsageError(`${nameOf(data)} has sent no documents yet.`);
    const bucket = await services.files();
    const places = documents.map(async (document) => {
      // An older account's web address is handed on as it is; anything else is a path in the
      // bucket. For uid `u1` the path `x/licence.pdf` is copied as `u1-licence.pdf`.
      if (/^https?:/.test(document)) return document;
      const copy = await copyFile(bucket.file(document), `${uid}-${document.split('/').pop()}`);
      return copy.destination;
    });
    return `${nameOf(data)}: ${(await Promise.all(places)).join(', ')}`;
  },
};

export const approve: Command = {
  does: 'lets a company into the company area',
  takes: ['account'],
  example: 'sislikoy@keldo.example',
  async run([who], services) {
    const { ref, data } = await findCompany(services, who!);
    // The note of an earlier return goes, or an approved company would still carry a reason for
    // refusal.
    await ref.update({ status: 'Chosen', isVerified: true, rejectionNote: FieldValue.delete() });
    return `${nameOf(data)} is approved.`;
  },
};

export const sendBack: Command = {
  does: "returns a company's documents with a note that it reads",
  takes: ['account', 'note'],
  example: 'sislikoy@keldo.example "Vergi levhası okunmuyor."',
  async run([who, note], services) {
    const { ref, data } = await findCompany(services, who!);
    // `Revision` is a decided status, so the company leaves the waiting list until its status
    // changes.
    await ref.update({
      status: 'Revision',
      isVerified: false,
      rejectionNote: note,
      testRequest: FieldValue.delete(), // it has its answer, and may be asked anew
    });
    return `${nameOf(data)} has to send its documents again.`;
  },
};

export const ban: Command = {
  does: 'shuts an account out, and its address; with a company its staff',
  takes: ['account'],
  example: 'sahtekaptan@keldo.example',
  async run([who], services) {
    const { ref, data } = await findAccount(services, who!);
    // Without the mark this is a ban of the account's own, which `unban` can lift; with it,
    // `unban` would point to the company instead.
    await ref.update({ status: 'banned', bannedWithCompany: FieldValue.delete() });
    return `${nameOf(data)} is banned.`;
  },
};

/** A company that has nothing to wait with is asked for its papers: an unfinished registration would be deleted. */
const standingAfterBan = async ({ db }: AdminServices, { role, companyUid, ...account }: AccountDocument) => {
  // Staff take the status their company has now, so the result can be `banned` again.
  if (role === 'sub-user') return statusFromCompany((await db.doc(`users/${companyUid}`).get()).data());
  // Seafarers have no status.
  if (role !== 'company') return { status: FieldValue.delete() };
  // One document or an open test request gives `Pending`, which `waiting` lists. With neither, the
  // company gets `Revision` and is not listed.
  const hasApplied = documentsOf(account).length > 0 || account.testRequest === true;
  return { status: hasApplied ? ('Pending' as const) : ('Revision' as const) };
};

export const unban: Command = {
  does: 'lets a banned account in again; a company has to be approved anew',
  takes: ['account'],
  example: 'sahtekaptan@keldo.example',
  async run([who], services) {
    const address = services.db.doc(`shutAddresses/${addressKey(who!)}`);
    // Its sign-in may be deleted.
    const shutFor: string | undefined = (await address.get()).get('uid');
    // The shut address names an account that no longer has a user document, so there is no status
    // to restore and freeing the address is all that remains.
    if (shutFor && !(await services.db.doc(`users/${shutFor}`).get()).exists) {
      await address.delete();
      return `${who} may register again.`;
    }
    // The uid kept with the shut address goes before what was typed.
    const { ref, data } = await findAccount(services, shutFor ?? who!);
    // Without this check an approved company would fall back to `Pending` or `Revision`.
    if (data.status !== 'banned') throw new UsageError(`${nameOf(data)} is not banned.`);
    if (data.bannedWithCompany) throw new UsageError(`${nameOf(data)} is out with the company: unban that.`);
    const standing = await standingAfterBan(services, data);
    await ref.update(standing);
    return standing.status === 'banned'
      ? `${nameOf(data)} may sign in again once the company may.`
      : `${nameOf(data)} may sign in again.`;
  },
};
