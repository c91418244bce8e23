import { limit, orderBy, serverTimestamp, Timestamp, where } from 'firebase/firestore';
import { COMPANY_MODULES } from '@/services/company/companyAccess';
import { add, type Cases, eachOf, type Fields, list, read, remove, together, update, write } from '../deeds';

const now = serverTimestamp();
const ahead = Timestamp.fromMillis(9e12);

const member = (uid: string) => ({
  ...{
    uid,
    name: 'Ada',
    email: `${uid}@keldo.example`,
    role: 'sub-user',
    companyUid: 'company',
    createdAt: now,
  },
  permissions: { fleet: true, crew: true, jobs: true, ai: false, profile: false },
});
const account = (more: Fields = {}) => ({
  ...{ ...member('hired'), status: 'Chosen', providers: ['password'], ...more },
});
const enter = (more?: Fields) =>
  together({ 'users/company/subUsers/hired': member('hired'), 'users/hired': account(more) });
const permit = (uid: string) => update(`users/${uid}`, { 'permissions.profile': true });
const card = { companyName: 'Mavi Ufuk', email: 'bilgi@mavi.example', foundedYear: '1990', updatedAt: now };

export const staff: Cases = {
  given: {
    'users/hired': null,
    'users/company/subUsers/hired': null,
    'users/other': { role: 'sub-user', companyUid: 'company', permissions: { profile: false } },
    'users/manager': { role: 'sub-user', companyUid: 'company', permissions: { profile: true } },
    'users/foreign': { role: 'sub-user', companyUid: 'rival', permissions: {} },
  },
  'company may': {
    'enter somebody': enter(),
    'list them': list('users', where('companyUid', '==', 'company'), where('role', '==', 'sub-user')),
    'permit more': permit('other'),
    ...eachOf(Object.keys(COMPANY_MODULES), 'permit', (module) =>
      update('users/other', { [`permissions.${module}`]: true }),
    ),
    'let somebody go': remove('users/other'),
    'let somebody go whose account is gone': together({
      'users/company/subUsers/gone': null,
      'users/gone': null,
    }),
    'change what everybody sees of it': update('users/company', card),
    'go itself': remove('users/company'),
  },
  'company may not': {
    'enter a second owner': enter({ role: 'company' }),
    "enter somebody under Keldo's name": enter({ name: 'Keldo Destek' }),
    "take Keldo's name": update('users/company', { ...card, companyName: 'KELDO Resmî Destek' }),
    'enter somebody for another company': enter({ companyUid: 'rival' }),
    'make staff of a registered seafarer': write('users/seafarer', { ...account(), uid: 'seafarer' }),
    'let the staff of another company go': remove('users/foreign'),
    'approve itself by this road': update('users/company', { ...card, status: 'Chosen', isVerified: true }),
  },
  'staff may not': {
    'permit themselves more': permit('staff'),
    'permit others more': permit('other'),
    "change the company's card": update('users/company', card),
  },
  'seafarer may not': { 'go without the backend': remove('users/seafarer') },
};

export const staffInCharge: Cases = {
  given: {
    'users/staff': { role: 'sub-user', companyUid: 'company', permissions: { profile: true } },
    'users/company/subUsers/staff': { uid: 'staff' },
    'users/company/subUsers/other': { uid: 'other' },
  },
  'staff may': { 'take a colleague off the list': remove('users/company/subUsers/other') },
  'staff may not': {
    'leave the list and stay': remove('users/company/subUsers/staff'),
    'permit themselves more': update('users/staff', { 'permissions.jobs': true }),
  },
};

const person = (uid: string, name = 'Ada') => ({ uid, name, photoURL: null });
const thread = {
  ...{ participants: ['colleague', 'seafarer'], lastMessage: '', lastMessageTime: null, lastSenderId: null },
  participantInfo: { colleague: person('colleague'), seafarer: person('seafarer', 'Deniz Akıntı') },
  ...{ unread: { colleague: false, seafarer: false }, createdAt: now, updatedAt: now },
};
const open = (more: Fields = {}, id = 'colleague_seafarer') =>
  write(`directChats/${id}`, { ...thread, ...more });
const sent = (me: string, other: string, name?: string) => ({
  ...{ lastMessage: 'Merhaba', lastMessageTime: now, updatedAt: now, lastSenderId: me },
  ...{ [`unread.${me}`]: false, [`unread.${other}`]: true },
  ...(name && { [`participantInfo.${me}`]: person(me, name), [`participantInfo.${other}`]: person(other) }),
});
const SUPPORT = 'Keldo Resmî Destek';

export const chats: Cases = {
  given: {
    'directChats/colleague_seafarer': null,
    'directChats/company_seafarer': { participants: ['company', 'seafarer'], blockedBy: { company: false } },
    'directChats/seafarer_veteran': { participants: ['seafarer', 'veteran'], blockedBy: { veteran: true } },
    'applications/blocked': {
      companyUid: 'company',
      candidateUid: 'seafarer',
      blockedBy: { seafarer: true },
    },
    'users/rival': { role: 'company', status: 'Pending', companyName: 'Yosun Hattı' },
    'users/company/notifications/message-m1': { type: 'chat_message', senderUid: 'seafarer', body: 'x' },
    'friendRequests/r1': { from: 'colleague', to: 'seafarer', seenByTo: false },
  },
  'seafarer may': {
    'look whether there is a chat': read('directChats/colleague_seafarer'),
    'open one': open(),
    'open one without saying a name': open({ participantInfo: {} }),
    'write in it': update('directChats/company_seafarer', sent('seafarer', 'company', 'Deniz Akıntı')),
    'list the own': list(
      'directChats',
      where('participants', 'array-contains', 'seafarer'),
      orderBy('updatedAt', 'desc'),
      limit(200),
    ),
    'take a message back with its notice': remove('users/company/notifications/message-m1'),
    'take one back whose notice is gone': remove('users/company/notifications/message-m2'),
    'take back what the other side no longer wants to read': update('directChats/seafarer_veteran', {
      lastMessage: 'Bu mesaj silindi',
    }),
    'have read what somebody wrote who has blocked them since': update('directChats/seafarer_veteran', {
      'unread.seafarer': false,
    }),
    'mute a company': update('applications/a1', { 'mutedBy.seafarer': true }),
    'write to Keldo': update('support_chats/seafarer', {
      ...{ lastMessage: 'Merhaba', lastMessageTime: now, updatedAt: now, unreadAdmin: true },
    }),
    'see who wants to be a friend': list('friendRequests', where('to', '==', 'seafarer'), limit(100)),
    'have seen it': update('friendRequests/r1', { seenByTo: true }),
    'have a file deleted in time': add('storageCleanup', {
      ...{ storagePath: 'chat_uploads/a1/seafarer/1_a.jpg', roomId: 'a1', uploadedBy: 'seafarer' },
      ...{ expiresAt: ahead, createdAt: now },
    }),
  },
  'seafarer may not': {
    'bring two others together': open({ participants: ['colleague', 'company'] }, 'colleague_company'),
    'write under the name of the support': update(
      'directChats/company_seafarer',
      sent('seafarer', 'company', SUPPORT),
    ),
    'open one under this name': open({ participantInfo: { seafarer: person('seafarer', SUPPORT) } }),
    'add a third': open({ participants: ['colleague', 'rival', 'seafarer'] }),
    'speak for the other': update('directChats/company_seafarer', {
      ...{ ...sent('seafarer', 'company'), lastSenderId: 'company' },
    }),
    'write to who has blocked them': update('directChats/seafarer_veteran', sent('seafarer', 'veteran')),
    'call them into the chat': update('directChats/seafarer_veteran', { 'unread.veteran': true }),
    'lift the block of the other': update('directChats/seafarer_veteran', { 'blockedBy.veteran': false }),
    'stay on top of the list': update('directChats/company_seafarer', { updatedAt: ahead }),
    'make friends alone': write('users/seafarer/friends/company', { name: 'Mavi Ufuk' }),
    'end the clean-up by a name that no file can have': add('storageCleanup', {
      ...{
        storagePath: `chat_uploads/a1/seafarer/${'x'.repeat(1000)}`,
        roomId: 'a1',
        uploadedBy: 'seafarer',
      },
      ...{ expiresAt: now, createdAt: now },
    }),
    "have another's file deleted": add('storageCleanup', {
      ...{ storagePath: 'chat_uploads/a1/company/1_a.jpg', roomId: 'a1', uploadedBy: 'seafarer' },
      ...{ expiresAt: now, createdAt: now },
    }),
  },
  'staff may': {
    'write for their company': update(
      'directChats/company_seafarer',
      sent('company', 'seafarer', 'Mavi Ufuk'),
    ),
    'write to an applicant': update('applications/a1', {
      ...{ lastMessage: 'Merhaba', lastMessageTime: now, unreadCandidate: true, unreadCompany: false },
    }),
    'put a chat away': update('applications/a1', { archived: true }),
  },
  'staff may not': {
    'write to an applicant who has blocked them': update('applications/blocked', {
      ...{ lastMessage: 'Merhaba', lastMessageTime: now, unreadCandidate: true },
    }),
    'call one into the chat who has blocked them': update('applications/blocked', { unreadCandidate: true }),
    'write under another name': update(
      'directChats/company_seafarer',
      sent('company', 'seafarer', 'Turkuaz Pusula'),
    ),
    'answer by this road': update('applications/a1', { lastMessage: 'x', status: 'joined' }),
    'delete an application': remove('applications/a1'),
  },
  'company may': { 'delete an application': remove('applications/a1') },
  'rival may not': {
    'open one before it is approved': write('directChats/rival_seafarer', {
      ...{ ...thread, participants: ['rival', 'seafarer'], unread: { rival: false, seafarer: true } },
      participantInfo: { rival: person('rival', 'Yosun Hattı') },
    }),
  },
  'colleague may not': {
    "take another's notice away": remove('users/company/notifications/message-m1'),
    "read another's chat": read('directChats/company_seafarer'),
    'have seen the own request': update('friendRequests/r1', { seenByTo: true }),
    "read another's requests": list('friendRequests', where('to', '==', 'seafarer')),
    "list another's chats": list('directChats', where('participants', 'array-contains', 'seafarer')),
  },
};
