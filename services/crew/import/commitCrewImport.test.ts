import { beforeEach, expect, test, vi } from 'vitest';
import type { CrewMember } from '@/services/crew/crewMember';
import type { MatchedAccount } from '@/services/crew/matchedAccount';
import { type CrewFields, EMPTY_CREW } from '@/utils/crew/crewRecord';
import { commitCrewImport } from './commitCrewImport';
import { approveAll, changeRow, isAccepted, isUndecided, type ReviewRow, reviewRows } from './reviewRow';

const { register, line, openAccount } = vi.hoisted(() => ({
  register: [] as CrewMember[],
  line: { losesAnswers: false },
  openAccount: vi.fn(),
}));
vi.mock('@/services/backend/callFunction', () => ({ callFunction: openAccount }));
vi.mock('@/services/crew/CrewAdmission', () => {
  class KnownMember extends Error {
    constructor(readonly memberId: string) {
      super();
    }
  }
  class CrewAdmission {
    async add(member: Omit<CrewMember, 'id'>) {
      const known = register.find(({ userUid }) => userUid && userUid === member.userUid);
      if (known) throw new KnownMember(known.id);
      const id = `new${register.length}`;
      register.push({ ...member, id });
      return id;
    }
  }
  return { CrewAdmission, KnownMember };
});
vi.mock('@/services/crew/updateMember', () => ({
  updateMember: async (id: string, change: (stored: CrewMember) => Partial<CrewMember>) => {
    const stored = register.find((member) => member.id === id)!;
    const attempt = () => {
      const news = change({ ...stored });
      Object.assign(stored, news);
      return news;
    };
    if (line.losesAnswers) attempt();
    return attempt();
  },
}));

const person = (name: string, more: Partial<CrewFields> = {}): CrewFields => ({
  ...EMPTY_CREW,
  name,
  rank: 'Aşçı (Cook)',
  phone: `+90 532 000 00 ${10 + name.length}`,
  email: `${name.toLowerCase()}@keldo.example`,
  vessel: 'm/v alpha',
  joinDate: '01.12.2026',
  ...more,
});
/** What the register lacked. */
const filled = ({ rank, phone, contractMonths }: CrewFields) => ({
  ...{ rank, phone },
  ...(contractMonths && { contractMonths }),
});
const ADA: MatchedAccount = { uid: 'ada', name: 'Ada Kıyı', position: 'Kaptan (Master)', matchedBy: 'email' };
const NOTHING = {
  ...{ successCount: 0, renewedCount: 0, unchangedCount: 0, createdAccountCount: 0, linkedAccountCount: 0 },
  ...{ onLeaveCount: 0, contractIssueCount: 0, invalidCount: 0, keptNames: [], unopenedNames: [] },
};
const save = (rows: readonly ReviewRow[]) =>
  commitCrewImport(rows, {
    companyUid: 'company',
    companyName: 'Turkuaz',
    fleet: [{ name: 'M/V Alpha' }],
    crew: register,
  });

beforeEach(() => {
  vi.setSystemTime('2027-01-15T12:00:00Z');
  register.length = 0;
  openAccount.mockReset().mockImplementation(async (_, { email }) => ({ uid: `account of ${email}` }));
});

test('people come into the register as decided, each on the ship as the fleet writes it', async () => {
  const rows = approveAll(
    reviewRows(
      [
        person('Ada'),
        person('Can'),
        person('Ece', { vessel: '' }),
        person('Efe', { joinDate: '' }),
        person('X', { phone: '' }),
      ],
      [ADA],
    ),
  );
  expect(await save(rows)).toEqual({
    ...NOTHING,
    ...{ successCount: 4, createdAccountCount: 3, linkedAccountCount: 1 },
    ...{ onLeaveCount: 2, contractIssueCount: 1, invalidCount: 1 },
  });
  expect(register.map(({ name, rank, vessel, userUid }) => [name, rank, vessel, userUid])).toEqual([
    ['Ada Kıyı', 'Kaptan (Master)', 'M/V Alpha', 'ada'],
    ['Can', 'Aşçı (Cook)', 'M/V Alpha', 'account of can@keldo.example'],
    ['Ece', 'Aşçı (Cook)', '', 'account of ece@keldo.example'],
    ['Efe', 'Aşçı (Cook)', '', 'account of efe@keldo.example'],
  ]);
  expect(register.some((member) => 'source' in member || 'updatedAt' in member)).toBe(false);
});

test('who was renewed is counted so, also when the answer to that was lost', async () => {
  await save(approveAll(reviewRows([person('Can')], [])));
  line.losesAnswers = true;
  const summary = await save(approveAll(reviewRows([person('Can', { joinDate: '02.01.2027' })], [])));
  line.losesAnswers = false;
  expect(summary).toEqual({ ...NOTHING, renewedCount: 1 });
});

test('the same spreadsheet once more renews the records and adds nobody', async () => {
  const people = [person('Ada'), person('Can'), person('Can')];
  await save(approveAll(reviewRows(people, [ADA])));
  expect(register).toHaveLength(2);
  register[0]!.visaExp = '01.01.2030'; // came meanwhile
  const before = structuredClone(register);

  openAccount.mockClear();
  const again = [person('Ada', { passportExp: '05.08.2031' }), person('Can')];
  const summary = await save(approveAll(reviewRows(again, [ADA])));
  expect(summary).toEqual({ ...NOTHING, renewedCount: 1, unchangedCount: 1 });
  expect(register).toEqual([{ ...before[0], passportExp: '05.08.2031' }, before[1]]);
  expect(openAccount).not.toHaveBeenCalled();
});

test('an older spreadsheet fills what is empty and undoes nothing; a later first day begins a new duty', async () => {
  const moved = {
    vessel: 'M/V Beta',
    joinDate: '01.01.2027',
    contractMonths: '9',
    passportExp: '01.01.2030',
  };
  register.push(
    { id: 'moved', name: 'Can', userUid: 'can', rank: 'Yağcı (Oiler)', phone: '+90 532 999 99 99', ...moved },
    {
      id: 'onLeave',
      name: 'Efe',
      userUid: 'efe',
      email: 'efe@keldo.example',
      joinDate: '01.12.2026',
      vessel: '',
    },
    {
      id: 'back',
      name: 'Ece',
      userUid: 'ece',
      email: 'ece@keldo.example',
      joinDate: '01.01.2026',
      vessel: '',
    },
  );
  register[0]!.email = 'can@keldo.example';
  const before = structuredClone(register);
  const sheet = [
    person('Can', { passportExp: '01.01.2028', visaExp: '01.01.2029', contractMonths: '' }),
    person('Efe', { passportExp: '01.01.2031' }),
    person('Ece', { contractMonths: '' }),
  ];
  const { keptNames } = await save(reviewRows(sheet, [null, null, { ...ADA, uid: 'ece' }], register));
  expect(keptNames).toEqual(['Can', 'Efe']);
  expect(register).toEqual([
    { ...before[0], visaExp: '01.01.2029' },
    { ...before[1], passportExp: '01.01.2031', ...filled(sheet[1]!) },
    { ...before[2], ...filled(sheet[2]!), vessel: 'M/V Alpha', joinDate: '01.12.2026' },
  ]);
});

test('ten people with an agent’s number and address stay ten, and nobody’s data goes over another’s', async () => {
  const agent = { phone: '+90 532 999 99 99', email: 'acente@keldo.example' };
  const people = ['Ada', 'Can', 'Ece', 'Efe', 'Ege', 'Eda', 'Oya', 'Ali', 'Su', 'Umut'].map((name) =>
    person(name, { ...agent, vessel: '' }),
  );
  register.push({ id: 'old', ...people[0]!, userUid: 'ada', passportExp: '01.01.2028' });
  const before = structuredClone(register[0]);
  openAccount.mockResolvedValue({ uid: 'ada', alreadyExists: true });
  for (const matchedBy of ['phone', 'email'] as const) {
    const found = people.map(() => ({ ...ADA, name: 'Ada', matchedBy }));
    const rows = approveAll(reviewRows(people, found, register));
    expect(rows.map(isUndecided)).toEqual(people.map(({ name }) => name !== 'Ada'));
    await save(rows);
    expect(register.map(({ name }) => name)).toEqual(people.map(({ name }) => name));
    expect(register[0]).toEqual(before);
  }

  // Whoever presses "add" on two cards with one account means the last.
  const rows = reviewRows(
    people,
    people.map(() => ADA),
    register,
  );
  const approved = [1, 2].reduce((list, at) => changeRow(list, at, { decision: 'approved_match' }), rows);
  expect(approved.slice(0, 3).map(({ decision }) => decision)).toEqual([null, null, 'approved_match']);
});

test('what was typed in the preview holds, and so does a duty in place of one that has not begun', async () => {
  const planned = { ...person('Can'), joinDate: '01.01.2099', vessel: '' };
  register.push({ id: 'typed', ...person('Ada'), joinDate: '01.01.2027' }, { id: 'planned', ...planned });
  for (const member of register) member.userUid = member.id;
  const sheet = [person('Ada', { phone: '+90 532 111 11 11', vessel: 'M/V Beta' }), person('Can')];
  const summary = await save(reviewRows(sheet, [], register, { 0: ['phone'] }));
  expect(summary).toEqual({ ...NOTHING, renewedCount: 2, keptNames: ['Ada'] });
  expect(register).toMatchObject([
    { phone: '+90 532 111 11 11', vessel: 'm/v alpha', joinDate: '01.01.2027' },
    { vessel: 'M/V Alpha', joinDate: '01.12.2026' },
  ]);
});

test('a member is known by the account alone, also where nobody has confirmed it', async () => {
  register.push({ id: 'old', name: 'ADA', userUid: 'ada', vessel: 'M/V Alpha' });
  openAccount.mockResolvedValue({ uid: 'ada', alreadyExists: true });
  expect(await save(reviewRows([person('Ada')], [ADA]))).toMatchObject({ successCount: 0, renewedCount: 1 });
  expect(register).toMatchObject([{ id: 'old', name: 'ADA', email: 'ada@keldo.example' }]);
});

test('an approved account goes to the record that the spreadsheet means, whatever name the account has', async () => {
  register.push({ id: 'old', name: 'Ada', email: 'ada@keldo.example', userUid: null });
  expect(await save(approveAll(reviewRows([person('Ada')], [ADA])))).toMatchObject({ renewedCount: 1 });
  expect(register).toMatchObject([{ id: 'old', name: 'Ada', userUid: 'ada' }]);
});

test('an account that was refused does not come back through the e-mail address', async () => {
  openAccount.mockResolvedValue({ uid: 'ada', alreadyExists: true });
  const [row] = reviewRows([person('Ada')], [ADA]);
  expect(await save([{ ...row!, decision: 'include_new' }])).toEqual({
    ...{ ...NOTHING, successCount: 1, unopenedNames: ['Ada'] },
  });
  expect(register[0]!.userUid).toBeNull();

  register.length = 0; // nobody has refused it here
  expect(await save([row!])).toEqual({ ...NOTHING, successCount: 1, linkedAccountCount: 1 });
  expect(register[0]).toMatchObject({ name: 'Ada', userUid: 'ada' });
  expect(openAccount.mock.lastCall?.[1].tempPassword).toMatch(/^\p{L}{4}[1-9]\d{3}\p{P}?\W?$/u);
});

test('what was typed for the record counts more than the account, an emptied ship too', async () => {
  const [row] = reviewRows([person('Ada')], [ADA]);
  const approved = { ...row!, decision: 'approved_match' as const };
  await save([{ ...approved, editedOverride: { name: '', rank: 'Fitter', vessel: '' } }]);
  expect(register[0]).toMatchObject({ name: 'Ada Kıyı', rank: 'Fitter', vessel: '' });
});

test('confirming all leaves out who was left out, and brings refused accounts back', () => {
  const rows = reviewRows(
    [person('Ada'), person('Can'), person('Ece'), person('X', { email: 'x' })],
    [ADA, ADA],
  );
  const [ada, can, ece, invalid] = rows;
  expect(rows.map(isAccepted)).toEqual([false, false, true, false]);
  expect(rows.map(isUndecided)).toEqual([true, true, false, false]);
  const decided = approveAll([
    { ...ada!, decision: 'rejected_to_new' },
    { ...can!, decision: 'skip' },
    ece!,
    invalid!,
  ]);
  expect(decided.map(({ decision }) => decision)).toEqual(['approved_match', 'skip', 'include_new', 'skip']);
});
