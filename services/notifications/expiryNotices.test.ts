import { expect, test } from 'vitest';
import { formatDay } from '@/utils/dates/crewDates';
import { expiryNoticesFor } from './expiryNotices';

const inDays = (days: number) => formatDay(new Date(Date.now() + days * 86_400_000));

test('papers that end within 30 days are told, each under its own id', () => {
  const notices = expiryNoticesFor({
    walletInfo: { dateOfExpiry: inDays(-1) },
    competences: [{ validity: inDays(0), operations: [], definitions: [] }],
    trainingCertificates: [
      { name: 'İlk Yardım', dateOfExpiry: inDays(31) },
      { name: 'GMDSS', dateOfExpiry: inDays(30) },
      { dateOfExpiry: 'süresiz' },
    ],
  });
  expect(notices.map(({ id, title, message }) => [id, title, message])).toEqual([
    ['exp_warn_wallet', 'Belge Süresi Bitti', 'Gemiadamı Cüzdanı belgenizin süresi doldu.'],
    ['exp_warn_comp_0', 'Belge Süresi Yaklaştı', 'Yetkinlik belgenizin süresinin bitmesine 0 gün kaldı.'],
    ['exp_warn_cert_1', 'Belge Süresi Yaklaştı', 'GMDSS belgenizin süresinin bitmesine 30 gün kaldı.'],
  ]);
});
