/*
 * Covers the two places where a seafarer's papers live: the documents map inside the user account,
 * and the separate items in user_documents. Both tables turn on the same rule, that owners may
 * submit papers for checking but not approve them. The cases for single papers are generated from
 * DOCUMENT_IDS, so an id added there is tested without further work here. Exam results and one
 * crew date are checked along the way.
 */
import { deleteField, serverTimestamp, where } from 'firebase/firestore';
import { DOCUMENT_IDS } from '@/utils/documents/documentTypes';
import { LONG_AGO } from '../../support/people';
import { add, type Cases, type Deed, type Fields, list, remove, update, write } from '../deeds';

const now = serverTimestamp();
/**
 * A complete first submission with status pending. The fixtures and refused variants override
 * single fields of it, for instance status with approved.
 */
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
/**
 * A resubmission leaves out userId and documentKey, which an update then keeps as stored. It does
 * carry status pending, so a rejected item returns to the queue; the same write on an approved
 * item is refused.
 */
const { userId, documentKey, ...sentAgain } = item;
const result = { examId: 'e1', score: 85, status: 'completed', answers: { 0: 1 } };

/**
 * Matches what the seafarer's wallet is seeded with. Writing it back unchanged passes, but the
 * colleague, who has no such entries stored, may not introduce it for any id in DOCUMENT_IDS.
 */
const approved = { hasFile: true, expiryDate: '01.02.2030', verificationStatus: 'verified' };
const waiting = { ...approved, verificationStatus: 'pending' };
const everyPaper = (entry: Fields) => Object.fromEntries(DOCUMENT_IDS.map((id) => [id, entry]));
/**
 * Replaces the whole documents map, unlike a dotted path such as documents.coc, which touches one
 * entry. Sending every paper anew through this therefore also drops the seeded diploma.
 */
const inWallet = (documents: Fields) => update('users/seafarer', { documents });
/**
 * The id goes into the case name because the results become keys of one object; equal names would
 * overwrite each other and silently lose cases.
 */
const forEachPaper = (what: string, deed: (id: string) => Deed) =>
  Object.fromEntries(DOCUMENT_IDS.map((id) => [`${what}: ${id}`, deed(id)]));

/**
 * The colleague's documents field is an array. Setting documents.cv by its dotted path makes
 * Firestore replace that array with a map, and this change of type must be allowed. For the
 * seafarer, a new expiryDate alone is refused because the entry would keep its verified status
 * with a date nobody checked.
 */
export const wallet: Cases = {
  given: {
    'users/seafarer': {
      role: 'candidate',
      createdAt: LONG_AGO,
      documents: { ...everyPaper(approved), diploma: { hasFile: true } },
    },
    'users/colleague': {
      role: 'candidate',
      createdAt: LONG_AGO,
      documents: [{ type: 'coc', uploaded: true }],
    },
  },
  'seafarer may': {
    'send every paper anew': inWallet(everyPaper(waiting)),
    'write all papers with a new CV': inWallet({ ...everyPaper(approved), cv: approved }),
    'remove a paper': update('users/seafarer', { 'documents.coc': deleteField() }),
    'remove one that no screen shows': update('users/seafarer', { 'documents.diploma': deleteField() }),
  },
  'seafarer may not': {
    ...forEachPaper('date an approved paper anew', (id) =>
      update('users/seafarer', { [`documents.${id}.expiryDate`]: '05.06.2031' }),
    ),
    'write a paper that nobody checks': update('users/seafarer', { 'documents.passport': { hasFile: true } }),
    'speak for the registry': update('users/seafarer', { 'documents.stcw_cert': approved }),
  },
  'colleague may': {
    'keep a CV where papers were a list': update('users/colleague', { 'documents.cv': approved }),
  },
  'colleague may not': forEachPaper('approve a paper', (id) =>
    update('users/colleague', { [`documents.${id}`]: approved }),
  ),
};

/**
 * The two stored items differ in status, which decides whether sentAgain passes. The refused one
 * also has a documentUrl, so the resubmission has to be allowed to delete that field while
 * changing the rest.
 */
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
    'close the welcome': update('users/seafarer', { welcomeDismissed: true }),
    'keep the result of an exam': write('users/seafarer/examResults/e1', result),
  },
  'seafarer may not': {
    'approve a document': add('user_documents', { ...item, status: 'approved' }),
    'exchange an approved one': update('user_documents/approved', sentAgain),
    'send what nobody can show': add('user_documents', { ...item, userName: { first: 'Deniz' } }),
    'delete the refusal': remove('user_documents/refused'),
    'date a paper in the crew record': update('crew/c1', { passportExp: '01.02.2030' }),
  },
  'colleague may not': {
    "see another's items": list('user_documents', where('userId', '==', 'seafarer')),
    "see another's results": list('users/seafarer/examResults'),
    'send one for another': add('user_documents', item),
  },
  'guest may': { 'see which exams there are': list('exams') },
};
