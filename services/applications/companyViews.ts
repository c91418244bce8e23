import { addDoc, doc, increment, serverTimestamp, updateDoc } from 'firebase/firestore';
import type { AccountDocument } from '@/services/account/accountDocument';
import { db } from '@/services/backend/db';
import type { NotificationDocument } from '@/services/notifications/notificationDocument';
import { notificationsOf } from '@/services/notifications/notificationStore';
import type { DocumentChange, NewDocument } from '@/services/storedDocument';
import { isTakenUp } from '@/utils/applications/isTakenUp';
import { readTime } from '@/utils/dates/readTime';
import { quietly } from '@/utils/quietly';
import { asName } from '@/utils/text/asName';
import { beginningOf } from '@/utils/text/beginningOf';
import type { Application } from './application';
import { moveAsCompany } from './companyMoves';
import type { Move } from './moveApplication';
import { companysWords, filled, SEAFARER_NOTICES } from './seafarerNotices';

/** What somebody of the company looks at, for the seafarer who is told of it. */
type View = {
  application: Application;
  companyName: string;
};

/** The access rules let no longer one pass, and no quotation mark. */
const LONGEST_NAME = 100;
const DAY = 86_400_000;

const countView = (uid: string) =>
  updateDoc(doc(db, 'users', uid), { profileViews: increment(1) } satisfies DocumentChange<AccountDocument>);

/** Asked of the stored application: colleagues who look at the same time tell only once. */
const PROFILE_VIEW: Move = {
  from: ({ lastViewedNotifAt }) => Date.now() - (readTime(lastViewedNotifAt) ?? 0) > DAY,
  change: { lastViewedNotifAt: serverTimestamp() },
  notice: SEAFARER_NOTICES.profileViewed,
};

/**
 * Every look counts; the seafarer hears of it once a day. Nobody waits for it, and nobody hears when it fails. Of who has
 * not answered an invitation there is no profile to look at.
 */
export function noteProfileView(application: Application): void {
  if (!application.candidateUid || !isTakenUp(application)) return;
  countView(application.candidateUid).catch(quietly);
  moveAsCompany(application, [PROFILE_VIEW]).catch(quietly);
}

/** The seafarer hears of every document that is opened. */
export function noteDocumentView(
  { application: { id, candidateUid, jobTitle }, companyName }: View,
  document: string,
): void {
  if (!candidateUid) return;
  addDoc(notificationsOf(candidateUid), {
    ...filled(SEAFARER_NOTICES.documentViewed, {
      ...companysWords(companyName, jobTitle),
      document: asName(beginningOf(document.replaceAll('"', ''), LONGEST_NAME)) || 'Belge',
    }),
    userId: candidateUid,
    applicationId: id,
    createdAt: serverTimestamp(),
    read: false,
  } satisfies NewDocument<NotificationDocument>).catch(quietly);
  countView(candidateUid).catch(quietly);
}
