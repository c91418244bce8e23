import { FieldValue } from 'firebase-admin/firestore';
import { getStorage } from 'firebase-admin/storage';
import type { Application } from '@/services/applications/application';
import type { CrewMember } from '@/services/crew/crewMember';
import type { DocumentChange } from '@/services/storedDocument';
import { runningAnswers } from '../../assistants/conversation/runningAnswers';
import { removeThread } from '../../messaging/removeThread';
import { db, tree } from '../../shared/backend';
import { forgetChess } from './forgetChess';
import { forgetComments, forgetLikes } from './forgetComments';
import { forgetContactMessage } from './forgetContactMessage';
import type { Known } from './person';
import { remove, untilNone } from './untilNone';

type Forget = (person: Known) => Promise<unknown>;

const whose = (collection: string, field: string, uid: string) =>
  db.collection(collection).where(field, '==', uid);
const removeTree = (path: string) => db.recursiveDelete(db.doc(path));
const removeFiles = (...beginnings: string[]) =>
  Promise.all(beginnings.map((prefix) => getStorage().bucket().deleteFiles({ prefix })));

/** Takes the person out of a list that others keep. */
const removeFromList = (collection: string, field: string, uid: string) =>
  untilNone(db.collection(collection).where(field, 'array-contains', uid), ({ ref }) =>
    ref.update({ [field]: FieldValue.arrayRemove(uid) }),
  );

/**
 * What somebody leaves outside the own account document, which goes with all that lies under it: one line for each
 * place, in any order. Each may run again after a break. A new subject adds its lines. Notices to others may be too many
 * to wait for: `forgetNotices` removes them.
 */
export const TRACES = {
  // ---- Work ----
  applications: ({ uid }) =>
    untilNone(whose('applications', 'candidateUid', uid), async (application) => {
      const { companyUid }: Partial<Application> = application.data();
      if (companyUid)
        await remove(whose(`users/${companyUid}/notifications`, 'applicationId', application.id));
      await application.ref.delete(); // its chat follows by itself
    }),
  // The company's own record of its crew stays.
  crew: ({ uid }) =>
    untilNone(whose('crew', 'userUid', uid), ({ ref }) =>
      ref.update({ userUid: null, photoURL: FieldValue.delete() } satisfies DocumentChange<CrewMember>),
    ),
  notesOfCompanies: ({ uid }) => remove(whose('seafarerNotes', 'seafarerUid', uid)),
  backupLists: ({ uid }) =>
    Promise.all(['companies', 'users'].map((place) => removeFromList(place, 'favoriteCandidates', uid))),

  // ---- Papers and photos ----
  reviews: ({ uid }) => remove(whose('user_documents', 'userId', uid)),
  registry: ({ uid }) => removeTree(`registryAnswers/${uid}`),
  passport: ({ uid }) => removeTree(`passportReadings/${uid}`),
  files: ({ uid }) => removeFiles(`documents/${uid}/`, `users/${uid}/`, `profile_photos/${uid}_`),

  // ---- People and chats ----
  directChats: ({ uid }) =>
    untilNone(
      db.collection('directChats').where('participants', 'array-contains', uid),
      async ({ id, ref }) => {
        await removeThread({ kind: 'direct', id });
        await ref.delete();
      },
    ),
  supportChat: async ({ uid }) => {
    await removeThread({ kind: 'support', id: uid });
    await removeTree(`support_chats/${uid}`);
  },
  // Without its record a file that stays would stay for ever.
  chatFiles: async ({ uid, companyStays }) =>
    companyStays || remove(whose('storageCleanup', 'uploadedBy', uid)),
  friends: async ({ uid }) => {
    const friends = await db.collection(`users/${uid}/friends`).listDocuments();
    await Promise.all(friends.map(({ id }) => db.doc(`users/${id}/friends/${uid}`).delete()));
  },
  friendRequests: ({ uid }) =>
    Promise.all(['from', 'to'].map((side) => remove(whose('friendRequests', side, uid)))),

  runningAnswers: ({ uid }) => {
    const streams = `chat_streams/${uid}/`;
    return remove(runningAnswers.where('stream', '>=', streams).where('stream', '<', `${streams}\uf8ff`));
  },

  // ---- News and chess ----
  comments: forgetComments,
  likes: forgetLikes,
  chess: forgetChess,
  playerSearch: ({ uid }) => removeTree(`playerSearch/${uid}`),

  // ---- Keldo itself ----
  presence: async ({ uid }) => {
    const watched = Object.keys((await tree().ref('spectators').get()).val() ?? {});
    const places = [
      `presence/${uid}`,
      `chat_streams/${uid}`,
      ...watched.map((game) => `spectators/${game}/${uid}`),
    ];
    await tree()
      .ref()
      .update(Object.fromEntries(places.map((place) => [place, null])));
  },
  feedback: ({ uid }) => removeTree(`feedback/${uid}`),
  surveys: ({ uid }) => removeFromList('surveys', 'voters', uid),
  activity: ({ uid }) => remove(whose('activity_logs', 'userId', uid)),
  errors: ({ uid, email }) =>
    Promise.all([
      remove(whose('error_logs', 'userId', uid)),
      remove(whose('error_logs', 'extraData.uid', uid)),
      email && remove(whose('error_logs', 'extraData.email', email)),
    ]),
  messages: async ({ email }) =>
    email && untilNone(whose('contact_messages', 'email', email), forgetContactMessage),
  letters: async ({ email }) => email && remove(whose('outbox', 'to', email)),

  // ---- Of a company ----
  posts: ({ uid }) => remove(whose('jobs', 'companyUid', uid)),
  applicants: ({ uid }) =>
    untilNone(whose('applications', 'companyUid', uid), async (application) => {
      const { candidateUid }: Partial<Application> = application.data();
      if (candidateUid)
        await remove(whose(`users/${candidateUid}/notifications`, 'applicationId', application.id));
      await application.ref.delete(); // sets the seafarer free for other posts
    }),
  ships: ({ uid }) => remove(whose('ships', 'companyUid', uid)),
  ownCrew: ({ uid }) => remove(whose('crew', 'companyUid', uid)),
  ownNotes: ({ uid }) => remove(whose('seafarerNotes', 'companyUid', uid)),
  reports: ({ uid }) => removeTree(`hrReports/${uid}`),
  templates: ({ uid }) => removeTree(`companies/${uid}`),
  // Whoever played keeps the games.
  tournaments: ({ uid }) =>
    untilNone(whose('tournaments', 'companyUid', uid), async ({ id, ref }) => {
      await removeFiles(`tournaments/${id}/`);
      await removeTree(ref.path);
    }),
  phones: ({ uid }) =>
    Promise.all(['whatsAppLinks', 'whatsAppCodes'].map((place) => remove(whose(place, 'companyUid', uid)))),
  companyFiles: async ({ uid, companyStays }) =>
    companyStays || removeFiles(`companies/${uid}/`, `company-photos/${uid}.`, `tournaments/${uid}-`),
} satisfies Readonly<Record<string, Forget>>;
