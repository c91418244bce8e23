/*
 * Covers notifications, broadcasts, support chats, feedback notes and survey votes. The first
 * table is mostly about who may read, the other two about writes that are allowed only in one
 * direction, such as raising a flag or adding a single vote. The refused cases start from the same
 * documents and helpers as the allowed ones and change one aspect.
 */
import { limit, orderBy, serverTimestamp, where } from 'firebase/firestore';
import { add, type Cases, type Fields, list, read, remove, update } from '../deeds';

const newest = (path: string, most: number) => list(path, orderBy('createdAt', 'desc'), limit(most));
/**
 * Staff may set read and isRead to true on it, but setting read back to false is refused, as is
 * changing the title along with read.
 */
const notification = 'users/company/notifications/n1';

export const messages: Cases = {
  'staff may': {
    "read their company's notifications": newest('users/company/notifications', 50),
    'mark them as read': update(notification, { read: true, isRead: true }),
  },
  'staff may not': { 'mark them as unread': update(notification, { read: false }) },
  'company may not': { 'rewrite them': update(notification, { read: true, title: 'x' }) },
  'rival may not': { 'read them': newest('users/company/notifications', 5) },
  'seafarer may': {
    'read the own favorites': list('users/seafarer/favorites'),
    'read the newest broadcast': newest('broadcasts', 1),
    'read the own support chat': read('support_chats/seafarer'),
  },
  'seafarer may not': {
    'publish a broadcast': add('broadcasts', { title: 'x' }),
    'read the outbox': list('outbox'),
    'reset a rate limit': remove('rateLimits/r1'),
  },
  'colleague may not': { "read another's support chat": read('support_chats/seafarer') },
  'guest may not': { 'read broadcasts': newest('broadcasts', 1) },
  'banned may not': { 'read broadcasts': newest('broadcasts', 1) },
};

const notes = 'feedback/company/notes';
/**
 * A new note has to start as beklemede and carry the server's time; another status or a fixed date
 * is refused.
 */
const note = {
  text: 'Harita',
  page: 'fleet',
  authorName: 'Ada',
  status: 'beklemede',
  createdAt: serverTimestamp(),
};

/**
 * The flag hasPendingFeedback goes one way for staff: they may raise it but not lower it.
 */
export const feedback: Cases = {
  'staff may': {
    'leave a note for their company': add(notes, note),
    'raise its flag': update('users/company', { hasPendingFeedback: true }),
    'read the notes': newest(notes, 20),
  },
  'staff may not': { 'lower the flag': update('users/company', { hasPendingFeedback: false }) },
  'company may not': {
    'answer itself': add(notes, { ...note, status: 'cozuldu' }),
    'fill the page with one': add(notes, { ...note, text: 'x'.repeat(20_000) }),
    'date a note': add(notes, { ...note, createdAt: new Date(0) }),
    'rewrite a note': update(`${notes}/f1`, { text: 'x' }),
  },
  'rival may not': { 'leave a note for others': add(notes, note) },
};

const a = { id: 'a', text: 'A', votes: 2 };
/**
 * Has no votes field, so its first vote must be accepted as a step from nothing to 1.
 */
const b = { id: 'b', text: 'B' };
/**
 * Sends both arrays whole, since a Firestore update replaces an array rather than merging it. The
 * default voters are the colleague, who has voted already, followed by the seafarer as the new
 * voter.
 */
const vote = (options: Fields[], voters = ['colleague', 'seafarer']) =>
  update('surveys/open', { options, voters });

/**
 * A valid vote raises one option by one and appends the voter's own uid. Moving a vote gives a 1
 * and b 2, a total of 3 just like a valid vote, so checking the sum would not be enough; each
 * option has to be compared with its stored count.
 */
export const surveys: Cases = {
  'seafarer may': {
    'find the active one': list('surveys', where('isActive', '==', true), limit(1)),
    vote: vote([{ ...a, votes: 3 }, b]),
    'give an option its first vote': vote([a, { ...b, votes: 1 }]),
  },
  'seafarer may not': {
    'vote for two options': vote([
      { ...a, votes: 3 },
      { ...b, votes: 1 },
    ]),
    'vote twice at once': vote([{ ...a, votes: 4 }, b]),
    "move another's vote": vote([
      { ...a, votes: 1 },
      { ...b, votes: 2 },
    ]),
    'reword an option': vote([{ ...a, text: 'Z', votes: 3 }, b]),
    'vote in silence': vote([{ ...a, votes: 3 }, b], ['colleague']),
    "vote in another's name": vote([{ ...a, votes: 3 }, b], ['colleague', 'company']),
    'vote after the end': update('surveys/closed', { options: [{ ...b, votes: 1 }], voters: ['seafarer'] }),
  },
  'colleague may not': { 'vote again': vote([{ ...a, votes: 3 }, b], ['colleague', 'colleague']) },
};
