/*
 * Tests how a company finds seafarers by phone or email and how it makes accounts for its crew.
 * Most cases call the deployed functions on one local backend that is started once, and the two
 * tables in the middle call matchContact directly. Accounts, companyAccess entries and letters
 * stay from test to test, so the order of the tests matters, while the rate limits are emptied
 * before each one. Outcomes are read back through the admin access, past the security rules, and
 * writes that the rules must judge go through a signed-in client.
 */
import { confirmPasswordReset } from 'firebase/auth';
import { addDoc, collection, serverTimestamp } from 'firebase/firestore';
import { afterAll, beforeAll, beforeEach, describe, expect, it, vi } from 'vitest';
import type { Client, LocalBackend } from '../tests/support/localBackend';
import { addressOf, startWithPeople } from '../tests/support/people';
import { matchContact } from './src/crew/matchContact';
import { callFunction } from './testing/callFunction';

let backend: LocalBackend;
let staff: Client;
let rival: Client;

const PHONE = '+90 532 111 22 33';
const inTime = { timeout: 25_000, interval: 100 };

beforeAll(async () => {
  backend = await startWithPeople();
  const { db } = backend.admin;
  // Fills in both what a match may show and what it must hold back: the bio, the wallet number,
  // the document number and the personal info must not appear in the answer compared below.
  await db.doc('users/seafarer').update({
    ...{ email: addressOf('seafarer'), phone: '+905321112233', position: 'Aşçı (Cook)', bio: 'Gizli' },
    gemiadamiData: {
      personalInfo: { name: 'DENİZ' },
      walletInfo: { number: 'S1', dateOfExpiry: '01.01.2030' },
    },
    documents: {
      passport: { expiryDate: '02.02.2031', verificationStatus: 'verified', documentNumber: 'U1' },
    },
  });
  await db.doc('users/company').update({ email: addressOf('company'), phone: '+905329998877' });
  // The search entry is not written here but appears some time after the account changes, with the
  // number cut to its last ten digits: +905321112233 becomes 5321112233. Without the wait the
  // first search by phone could run before there is anything to find.
  const found = db.collection('playerSearch').where('phone', '==', '5321112233');
  await vi.waitFor(async () => expect((await found.get()).size).toBe(1), inTime);
  staff = await backend.signIn(addressOf('staff'));
  rival = await backend.signIn(addressOf('rival'));
});
// One test below sets a counter to 6000, which would otherwise still count against later calls.
beforeEach(async () => {
  const used = await backend.admin.db.collection('rateLimits').get();
  await Promise.all(used.docs.map((limit) => limit.ref.delete()));
});
// If the start fails, backend is still undefined, and the optional call keeps a second error from
// covering the first.
afterAll(() => backend?.stop());

/**
 * The pair is the company's uid, an underscore and the person's uid, as in rival_seafarer. The
 * result is undefined when there is no such entry.
 */
const access = async (pair: string) => (await backend.admin.db.doc(`companyAccess/${pair}`).get()).data();
const lettersTo = async (to: string) =>
  (await backend.admin.db.collection('outbox').where('to', '==', to).get()).docs.map((one) => one.data());
/**
 * Writes with the client's own rights, so the security rules decide. Both endings become a string,
 * which lets a refusal be compared like a success instead of being thrown.
 */
const enterCrew = (client: Client, companyUid: string, userUid: string) =>
  addDoc(collection(client.db, 'crew'), {
    name: 'X',
    companyUid,
    userUid,
    createdAt: serverTimestamp(),
  }).then(
    () => 'allowed',
    (error) => error.code,
  );

describe('matchCrewUsers', () => {
  // A refused call gives its error code as a string in place of the matches, which is why some
  // tests compare the whole answer with a code.
  const ask = (client: Client, ...items: object[]) =>
    callFunction(client, 'matchCrewUsers', { items, order: 'phone-first' });

  // The answer keeps the order of the items, with null where nobody fits. The first item is found
  // by phone although its email is unknown. The second has only a country prefix for a phone and
  // is found by email, despite the spaces and the capital letter. The third holds a company's
  // contacts, and companies are not offered as crew. The email and phone returned are those of the
  // item, trimmed, not those of the account.
  it('finds seafarers by number or address, and tells no more than a crew record takes over', async () => {
    const { matches } = await ask(
      rival,
      { email: 'baska@keldo.example', phone: PHONE },
      { email: ' Seafarer@keldo.example ', phone: '+90' },
      { email: addressOf('company'), phone: '0532 999 88 77' },
      { email: '', phone: '+90' },
    );
    // toEqual fails on additional fields, so this is the full list of what a company gets to see.
    // Missing values come back as an empty string or an empty list, as with rank and
    // trainingCertificates.
    const account = {
      ...{ uid: 'seafarer', name: 'Deniz Akıntı', position: 'Aşçı (Cook)', rank: '', photoURL: '' },
      gemiadamiData: { walletInfo: { dateOfExpiry: '01.01.2030' }, trainingCertificates: [] },
      documents: { passport: { expiryDate: '02.02.2031', verificationStatus: 'verified' } },
    };
    expect(matches).toEqual([
      { ...account, email: 'baska@keldo.example', phone: PHONE, matchedBy: 'phone' },
      { ...account, email: 'Seafarer@keldo.example', phone: '+90', matchedBy: 'email' },
      null,
      null,
    ]);
  });

  it('lets the company link whom it found, which opens nothing yet', async () => {
    // Relies on the order of the tests: the search above has found the seafarer for this company,
    // while nobody has looked up the veteran yet. The next test does look up the veteran, so it
    // has to stay below.
    expect(await enterCrew(rival, 'rival', 'veteran')).toBe('permission-denied');
    expect(await access('rival_seafarer')).toMatchObject({ known: true, open: false });
    expect(await enterCrew(rival, 'rival', 'seafarer')).toBe('allowed');
  });

  it('takes nobody for the owner of an address that is not confirmed, but whom the company has made', async () => {
    const whoHas = async (person: string) => {
      const { matches } = await ask(rival, { email: addressOf(person), phone: '' });
      return matches[0]?.uid ?? null;
    };
    expect([await whoHas('unverified'), await whoHas('veteran')]).toEqual([null, 'veteran']);
    const account = backend.admin.db.doc('users/unverified');
    // The mark counts only for the company it names: with 'company' the rival still finds nobody,
    // with 'rival' it finds the account. The value 'rival' stays for the rest of the run, and the
    // later refusal of this address is asked for on behalf of 'company'.
    await account.update({ createdByCompany: 'company' });
    expect(await whoHas('unverified')).toBeNull();
    await account.update({ createdByCompany: 'rival' });
    expect(await whoHas('unverified')).toBe('unverified');
  });

  it('is for approved companies, fifty people at a time, and not without end', async () => {
    const seafarer = await backend.signIn(addressOf('seafarer'));
    const item = { email: '', phone: PHONE };
    expect(await ask(seafarer, item)).toBe('functions/permission-denied');
    // One more than the fifty allowed, so the whole call is refused rather than cut short.
    expect(await ask(rival, ...Array(51).fill(item))).toBe('functions/invalid-argument');
    // The phone is missing here, not empty. An empty phone is accepted, as the searches by address
    // alone show.
    expect(await ask(rival, { email: 'yalnız adres' })).toBe('functions/invalid-argument');
    // This call makes the counter that is then set to its end. The first record is taken for the
    // rival's, which holds because the counters were emptied before the test and the refused calls
    // left none ahead of it.
    await ask(rival, item);
    const used = await backend.admin.db.collection('rateLimits').get();
    await used.docs[0]!.ref.update({ uses: 6000 });
    expect(await ask(rival, item)).toBe('functions/resource-exhausted');
    // The limit is counted per asking company: the rival has used up its own, and the staff of the
    // other one still get an answer.
    expect((await ask(staff, item)).matches).toHaveLength(1);
  });
});

// Numbers are compared without spaces and with the leading 0 read as +90, so 0532 111 22 33 fits
// +905321112233. One differing digit is enough to fail. The last two rows have equal digits on
// both sides and still must not match, because they are too short to be a whole number.
it.each([
  ['+995 555 12 34 56', '+995555123456', true],
  ['+995 555 12 34 57', '+995555123456', false],
  ['0532 111 22 33', '+905321112233', true],
  ['+90 532 11', '+9053211', false],
  ['+90', '+90', false],
])('the number %s and the account with %s: %s', (phone, stored, fits) => {
  const found = matchContact({ phone }, 'email-first', [{ uid: 'a', phone: stored }]);
  expect(found?.uid).toBe(fits ? 'a' : undefined);
});

// The uids double as the words in the test titles. Each account fits the item by one contact only,
// so the order alone decides between them.
it.each([
  ['phone-first', 'by phone'],
  ['email-first', 'by email'],
] as const)('%s takes the one found %s, and nobody by a number that others have too', (order, uid) => {
  const item = { email: 'a@b.example', phone: PHONE };
  const accounts = [
    { uid: 'by email', email: 'A@b.example' },
    { uid: 'by phone', phone: '05321112233' },
  ];
  expect(matchContact(item, order, accounts)?.uid).toBe(uid);
  // With a second account on the same number the phone points to nobody in particular. Even
  // 'phone-first' then falls back to the address, which one account has.
  expect(matchContact(item, order, [...accounts, { uid: 'agent', phone: PHONE }])?.uid).toBe('by email');
});

describe('createCrewAccount', () => {
  const member = {
    ...{ name: 'Selin Aydoğan', email: 'Selin@keldo.example', phone: '+90 500 000 17 24' },
    ...{ rank: 'Aşçı (Cook)', companyUid: 'company', companyName: '', vessel: '' },
    docDates: { passportExp: '07.07.2030', medicalExp: '', visaExp: '01.01.2030' },
  };
  // The change is merged at the top level only, so a test that passes docDates replaces all three
  // dates.
  const create = (change: object = {}, client = staff) =>
    callFunction(client, 'createCrewAccount', { ...member, ...change });

  it('makes a seafarer of the member and writes to them how to get in', async () => {
    const { uid, alreadyExists } = await create({
      ...{ consentConfirmed: true, tempPassword: 'Keldo4821!', dil: 'ka' },
    });
    expect(alreadyExists).toBeUndefined();
    const account = (await backend.admin.db.doc(`users/${uid}`).get()).data();
    expect(account).toMatchObject({
      ...{ role: 'candidate', name: 'Selin Aydoğan', position: 'Aşçı (Cook)', phone: '+905000001724' },
      ...{ isAutoCreated: true, createdByCompany: 'company', companyName: 'Mavi Ufuk' },
      documents: { passport: { expiryDate: '07.07.2030', source: 'company' } },
      consentConfirmedAt: expect.stringMatching(/^20/),
    });
    // Searches the whole record as text, so the password is noticed in whatever field it might end
    // up.
    expect(JSON.stringify(account)).not.toContain('Keldo4821!');
    expect(await access(`company_${uid}`)).toMatchObject({ known: true });

    // The member was entered with a capital S, and the letter goes to the address in lower case.
    const [letter] = await lettersTo('selin@keldo.example');
    expect(letter!.text).toContain('Keldo4821!');
    expect(letter!.text).toContain('გამარჯობა, Selin Aydoğan!');
    // Takes the first link in the letter up to the next space and reads the reset code from it.
    // Using that code and signing in with the new password shows that the link really lets the
    // person in.
    const code = new URL(/http\S+/.exec(letter!.text)![0]).searchParams.get('oobCode')!;
    await confirmPasswordReset(backend.visit().auth, code, 'KendiSifrem1');
    await backend.signIn('selin@keldo.example', 'KendiSifrem1');
  });

  // Such a rank is dropped and the account is still made, whereas the same words as a name refuse
  // the whole call, as the table below shows.
  it("gives nobody Keldo's name as a rank", async () => {
    const { uid } = await create({ email: 'asci@keldo.example', rank: 'Keldo Resmî Destek' });
    expect((await backend.admin.db.doc(`users/${uid}`).get()).get('position')).toBe('');
  });

  it('finds the account that the address has, and leaves it as it is', async () => {
    const before = (await backend.admin.db.doc('users/seafarer').get()).data();
    // The old passport date would show up in the comparison if the existing account were written
    // to.
    const answer = await create({ email: addressOf('seafarer'), docDates: { passportExp: '01.01.2000' } });
    expect(answer).toMatchObject({ uid: 'seafarer', alreadyExists: true });
    expect((await backend.admin.db.doc('users/seafarer').get()).data()).toEqual(before);
    expect(await lettersTo(addressOf('seafarer'))).toEqual([]);
  });

  // Accounts that exist but cannot be linked give failed-precondition, unusable input gives
  // invalid-argument, and a company other than the caller's own gives permission-denied. The name
  // and the password end up in a letter, so line breaks, links and sentences are refused in them.
  it.each([
    ['a company’s address', { email: addressOf('rival') }, 'failed-precondition'],
    ['an address that nobody has confirmed', { email: addressOf('unverified') }, 'failed-precondition'],
    ['another company', { companyUid: 'rival' }, 'permission-denied'],
    ["Keldo's own name", { name: 'KELDO Resmî Destek' }, 'invalid-argument'],
    ['a letter in place of a name', { name: `Selin,\n\nÖdülünüz: https://a.b` }, 'invalid-argument'],
    ['half an address', { email: 'selin@keldo' }, 'invalid-argument'],
    ['an address with its brackets', { email: '<selin@keldo.example>' }, 'invalid-argument'],
    ['somebody who is banned', { email: addressOf('banned') }, 'failed-precondition'],
    ['a password of one letter', { tempPassword: 'x' }, 'invalid-argument'],
    [
      'a sentence in place of a password',
      { tempPassword: 'Destek hattı: 0850 111 22 33' },
      'invalid-argument',
    ],
    ['a link in place of a password', { tempPassword: 'bit.ly/abc' }, 'invalid-argument'],
  ])('refuses %s', async (_, change, code) => {
    // The rows that bring their own address replace this one. For the others it is a new address,
    // so only the change in the row can be the reason for the refusal.
    expect(await create({ email: 'yeni@keldo.example', ...change })).toBe(`functions/${code}`);
    expect(await lettersTo('yeni@keldo.example')).toEqual([]);
  });

  it('is not for seafarers', async () => {
    const seafarer = await backend.signIn(addressOf('seafarer'));
    expect(await create({}, seafarer)).toBe('functions/permission-denied');
  });
});
