/*
 * When a post becomes both urgent and active, the candidates whose position suits it each get a
 * notice. The position is first turned into the ranks that may take it, then accounts are queried
 * by those ranks and filtered by role, status and availability. The notice is built once, and each
 * listener's copy differs only in `userId`. Its document id holds the post's id, so a second pass
 * addresses the same documents.
 */
import { type DocumentSnapshot, FieldValue } from 'firebase-admin/firestore';
import { onDocumentWritten } from 'firebase-functions/firestore';
import type { AccountDocument } from '@/services/account/accountDocument';
import type { JobPost } from '@/services/jobs/jobPost';
import type { NotificationDocument } from '@/services/notifications/notificationDocument';
import type { NewDocument } from '@/services/storedDocument';
import { normalizePositionName } from '@/utils/ranks/normalizePositionName';
import { uyumluPozisyonlar } from '@/utils/ranks/rankLadder';
import { RANKS } from '@/utils/ranks/ranks';
import { toPositionQueryKey } from '@/utils/ranks/toPositionQueryKey';
import { asName } from '@/utils/text/asName';
import { db, following } from '../shared/backend';
import { createOnce } from '../shared/createOnce';

const AT_ONCE = 300;
/**
 * Firestore takes at most 30 values in an `in` filter.
 */
const MOST_VALUES = 30;

const isUrgent = (post: DocumentSnapshot | undefined) =>
  post?.get('isEmergency') === true && post.get('status') === 'active';

/**
 * Missing fields count in the account's favour: no role means candidate, and only an explicit
 * false in `availableForWork` keeps the notice away.
 */
const hears = ({ role = 'candidate', status, availableForWork }: AccountDocument) =>
  role === 'candidate' && status !== 'banned' && availableForWork !== false;

async function findListeners(position: string | undefined): Promise<string[]> {
  const key = toPositionQueryKey(position);
  // The question is asked from the seafarer's side: a rank is kept when the positions compatible
  // with it include the post's.
  const ranks = RANKS.filter((rank) => uyumluPozisyonlar(rank).includes(key)).slice(0, MOST_VALUES);
  // A position that no rank matches reaches nobody; Firestore would refuse an `in` filter with an
  // empty list.
  if (!ranks.length) return [];
  const found = await db
    .collection('users')
    .where('position', 'in', ranks)
    .select('role', 'status', 'availableForWork')
    .get();
  return found.docs.filter((account) => hears(account.data())).map(({ id }) => id);
}

const noticeOf = (jobId: string, { companyUid, vesselName, position, emergencyDeparture }: JobPost) => ({
  type: 'match' as const,
  title: 'Acil personel ilanı 🚨',
  body: [
    asName(vesselName) ? `${vesselName} için` : 'Acil olarak',
    `${asName(position) || normalizePositionName(position)} aranıyor.`,
    asName(emergencyDeparture) && `Kalkış: ${emergencyDeparture}`,
  ]
    .filter(Boolean)
    .join(' '),
  data: { jobId },
  senderUid: companyUid, // it goes with the company
  createdAt: FieldValue.serverTimestamp(),
  read: false,
});

/** Available seafarers who may take the post hear of it, once for each post. */
export const tellOfUrgentPost = onDocumentWritten(
  // Thousands may have to hear of it. Whoever has been told is not told again.
  following('jobs/{id}', 540),
  async ({ params: { id }, data }) => {
    // Only the step into urgent and active counts. An edit of a post that was already both stops
    // here, while publishing an urgent draft goes on.
    if (!isUrgent(data?.after) || isUrgent(data?.before)) return;
    const post = data!.after.data() as JobPost;
    const notice = noticeOf(id, post);
    const listeners = await findListeners(post.position);
    // Each group of 300 is finished before the next begins, which limits the writes under way at a
    // time.
    for (let start = 0; start < listeners.length; start += AT_ONCE)
      await Promise.all(
        listeners
          .slice(start, start + AT_ONCE)
          .map((userId) =>
            createOnce<NewDocument<NotificationDocument>>(
              db.doc(`users/${userId}/notifications/urgent-${id}`),
              { ...notice, userId },
            ),
          ),
      );
  },
);
