/*
 * Checks who may write to contact_messages and in what shape. One valid message serves as the
 * base, and nearly all refused variants differ from it in a single field, so a refusal points to
 * that field. Reading, changing and deleting are expected to fail for the guest, and listing fails
 * even for a company.
 */
import { doc, serverTimestamp, setDoc } from 'firebase/firestore';
import { add, type Cases, type Deed, type Fields, list, read, remove, update } from '../deeds';

const FILES = 'http://127.0.0.1:9199/v0/b/demo-keldo.appspot.com/o';
/**
 * Must stay valid as a whole, or the refused variants would fail for the wrong reason. It sits at
 * the edges on purpose: a name of one space and an empty subject pass, while an empty name is
 * refused.
 */
const message = {
  name: ' ',
  email: 'biri@keldo.example',
  phone: '0500 000 00 00',
  subject: '',
  message: 'Merhaba, ilanım görünmüyor.',
  imageUrl: '',
  status: 'new',
  createdAt: serverTimestamp(),
  deleteAt: new Date(0),
};
export const leaveMessage = (more: Fields = {}) => add('contact_messages', { ...message, ...more });
/**
 * Spreading changes over the message can replace a value but not drop a key, so the variant
 * without subject is made by destructuring.
 */
const { subject, ...withoutSubject } = message;

/**
 * The fixed path makes the second setDoc hit the document that the first one created, which
 * Firestore rules judge as an update. The catch lets the second attempt run even if the first is
 * rejected, and only the second one's outcome is returned.
 */
const twice: Deed = async (db) => {
  const target = doc(db, 'contact_messages/twice');
  await setDoc(target, message).catch(() => {});
  return setDoc(target, message);
};

/**
 * In these links %2F separates folder and file name, and %C3%BC and %20 are an encoded letter and
 * a space. The name 1_% ends in a broken escape, on which decodeURIComponent throws.
 */
export const contact: Cases = {
  'guest may': {
    'leave a message': leaveMessage(),
    'add a photo': leaveMessage({
      imageUrl: `${FILES}/contact_images%2F1767225600000_g%C3%BCverte%201.jpg?alt=media&token=a-1`,
    }),
  },
  'banned may': { 'leave a message': leaveMessage() },
  'guest may not': {
    'leave out a field': add('contact_messages', withoutSubject),
    'add one': leaveMessage({ uid: 'seafarer' }),
    'stay unnamed': leaveMessage({ name: '' }),
    'write nine characters': leaveMessage({ message: '123456789' }),
    'write without end': leaveMessage({ message: 'x'.repeat(100_001) }),
    'be called without end': leaveMessage({ name: 'x'.repeat(5000) }),
    'show a file from elsewhere': leaveMessage({
      imageUrl: 'https://keldo.example/contact_images%2F1_a.jpg',
    }),
    // With the message everything would go that begins so.
    'name many photos at once': leaveMessage({ imageUrl: `${FILES}/contact_images%2F1?alt=media` }),
    'name one that no deletion can read': leaveMessage({
      imageUrl: `${FILES}/contact_images%2F1_%?alt=media`,
    }),
    'show a file of another folder': leaveMessage({
      imageUrl: `${FILES}/companies%2Fcompany%2Fa.jpg?alt=media`,
    }),
    'mark it as answered': leaveMessage({ status: 'done' }),
    'date it': leaveMessage({ createdAt: new Date(0) }),
    'keep it for ever': leaveMessage({ deleteAt: null }),
    'write one message twice': twice,
    'read one': read('contact_messages/m1'),
    'change one': update('contact_messages/m1', { message: 'Başka bir metin' }),
    'delete one': remove('contact_messages/m1'),
  },
  'company may not': { 'read the messages': list('contact_messages') },
};
