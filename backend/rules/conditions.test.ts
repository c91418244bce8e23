import { afterAll, beforeEach, describe, expect, it, vi } from 'vitest';
import { isAllowed } from './isAllowed.js';
import { Lookups } from './lookups.js';
import { parseRules } from './parse.js';
import { fromJson, mapOf, type RuleMap, type RuleValue, Timestamp } from './values.js';

const NOW = new Timestamp(Date.parse('2026-12-31T08:30:15.250Z') * 1000);
const DOCUMENTS: Record<string, object> = {
  'ships/s1': { owner: 'ada', crew: 3 },
  'ships/s2': { owner: 'can' },
};

function holds(condition: string, functions = ''): boolean {
  const source = `service cloud.firestore { match /databases/{db}/documents { ${functions}
    match /{kind}/{id} { allow update: if ${condition}; } } }`;
  const document = (path: string): RuleMap | null =>
    DOCUMENTS[path] ? new Map([['data', fromJson(DOCUMENTS[path])]]) : null;
  const lookups = new Lookups(({ segments }) => document(segments.slice(3).join('/')), 10);
  const before = { name: 'Ada', tags: ['a', 'b'], n: 1, half: 0.5, gone: true, deep: { x: null } };
  const after = { name: 'Ada', tags: ['b', 'c'], n: 2, half: 0.5, new: '', deep: { x: 1 } };
  const data = new Map<string, RuleValue>([...mapOf(after), ['at', NOW]]);
  const request = new Map<string, RuleValue>([
    ['auth', mapOf({ uid: 'ada', token: { email: 'ADA@keldo.example', email_verified: true } })],
    ['resource', new Map([['data', data]])],
    ['time', NOW],
  ]);
  const rules = parseRules(source).get('cloud.firestore')!;
  const resource = new Map([['data', mapOf(before)]]);
  return isAllowed(
    rules,
    ['databases', 'default', 'documents', 'ships', 's1'],
    'update',
    request,
    resource,
    lookups,
  );
}

const BEFORE = 'resource.data';
const AFTER = 'request.resource.data';

describe('conditions that hold', () => {
  it.each([
    '1 + 2 * 3 == 7 && (1 + 2) * 3 == 9 && 7 / 2 == 3 && 7 % 4 == 3 && -7 / 2.0 == -3.5',
    '1 == 1.0 && 1 is int && 1.0 is float && 1 is number && !(1 is float)',
    'false || true && true',
    'true ? true : int("x") == 1',
    `"it's" == 'it\\'s' && 'a' < 'b' && 'a' + 'b' == 'ab'`,
    `${BEFORE}.tags[0] == 'a' && ${BEFORE}.tags[0:1] == ['a'] && 'Ada'[0] == 'A'`,
    `${BEFORE}['name'] == 'Ada' && ${BEFORE}.deep.x == null && ${BEFORE}.deep.x is null`,
    `'name' in ${BEFORE} && !('age' in ${BEFORE}) && 'a' in ${BEFORE}.tags && 1 in [1, 2]`,
    `request.auth.token.email.lower() == 'ada@keldo.example' && ' x '.trim().size() == 1`,
    `'ABC-12'.matches('[A-Z]+-[0-9]{2}') && !'ABC-123'.matches('[A-Z]+-[0-9]{2}')`,
    `'ABC'.matches('[\\\\x{41}-\\\\x{43}]+')`,
    `'a,b;c'.split('[,;]') == ['a', 'b', 'c'] && 'a-b-c'.replace('-', '$') == 'a$b$c'`,
    `['a', 'b'].hasAll(['a']) && ['a'].hasOnly(['a', 'b']) && ['a'].hasAny(['x', 'a']) && ['a', 'b'].join('/') == 'a/b'`,
    `['a'].concat(['b']).removeAll(['a']) == ['b'] && [1, 1].toSet().size() == 1 && [1, 2].toSet() == [2, 1].toSet()`,
    `${AFTER}.tags.toSet().difference(${BEFORE}.tags.toSet()) == ['c'].toSet()`,
    `[1, 2].toSet().union([3].toSet()).size() == 3 && [1, 2].toSet().intersection([2].toSet()).hasOnly([2])`,
    `[[1], [1.0], ['1'], {'a': 1, 'b': 2}, {'b': 2, 'a': 1}].toSet().size() == 3 && ['a,"b'].hasOnly([['a', 'b'], 'a,"b'])`,
    `${BEFORE}.get('age', 7) == 7 && ${BEFORE}.get(['deep', 'y'], 'no') == 'no' && ${BEFORE}.get('age', null) == null`,
    `${AFTER}.diff(${BEFORE}).affectedKeys() == ['tags', 'n', 'new', 'gone', 'deep', 'at'].toSet()`,
    `${AFTER}.diff(${BEFORE}).addedKeys().hasOnly(['new', 'at']) && ${AFTER}.diff(${BEFORE}).removedKeys().hasOnly(['gone'])`,
    `${AFTER}.diff(${BEFORE}).changedKeys().hasAll(['n']) && ${AFTER}.diff(${BEFORE}).unchangedKeys().hasAll(['name'])`,
    `${AFTER}.at == request.time && request.time > timestamp.date(2026, 12, 31) && request.time.toMillis() > 0`,
    `request.time < request.time + duration.value(1, 'h') && request.time - duration.value(1, 'd') == timestamp.value(request.time.toMillis() - 86400000)`,
    `request.time.year() == 2026 && request.time.month() == 12 && request.time.day() == 31 && request.time.hours() == 8`,
    `request.time.seconds() == 15 && request.time.dayOfWeek() == 4 && request.time.dayOfYear() == 365`,
    `int('12') == 12 && int(2.9) == 2 && float('1.5') == 1.5 && string(12) == '12' && bool('true')`,
    `math.abs(-2) == 2 && math.floor(1.7) == 1 && math.ceil(1.2) == 2 && math.round(1.5) == 2 && math.pow(2, 3) == 8`,
    `get(/databases/$(db)/documents/ships/$(id)).data.owner == request.auth.uid`,
    `exists(/databases/$(db)/documents/ships/s2) && !exists(/databases/$(db)/documents/ships/s3)`,
    `kind == 'ships' && id == 's1'`,
  ])('%s', (condition) => {
    expect(holds(condition)).toBe(true);
  });
});

describe('an error counts as false, but yields to a decisive other side', () => {
  it.each([
    [`${BEFORE}.missing == 1`, false],
    [`!(${BEFORE}.missing == 1)`, false],
    [`${BEFORE}.missing == 1 || true`, true],
    [`true || ${BEFORE}.missing == 1`, true],
    [`!(${BEFORE}.missing == 1 && false)`, true],
    [`${BEFORE}.name`, false],
    [`${BEFORE}.name && true`, false],
    [`${BEFORE}.name.matches(1)`, false],
    [`${BEFORE}.name < 1`, false],
    [`1 / 0 == 0`, false],
    [`'x'.matches('(')`, false],
    [`get(/databases/$(db)/documents/ships/s3).data == null`, false],
  ])('%s is %s', (condition, expected) => {
    expect(holds(condition)).toBe(expected);
  });
});

it('sees parameters, local variables and the places around a function', () => {
  const functions = `function owns(ship) { let owner = get(/databases/$(db)/documents/ships/$(ship)).data.owner;
    let me = request.auth.uid; return owner == me; }`;
  expect(holds('owns(id)', functions)).toBe(true);
  expect(holds(`owns('s2')`, functions)).toBe(false);
});

describe('conditions that would not end or read too much', () => {
  const log = vi.spyOn(console, 'error');
  beforeEach(() => void log.mockImplementation(() => {}));
  afterAll(() => log.mockRestore());

  it.each([
    ['endless recursion', 'f(1)', 'function f(x) { return f(x); }'],
    [
      'calls that double at each step',
      'f(40)',
      'function f(n) { return n == 0 ? true : n > 21 ? f(n - 1) || f(n - 1) : f(n - 1) && f(n - 1); }',
    ],
    [
      'more than ten documents',
      Array.from({ length: 11 }, (_, i) => `!exists(/databases/$(db)/documents/other/o${i})`).join(' && '),
      '',
    ],
  ])('%s', (_, condition, functions) => {
    expect(holds(condition, functions)).toBe(false);
  });
  it('end at 1,000 expressions, and the log says so', () => {
    const values = (count: number) => Array(count).fill('true').join(' && ');
    expect(holds(values(500))).toBe(true); // with 499 operators between them
    expect(holds(`${values(501)} || true`)).toBe(false);
    expect(log.mock.lastCall).toEqual([
      expect.stringMatching(/refused.* 1000 expressions.*: update .*ships\/s1$/),
    ]);
  });
  it('count a document once', () => {
    const again = Array.from({ length: 30 }, () => 'exists(/databases/$(db)/documents/ships/s1)').join(
      ' && ',
    );
    expect(holds(again)).toBe(true);
  });
});

describe('mistakes are named with their line', () => {
  const inside = (line: string) =>
    `service cloud.firestore {\n  // a comment\n  match /a/{b} {\n    ${line}\n  }\n}`;
  it.each([
    ['allow reed: if true;', 'line 4: expected read, write'],
    ['allow read: if (true;', 'line 4: expected ")", found ;'],
    ['allow read: if isMe();', 'line 4: there is no function "isMe"'],
    ['allow read: if c == 1;', 'line 4: there is no variable "c"'],
    ['allow read: if math.cube(2) == 8;', 'line 4: there is no function "math.cube"'],
    ['function f(x) { return x; } allow read: if f();', 'line 4: "f" takes 1 arguments, not 0'],
    ['allow read: if b == "open;', 'line 4: unexpected'],
    ['allow read: if true; } }\n}', 'line 5: expected "service", found }'],
  ])('%s', (line, message) => {
    expect(() => parseRules(inside(line), 'my.rules')).toThrow(`my.rules, ${message}`);
  });
});
