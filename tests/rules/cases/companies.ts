import { limit, orderBy, where } from 'firebase/firestore';
import { type Cases, count, list, read, update } from '../deeds';

const ofCompany = where('companyUid', '==', 'company');
const lists = {
  'list the crew': list('crew', ofCompany, limit(100)),
  'list the applications': list('applications', ofCompany, where('unreadCompany', '==', true), limit(500)),
};
const openToAll = {
  'list the ships': list('ships', ofCompany, limit(100)),
  'list the posts': list('jobs', ofCompany, orderBy('createdAt', 'desc'), limit(100)),
  'count the posts': count('jobs', ofCompany),
  "read a company's account": read('users/company'),
};
const applicationsOf = (uid: string) =>
  list('applications', where('candidateUid', '==', uid), orderBy('appliedAt', 'desc'), limit(100));

export const companies: Cases = {
  'company may': { ...lists, ...openToAll, 'look for applications of its own': applicationsOf('company') },
  'company may not': {
    'list all applications': list('applications'),
    'see which phones are linked': read('whatsAppLinks/905000000034'),
    'see the codes that link phones': list('whatsAppCodes', ofCompany),
  },
  'staff may': lists,
  'staff may not': { "read a stranger's account": read('users/seafarer') },
  'rival may not': lists,
  'guest may': openToAll,
  'guest may not': {
    ...lists,
    "read a seafarer's account": read('users/seafarer'),
    "collect all companies' accounts": list('users', where('role', '==', 'company')),
  },
  'seafarer may': {
    'list the own applications': applicationsOf('seafarer'),
    'find the own crew records': list('crew', where('userUid', '==', 'seafarer')),
    'carry a new name into them': update('crew/c1', { name: 'Deniz Akın' }),
  },
  'seafarer may not': { 'change more there': update('crew/c1', { name: 'Deniz', vessel: 'Mavi Yıldız' }) },
  'colleague may not': {
    "list another's applications": applicationsOf('seafarer'),
    "rename another's crew record": update('crew/c1', { name: 'Poyraz' }),
  },
  'banned may not': { 'find crew records': list('crew', where('userUid', '==', 'banned')) },
};
