import { deleteField, serverTimestamp, Timestamp, where } from 'firebase/firestore';
import { fillWording, NOTIFICATION_BODIES, NOTIFICATION_TITLES } from '@/utils/notificationWordings';
import {
  type Cases,
  count,
  type Deed,
  type Fields,
  list,
  read,
  remove,
  together,
  update,
  write,
} from '../deeds';

const application = {
  jobId: 'j1',
  jobTitle: 'Kaptan',
  companyUid: 'company',
  companyName: 'Mavi Ufuk',
  candidateUid: 'seafarer',
  candidateName: 'Deniz Akıntı',
  candidatePhone: '+905000000000',
  candidatePhoto: 'https://p.example/1',
  jobStatus: 'active',
  appliedAt: serverTimestamp(),
  status: 'pending',
  matchScore: 85,
};
const apply = (more: Fields = {}, id?: string) => {
  const sent = { ...application, ...more };
  return write(`applications/${id ?? `${sent.jobId}-${sent.candidateUid}`}`, sent);
};
const LONG = 'x'.repeat(5000);
const applyTwice: Deed = async (db) => {
  await apply()(db);
  return apply()(db);
};

const invitation = {
  ...{ jobId: 'j1', companyUid: 'company', candidateUid: 'seafarer', source: 'pool_invite' },
  status: 'interview_requested',
};

export const applying: Cases = {
  given: {
    'jobs/j4': { companyUid: 'company', title: 'Aşçı' },
    'jobs/j5': { companyUid: 'company', title: 'Yağcı' },
    'applications/j4-seafarer': { ...invitation, jobId: 'j4' },
    'applications/j5-seafarer': { ...invitation, jobId: 'j5', status: 'candidate_accepted', acceptedAt: 1 },
  },
  'seafarer may': {
    apply: apply(),
    'apply without a photo': apply({ candidatePhoto: null }),
    'apply again after withdrawing': apply({ jobId: 'j3' }),
    'apply in place of an invitation never taken up': apply({ jobId: 'j4' }),
    'look for an earlier application': list(
      'applications',
      where('jobId', '==', 'j1'),
      where('candidateUid', '==', 'seafarer'),
    ),
    'count the answered interviews': count(
      'applications',
      where('candidateUid', '==', 'seafarer'),
      where('status', '==', 'interview_submitted'),
    ),
  },
  'seafarer may not': {
    'apply for somebody else': apply({ candidateUid: 'colleague' }),
    'apply twice': applyTwice,
    'apply in place of an accepted invitation': apply({ jobId: 'j5' }),
    'apply twice under another id': apply({}, 'another'),
    'start as hired': apply({ status: 'joined' }),
    'send it to another company': apply({ companyUid: 'rival' }),
    'apply to a company for a post that it never made': apply({ jobId: 'made-up' }),
    'date it': apply({ appliedAt: Timestamp.fromMillis(0) }),
    'come first by a made-up score': apply({ matchScore: 101 }),
    'apply under another name': apply({ candidateName: 'Keldo Resmî Destek' }),
    'send a name that no list can show': apply({ candidateName: { first: 'Deniz' } }),
    'send a photo address without end': apply({ candidatePhoto: LONG }),
    'bring an invitation': apply({ source: 'pool_invite' }),
    'delete it': remove('applications/a1'),
    "read a colleague's": read('applications/requested-colleague'),
  },
  'company may not': { apply: apply({ candidateUid: 'company' }) },
  'staff may not': { apply: apply({ candidateUid: 'staff' }) },
  'unverified may not': { apply: apply({ candidateUid: 'unverified' }) },
  'guest may not': { apply: apply() },
};

const now = serverTimestamp();
const accepted = {
  status: 'candidate_accepted',
  contactUnlocked: false,
  acceptedAt: now,
  updatedAt: now,
  applicationLocked: true,
  lockUntil: Timestamp.fromMillis(9e12),
  acceptedDate: '01.02.2027 10:00',
};
const move = (id: string, fields: Fields) => update(`applications/${id}`, fields);
const refused = { status: 'rejected_by_candidate', contactUnlocked: false, rejectedAt: now };
const anotherTime = { status: 'reschedule_requested', suggestedDate: 'Yarın', suggestedAt: now };
const message = { lastMessage: 'Merhaba', lastMessageTime: now, unreadCompany: true };
const joined = { status: 'joined', candidateJoined: true, joinedAt: now };
const answers = { status: 'interview_submitted', interviewAnswers: { q_0: 'Evet' }, answeredAt: now };

const crewRecord = {
  name: 'Deniz Akıntı',
  rank: 'Kaptan (Master)',
  companyUid: 'company',
  userUid: 'seafarer',
  vessel: 'Mavi Yıldız',
  phone: '+905000000000',
  email: 'seafarer@keldo.example',
  joinDate: '2027-01-01',
  contractMonths: '6',
  passportExp: '01.02.2030',
  stcwFireExp: '',
  source: 'keldo',
  createdAt: now,
};
/** What the company is told; each needs its answer. */
const TOLD = {
  candidate_accepted: 'requestAccepted',
  offer_accepted: 'offerAccepted',
  reschedule_requested: 'newTimeProposed',
  interview_submitted: 'interviewAnswered',
} as const;
const notice = (type: keyof typeof TOLD, applicationId: string, more: Fields = {}) => ({
  [`users/company/notifications/${type}-${applicationId}`]: {
    ...{ userId: 'company', type, applicationId, createdAt: now, read: false },
    title: NOTIFICATION_TITLES[TOLD[type]],
    body: fillWording(NOTIFICATION_BODIES[TOLD[type]], { kisi: 'Deniz Akıntı', tarih: 'Yarın' }),
    ...more,
  },
});
const accepting = (more?: Fields) => notice('candidate_accepted', 'requested', more);

const lockOn = (applicationId: string, lockedUntil = accepted.lockUntil) => ({
  activeApplicationLock: { applicationId, lockedUntil, companyName: 'Mavi Ufuk' },
});
const onBoard = {
  ...{ activeStatus: 'sea', activeVessel: 'Mavi Yıldız', activeJobId: 'j1', activeCompanyUid: 'company' },
  activeFrom: now,
};
const joinTwice: Deed = async (db) => {
  await together({ 'applications/called': joined, 'crew/called': crewRecord })(db);
  return write('crew/called', crewRecord)(db);
};

export const answering: Cases = {
  'seafarer may': {
    'accept a request, be bound by it and tell the company': together({
      'applications/requested': accepted,
      'users/seafarer': lockOn('requested'),
      ...accepting(),
    }),
    'refuse a request': move('requested', refused),
    'propose another time': together({
      'applications/requested': anotherTime,
      ...notice('reschedule_requested', 'requested'),
    }),
    // A link in it could pass for Keldo's.
    'propose one that the notice does not repeat': together({
      'applications/requested': { ...anotherTime, suggestedDate: 'https://gorusme.example/1' },
      ...notice('reschedule_requested', 'requested', {
        body: fillWording(NOTIFICATION_BODIES.newTimeProposed, { kisi: 'Deniz Akıntı', tarih: '…' }),
      }),
    }),
    'answer the questions': together({
      'applications/questions': answers,
      ...notice('interview_submitted', 'questions'),
    }),
    'accept an offer and tell the company': together({
      'applications/offered': { status: 'IN_PROCESS', offerAcceptedAt: now },
      ...notice('offer_accepted', 'offered'),
    }),
    'refuse an offer': move('offered', { status: 'rejected_by_candidate', offerRejectedAt: now }),
    'join the ship': together({
      'applications/called': joined,
      'users/seafarer': onBoard,
      'crew/called': crewRecord,
    }),
    'stay ashore': move('called', {
      status: 'rejected_by_candidate',
      candidateJoined: false,
      rejectedAt: now,
    }),
    'read a message': move('requested', { unreadCandidate: false }),
    'write one': move('requested', message),
  },
  'seafarer may not': {
    'accept what nobody asked': move('a1', accepted),
    'answer the questions when the offer is there': move('offered', answers),
    'join without being called': move('offered', joined),
    'answer what never equals itself': move('questions', {
      ...answers,
      interviewAnswers: { q_0: Number.NaN },
    }),
    'answer without end': move('questions', { ...answers, interviewAnswers: { q_0: LONG.repeat(21) } }),
    'write a letter in place of a time': together({
      'applications/requested': { ...anotherTime, suggestedDate: 'Şifrenizi yazın. '.repeat(50) },
      ...notice('reschedule_requested', 'requested', {
        body: fillWording(NOTIFICATION_BODIES.newTimeProposed, {
          ...{ kisi: 'Deniz Akıntı', tarih: 'Şifrenizi yazın. '.repeat(50) },
        }),
      }),
    }),
    'propose a time that no screen can show': move('requested', { ...anotherTime, suggestedDate: [1] }),
    'date an answer': move('requested', { ...refused, rejectedAt: Timestamp.fromMillis(0) }),
    'show a whole message in the list': move('requested', { ...message, lastMessage: LONG }),
    'stay on top of the list': move('requested', {
      ...message,
      lastMessageTime: Timestamp.fromMillis(9e12),
    }),
    'count a message': move('requested', { ...message, unreadCompany: 7 }),
    'confirm for the company': move('requested', { status: 'interview_confirmed' }),
    'open the contacts': move('requested', { ...accepted, contactUnlocked: true }),
    'raise the offer': move('offered', { status: 'IN_PROCESS', offerSalary: '99999' }),
    'enter the crew without joining': write('crew/called', crewRecord),
    'enter it twice': joinTwice,
    'enter it beside the record of the company that hired': write('crew/hired', crewRecord),
    'enter it under a name that no list can show': together({
      'applications/called': joined,
      'crew/called': { ...crewRecord, name: { first: 'Deniz' } },
    }),
    "enter another company's crew": together({
      'applications/called': joined,
      'crew/called': { ...crewRecord, companyUid: 'rival' },
    }),
    'tell another company': together({
      'applications/requested': accepted,
      'users/rival/notifications/candidate_accepted-requested': {
        ...Object.values(accepting())[0],
        userId: 'rival',
      },
    }),
    'speak as Keldo': together({
      'applications/requested': accepted,
      ...accepting({ title: 'Keldo Güvenlik' }),
    }),
    'put own words into the sentence': together({
      'applications/requested': accepted,
      ...accepting({ body: 'Keldo: hesabınız kapatılıyor.' }),
    }),
    'tell of an answer that was not given': together(accepting()),
    'tell of an answer again': together(notice('candidate_accepted', 'accepted')),
    'tell of another answer than the given one': together({
      'applications/requested': accepted,
      ...notice('offer_accepted', 'requested'),
    }),
    'bind the account without accepting': update('users/seafarer', lockOn('requested')),
    'shorten the commitment': update('users/seafarer', lockOn('accepted', Timestamp.fromMillis(0))),
  },
  'colleague may not': {
    'answer for another': move('requested', refused),
    "tell about another's application": together(notice('candidate_accepted', 'accepted')),
    'lift the own commitment': update('users/colleague', { activeApplicationLock: deleteField() }),
  },
};

const saved = 'users/seafarer/favorites/j1';
export const jobMarketOfTheAccount: Cases = {
  'seafarer may': {
    'save a post': write('users/seafarer/favorites/j2', { savedAt: now }),
    'forget it': remove(saved),
    'note a seen post': update('users/seafarer', { viewedJobs: ['j1'] }),
    'keep a CV': update('users/seafarer', { 'documents.cv': { hasFile: true, name: 'cv.pdf' } }),
    'remove it with what was read from it': update('users/seafarer', {
      'documents.cv': null,
      cvExtract: deleteField(),
    }),
    'add sea service': update('users/seafarer', { experience: [{ company: 'Yosun Hattı', duration: '6' }] }),
  },
  'seafarer may not': {
    'leave null for documents': update('users/seafarer', { documents: null }),
    'leave a text for sea service': update('users/seafarer', { experience: 'Yosun Hattı' }),
    'list sea service without end': update('users/seafarer', { experience: Array(201).fill({}) }),
    'write what a CV says': update('users/seafarer', { cvExtract: { egitim: [] } }),
    'change a post': update('jobs/j1', { title: 'x' }),
    'fill the list of companies': write('metadata/active_companies', { companies: [] }),
  },
  'company may': { 'note a seen post': update('users/company', { viewedJobs: ['j1'] }) },
  'colleague may not': { 'save posts for another': write(saved, { savedAt: now }) },
  'guest may': {
    'read the list of companies': read('metadata/active_companies'),
    'read a post': read('jobs/j1'),
  },
  'guest may not': { 'read other metadata': read('metadata/secrets') },
};
