import { expect, it } from 'vitest';
import { type Data, parsePath, withChanges } from './data.js';
import { RealtimeRules } from './rules.js';

const ROOT: Data = {
  chats: { c1: { members: { ada: true }, messages: { m1: { text: 'Selam', at: 5 } } } },
  open: false,
};
const ada = { uid: 'ada', token: { email_verified: true } };
const read = (rule: string) =>
  new RealtimeRules(JSON.stringify({ rules: { chats: { $chat: { '.read': rule } } } }));

it.each([
  ['auth != null', true],
  ["auth.uid === 'ada' && data.child('members').child(auth.uid).exists()", true],
  ["data.child('members/' + auth.uid).val() == true", true],
  ["root.child('chats/' + $chat + '/members').hasChild('ece')", false],
  ["data.hasChildren(['members', 'messages'])", true],
  ["data.parent().parent().child('open').val() === false", true],
  ['$chat.matches(/^C\\d$/i) && $chat.length == 2', true],
  ["$chat.replace('c', 'd').beginsWith('d') && !$chat.contains('x')", true],
  ['now > 1000 * 60 / 2 - 1', true],
  ["'b' > 'a' && !(1 > 'a')", true],
  ['auth.token.email_verified ? data.exists() : false', true],
  ['auth.missing.deeper == null', true],
  ['data.val().text.nothing()', false],
  ['false || (true && data.nothing())', false],
  ['true || data.nothing()', true],
  ["query.limitToLast <= 10 && query.orderByChild == 'at'", true],
])('%s: %s', (rule, allowed) => {
  expect(read(rule).mayRead(['chats', 'c1'], ROOT, ada, { i: 'at', l: 10, vf: 'r' })).toBe(allowed);
});

const writing = new RealtimeRules(
  JSON.stringify({
    rules: {
      chats: {
        $chat: {
          '.write': "newData.child('members').hasChild(auth.uid)",
          messages: {
            $id: {
              '.validate': "newData.hasChildren(['text', 'at']) && newData.child('at').val() <= now",
              text: { '.validate': 'newData.isString() && newData.val().length < 10' },
              $other: { '.validate': "$other === 'at'" },
            },
          },
        },
      },
    },
  }),
);

it.each<[string, [string, Data][], boolean]>([
  ['a sound message', [['chats/c1/messages/m2', { text: 'Merhaba', at: 9 }]], true],
  ['a message that is too long', [['chats/c1/messages/m2', { text: 'Merhabalar!', at: 9 }]], false],
  [
    'a message deep inside a larger value',
    [['chats/c1', { members: { ada: true }, messages: { m2: { text: 1, at: 9 } } }]],
    false,
  ],
  ['a field that nobody expects', [['chats/c1/messages/m1/mood', 'iyi']], false],
  ['half a message', [['chats/c1/messages/m2/text', 'Selam']], false],
  [
    'both halves at once',
    [
      ['chats/c1/messages/m2/text', 'Selam'],
      ['chats/c1/messages/m2/at', 1],
    ],
    true,
  ],
  ['a time to come', [['chats/c1/messages/m2', { text: 'Selam', at: 11 }]], false],
  ['the end of a message', [['chats/c1/messages/m1', null]], true],
  ['leaving the chat', [['chats/c1/members/ada', null]], false],
  ['something without any rule', [['open', true]], false],
  [
    'an allowed and a forbidden change',
    [
      ['chats/c1/messages/m1', null],
      ['open', true],
    ],
    false,
  ],
])('judges %s', (_name, changes, allowed) => {
  const paths = changes.map(([path]) => parsePath(path));
  const after = withChanges(
    ROOT,
    changes.map(([path, value]) => [parsePath(path), value]),
  );
  expect(writing.mayWrite(paths, ROOT, after, ada, 10)).toBe(allowed);
});

it.each(['auth !=', "auth == 'x", 'a b', '(true', 'data.child(', '/abc'])('names the fault in %s', (rule) => {
  expect(() => read(rule)).toThrow(rule);
});
