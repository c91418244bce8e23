import { Timestamp } from 'firebase-admin/firestore';
import { onSchedule } from 'firebase-functions/scheduler';
import type { Application } from '@/services/applications/application';
import { fillWording, NOTIFICATION_BODIES, NOTIFICATION_TITLES } from '@/utils/notificationWordings';
import { asName } from '@/utils/text/asName';
import { companyNotice, groupBy, nameSome } from '../notifications/companyNotice';
import { db, REGION } from '../shared/backend';
import { writeAll } from '../shared/writeAll';

const HOUR = 3_600_000;

function wordingFor(applications: readonly Application[]) {
  const posts = [...groupBy(applications, ({ jobId = '' }) => jobId)];
  const named = nameSome(
    posts.map(([, [one, ...others]]) => `${asName(one?.jobTitle) || 'İlan'} (${others.length + 1})`),
  );
  return {
    title: fillWording(NOTIFICATION_TITLES.newApplications, { n: applications.length }),
    body: named.n ? fillWording(NOTIFICATION_BODIES.moreNewApplications, named) : named.ilanlar,
    // Several posts: a press leads to the list.
    ...(posts.length === 1 && posts[0]![0] && { jobId: posts[0]![0] }),
  };
}

/** One notice to a company for all that came since the last one, also after a time without a server. */
export const tellOfNewApplications = onSchedule({ schedule: 'every 1 hours', region: REGION }, async () => {
  const state = db.doc('schedules/newApplications');
  const stored: Timestamp | undefined = (await state.get()).get('until');
  const since = stored ?? Timestamp.fromMillis(Date.now() - HOUR);
  if (!stored) await state.set({ until: since }); // the first run too is repeated from the same moment
  const until = Timestamp.now();
  const { docs } = await db
    .collection('applications')
    .where('appliedAt', '>', since)
    .where('appliedAt', '<=', until)
    .get();
  const sent = docs
    .map((application) => application.data() as Application)
    .filter(({ companyUid, source }) => companyUid && source !== 'pool_invite');
  // A run that was broken off is repeated: the notice keeps its id and is no second one.
  const byCompany = [...groupBy(sent, (application) => application.companyUid!)];
  await writeAll(byCompany, (writer, [companyUid, applications]) =>
    writer.set(
      db.doc(`users/${companyUid}/notifications/applications-${since.toMillis()}`),
      companyNotice(companyUid, { type: 'new_application', ...wordingFor(applications) }),
    ),
  );
  await state.set({ until });
});
