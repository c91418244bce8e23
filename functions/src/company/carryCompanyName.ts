/*
 * Keeps the copies of a company's name and logo in step with its account. A change to a user's
 * document starts it; if that user is a company whose name or logo differs from before, the new
 * identity is written to its jobs, applications, notes, tournaments, chats and staff. Copies that
 * already agree are skipped, so a repeated run writes only what is still out of date.
 */
import { isDeepStrictEqual } from 'node:util';
import type { DocumentData, Query, QueryDocumentSnapshot } from 'firebase-admin/firestore';
import { onDocumentUpdated } from 'firebase-functions/firestore';
import type { AccountDocument } from '@/services/account/accountDocument';
import type { Application } from '@/services/applications/application';
import type { Tournament } from '@/services/chess/tournament';
import type { SeafarerNote } from '@/services/crew/seafarerNote';
import type { JobPost } from '@/services/jobs/jobPost';
import type { DirectChat } from '@/services/messaging/directChat';
import type { DocumentChange } from '@/services/storedDocument';
import { db, following } from '../shared/backend';
import { carryOver } from '../shared/carryOver';
import { updateAll } from '../shared/writeAll';

type Identity = { name: string; logo: string };

/** Where a company's name and logo are stored once more, because lists show them. */
const COPIES: Readonly<Record<string, (company: Identity) => DocumentData>> = {
  // A job holds both name and logo under two field names, and all four must change together.
  jobs: ({ name, logo }) =>
    ({ companyName: name, company: name, companyLogo: logo, logo }) satisfies DocumentChange<JobPost>,
  applications: ({ name }) => ({ companyName: name }) satisfies DocumentChange<Application>,
  seafarerNotes: ({ name }) => ({ companyName: name }) satisfies DocumentChange<SeafarerNote>,
  tournaments: ({ name, logo }) =>
    ({ organizerName: name, organizerLogo: logo }) satisfies DocumentChange<Tournament>,
};
/**
 * Staff get only the name; the photo in their account is left alone.
 */
const ofStaff = ({ name }: Identity) => ({ companyName: name }) satisfies DocumentChange<AccountDocument>;
/** Its chats with seafarers: their inboxes show it by this card. */
const ofChats = (uid: string, { name, logo }: Identity) =>
  ({
    [`participantInfo.${uid}.uid`]: uid,
    [`participantInfo.${uid}.name`]: name,
    [`participantInfo.${uid}.photoURL`]: logo,
  }) satisfies DocumentChange<DirectChat>;

/**
 * Reads all the copies a query finds and updates those in which at least one field differs.
 */
async function updateCopies(copies: Query, fields: DocumentData): Promise<void> {
  // A missing field counts as empty, so a copy without a logo is left alone when the company has
  // none either. The dotted names used for chats work here too, as both get and update take them
  // as paths into nested maps.
  const saysOtherwise = (copy: QueryDocumentSnapshot) =>
    Object.entries(fields).some(([field, value]) => (copy.get(field) ?? '') !== value);
  await updateAll((await copies.get()).docs.filter(saysOtherwise), fields);
}

/**
 * Goes through the collections one after another. A failure leaves the later ones untouched, and
 * the next run passes over those already done.
 */
async function updateAllCopies(companyUid: string, company: Identity): Promise<void> {
  const ofCompany = (collection: string) => db.collection(collection).where('companyUid', '==', companyUid);
  for (const [collection, fieldsFor] of Object.entries(COPIES))
    await updateCopies(ofCompany(collection), fieldsFor(company));
  const chats = db.collection('directChats').where('participants', 'array-contains', companyUid);
  await updateCopies(chats, ofChats(companyUid, company));
  // The role narrows the search to staff accounts, so no other account that carries this
  // companyUid is touched.
  await updateCopies(ofCompany('users').where('role', '==', 'sub-user'), ofStaff(company));
}

/**
 * A missing name or logo becomes empty text, so going from absent to empty is no change. An
 * account that is gone gives undefined, and then nothing is carried.
 */
const identityOf = (account: AccountDocument | undefined): Identity | undefined =>
  account && { name: account.companyName ?? '', logo: account.photoURL ?? '' };

/**
 * Follows a new name or logo of a company. Here and not on the screen that saves: a page may be closed in the middle,
 * and a company would go by two names. Begins anew after a failure.
 */
export const carryCompanyName = onDocumentUpdated(following('users/{uid}', 300), async ({ params, data }) => {
  const [before, after]: (AccountDocument | undefined)[] = [data?.before.data(), data?.after.data()];
  // Most edits to an account touch neither name nor logo and end here. So do the updates this
  // function makes to staff accounts, which start it again: their role is not "company".
  if (after?.role !== 'company' || isDeepStrictEqual(identityOf(before), identityOf(after))) return;
  await carryOver(
    `users/${params.uid}`,
    identityOf,
    async (company) => company && updateAllCopies(params.uid, company),
  );
});
