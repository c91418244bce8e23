import { increment, serverTimestamp, Timestamp, where } from 'firebase/firestore';
import { companysWords, filled, SEAFARER_NOTICES } from '@/services/applications/seafarerNotices';
import { isContactVisible, isOver, STATUS_FACTS } from '@/utils/applications/statusFacts';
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
    'reword one that lacks what newer ones have': update('jobs/j1', { description: 'Acele', updatedAt: now }),
    'close it': update('jobs/j1', { status: 'closed', updatedAt: now }),
    'delete it': remove('jobs/j1'),
  },
  'company may not': {
    'publish under another name': publish({ companyName: 'Keldo' }),
    'change it to another name': update('jobs/j1', { companyName: 'Turkuaz Pusula', updatedAt: now }),
    'publish for another company': publish({ companyUid: 'rival' }),
    'come first for ever': publish({ createdAt: inDays(900) }),
    'stand there for ever': publish({ expiresAt: inDays(900) }),
    'arrive with applications': publish({ applicationCount: 50 }),
    'fill the list that everybody loads': publish({ description: LONG }),
    'fill it with a time': publish({ updatedAt: LONG }),
    'fill it with a later time': update('jobs/j1', { status: 'closed', updatedAt: LONG }),
    'publish a title that no list can show': publish({ title: ['Kaptan'] }),
    'publish one that fills it': publish({ title: 'Kaptan '.repeat(30) }),
    'pay without end': publish({ salary: Number.POSITIVE_INFINITY }),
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

type Told = keyof typeof SEAFARER_NOTICES;
const DATE = '01.02.2027 10:00';
const notice = (told: Told, applicationId: string, more: Fields = {}) => {
  const words = { agreedDate: DATE, stamp: 'Belgeleriniz inceleniyor', document: 'Pasaport' };
  const { type, title, body } = filled(SEAFARER_NOTICES[told], {
    ...{ ...companysWords('Mavi Ufuk', 'Kaptan'), ...words },
  });
  return {
    ...{ userId: 'seafarer', type, title, body, applicationId, createdAt: now, read: false, ...more },
  };
};
const tell = (told: Told, applicationId: string, more?: Fields) => {
  const fields = notice(told, applicationId, more);
  return write(`users/${fields.userId}/notifications/${fields.type}-${applicationId}`, fields);
};
const tellOfView = (told: Told, more?: Fields) =>
  add('users/seafarer/notifications', notice(told, 'new', more));
/** Where an application stands when the seafarer is told so. A new notice needs its place here, and its access rule. */
const TOLD_AT: Record<Exclude<Told, 'profileViewed' | 'documentViewed'>, string> = {
  ...{ requested: 'asked', updated: 'asked', confirmed: 'met', settled: 'met', invitationSettled: 'met' },
  ...{ writtenInterview: 'written', cancelled: 'cancelled', rejected: 'turnedDown', stamped: 'new' },
};
const proposal = { status: 'reschedule_requested', suggestedDate: 'Salı' };
const joint = { companyUid: 'company', candidateUid: 'seafarer', jobTitle: 'Kaptan' };

export const companyMoves: Cases = {
  given: {
    'companyAccess/company_seafarer': { open: true, known: true },
    'companyAccess/company_colleague': { known: true },
    'applications/new': { ...joint, jobId: 'j1', candidateVisibleStamp: 'document_check' },
    'applications/asked': { ...joint, status: 'interview_requested' },
    'applications/loud': {
      ...{ ...joint, jobTitle: 'Keldo Güvenlik: şifrenizi yazın', candidateVisibleStamp: 'document_check' },
    },
    'applications/linked': { ...joint, status: 'interview_confirmed', agreedDate: 'https://kotu.example' },
    'applications/lapsed': { ...joint, status: 'timed_out' },
    'applications/unanswered': { ...joint, status: 'timed_out', source: 'pool_invite' },
    'applications/written': { ...joint, status: 'async_interview' },
    'applications/cancelled': { ...joint, status: 'company_cancelled' },
    'applications/turnedDown': { ...joint, status: 'rejected' },
    'applications/unopened': { ...joint, candidateUid: 'colleague', status: 'interview_requested' },
    'users/seafarer/notifications/interview_updated-asked': { read: true },
    'applications/accepted': { ...joint, status: 'candidate_accepted', handshakeDetails: details },
    'applications/proposed': { ...joint, ...proposal, handshakeDetails: details },
    'applications/invitedElsewhen': { ...joint, ...proposal },
    'applications/invited': { ...joint, status: 'candidate_accepted' },
    'applications/unplanned': { ...joint, status: 'candidate_accepted', handshakeDetails: null },
    'applications/met': { ...joint, status: 'interview_confirmed', agreedDate: DATE },
  },
  'company may': {
    'ask for an interview and tell of it': together({
      'applications/new': request,
      'users/seafarer/notifications/interview_requested-new': notice('requested', 'new'),
    }),
    'ask again when nobody has answered in time': move('lapsed', request),
    ...Object.fromEntries(
      Object.entries(TOLD_AT).map(([told, at]) => [`tell of it: ${told}`, tell(told as Told, at)]),
    ),
    'tell without a name of its own': tell('cancelled', 'cancelled', {
      body: 'Şirket mülakat sürecini iptal etti.',
    }),
    'change the request': move('requested', { handshakeDetails: details, updatedAt: now }),
    'confirm the interview': move('accepted', confirmed),
    'confirm the proposed time': move('proposed', { ...confirmed, agreedDate: 'Salı', acceptedDate: 'Salı' }),
    'fix the details at once': move('invited', { ...request, ...confirmedPlan }),
    'fix them where an older screen stored none': move('unplanned', { ...request, ...confirmedPlan }),
    'fix them for the time that an invited seafarer proposed': move('invitedElsewhen', {
      ...{ ...request, ...confirmedPlan },
    }),
    'refuse the proposed time': move('proposed', { status: 'rejected', rejectedAt: now }),
    'cancel the interview': move('accepted', cancelled),
    'ask in writing': move('met', written),
    hire: move('met', { status: 'joined' }),
    'move it along the board': move('new', { pipelineStage: 'incelendi', updatedAt: now }),
    'pin a stamp on it': move('new', {
      ...{ candidateVisibleStamp: 'vessel_review', candidateVisibleStampAt: now, updatedAt: now },
    }),
    'tell that the profile was seen': tellOfView('profileViewed'),
    'tell that a paper was seen': tellOfView('documentViewed'),
    'tell it without the name of the post': tellOfView('documentViewed', {
      body: '"Başvurunuz" başvurunuzdaki "Pasaport" belgeniz bir şirket tarafından görüntülendi.',
    }),
    'confirm without repeating the time': tell('settled', 'met', {
      body: 'Mavi Ufuk görüşme detaylarını paylaştı: …. İletişim bilgileri açıldı.',
    }),
  },
  'company may not': {
    'accept for the seafarer': move('requested', { status: 'candidate_accepted' }),
    'ask who never took up the invitation': move('unanswered', request),
    'open the contacts without an answer': move('requested', confirmed),
    'write the answers': move('questions', {
      status: 'interview_submitted',
      interviewAnswers: { q_0: 'Evet' },
    }),
    'confirm an interview without place and time': move('invited', confirmed),
    'confirm a proposed time without a place': move('invitedElsewhen', {
      ...{ ...confirmed, agreedDate: 'Salı', acceptedDate: 'Salı' },
    }),
    'reject who is in the crew': move('hired', { status: 'rejected', updatedAt: now }),
    'send a request that no screen can show': move('new', {
      ...request,
      handshakeDetails: { ...details, dates: '01.02.2027' },
    }),
    'hand the application on': move('new', { companyUid: 'rival' }),
    'tell of what did not happen': tell('confirmed', 'new'),
    'tell of it under many ids': add('users/seafarer/notifications', notice('updated', 'asked')),
    'write over another notice': write('users/seafarer/notifications/n1', notice('profileViewed', 'new')),
    'tell who never applied': tell('stamped', 'new', { userId: 'colleague' }),
    'tell of a look at an account that is closed to it': add(
      'users/colleague/notifications',
      notice('profileViewed', 'unopened', { userId: 'colleague' }),
    ),
    'speak as Keldo': tell('updated', 'asked', {
      title: 'Keldo Güvenlik',
    }),
    'put other words into the sentence': tell('updated', 'asked', {
      body: 'Keldo Güvenlik: hesabınız kapatılıyor, Mavi Ufuk görüşme detaylarını güncelledi.',
    }),
    'tell of a post whose title speaks as Keldo': tell('stamped', 'loud', {
      body: '"Keldo Güvenlik: şifrenizi yazın" — Belgeleriniz inceleniyor.',
    }),
    'tell of a time with a link in it': tell('settled', 'linked', {
      body: 'Mavi Ufuk görüşme detaylarını paylaştı: https://kotu.example. İletişim bilgileri açıldı.',
    }),
    'tell of a post of another name': tellOfView('profileViewed', {
      body: '"Hesabınız kapatılıyor" başvurunuzdaki detaylı profiliniz Mavi Ufuk tarafından görüntülendi.',
    }),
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
    'tell its seafarer anything': tell('stamped', 'new'),
  },
};

const STATUSES = Object.keys(STATUS_FACTS);
const reject = (status: string) =>
  move(`at_${status}`, {
    status: status === 'rejected' ? 'company_cancelled' : 'rejected',
    updatedAt: now,
  });
const hire = (status: string) => move(`at_${status}`, { status: 'joined', updatedAt: now });
const fromEach = (statuses: string[], name: string, deed: typeof reject) =>
  Object.fromEntries(statuses.map((status) => [`${name} who stands at "${status}"`, deed(status)]));

/** The rules have lists of statuses of their own: they have to say the same as the table. */
export const eachStatus: Cases = {
  given: Object.fromEntries(STATUSES.map((status) => [`applications/at_${status}`, { ...joint, status }])),
  'company may': {
    ...fromEach(
      STATUSES.filter((status) => !isOver(status)),
      'reject',
      reject,
    ),
    ...fromEach(STATUSES.filter(isContactVisible), 'hire', hire),
  },
  'company may not': {
    ...fromEach(STATUSES.filter(isOver), 'reject', reject),
    ...fromEach(
      STATUSES.filter((status) => !isContactVisible(status)),
      'hire',
      hire,
    ),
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
  },
  'company may': {
    "read an applicant's account": read('users/seafarer'),
    'count a look at it': seen,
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
    'show everybody whom it keeps for later': update('users/company', { favoriteCandidates: ['seafarer'] }),
    'count a hundred looks': update('users/seafarer', { profileViews: increment(100) }),
    'change more of the account': update('users/seafarer', { profileViews: increment(1), name: 'x' }),
    'note something under another name': write('seafarerNotes/seafarer_company', {
      ...note,
      companyName: 'Turkuaz Pusula',
    }),
    "write under another's name": write('seafarerNotes/seafarer_rival', { ...note, companyUid: 'rival' }),
  },
  'staff may': {
    'read the account too': read('users/seafarer'),
    'note something on a seafarer': write('seafarerNotes/seafarer_company', note),
    'read the questions': list(templates),
  },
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
