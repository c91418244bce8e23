import { expect, test } from 'vitest';
import { resolveNotificationPath } from './resolveNotificationPath';

test.each([
  ['', '/(app)'],
  ['/', '/(app)'],
  ['news/', '/(app)/news'],
  ['news/a/b', '/(app)/news/a%2Fb'],
  ['job/7', '/job/7'],
  ['chat/', '/(app)/chats'],
  ['applications?a=1&applicationId=x%20y', '/(app)/applications?applicationId=x%20y'],
  ['applications?applicationId=', '/(app)/applications'],
  ['chess/game/g1', '/chess/game/g1'],
  ['exam/7', '/exam/7'],
  ['/evil.example', '/evil.example'],
  ['\t/\\evil.example', '/evil.example'],
])('the link "%s" opens %s', (rest, path) => {
  expect(resolveNotificationPath({ url: `keldomobile://${rest}`, type: 'news_digest' })).toBe(path);
});

test.each([
  [{ type: 'match', jobId: '7' }, '/job/7', '/job/7'],
  [{ type: 'chat_message', appId: 'a1' }, '/chat/a1', '/chat/a1'],
  [{ type: 'new_message' }, '/(app)/chats', '/(company)/company-chats'],
  [{ type: 'support_chat', userId: 'u1' }, '/chat/support_u1', '/chat/support_u1'],
  [
    { type: 'offer_accepted', applicationId: 'a?b' },
    '/(app)/applications?applicationId=a%3Fb',
    '/(company)/company-jobs?applicationId=a%3Fb',
  ],
  [{ type: 'document_expiry' }, '/(app)/document-tracker', '/(company)/crew'],
  [{ type: 'new_application' }, '/(company)/company-jobs', undefined],
  [{ type: 'chess_move', url: 'https://keldo.example' }, '/(app)/chess', undefined],
  [{ type: 'assignment' }, null, null],
])('%o opens %s for a seafarer and %s for a company', (data, path, companyPath = path) => {
  expect(resolveNotificationPath(data)).toBe(path);
  expect(resolveNotificationPath(data, 'company')).toBe(companyPath);
});
