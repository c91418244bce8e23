/*
 * Checks who may change crew records and ships, and with what values. Field names come from the
 * application's own CREW_EXPIRY_FIELDS and EMPTY_SHIP_FORM, so the cases follow the forms when
 * these gain a field. The crew table deals with value types, contract lengths and links to
 * accounts. The ship table deals with size limits and with renames that must reach posts, crew,
 * applications and tournaments in one go.
 */
import { serverTimestamp } from 'firebase/firestore';
import { CREW_EXPIRY_FIELDS } from '@/utils/crew/crewRecord';
import { EMPTY_SHIP_FORM } from '@/utils/ships/shipRecord';
import { add, type Cases, eachOf, type Fields, remove, together, update, write } from '../deeds';

const now = serverTimestamp();
/**
 * A valid record for somebody without an account, hence userUid null. Cases that link an account
 * override userUid, and the rival overrides companyUid with its own.
 */
const member = {
  ...{
    name: 'Poyraz Kumsal',
    rank: 'Aşçı',
    vessel: '',
    phone: '+90',
    email: '',
    joinDate: '',
    contractMonths: '6',
  },
  ...{ passportExp: '01.02.2030', companyUid: 'company', userUid: null, createdAt: now },
};
/**
 * For records whose id does not matter. Cases about a particular id, such as crew/j3-seafarer, use
 * write with the full path instead.
 */
const enter = (more: Fields = {}) => add('crew', { ...member, ...more });
/**
 * Sets every expiry field along with the ship, so the largest update of this kind must pass in one
 * request. The rival sends the very same object and is refused, which leaves the person as the
 * only difference.
 */
const assigned = {
  ...{ vessel: 'Mavi Yıldız', joinDate: '01.02.2027', contractMonths: '6', updatedAt: now },
  ...Object.fromEntries(CREW_EXPIRY_FIELDS.map((field) => [field, '01.02.2030'])),
};
/**
 * Changes exactly one field of a record, so that a refusal can only come from that field. The
 * value is unknown in type because numbers, maps and arrays are tried where text belongs.
 */
const spoil = (field: string, value: unknown) => update('crew/c1', { [field]: value });

/**
 * An account can be linked only if companyAccess holds known: true for company and person:
 * colleague and with-dash pass, while seafarer, with open: true alone, is refused. Contract months
 * are free text with a bound on the number: '120' and 'altı ay' pass, '121', '-1' and '6000 ay' do
 * not. The record crew/old holds joinDate 5 and null texts, yet correcting its medicalExp must
 * pass, so only changed fields may be judged; writing joinDate 5 anew is refused.
 */
export const crew: Cases = {
  given: {
    'companyAccess/company_colleague': { known: true },
    'companyAccess/company_seafarer': { open: true },
    'companyAccess/company_with-dash': { known: true },
    'crew/company_with-dash': null,
    'crew/j3-seafarer': null,
    'crew/old': { companyUid: 'company', name: 'Deniz', visaExp: null, phone: null, joinDate: 5 },
  },
  'company may': {
    'enter somebody without an account': enter(),
    'hire with the record of the application': write('crew/j3-seafarer', {
      ...member,
      userUid: 'colleague',
      source: 'keldo',
    }),
  },
  'rival may': { 'enter somebody': enter({ companyUid: 'rival' }) },
  'staff may': {
    'assign a ship': update('crew/c1', assigned),
    'change all of a member': update('crew/c1', {
      ...{ ...assigned, name: 'Deniz', rank: 'Aşçı', phone: '+90', email: '', userUid: 'colleague' },
      ...{ photoURL: null, source: 'keldo' },
    }),
    'correct a date beside values that no screen can show': update('crew/old', {
      ...{ medicalExp: '01.02.2030', updatedAt: now },
    }),
    'take somebody out': remove('crew/c1'),
    ...eachOf(['', '0', '4+1', '120', 'altı ay'], 'store the months as typed:', (months) =>
      spoil('contractMonths', months),
    ),
    'enter an account that the company knows': enter({ userUid: 'colleague' }),
    'enter it where a colleague would, too': write('crew/company_with-dash', {
      ...member,
      userUid: 'with-dash',
    }),
  },
  'staff may not': {
    'join on a figure': spoil('joinDate', 5),
    'hide a map in a date': spoil('passportExp', { year: 2030 }),
    'let a paper end on a figure': spoil('visaExp', 5),
    'sign on for a list': spoil('contractMonths', [6]),
    ...eachOf(['-1', '121', ' 99999', '6000 ay'], 'sign on for months without end:', (months) =>
      spoil('contractMonths', months),
    ),
    'show a map as the photo': spoil('photoURL', { url: '' }),
  },
  'company may not': {
    'link an account by a typed id': enter({ userUid: 'seafarer' }),
    'link it later': update('crew/c1', { userUid: 'rival' }),
    'hand a member on': update('crew/c1', { companyUid: 'rival' }),
    'enter somebody for another company': enter({ companyUid: 'rival' }),
    'give a name that the seafarer cannot show': update('crew/c1', { name: { first: 'Deniz' } }),
  },
  'rival may not': {
    "take the place of another's new member": write('crew/j3-seafarer', { ...member, companyUid: 'rival' }),
    "change another's crew": update('crew/c1', assigned),
    "empty another's crew": remove('crew/c1'),
  },
  'seafarer may not': { 'leave without the company': remove('crew/c1') },
};

/**
 * Drives two loops over the same names: each field must accept a short 'x' in an update and refuse
 * 30,000 characters in a new ship.
 */
const SHIP_FIELDS = Object.keys(EMPTY_SHIP_FORM);
/**
 * A valid new ship. Staff may add it as it stands, so the refused variants below fail because of
 * the one field that they override or add.
 */
const ship = {
  ...{ name: 'Mavi Yıldız', imo: '9074729', type: 'Bulk Carrier', dwt: '5000', photoUrl: '' },
  ...{ companyUid: 'company', createdAt: now, status: 'active' },
};

/**
 * The ship's name is copied into other documents under different field names: vesselName in posts,
 * vessel in crew and tournaments, opShip in applications. All six writes go together, since a
 * single refusal would leave the name changed in some places only. The record crew/odd has a
 * joinDate of 5, which must not block the rename.
 */
const renamed = {
  'ships/s1': { name: 'Mavi Ufuk', updatedAt: now },
  'jobs/onboard': { vesselName: 'Mavi Ufuk' },
  'crew/c1': { vessel: 'Mavi Ufuk', updatedAt: now },
  'crew/odd': { vessel: 'Mavi Ufuk', updatedAt: now },
  'applications/called': { opShip: 'Mavi Ufuk' },
  'tournaments/aboard': { vessel: 'Mavi Ufuk' },
};

/**
 * The colleague holds the fleet permission alone, so the rename must pass without rights to posts
 * or crew. The refused cases mark its limit: a post's title, a member's rank, or opShip on an
 * application that the rename does not include. Staff have the reverse: they may add a ship or its
 * photo, but neither rename nor remove one. Null in the company's combined write stands for a
 * removal.
 */
export const ships: Cases = {
  given: {
    'jobs/onboard': { companyUid: 'company', vesselId: 's1' },
    'tournaments/aboard': { companyUid: 'company', scope: 'ship', vessel: 'Mavi Yıldız' },
    'crew/odd': { companyUid: 'company', vessel: 'Mavi Yıldız', joinDate: 5 },
    'users/colleague': { role: 'sub-user', companyUid: 'company', permissions: { fleet: true } },
  },
  'company may': {
    ...eachOf(SHIP_FIELDS, 'change its', (field) => update('ships/s1', { [field]: 'x', updatedAt: now })),
    'remove it with its posts, its crew on leave': together({
      'ships/s1': null,
      'jobs/onboard': null,
      'crew/c1': { vessel: '', updatedAt: now },
    }),
  },
  'company may not': {
    ...eachOf(SHIP_FIELDS, 'fill the page of a post with its', (field) =>
      add('ships', { ...ship, [field]: 'x'.repeat(30_000) }),
    ),
    'fill it with a time': add('ships', { ...ship, updatedAt: 'x'.repeat(30_000) }),
    'fill it with a later time': update('ships/s1', { photoUrl: '', updatedAt: 'x'.repeat(30_000) }),
    'add more than particulars': add('ships', { ...ship, note: 'x' }),
    'give a ship away': update('ships/s1', { companyUid: 'rival' }),
  },
  // With the permission for the fleet only.
  'colleague may': {
    'give it another name, also for its posts, crew and tournaments, and for whom it has called':
      together(renamed),
    'store it without a photo, as an imported list adds it': update('ships/s1', { updatedAt: now }),
  },
  'colleague may not': {
    'change more of a post': update('jobs/onboard', { title: 'x' }),
    'change more of a member': update('crew/c1', { rank: 'Aşçı' }),
    'call somebody on board': update('applications/accepted', { opShip: 'Mavi Ufuk' }),
  },
  'staff may': {
    'add a ship that their list of crew names': add('ships', ship),
    'add its photo': update('ships/s1', { photoUrl: 'https://p.example/1' }),
  },
  'staff may not': {
    'rename it without the permission for the fleet': update('ships/s1', { name: 'x', updatedAt: now }),
    'remove it': remove('ships/s1'),
  },
  'rival may not': { "remove another's": remove('ships/s1') },
};
