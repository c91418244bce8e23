import { deleteField, increment, serverTimestamp, where } from 'firebase/firestore';
import { DOCUMENT_IDS } from '@/utils/documents/documentTypes';
import { LONG_AGO } from '../../support/people';
import { add, type Cases, type Deed, type Fields, list, remove, update, write } from '../deeds';

const now = serverTimestamp();
const item = {
  ...{
    userId: 'seafarer',
    documentKey: 'passport',
    userName: 'Deniz Akıntı',
    userEmail: 'seafarer@keldo.example',
  },
  ...{ documentType: 'Pasaport', fileName: 'pasaport.pdf', mimeType: 'application/pdf', status: 'pending' },
  ...{ expiryDate: '01.02.2030', rejectionNote: null, uploadedAt: now },
};
const { userId, documentKey, ...sentAgain } = item;
const verified = { uploadedDocCount: increment(1), verifiedDocCount: increment(1) };
const result = { examId: 'e1', score: 85, status: 'completed', answers: { 0: 1 } };
const inCrew = (fields: Fields) => update('crew/c1', fields);

const approved = { hasFile: true, expiryDate: '01.02.2030', verificationStatus: 'verified' };
const waiting = { ...approved, verificationStatus: 'pending' };
const everyPaper = (entry: Fields) => Object.fromEntries(DOCUMENT_IDS.map((id) => [id, entry]));
const inWallet = (documents: Fields) => update('users/seafarer', { documents });
const REVIEWED = [
  ...['health_report', 'vaccine_card', 'yellow_fever', 'visa_usa', 'visa_schengen', 'visa_other'],
  ...['flag_endorsement', 'coc', 'sea_service'],
];
const forEachReviewed = (what: string, deed: (id: string) => Deed) =>
  Object.fromEntries(REVIEWED.map((id) => [`${what}: ${id}`, deed(id)]));

export const wallet: Cases = {
  given: {
    'users/seafarer': { role: 'candidate', createdAt: LONG_AGO, documents: everyPaper(approved) },
    'users/colleague': {
      role: 'candidate',
      createdAt: LONG_AGO,
      documents: [{ type: 'coc', uploaded: true }],
    },
  },
  'seafarer may': {
    'send every paper anew': inWallet(everyPaper(waiting)),
    'write all papers with what the wallet and the registry verify': inWallet({
      ...everyPaper({ ...approved, expiryDate: '05.06.2031' }),
      ...Object.fromEntries(REVIEWED.map((id) => [id, approved])),
      ...{ cv: approved, stcw_cert: approved },
    }),
    'remove a paper': update('users/seafarer', { 'documents.coc': deleteField() }),
  },
  'seafarer may not': forEachReviewed('date an approved paper anew', (id) =>
    update('users/seafarer', { [`documents.${id}.expiryDate`]: '05.06.2031' }),
  ),
  'colleague may': {
    'keep a CV where papers were a list': update('users/colleague', { 'documents.cv': approved }),
  },
  'colleague may not': forEachReviewed('approve a paper', (id) =>
    update('users/colleague', { [`documents.${id}`]: approved }),
  ),
};

export const documents: Cases = {
  given: {
    'user_documents/refused': {
      ...item,
      uploadedAt: null,
      status: 'rejected',
      documentUrl: 'https://p.example/1',
    },
    'user_documents/approved': { ...item, uploadedAt: null, status: 'approved' },
  },
  'seafarer may': {
    'send a document to be looked through': add('user_documents', item),
    'send it again': update('user_documents/refused', { ...sentAgain, documentUrl: deleteField() }),
    'look for the open item': list(
      'user_documents',
      where('userId', '==', 'seafarer'),
      where('documentKey', '==', 'passport'),
    ),
    'carry a verified document into the crew record': inCrew({ ...verified, passportExp: '01.02.2030' }),
    'remember that record, and the welcome': update('users/seafarer', {
      crewId: 'c1',
      welcomeDismissed: true,
    }),
    'keep the result of an exam': write('users/seafarer/examResults/e1', result),
  },
  'seafarer may not': {
    'approve a document': add('user_documents', { ...item, status: 'approved' }),
    'exchange an approved one': update('user_documents/approved', sentAgain),
    'send what nobody can show': add('user_documents', { ...item, userName: { first: 'Deniz' } }),
    'delete the refusal': remove('user_documents/refused'),
    'count ten documents': inCrew({ ...verified, uploadedDocCount: increment(10) }),
    'hide a long text among the dates': inCrew({ ...verified, passportExp: 'x'.repeat(5000) }),
  },
  'colleague may not': {
    "see another's items": list('user_documents', where('userId', '==', 'seafarer')),
    "see another's results": list('users/seafarer/examResults'),
    'send one for another': add('user_documents', item),
  },
  'guest may': { 'see which exams there are': list('exams') },
};
