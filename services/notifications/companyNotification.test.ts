import { expect, test } from 'vitest';
import { ageText } from './ageText';
import { companyNotificationPath, notificationText } from './companyNotification';
import type { NotificationDocument } from './notificationDocument';

test.each([
  [{ type: 'new_application', title: 'Yeni Mesaj', applicationId: 'a' }, '/company-jobs?applicationId=a'],
  [{ type: 'interview', title: 'Personel belgesi' }, '/crew'],
  [{ type: 'system', title: 'İlan', data: { jobId: 'j' } }, '/company-jobs?jobId=j'],
  [{ type: 'system', title: 'Hoş geldiniz' }, ''],
  [{}, ''],
])('%o leads to %s', (notification, path) => {
  expect(companyNotificationPath({ id: '1', ...notification } as NotificationDocument)).toBe(
    `/(company)${path}`,
  );
});

test.each([
  [{ body: 'Aday görüşmeyi kabul etti.', name: 'Selin' }, 'Selin görüşmeyi kabul etti.'],
  [{ message: 'Merhaba', body: 'x', data: { name: 'Selin' } }, 'Selin: Merhaba'],
  [{ body: 'Selin başvurdu.', candidateName: 'Selin' }, 'Selin başvurdu.'],
  [{ name: 'Selin' }, ''],
])('%o reads "%s"', (notification, text) => {
  expect(notificationText({ id: '1', ...notification })).toBe(text);
});

test.each([
  [30, 'Az önce'],
  [59 * 60, '59 dk önce'],
  [3 * 3600, '3 sa önce'],
  [6 * 86_400, '6 gün önce'],
  [10 * 86_400, '21 Ara'],
])('%i seconds ago reads "%s"', (age, text) => {
  const now = new Date(2026, 11, 31, 12).getTime();
  expect(ageText({ seconds: now / 1000 - age, nanoseconds: 0 }, now)).toBe(text);
  expect(ageText(null, now)).toBe('');
});
