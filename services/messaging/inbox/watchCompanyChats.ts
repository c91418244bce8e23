import { collection, orderBy, query, where } from 'firebase/firestore';
import type { AccountDocument } from '@/services/account/accountDocument';
import type { Application } from '@/services/applications/application';
import { addOpenAccounts, type KnownAccounts } from '@/services/applications/readApplicants';
import { auth } from '@/services/backend/auth';
import { db } from '@/services/backend/db';
import type { Watch } from '@/services/liveData/useLive';
import { watchPages } from '@/services/liveData/watchPages';
import type { ApplicantCard, CompanyChats } from './companyChats';

const cardOf = ({ name, photoURL, avatarUrl }: AccountDocument & { avatarUrl?: string }): ApplicantCard => ({
  name,
  photoURL: photoURL || avatarUrl,
});

export const watchCompanyChats: Watch<CompanyChats> = (companyUid, publish, fail) => {
  const accounts: KnownAccounts = new Map();
  const asked = new Set<string>();
  let isOver = false;

  /** The chats do not wait for them: an application names its applicant too. */
  async function introduce(applications: readonly Application[]) {
    const strangers = applications.filter(({ candidateUid = '' }) => !asked.has(candidateUid));
    if (strangers.length === 0) return;
    for (const { candidateUid = '' } of strangers) asked.add(candidateUid);
    await addOpenAccounts(strangers, accounts, await auth.currentUser?.getIdToken());
    if (!isOver)
      publish({ applicants: new Map([...accounts].map(([uid, account]) => [uid, cardOf(account)])) });
  }

  const close = watchPages<Application>(
    'Şirket sohbetleri',
    query(
      collection(db, 'applications'),
      where('companyUid', '==', companyUid),
      orderBy('lastMessageTime', 'desc'),
    ),
    (change, status) => {
      publish(change, status);
      void introduce(change.items ?? []);
    },
    fail,
  );
  return () => {
    isOver = true;
    close();
  };
};
