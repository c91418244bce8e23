/*
 * Lists Firestore operations against company data, grouped by who attempts them and whether they
 * are expected to be allowed or refused. The query objects at the top are spread into several
 * groups, so the same query is tried by people who may run it and people who may not. A first
 * table covers ordinary access, a second an employee whose account has the status Revision, and a
 * third the documents under companies/. The latter two bring their own documents in given, on
 * which their expectations rest.
 */
import { limit, orderBy, where } from 'firebase/firestore';
import { type Cases, count, type Fields, list, read, together, update, write } from '../deeds';

/**
 * Firestore rules do not filter results: a query passes only if its own constraints prove that it
 * stays within what the rules allow. This filter is therefore part of the permission, and the bare
 * list of applications below is expected to fail even for the company.
 */
const ofCompany = where('companyUid', '==', 'company');
/**
 * Shared by five groups: expected to pass for the company and its staff, and to fail for the
 * rival, the guest and the staff of the second table. An entry added here changes the expectation
 * for all five at once.
 */
const lists = {
  'list the crew': list('crew', ofCompany, limit(100)),
  'list the applications': list('applications', ofCompany, where('unreadCompany', '==', true), limit(500)),
};
/**
 * These must work without signing in. Reading the one account by its path is allowed, while the
 * guest may neither read a seafarer's account nor query users by role, so get and list on users
 * need separate treatment.
 */
const openToAll = {
  'list the ships': list('ships', ofCompany, limit(100)),
  'list the posts': list('jobs', ofCompany, orderBy('createdAt', 'desc'), limit(100)),
  'count the posts': count('jobs', ofCompany),
  "read a company's account": read('users/company'),
};
/**
 * The uid in the filter decides the outcome. With 'seafarer' the query passes for the seafarer and
 * is refused for the colleague, though the query is identical.
 */
const applicationsOf = (uid: string) =>
  list('applications', where('candidateUid', '==', uid), orderBy('appliedAt', 'desc'), limit(100));

/**
 * The crew record crew/c1 shows how narrow a seafarer's write is: name alone passes, name together
 * with vessel is refused, and the colleague may not even change the name.
 */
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

/** Their company was sent back, or is out. */
export const staffOfNobody: Cases = {
  given: {
    'users/staff': {
      role: 'sub-user',
      companyUid: 'company',
      status: 'Revision',
      permissions: { crew: true },
    },
    'directChats/company_seafarer': { participants: ['company', 'seafarer'] },
  },
  'staff may': {
    'see where they stand': read('users/staff'),
    'see where their company does': read('users/company'),
  },
  'staff may not': {
    ...lists,
    'read a chat': read('directChats/company_seafarer'),
    "read their company's notifications": list('users/company/notifications'),
    'change the crew': update('crew/c1', { rank: 'Aşçı' }),
  },
};

/**
 * Builds the path from the second argument, so keep(tokens, 'rival') touches companies/rival,
 * while calls without it go to companies/company.
 */
const keep = (fields: Fields, company = 'company') => together({ [`companies/${company}`]: fields });
/**
 * Kept apart from the tokens because other people may write them: a colleague with the jobs
 * permission may change favoriteCandidates, staff without it may only read.
 */
const backups = { favoriteCandidates: ['seafarer'] };
const tokens = { pushTokens: ['token'] };

/** Their accounts are open to everybody. */
export const companysOwn: Cases = {
  given: {
    'companies/company': backups,
    'companies/rival': null,
    'users/rival': { role: 'company', status: 'Pending' },
    'users/colleague': { role: 'sub-user', companyUid: 'company', permissions: { jobs: true } },
  },
  'company may': { 'keep a backup': keep(backups), 'be told news': keep(tokens) },
  'rival may': { 'be told news before it is approved': keep(tokens, 'rival') },
  'colleague may': { 'keep a backup for their company': keep({ favoriteCandidates: [] }) },
  'staff may': { 'read whom their company keeps for later': read('companies/company') },
  'staff may not': {
    'change it without the permission for posts': keep({ favoriteCandidates: [] }),
    'be told news in place of the owner': keep(tokens),
  },
  'company may not': {
    'keep more there': keep({ ...backups, note: 'x' }),
    'fill it': write('companies/company', { pushTokens: ['x'.repeat(50_000)] }),
  },
  'seafarer may not': { 'read it': read('companies/company'), 'have one': keep(tokens, 'seafarer') },
  'guest may not': { 'read it': read('companies/company') },
};
