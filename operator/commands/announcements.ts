/*
 * Publishes what the users of the interface are to see: a message to one audience, or a survey
 * question. Both commands work by adding a Firestore document with the server's time. A message
 * stands beside earlier ones, while a survey replaces the running one.
 */
import { FieldValue } from 'firebase-admin/firestore';
import type { Audience, Broadcast } from '@/services/broadcasts/broadcast';
import type { DocumentChange, NewDocument } from '@/services/storedDocument';
import type { Survey } from '@/services/survey/survey';
import { type Command, oneOf, UsageError } from '../command';

const AUDIENCES: readonly Audience[] = ['all', 'seafarers', 'companies', 'unverified_companies'];
/** The access rules count the votes of so many options. */
const MOST_OPTIONS = 8;

export const broadcast: Command = {
  does: `shows a message to everybody once; audience: ${AUDIENCES.join(', ')}`,
  takes: ['audience', 'title', 'message'],
  example: 'seafarers "Yeni özellik" "Belgelerini artık telefonundan tarayabilirsin."',
  async run([audience, title, message], { db }) {
    // The audience is checked while the document is being put together, so before anything is sent
    // to the database.
    await db.collection('broadcasts').add({
      type: 'system_popup',
      targetAudience: oneOf(audience!, AUDIENCES, 'audience'),
      title,
      message,
      createdAt: FieldValue.serverTimestamp(),
    } satisfies NewDocument<Broadcast>);
    return `"${title}" is published.`;
  },
};

export const survey: Command = {
  does: 'asks the seafarers a question, in place of the running survey',
  takes: ['question', 'option', 'option'],
  andMore: 'option',
  example: '"Hangi gemi tipini seversin?" Tanker "Kuru yük" Konteyner',
  async run([question, ...options], { db }) {
    // Counted before the running survey is touched: eight options pass, nine are refused and the
    // old survey goes on.
    if (options.length > MOST_OPTIONS) throw new UsageError(`A survey has at most ${MOST_OPTIONS} options.`);
    const running = await db.collection('surveys').where('isActive', '==', true).get();
    // Closing the old and opening the new survey are committed as one, so a failure can't leave
    // the seafarers without a running survey.
    const batch = db.batch();
    for (const old of running.docs)
      batch.update(old.ref, { isActive: false } satisfies DocumentChange<Survey>);
    // Option ids count from one in the order given: the options Tanker and Konteyner become
    // `option-1` and `option-2`.
    batch.create(db.collection('surveys').doc(), {
      question: question!,
      options: options.map((text, index) => ({ id: `option-${index + 1}`, text, votes: 0 })),
      voters: [],
      isActive: true,
      createdAt: FieldValue.serverTimestamp(),
    } satisfies NewDocument<Survey>);
    await batch.commit();
    return `"${question}" is asked.`;
  },
};
