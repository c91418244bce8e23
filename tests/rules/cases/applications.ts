import { deleteField, doc, serverTimestamp, setDoc, Timestamp, updateDoc, where } from 'firebase/firestore';
import { add, type Cases, count, type Deed, type Fields, list, read, remove, update, write } from '../deeds';

const application = {
  jobId: 'j1',
  jobTitle: 'Kaptan',
  companyUid: 'company',
  companyName: 'Mavi Ufuk',
  candidateUid: 'seafarer',
  candidateName: 'Deniz Akıntı',
  appliedAt: serverTimestamp(),
  status: 'pending',
  matchScore: 85,
};
const apply = (more: Fields = {}, id?: string) => {
  const sent = { ...application, ...more };
  return write(`applications/${id ?? `${sent.jobId}-${sent.candidateUid}`}`, sent);
};
const applyTwice: Deed = async (db) => {
  await apply()(db);
  return apply()(db);
};

export const applying: Cases = {
  'seafarer may': {
    apply: apply(),
    'apply from a short view of the post': apply({
      candidatePhone: '',
      candidatePhoto: null,
      jobStatus: 'active',
    }),
    'apply for a post that the assistant made up': apply({
      jobId: 'ai-generated-1',
      companyUid: 'unknown-company',
    }),
    'apply again after withdrawing': apply({ jobId: 'j3' }),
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
    'apply twice under another id': apply({}, 'another'),
    'start as hired': apply({ status: 'joined' }),
    'send it to another company': apply({ companyUid: 'rival' }),
    'date it': apply({ appliedAt: Timestamp.fromMillis(0) }),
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
const joined = { status: 'joined', candidateJoined: true, joinedAt: now };
const answers = { status: 'interview_submitted', interviewAnswers: { q_0: 'Evet' }, answeredAt: now };

const crewRecord = {
  name: 'Deniz Akıntı',
  rank: 'Kaptan (Master)',
  companyUid: 'company',
  userUid: 'seafarer',
  source: 'keldo',
  createdAt: now,
};
const notice = {
  userId: 'company',
  type: 'candidate_accepted',
  title: 'Aday Görüşmeyi Kabul Etti',
  body: 'Deniz',
  applicationId: 'requested',
  createdAt: now,
  read: false,
};
const tellCompany = (more: Fields = {}) => add('users/company/notifications', { ...notice, ...more });

/** Accepts, and only then binds the own account. */
const commit: Deed = async (db) => {
  await updateDoc(doc(db, 'applications/requested'), accepted);
  return updateDoc(doc(db, 'users/seafarer'), {
    activeApplicationLock: {
      applicationId: 'requested',
      lockedUntil: accepted.lockUntil,
      companyName: 'Mavi Ufuk',
    },
  });
};
const joinTwice: Deed = async (db) => {
  await updateDoc(doc(db, 'applications/called'), joined);
  await setDoc(doc(db, 'crew/called'), crewRecord);
  return setDoc(doc(db, 'crew/called'), crewRecord);
};
const join: Deed = async (db) => {
  await updateDoc(doc(db, 'applications/called'), joined);
  await updateDoc(doc(db, 'users/seafarer'), {
    ...{ activeStatus: 'sea', activeVessel: 'Mavi Yıldız', activeJobId: 'j1', activeCompanyUid: 'company' },
    activeFrom: now,
  });
  return setDoc(doc(db, 'crew/called'), crewRecord);
};

export const answering: Cases = {
  'seafarer may': {
    'accept a request and be bound by it': commit,
    'refuse a request': move('requested', refused),
    'propose another time': move('requested', {
      ...{ status: 'reschedule_requested', suggestedDate: 'Yarın', suggestedAt: now },
    }),
    'answer the questions': move('questions', answers),
    'accept an offer': move('offered', { status: 'IN_PROCESS', offerAcceptedAt: now }),
    'refuse an offer': move('offered', { status: 'rejected_by_candidate', offerRejectedAt: now }),
    'join the ship': join,
    'stay ashore': move('called', {
      status: 'rejected_by_candidate',
      candidateJoined: false,
      rejectedAt: now,
    }),
    'tell the company': tellCompany(),
    'read a message': move('requested', { unreadCandidate: false }),
  },
  'seafarer may not': {
    'accept what nobody asked': move('a1', accepted),
    'answer the questions when the offer is there': move('offered', answers),
    'join without being called': move('offered', joined),
    'confirm for the company': move('requested', { status: 'interview_confirmed' }),
    'open the contacts': move('requested', { ...accepted, contactUnlocked: true }),
    'raise the offer': move('offered', { status: 'IN_PROCESS', offerSalary: '99999' }),
    'enter the crew without joining': write('crew/called', crewRecord),
    'enter it twice': joinTwice,
    'tell another company': add('users/rival/notifications', { ...notice, userId: 'rival' }),
    'speak as Keldo': tellCompany({ type: 'system' }),
    'bind the account without accepting': update('users/seafarer', {
      activeApplicationLock: { applicationId: 'requested', lockedUntil: accepted.lockUntil, companyName: '' },
    }),
  },
  'colleague may not': {
    'answer for another': move('requested', refused),
    "tell about another's application": tellCompany(),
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
