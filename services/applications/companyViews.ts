import { addDoc, doc, increment, serverTimestamp, updateDoc } from 'firebase/firestore';
import type { AccountDocument } from '@/services/account/accountDocument';
import { db } from '@/services/backend/db';
import type { NotificationDocument } from '@/services/notifications/notificationDocument';
import { notificationsOf } from '@/services/notifications/notificationStore';
import type { DocumentChange, NewDocument } from '@/services/storedDocument';
import { readTime } from '@/utils/dates/readTime';
import type { Application } from './application';
import { moveAsCompany } from './companyMoves';
import type { Move } from './moveApplication';

/** What somebody of the company looks at, for the seafarer who is told of it. */
type View = {
  application: Application;
  jobTitle: string;
  /** As the signed-in account has it: staff have none. */
  companyName?: string;
};

const UNNAMED = 'bir şirket';
const DAY = 86_400_000;

const countView = (uid: string) =>
  updateDoc(doc(db, 'users', uid), { profileViews: increment(1) } satisfies DocumentChange<AccountDocument>);

/** Asked of the stored application: colleagues who look at the same time tell only once. */
const tellOfView = (jobTitle: string): Move => ({
  from: ({ lastViewedNotifAt }) => Date.now() - (readTime(lastViewedNotifAt) ?? 0) > DAY,
  change: { lastViewedNotifAt: serverTimestamp() },
  notice: {
    type: 'document_view',
    title: 'Profiliniz İncelendi',
    body: `"${jobTitle}" başvurunuzdaki detaylı profiliniz {companyName} tarafından görüntülendi.`,
  },
});

/** Every look counts; the seafarer hears of it once a day. Nobody waits for it, and nobody hears when it fails. */
export function noteProfileView({ application, jobTitle, companyName = UNNAMED }: View): void {
  if (!application.candidateUid) return;
  countView(application.candidateUid).catch(() => {});
  moveAsCompany(application, [tellOfView(jobTitle)], companyName).catch(() => {});
}

/** The seafarer hears of every document that is opened. */
export function noteDocumentView(
  { application: { id, candidateUid }, jobTitle, companyName = UNNAMED }: View,
  documentName: string,
): void {
  if (!candidateUid) return;
  addDoc(notificationsOf(candidateUid), {
    type: 'document_view',
    userId: candidateUid,
    title: 'Belgeniz Görüntülendi',
    body: `"${jobTitle}" başvurunuzdaki "${documentName}" belgeniz ${companyName} tarafından görüntülendi.`,
    applicationId: id,
    createdAt: serverTimestamp(),
    read: false,
  } satisfies NewDocument<NotificationDocument>).catch(() => {});
  countView(candidateUid).catch(() => {});
}
