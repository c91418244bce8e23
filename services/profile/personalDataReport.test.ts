// @vitest-environment jsdom
import { expect, test } from 'vitest';
import type { AccountDocument } from '@/services/account/accountDocument';
import { papersOf } from './exportPersonalData';
import { personalDataReport, type ReportLists } from './personalDataReport';

/** The cells of every row, by the text of its first one. */
function rowsOf(user: AccountDocument, lists?: ReportLists) {
  const page = new DOMParser().parseFromString(personalDataReport(user, lists), 'text/html');
  const rows = [...page.querySelectorAll('tbody tr')].map((row) =>
    [...row.querySelectorAll('td')].map((cell) => cell.textContent),
  );
  return { page, rows: new Map(rows.map(([first, ...others]) => [first, others])) };
}

test.each<[string, AccountDocument, string, string]>([
  ['a company by its own name', { role: 'company', companyName: 'Mavi' }, 'Ad Soyad / Şirket Adı', 'Mavi'],
  ['staff as a company', { role: 'sub-user' }, 'Hesap Türü', 'Firma / İşveren'],
  ['what is missing as a dash', {}, 'Telefon', '-'],
  [
    'a written date as it is',
    { createdAt: '2026-12-01T10:00:00.000Z' },
    'Kayıt Tarihi',
    '2026-12-01T10:00:00.000Z',
  ],
  [
    'a stored moment in words',
    { createdAt: { seconds: 0, nanoseconds: 0 } },
    'Kayıt Tarihi',
    new Date(0).toLocaleString('tr-TR'),
  ],
  ['markup as text', { bio: '</td><script>x</script> & "a"' }, 'Biyografi', '</td><script>x</script> & "a"'],
  [
    'no consent that is only a text',
    { analyticsConsent: 'true' as unknown as boolean },
    'Analitik / İstatistiksel Veri İşleme Onayı',
    'Reddedildi veya bekleniyor',
  ],
])('the report shows %s', (_, user, label, expected) => {
  expect(rowsOf(user).rows.get(label)).toEqual([expected]);
});

test('every paper of the account stands in the report, with its file or only its date', () => {
  const certificates = papersOf({
    seaman_book: { hasFile: true, expiryDate: '01.02.2030', documentNumber: 'S 1' },
    first_aid: { date: '03.04.2026' },
    coc: null,
  });
  const { rows, page } = rowsOf({ uid: 'ada' }, { certificates });
  expect(rows.get('SEAMAN BOOK')).toEqual(['S 1', '-', '01.02.2030', 'Dosya yüklü']);
  expect(rows.get('FIRST AID')).toEqual(['-', '03.04.2026', '-', 'Tarih kaydı']);
  expect(rows.has('COC')).toBe(false);
  expect(page.body.textContent).toContain('Kayıtlı başvuru bulunmamaktadır.');
});
