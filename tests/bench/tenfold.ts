import type { DocumentData, Firestore } from 'firebase-admin/firestore';
import type { Application } from '@/services/applications/application';
import type { AccessToSeafarer } from '@/services/company/accessToSeafarer';
import { isTakenUp } from '@/utils/applications/isTakenUp';

/** What server functions would note down: which of its applicants' accounts the company may read. */
export async function openApplicants(db: Firestore, companyUid: string) {
  const { docs } = await db.collection('applications').where('companyUid', '==', companyUid).get();
  const writer = db.bulkWriter({ throttling: false });
  const applicants = docs.map((stored) => stored.data() as Application).filter(isTakenUp);
  for (const uid of new Set(applicants.map(({ candidateUid }) => candidateUid!)))
    void writer.set(db.doc(`companyAccess/${companyUid}_${uid}`), {
      ...{ companyUid, uid, open: true, known: true },
    } satisfies AccessToSeafarer);
  await writer.close();
}

const CHATS = 300;
const COMPANIES = 87;
const NOTICES = 1000;
const POSTS = 5000;
const NEWS = 500;
const MINUTE = 60_000;

const ago = (minutes: number) => new Date(Date.now() - minutes * MINUTE);

/** Ten times what the demo's seafarer has and finds: chats, notices, posts and news. */
export async function growSeafarer(db: Firestore, uid: string) {
  const writer = db.bulkWriter({ throttling: false });
  const copiesOf = async (
    collection: string,
    count: number,
    change: (data: DocumentData, at: number) => [string, object],
  ) => {
    const { docs } = await db.collection(collection).get();
    for (let at = 0; at < count; at++) {
      const data = docs[at % docs.length]!.data();
      const [id, fields] = change(data, at);
      void writer.set(db.doc(`${collection}/${id}`), { ...data, ...fields });
    }
  };
  const { docs } = await db.collection('users').where('role', '==', 'company').get();
  const companies = docs.filter((company) => company.get('status') === 'Chosen');
  for (let at = 0; at < COMPANIES; at++)
    void writer.set(db.doc(`users/firma${at}`), {
      ...companies[at % companies.length]!.data(),
      uid: `firma${at}`,
    });
  await copiesOf(`users/${uid}/notifications`, NOTICES, (_, at) => [
    `older${at}`,
    { createdAt: ago(60 * at), read: at > 20 },
  ]);
  await copiesOf('jobs', POSTS, (_, at) => [
    `older${at}`,
    { createdAt: ago(20 * at), companyUid: `firma${at % COMPANIES}` },
  ]);
  await copiesOf('news', NEWS, (_, at) => [
    `older${at}`,
    { publishedAt: ago(90 * at), fetchedAt: ago(90 * at) },
  ]);
  const { docs: applications } = await db.collection('applications').where('candidateUid', '==', uid).get();
  for (let at = 0; at < CHATS; at++) {
    const chat = { lastMessage: 'Merhaba', lastMessageTime: ago(30 * at), updatedAt: ago(30 * at) };
    const company = `firma${at % COMPANIES}`;
    if (at % 3 === 0)
      void writer.set(db.doc(`applications/older${at}`), {
        ...applications[at % applications.length]!.data(),
        ...{
          ...chat,
          companyUid: company,
          companyName: `Firma ${company}`,
          status: 'rejected',
          unreadCandidate: at < 30,
        },
      });
    else {
      const other = `denizci${at}`;
      const card = (who: string) => ({ uid: who, name: who, photoURL: null });
      void writer.set(db.doc(`directChats/${[uid, other].sort().join('_')}`), {
        ...{ ...chat, participants: [uid, other].sort(), lastSenderId: other },
        ...{ participantInfo: { [uid]: card(uid), [other]: card(other) }, unread: { [uid]: at < 30 } },
      });
    }
  }
  await writer.close();
}
