/*
 * Defines who can sign in to the demo and builds the matching records. `signInRecords` covers
 * everybody, giving a password to those in DEMO_ACCOUNTS and a bare record to the rest.
 * `demoAccountDocuments` adds account documents for the staff and the banned user only. Both take
 * addresses from `emailOf` by uid, which keeps a person's sign-in and documents on the same email.
 */
import type { AccountDocument } from '@/services/account/accountDocument';
import type { CompanyModule } from '@/services/company/accountFields';
import { COMPANIES, emailOf, WAITING_COMPANIES } from './companies';
import { daysAgo, isoDaysAgo } from './dates';
import type { Document } from './document';
import { COMPLETE_SEAFARER, NEW_SEAFARER, nameOf, SEAFARERS } from './seafarers';

/**
 * Shared by all accounts that go through `withPassword`.
 */
export const PASSWORD = 'Keldo2026';

/**
 * The first company in the list employs the staff below and is the approved company of the demo,
 * so reordering COMPANIES changes both.
 */
const COMPANY = COMPANIES[0]!;
/**
 * `module` names the one permission a person gets. `as const` keeps it a literal, which lets it
 * pass as a `CompanyModule`.
 */
const STAFF = [
  { uid: 'ipekrota', name: 'İpek Rota', module: 'crew', about: 'may manage the crew only' },
  { uid: 'canliman', name: 'Can Liman', module: 'jobs', about: 'may manage posts and applicants only' },
] as const;
const BANNED = { uid: 'sahtekaptan', name: 'Sahte Kaptan' };

/** One account for each kind of user: these can sign in. */
export const DEMO_ACCOUNTS: { uid: string; name: string; about: string }[] = [
  {
    uid: NEW_SEAFARER.uid,
    name: nameOf(NEW_SEAFARER),
    about: 'new seafarer; activation: identity number 10000000001, wallet S 00000001',
  },
  { uid: COMPLETE_SEAFARER.uid, name: nameOf(COMPLETE_SEAFARER), about: 'seafarer with a full profile' },
  { uid: 'boracapa', name: 'Bora Çapa', about: 'captain with every paper in order' },
  { uid: 'toprakmakara', name: 'Toprak Makara', about: 'oiler whose papers run out or came back' },
  { uid: COMPANY.uid, name: COMPANY.name, about: 'approved company' },
  ...STAFF.map(({ uid, name, about }) => ({ uid, name, about: `staff of that company, ${about}` })),
  ...WAITING_COMPANIES,
  { uid: BANNED.uid, name: BANNED.name, about: 'banned account' },
];

const signInRecord = (uid: string, name: string) => ({
  ...{ uid, displayName: name },
  ...{ email: emailOf(uid), emailVerified: true },
});
export const withPassword = ({ uid, name }: { uid: string; name: string }) => ({
  ...signInRecord(uid, name),
  password: PASSWORD,
});

/** Everybody has a sign-in record, but only the demo accounts a password. */
export const signInRecords = () => {
  const others = [
    ...COMPANIES,
    ...SEAFARERS.map((seafarer) => ({ uid: seafarer.uid, name: nameOf(seafarer) })),
  ];
  // Demo accounts that are also among the companies or seafarers are dropped from `others`, so
  // that their uid does not appear a second time without a password.
  const demo = new Set(DEMO_ACCOUNTS.map(({ uid }) => uid));
  return [
    ...DEMO_ACCOUNTS.map(withPassword),
    ...others.filter(({ uid }) => !demo.has(uid)).map(({ uid, name }) => signInRecord(uid, name)),
  ];
};

type Staff = { uid: string; name: string; module: CompanyModule };

/**
 * Writes a staff member twice, under the company and as a user in their own right; status and
 * providers go on the second alone.
 */
export const staffDocuments = (companyUid: string, { uid, name, module }: Staff): Document[] => {
  // The computed key stands last and overrides one of the false values: module 'crew' leaves
  // `crew` true and the other four false.
  const record: AccountDocument = {
    ...{ uid, name, email: emailOf(uid) },
    role: 'sub-user',
    companyUid,
    permissions: { fleet: false, crew: false, jobs: false, ai: false, profile: false, [module]: true },
  };
  return [
    [`users/${companyUid}/subUsers/${uid}`, { ...record, createdAt: daysAgo(90) }],
    [
      `users/${uid}`,
      {
        ...record,
        status: 'Chosen',
        createdAt: daysAgo(90),
        providers: ['password'],
      } satisfies AccountDocument,
    ],
  ];
};

export const demoAccountDocuments = (): Document[] => [
  ...STAFF.flatMap((staff) => staffDocuments(COMPANY.uid, staff)),
  [
    `users/${BANNED.uid}`,
    {
      ...BANNED,
      email: emailOf(BANNED.uid),
      role: 'candidate',
      status: 'banned',
      createdAt: isoDaysAgo(30),
      providers: ['password'],
    } satisfies AccountDocument,
  ],
];
