import type { AccountDocument } from '@/services/account/accountDocument';
import { COMPANIES, emailOf, WAITING_COMPANIES } from './companies';
import { daysAgo, isoDaysAgo } from './dates';
import type { Document } from './document';
import { COMPLETE_SEAFARER, NEW_SEAFARER, nameOf, SEAFARERS } from './seafarers';

export const PASSWORD = 'Keldo2026';

const COMPANY = COMPANIES[0]!;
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

/** Everybody has a sign-in record, but only the demo accounts a password. */
export const signInRecords = () => {
  const others = [
    ...COMPANIES,
    ...SEAFARERS.map((seafarer) => ({ uid: seafarer.uid, name: nameOf(seafarer) })),
  ];
  const demo = new Set(DEMO_ACCOUNTS.map(({ uid }) => uid));
  return [
    ...DEMO_ACCOUNTS.map(({ uid, name }) => ({ uid, displayName: name, password: PASSWORD })),
    ...others.filter(({ uid }) => !demo.has(uid)).map(({ uid, name }) => ({ uid, displayName: name })),
  ].map((record) => ({ ...record, email: emailOf(record.uid), emailVerified: true }));
};

const staffDocuments = ({ uid, name, module }: (typeof STAFF)[number]): Document[] => {
  const record: AccountDocument = {
    ...{ uid, name, email: emailOf(uid) },
    role: 'sub-user',
    companyUid: COMPANY.uid,
    permissions: { fleet: false, crew: false, jobs: false, ai: false, profile: false, [module]: true },
  };
  return [
    [`users/${COMPANY.uid}/subUsers/${uid}`, { ...record, createdAt: daysAgo(90) }],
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
  ...STAFF.flatMap(staffDocuments),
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
