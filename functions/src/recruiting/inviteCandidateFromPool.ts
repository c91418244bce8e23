import { FieldValue, Timestamp } from 'firebase-admin/firestore';
import { HttpsError } from 'firebase-functions/https';
import type { AccountDocument } from '@/services/account/accountDocument';
import type { Application } from '@/services/applications/application';
import type { JobPost } from '@/services/jobs/jobPost';
import type { NotificationDocument } from '@/services/notifications/notificationDocument';
import type { NewDocument } from '@/services/storedDocument';
import type { PoolInvitation, SentInvitation } from '@/services/talentPool/poolCandidate';
import { factsOf } from '@/utils/applications/statusFacts';
import { asName } from '@/utils/text/asName';
import { isSeafarer } from '../crew/knownAccounts';
import { db } from '../shared/backend';
import { callable } from '../shared/callable';
import { companyOf } from '../shared/companyOf';
import { invalid, isPathSegment, readTexts } from '../shared/input';
import { HOUR } from '../shared/rateLimit';

const TIME_TO_ANSWER = 72 * HOUR;

function readInvitation(data: unknown): PoolInvitation {
  const { candidateUid, jobId, note } = readTexts(data, 'candidateUid', 'jobId', 'note');
  if (!isPathSegment(candidateUid) || !isPathSegment(jobId)) throw invalid('Aday veya ilan bilgisi hatalı.');
  return { candidateUid, jobId, note };
}

const refused = (message: string) => new HttpsError('failed-precondition', message);

/** Asks a seafarer who never applied for an interview on one of the company's posts. */
export const inviteCandidateFromPool = callable(
  readInvitation,
  async ({ candidateUid, jobId, note }, caller): Promise<SentInvitation> => {
    const { companyUid, companyName } = await companyOf(caller, 'crew');
    const application = db.doc(`applications/${jobId}-${candidateUid}`);
    return db.runTransaction(async (transaction) => {
      const [post, seafarer, earlier] = await transaction.getAll(
        db.doc(`jobs/${jobId}`),
        db.doc(`users/${candidateUid}`),
        application,
      );
      const { title, position, status, companyUid: owner }: Partial<JobPost> = post!.data() ?? {};
      if (owner !== companyUid || status !== 'active')
        throw refused('Bu ilan artık yayında değil. Lütfen başka bir ilan seçin.');
      const account = seafarer!.data() as AccountDocument | undefined;
      if (!account || !isSeafarer(account) || account.status === 'banned')
        throw refused("Bu aday artık Keldo'da değil.");
      const standing: Partial<Application> | undefined = earlier!.data();
      if (standing?.status === 'rejected_by_candidate')
        throw refused('Aday bu ilan için davetinizi kabul etmedi. Başka bir ilan seçebilirsiniz.');
      if (standing && !factsOf(standing.status).endedBy)
        throw refused('Bu adayla bu ilan için süren bir görüşmeniz var.');

      const candidateName = asName(account.name) || 'Aday';
      const jobTitle = asName(title) || asName(position) || 'İlan';
      const now = FieldValue.serverTimestamp();
      transaction.set(application, {
        ...{
          jobId,
          jobTitle,
          companyUid,
          companyName,
          candidateUid,
          candidateName,
          candidatePosition: account.position ?? '',
        },
        ...{ status: 'interview_requested', source: 'pool_invite', inviteNote: note, initiatedBy: 'company' },
        ...{ contactUnlocked: false, applicationLocked: false, reminderSent: false },
        ...{ appliedAt: now, requestedAt: now, createdAt: now, updatedAt: now },
        ttlExpiry: Timestamp.fromMillis(Date.now() + TIME_TO_ANSWER),
      } satisfies NewDocument<Application>);
      // A further invitation to the same post takes the place of the last one.
      const notice = db.doc(`users/${candidateUid}/notifications/interview_requested-${application.id}`);
      transaction.set(notice, {
        userId: candidateUid,
        type: 'interview_requested',
        title: 'Görüşme Daveti ⚓',
        body: `${companyName} sizi "${jobTitle}" ilanı için görüşmeye davet etti.`,
        applicationId: application.id,
        createdAt: now,
        read: false,
      } satisfies NewDocument<NotificationDocument>);
      return { candidateName, jobTitle };
    });
  },
);
