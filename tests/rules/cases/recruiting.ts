import { arrayUnion, increment, serverTimestamp, Timestamp, where } from 'firebase/firestore';
import { add, type Cases, type Fields, list, read, remove, together, update, write } from '../deeds';

const now = serverTimestamp();
const inDays = (days: number) => Timestamp.fromMillis(Date.now() + days * 86_400_000);
const LONG = 'x'.repeat(60_000);

const post = {
  ...{ title: 'Kaptan aranıyor', position: 'Kaptan', positionNormalized: 'kaptan', voyageRegion: 'uzakyol' },
  ...{ vesselType: 'Bulk Carrier', vesselTypeCategory: 'bulk', vesselName: 'Mavi Yıldız', vesselId: 's1' },
  ...{ vesselPhotoUrl: '', mainEngine: '', vesselAge: '12', vesselDwt: 5000, vesselFlag: 'TR', location: '' },
  ...{ salary: '5000', salaryNum: 5000, currency: 'USD', duration: '6', durationMonths: 6, description: '' },
  ...{ requirements: '', status: 'active', isEmergency: false, emergencyDeparture: '', listingDays: 30 },
  ...{ companyName: 'Mavi Ufuk', companyLogo: '', expiresAt: inDays(30) },
};
const publish = (more: Fields = {}) =>
  add('jobs', { ...post, companyUid: 'company', createdAt: now, applicants: [], ...more });

export const posts: Cases = {
  'company may': {
    'publish a post': publish(),
    'edit it': update('jobs/j1', { ...post, updatedAt: now }),
    'close it': update('jobs/j1', { status: 'closed', updatedAt: now }),
    'delete it': remove('jobs/j1'),
  },
  'company may not': {
    'publish for another company': publish({ companyUid: 'rival' }),
    'come first for ever': publish({ createdAt: inDays(900) }),
    'stand there for ever': publish({ expiresAt: inDays(900) }),
    'arrive with applications': publish({ applicationCount: 50 }),
    'fill the list that everybody loads': publish({ description: LONG }),
    'publish a title that no list can show': publish({ title: ['Kaptan'] }),
    'count applications': update('jobs/j1', { applicationCount: 50 }),
  },
  // They have the crew's permission only.
  'staff may not': { 'publish without the permission': publish(), 'delete a post': remove('jobs/j1') },
  'rival may not': { "delete another company's post": remove('jobs/j1') },
  'seafarer may not': { 'publish anything': publish({ companyUid: 'seafarer' }) },
};

const details = {
  ...{ type: 'online', location: 'https://gorusme.example/1', dates: ['01.02.2027 10:00'], reviewer: 'Ada' },
  requirements: { seamanBook: true, passport: false, healthReport: false, stcw: true },
};
const request = {
  ...{ status: 'interview_requested', initiatedBy: 'company', contactUnlocked: false, requestedAt: now },
  ...{ updatedAt: now, ttlExpiry: inDays(3), reminderSent: false, lockUntil: inDays(30) },
  ...{ applicationLocked: false, handshakeDetails: details },
};
const written = {
  ...{ status: 'async_interview', interviewTemplate: 'Kaptan (Master)', customQuestions: [] },
  culturalMatrix: {
    dryShip: true,
    mixedCrew: false,
    longContract: false,
    nightShift: false,
    remoteRoutes: false,
  },
  interviewLaunchedAt: now,
};
const confirmed = { status: 'interview_confirmed', companyConfirmedAt: now };
const confirmedPlan = { ...confirmed, agreedDate: details.dates[0], acceptedDate: details.dates[0] };
const cancelled = { status: 'company_cancelled', updatedAt: now };
const move = (id: string, fields: Fields) => update(`applications/${id}`, fields);

const notice = (type: string, more: Fields = {}) => ({
  ...{ userId: 'seafarer', type, title: 'Görüşme', body: 'Mavi Ufuk', applicationId: 'new' },
  ...{ createdAt: now, read: false, ...more },
});
const tell = (type: string, more?: Fields) => add('users/seafarer/notifications', notice(type, more));
const joint = { companyUid: 'company', candidateUid: 'seafarer' };

export const companyMoves: Cases = {
  given: {
    'applications/new': { ...joint, jobId: 'j1' },
    'applications/proposed': { ...joint, status: 'reschedule_requested', suggestedDate: 'Salı' },
    'applications/invited': { ...joint, status: 'candidate_accepted' },
    'applications/met': { ...joint, status: 'interview_confirmed' },
    'applications/refused': { ...joint, status: 'rejected_by_candidate' },
  },
  'company may': {
    'ask for an interview and tell of it': together({
      'applications/new': request,
      'users/seafarer/notifications/request': notice('interview_requested'),
    }),
    'change the request': move('requested', { handshakeDetails: details, updatedAt: now }),
    'confirm the interview': move('accepted', confirmed),
    'confirm the proposed time': move('proposed', { ...confirmed, agreedDate: 'Salı', acceptedDate: 'Salı' }),
    'fix the details at once': move('invited', { ...request, ...confirmedPlan }),
    'refuse the proposed time': move('proposed', { status: 'rejected', rejectedAt: now }),
    'cancel the interview': move('accepted', cancelled),
    'ask in writing': move('met', written),
    hire: move('met', { status: 'joined' }),
    'move it along the board': move('new', { pipelineStage: 'incelendi', updatedAt: now }),
    'pin a stamp on it': move('new', {
      ...{ candidateVisibleStamp: 'vessel_review', candidateVisibleStampAt: now, updatedAt: now },
    }),
    'tell that the profile was seen': tell('document_view'),
  },
  'company may not': {
    'accept for the seafarer': move('requested', { status: 'candidate_accepted' }),
    'open the contacts without an answer': move('requested', confirmed),
    'write the answers': move('questions', {
      status: 'interview_submitted',
      interviewAnswers: { q_0: 'Evet' },
    }),
    'hire who only applied': move('new', { status: 'joined' }),
    'hire who has refused': move('refused', { status: 'joined' }),
    'send a request that no screen can show': move('new', {
      ...request,
      handshakeDetails: { ...details, dates: '01.02.2027' },
    }),
    'hand the application on': move('new', { companyUid: 'rival' }),
    'tell of what did not happen': tell('interview_confirmed'),
    'tell who never applied': add(
      'users/colleague/notifications',
      notice('document_view', { userId: 'colleague' }),
    ),
    'speak as Keldo': tell('system'),
  },
  'staff may': {
    'confirm with the permission for the crew': move('invited', {
      ...confirmedPlan,
      handshakeDetails: details,
      updatedAt: now,
    }),
    'take somebody off the crew': move('hired', {
      ...{ status: 'approved', candidateJoined: false, opShip: '', opPort: '' },
    }),
  },
  'staff may not': { 'cancel without the permission for posts': move('accepted', cancelled) },
  'rival may not': {
    "touch another's application": move('accepted', cancelled),
    'tell its seafarer anything': tell('document_view'),
  },
};

const note = {
  ...{ seafarerUid: 'seafarer', companyUid: 'company', companyName: 'Mavi Ufuk', note: 'Çalışkan' },
  ...{ createdAt: now, updatedAt: now },
};
const notesOn = list('seafarerNotes', where('seafarerUid', '==', 'seafarer'));
const templates = 'companies/company/interviewTemplates';
const seen = update('users/seafarer', { profileViews: increment(1) });

export const applicants: Cases = {
  given: {
    'companyAccess/company_seafarer': { open: true, known: true },
    'companyAccess/company_colleague': { known: true },
    'seafarerNotes/seafarer_company': null,
    'users/company': { uid: 'company', role: 'company', status: 'Chosen', favoriteCandidates: ['colleague'] },
  },
  'company may': {
    "read an applicant's account": read('users/seafarer'),
    'count a look at it': seen,
    'keep a backup': update('users/company', { favoriteCandidates: arrayUnion('seafarer') }),
    'keep questions': add(templates, {
      position: 'Kaptan',
      questions: ['Neden?'],
      createdAt: now,
      updatedAt: now,
    }),
  },
  'company may not': {
    'read whom it only knows': read('users/colleague'),
    'open more accounts to itself': write('companyAccess/company_colleague', { open: true }),
    'count a hundred looks': update('users/seafarer', { profileViews: increment(100) }),
    'change more of the account': update('users/seafarer', { profileViews: increment(1), name: 'x' }),
    "write under another's name": write('seafarerNotes/seafarer_rival', { ...note, companyUid: 'rival' }),
  },
  'staff may': {
    'read the account too': read('users/seafarer'),
    'note something on a seafarer': write('seafarerNotes/seafarer_company', note),
    'read the questions': list(templates),
  },
  'staff may not': { 'change the backups': update('users/company', { favoriteCandidates: [] }) },
  'rival may': { 'read what others have noted': notesOn },
  'rival may not': { 'read an account that is closed to it': read('users/seafarer'), 'count a look': seen },
  'seafarer may not': { 'read the notes': notesOn },
};

const warning = {
  ...{
    type: 'document_expiry',
    title: 'Belge Süresi Yaklaştı',
    message: 'Pasaport',
    createdAt: now,
    read: false,
  },
  data: { docName: 'Pasaport', days: 12 },
};
export const home: Cases = {
  given: { 'users/seafarer/notifications/exp_warn_wallet': null },
  'seafarer may': {
    'be warned of an old paper': write('users/seafarer/notifications/exp_warn_wallet', warning),
    'have seen who looked': update('users/seafarer/notifications/n1', { read: true, readAt: now }),
    'clear the notices': remove('users/seafarer/notifications/n1'),
    'be available': update('users/seafarer', { availableForWork: true, availableFrom: now }),
    'change the profile': update('users/seafarer', {
      ...{ bio: 'Merhaba', location: 'İzmir', updatedAt: new Date().toISOString(), position: '' },
    }),
  },
  'seafarer may not': {
    'take another rank': update('users/seafarer', { position: 'Kaptan' }),
    'tell more than can be shown': update('users/seafarer', { bio: LONG }),
  },
  'company may': {
    'change its name': update('users/company', {
      companyName: 'Mavi Ufuk Denizcilik',
      bio: '',
      updatedAt: now,
    }),
  },
  'colleague may not': { "clear another's notices": remove('users/seafarer/notifications/n1') },
  'guest may': { 'see the banners': list('cms_banners') },
};
