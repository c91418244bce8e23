/*
 * Lists what users have written to the team and answers it, over two channels. Notes about screens
 * lie in Firestore under their owner; support messages lie in the Realtime Database, with a
 * summary of each chat in Firestore. The lists rely on flags, `hasPendingFeedback` on the account
 * and `unreadAdmin` on the chat, and the answering commands have to clear them. The ids that the
 * lists print are the ones to answer with.
 */
import { ServerValue } from 'firebase-admin/database';
import { FieldValue } from 'firebase-admin/firestore';
import type { FeedbackNote } from '@/services/feedback/feedbackNote';
import type { SupportChat } from '@/services/messaging/supportChat';
import type { DocumentChange, NewDocument } from '@/services/storedDocument';
import { type Command, listed, oneOf, UsageError } from '../command';
import { findAccount, nameOf } from '../findAccount';

const TEAM = 'Keldo Destek';
/**
 * The status of a note without an answer. An answer can't be given this status, so it never counts
 * as an open note itself.
 */
const OPEN = 'beklemede';

export const feedback: Command = {
  does: 'lists the notes about screens that wait for an answer',
  takes: [],
  example: '',
  async run(_, { db }) {
    // The flag on the account spares reading everybody's notes: only flagged owners are asked for
    // their open ones.
    const owners = await db.collection('users').where('hasPendingFeedback', '==', true).get();
    const notes = await Promise.all(
      owners.docs.map(async (owner) => {
        const open = await db.collection(`feedback/${owner.id}/notes`).where('status', '==', OPEN).get();
        return open.docs.map((note) => {
          const { authorName, page, text }: Partial<FeedbackNote> = note.data();
          return `${owner.id} ${note.id} · ${authorName}, ${page}: ${text}`;
        });
      }),
    );
    return listed(notes.flat(), 'No note is waiting.');
  },
};

export const answerFeedback: Command = {
  does: 'answers a note and sets its status: inceleniyor (being looked at) or cozuldu (solved)',
  takes: ['account', 'note', 'status', 'answer'],
  example: 'turkuazpusula demoNote cozuldu "Harita görünümü eklendi."',
  async run([who, noteId, newStatus, text], services) {
    const { db } = services;
    const owner = await findAccount(services, who!);
    const notes = db.collection(`feedback/${owner.uid}/notes`);
    // A slash would make the id a path to some other place below the notes, so such an id counts
    // as unknown.
    const note: Partial<FeedbackNote> | undefined = noteId!.includes('/')
      ? undefined
      : (await notes.doc(noteId!).get()).data();
    if (!note) throw new UsageError(`${nameOf(owner.data)} has no note "${noteId}".`);
    // Checked before the first write, so that a mistyped status leaves the note open.
    const status = oneOf(newStatus!, ['inceleniyor', 'cozuldu'], 'status');
    await notes.doc(noteId!).update({ status } satisfies DocumentChange<FeedbackNote>);
    // The answer is a note of its own beside the question, with the same page and the new status.
    await notes.add({
      text,
      page: note.page,
      authorName: TEAM,
      status,
      createdAt: FieldValue.serverTimestamp(),
    } satisfies NewDocument<FeedbackNote>);
    // Has to come after the update, or the note just answered would still be found. With two open
    // notes the first answer leaves the flag standing and the second clears it. One hit is enough
    // to know.
    const left = await notes.where('status', '==', OPEN).limit(1).get();
    if (left.empty) await owner.ref.update({ hasPendingFeedback: false });
    return `${nameOf(owner.data)} has an answer.`;
  },
};

export const support: Command = {
  does: 'lists the support chats with unread messages',
  takes: [],
  example: '',
  async run(_, { db }) {
    const chats = await db.collection('support_chats').where('unreadAdmin', '==', true).get();
    return listed(
      chats.docs.map((chat) => `${chat.id} · ${chat.data().lastMessage}`),
      'No chat is waiting.',
    );
  },
};

export const answerSupport: Command = {
  does: "writes into an account's support chat",
  takes: ['account', 'message'],
  example: 'denizakinti@keldo.example "Merhaba Deniz, nasıl yardımcı olabiliriz?"',
  async run([who, text], services) {
    const { uid, data } = await findAccount(services, who!);
    // The message goes first: if it fails, the summary is untouched and the chat stays on the list
    // of unread ones.
    await services.rtdb.ref(`chats/support/${uid}/messages`).push({
      text,
      senderId: 'support',
      senderType: 'company',
      type: 'text',
      createdAt: ServerValue.TIMESTAMP,
    });
    const now = FieldValue.serverTimestamp();
    // Merging creates the summary if there is none and keeps its other fields. `unreadAdmin:
    // false` takes the chat off the list of `support`.
    await services.db.doc(`support_chats/${uid}`).set(
      {
        lastMessage: text,
        lastMessageTime: now,
        updatedAt: now,
        unreadUser: true,
        unreadAdmin: false,
      } satisfies NewDocument<SupportChat>,
      { merge: true },
    );
    return `${nameOf(data)} has a message.`;
  },
};
