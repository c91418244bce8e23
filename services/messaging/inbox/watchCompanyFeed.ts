import { collection, doc, limit, onSnapshot, orderBy, query, where } from 'firebase/firestore';
import type { AccountDocument } from '@/services/account/accountDocument';
import type { Application } from '@/services/applications/application';
import { db } from '@/services/backend/db';
import { readDocument } from '@/services/backend/readDocument';
import type { Watch } from '@/services/liveData/useLive';
import { meterQuery } from '@/services/meters/readMeter';
import type { Applicant, CompanyFeed } from './companyFeed';

const MOST = 300;

/** One by one: the access rules open a seafarer's account only where it is asked for alone. */
async function readApplicant(uid: string): Promise<Applicant> {
  try {
    const account = (await readDocument(`users/${uid}`)) as (AccountDocument & { avatarUrl?: string }) | null;
    return { name: account?.name, photoURL: account?.photoURL || account?.avatarUrl || null };
  } catch {
    return {}; // closed to the company: the application names its applicant too
  }
}

export const watchCompanyFeed: Watch<CompanyFeed> = (companyUid, publish) => {
  const applicants = new Map<string, Applicant>();
  let newest = 0;
  const closeApplications = onSnapshot(
    query(
      collection(db, 'applications'),
      where('companyUid', '==', companyUid),
      orderBy('lastMessageTime', 'desc'),
      limit(MOST),
    ),
    async ({ docs }) => {
      meterQuery('Şirket sohbetleri', docs, 'listen');
      const mine = ++newest;
      // The time of an own message is not known until the server has answered.
      const applications = docs.map(
        (found): Application => ({ ...found.data({ serverTimestamps: 'estimate' }), id: found.id }),
      );
      const strangers = new Set(
        applications.flatMap(({ candidateUid }) =>
          candidateUid && !applicants.has(candidateUid) ? candidateUid : [],
        ),
      );
      // Without one there is nothing to wait for: a new message shows in this very moment.
      if (strangers.size > 0) {
        const found = await Promise.all(
          [...strangers].map(async (uid) => [uid, await readApplicant(uid)] as const),
        );
        for (const [uid, applicant] of found) applicants.set(uid, applicant);
      }
      if (mine === newest) publish({ applications, applicants: new Map(applicants) });
    },
    () => publish({ hasFailed: true }),
  );
  const closeSupport = onSnapshot(
    doc(db, 'support_chats', companyUid),
    (chat) => publish({ supportChat: chat.data({ serverTimestamps: 'estimate' }) ?? null }),
    () => publish({ supportChat: null }),
  );
  return () => {
    newest = 0; // what is still being read comes too late
    closeApplications();
    closeSupport();
  };
};
