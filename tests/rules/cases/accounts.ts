import { arrayUnion, deleteField, serverTimestamp } from 'firebase/firestore';
import { addressOf, gemiadamiData, LONG_AGO } from '../../support/people';
import { type Cases, type Fields, read, remove, update, write } from '../deeds';

const form = (more: Fields = {}, uid = 'newcomer') => ({
  uid,
  email: addressOf(uid),
  role: 'candidate',
  createdAt: new Date().toISOString(),
  termsAcceptedAt: new Date().toISOString(),
  aydinlatmaSurumu: '2026-10-07',
  analyticsConsent: false,
  analyticsConsentAt: null,
  isAuthorizedRepresentative: null,
  isAuthorizedRepresentativeAt: null,
  providers: ['password'],
  ...more,
});
const person = {
  name: 'Ada Kıyı',
  firstName: 'Ada',
  lastName: 'Kıyı',
  phone: '+905000000000',
  position: 'Fitter',
};
const register = (more?: Fields) => write('users/newcomer', form(more));

export const registration: Cases = {
  'newcomer may': {
    'create a seafarer account': register({ ...person, availableForWork: true }),
    'type the address in capitals': register({ email: 'NEWCOMER@keldo.example' }),
    'create a company account': register({ role: 'company', companyName: '' }),
  },
  'newcomer may not': {
    'register as staff': register({ role: 'sub-user' }),
    'arrive approved': register({ role: 'company', status: 'Chosen' }),
    'use another address': register({ email: addressOf('seafarer') }),
    'date the account back': register({ createdAt: LONG_AGO }),
    'give a name that no screen can show': register({ ...person, name: { first: 'Ada' } }),
    'fill it with a consent': register({ analyticsConsent: 'x'.repeat(5000) }),
    'fill a company that everybody loads': register({ role: 'company', companyName: 'x'.repeat(5000) }),
    "take Keldo's name": register({ ...person, name: ' "keldo" Destek' }),
    'take it as a last name': register({ ...person, lastName: 'Keldo Destek' }),
    'take it as a position': register({ ...person, position: 'Keldo Resmî Destek' }),
    'register another person': write('users/somebody', form({ uid: 'somebody' })),
  },
  'seafarer may not': {
    'register again over the own account': write('users/seafarer', form({}, 'seafarer')),
  },
  'formerStaff may not': {
    "open the company's chats by a new account": write('users/formerStaff', form({}, 'formerStaff')),
  },
};

const correct = (fields: Fields) => update('users/unverified', fields);
const corrected = { ...person, analyticsConsent: true, analyticsConsentAt: new Date().toISOString() };

export const secondForm: Cases = {
  given: {
    'users/unverified': form({ ...person, lastActiveAt: new Date() }, 'unverified'),
    'users/seafarer': form(person, 'seafarer'),
  },
  'unverified may': {
    'correct what the first one said': correct({ ...corrected, lastName: 'Sahil', name: 'Ada Sahil' }),
  },
  'unverified may not': {
    "take Keldo's name": correct({ lastName: 'Keldo' }),
    'become a company': correct({ role: 'company' }),
    'date the account back': correct({ createdAt: LONG_AGO }),
  },
  // The address is confirmed.
  'seafarer may not': { 'choose another rank': update('users/seafarer', { position: 'Kaptan' }) },
};

export const returning: Cases = {
  given: { [`shutAddresses/${addressOf('newcomer')}`]: { uid: 'banned' } },
  'newcomer may not': {
    'come back after a ban': register(),
    'do so in capitals': register({ email: 'NEWCOMER@keldo.example' }),
    'lift it': remove(`shutAddresses/${addressOf('newcomer')}`),
  },
};

const become = (field: string) => update('users/seafarer', { [field]: 'company' });
const signInNow = {
  lastActiveAt: serverTimestamp(),
  sessionActive: true,
  lastPlatform: 'web',
  pushToken: 'token',
  pushTokens: ['token'],
  lastTokenUpdate: serverTimestamp(),
};
const fillCompany = (fields: Fields) => update('users/company', fields);
const ENDLESS = 'x'.repeat(200_000);

export const accounts: Cases = {
  'newcomer may': { 'look for an account that is not there': read('users/newcomer') },
  'banned may': { 'read it': read('users/banned') },
  'banned may not': { 'write anything to it': update('users/banned', signInNow) },
  'unverified may': {
    'read it': read('users/unverified'),
    'note the sign-in': update('users/unverified', signInNow),
  },
  'unverified may not': {
    'do more before the address is verified': update('users/unverified', { activationSkipped: true }),
  },
  'veteran may': {
    'go on with an old unverified address': update('users/veteran', { activationSkipped: true }),
  },
  'company may': { 'note the sign-in': update('users/company', signInNow) },
  'company may not': {
    'fill what everybody loads with a text': fillCompany({ lastPlatform: ENDLESS }),
    'fill it with a token': fillCompany({ pushTokens: [ENDLESS] }),
    'fill it with seen posts': fillCompany({ viewedJobs: [ENDLESS] }),
    'fill it with a time': fillCompany({ lastActiveAt: ENDLESS }),
  },
  'staff may': { 'keep a language': update('users/staff', { dil: 'en' }) },
  'staff may not': { 'extend the own permissions': update('users/staff', { 'permissions.profile': true }) },
  'seafarer may': {
    'link a Google account': update('users/seafarer', {
      providers: arrayUnion('google.com'),
      photoURL: 'https://p.example/1',
    }),
    'take over the official rank': update('users/seafarer', { rank: 'Uzakyol Vardiya Zabiti' }),
    'note a given review': update('users/seafarer', { reviewCompletedAt: serverTimestamp() }),
    'leave the analytics question open': update('users/seafarer', {
      analyticsConsent: false,
      analyticsConsentAt: null,
    }),
  },
  'seafarer may not': {
    'change the role': become('role'),
    'join a company': become('companyUid'),
    'change the status': become('status'),
    'count profile views': become('profileViews'),
    'claim another way of signing in': update('users/seafarer', { providers: arrayUnion('admin') }),
    'keep a language': update('users/seafarer', { dil: 'en' }),
    "take Keldo's name as a rank": update('users/seafarer', { rank: 'Keldo Resmî Destek' }),
    'delete it': remove('users/seafarer'),
  },
};

const names = { firstName: 'Deniz', lastName: 'Akın', name: 'Deniz Akın' };

export const activation: Cases = {
  'seafarer may': {
    'take over what the registry answered': update('users/seafarer', {
      ...names,
      gemiadamiData,
      cuzdanNo: 'S00000001',
      isVerified: true,
      activationSkipped: false,
    }),
    'correct the name': update('users/seafarer', names),
    'skip it': update('users/seafarer', { activationSkipped: true }),
  },
  'seafarer may not': {
    'change a word of the answer': update('users/seafarer', {
      gemiadamiData: { ...gemiadamiData, competences: [] },
    }),
    'hide a text without end in it': update('users/seafarer', {
      gemiadamiData: { ...gemiadamiData, source: 'x'.repeat(5000) },
    }),
    'take a name without end': update('users/seafarer', { ...names, name: 'x'.repeat(5000) }),
    "take Keldo's name": update('users/seafarer', { ...names, name: 'Keldo Destek' }),
    'be verified without it': update('users/seafarer', { isVerified: true }),
    'write the answer': write('registryAnswers/seafarer', { record: {} }),
    'read the answer': read('registryAnswers/seafarer'),
  },
  'colleague may not': { "take over another person's answer": update('users/colleague', { gemiadamiData }) },
};

const sent = { documentPath: 'companies/rival/vergi_levhasi.pdf', status: 'Pending', isVerified: false };
const testRequest = {
  testRequest: true,
  testRequestNote: 'Denemek istiyoruz.',
  testRequestAt: new Date().toISOString(),
  status: 'Pending',
};

export const companyVerification: Cases = {
  'rival may': {
    'send documents': update('users/rival', { ...sent, documentUrl: deleteField() }),
    'ask for test use': update('users/rival', testRequest),
  },
  'rival may not': {
    "show another company's documents": update('users/rival', {
      ...sent,
      documentPath: 'companies/company/vergi_levhasi.pdf',
    }),
    'approve itself': update('users/rival', { ...sent, isVerified: true }),
    'choose another status': update('users/rival', { ...sent, status: 'Revision' }),
  },
  'staff may not': { 'ask for it': update('users/staff', testRequest) },
  'seafarer may not': { 'ask for it': update('users/seafarer', testRequest) },
};
