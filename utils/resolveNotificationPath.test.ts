/*
 * Checks which screen a pressed notification or link opens, for seafarers and for companies. A
 * link of the app's own scheme is resolved by its text, anything else by its type and ids. Where a
 * row has no company address, both roles must get the same one.
 */
import { expect, test } from 'vitest';
import { resolveNotificationPath } from './resolveNotificationPath';

// Ids are decoded and then encoded once, so "x%20y" stays as it is and "a/b" fills a single
// segment. An empty id leaves its slot open, and the next address without slots is taken.
test.each([
  ['', '/(app)', '/(company)'],
  ['/', '/(app)', '/(company)'],
  ['news/', '/(app)/news'],
  ['news/a/b', '/(app)/news/a%2Fb'],
  ['job/7', '/job/7'],
  ['chat/', '/(app)/chats', '/(company)/company-chats'],
  [
    'applications?a=1&applicationId=x%20y',
    '/(app)/applications?applicationId=x%20y',
    '/(company)/company-jobs?applicationId=x%20y',
  ],
  ['applications?applicationId=', '/(app)/applications', '/(company)/company-jobs'],
  ['chess/game/g1', '/chess/game/g1'],
  ['crew', '/(company)/crew'],
  ['exam/7', '/exam/7'],
  ['/evil.example', '/evil.example'],
  ['\t/\\evil.example', '/evil.example'],
])('the link "%s" opens %s, for a company %s', (rest, path, companyPath = path) => {
  const link = { url: `keldomobile://${rest}`, type: 'news_digest' };
  expect(resolveNotificationPath(link)).toBe(path);
  expect(resolveNotificationPath(link, 'sub-user')).toBe(companyPath);
});

// An https address is not of the app's scheme, so the type decides. "toString" is inherited by
// every plain object, so a bare lookup would find something.
test.each<[object, string | null, (string | null)?]>([
  [{ type: 'match', data: { jobId: '7' } }, '/job/7'],
  [{ type: 'match' }, '/(app)/jobs', '/(company)/company-jobs'],
  [{ type: 'chat_message', appId: 'a1' }, '/chat/a1'],
  [{ type: 'new_message' }, '/(app)/chats', '/(company)/company-chats'],
  [{ type: 'support_chat', userId: 'u1' }, '/chat/support_u1'],
  [
    { type: 'interview_updated', applicationId: 'a?b' },
    '/(app)/applications?applicationId=a%3Fb',
    '/(company)/company-jobs?applicationId=a%3Fb',
  ],
  [{ type: 'new_application', jobId: '7' }, '/(app)/applications', '/(company)/company-jobs?jobId=7'],
  [{ type: 'document_expiry' }, '/(app)/document-tracker', '/(company)/crew'],
  [{ type: 'chess_move', url: 'https://keldo.example' }, '/(app)/chess'],
  [{ type: 'toString' }, null], // of a kind that nobody knows
])('%o opens %s for a seafarer and %s for a company', (data, path, companyPath = path) => {
  expect(resolveNotificationPath(data)).toBe(path);
  expect(resolveNotificationPath(data, 'company')).toBe(companyPath);
});
