import { aktifDil } from '@/i18n/aktifDil';
import { tx } from '@/i18n/tx';
import { yerelKod } from '@/i18n/yerelKod';
import type { AccountDocument } from '@/services/account/accountDocument';
import { addresses } from '@/services/settings';
import { readTime } from '@/utils/dates/readTime';
import { isCompanyRole } from '@/utils/isCompanyRole';
import { escapeHtml } from '@/utils/text/escapeHtml';

/** Of documents that differ: each fills some of these fields. */
export type ReportedApplication = {
  createdAt?: unknown;
  appliedAt?: unknown;
  jobTitle?: string;
  title?: string;
  companyName?: string;
  status?: string;
};
/** A certificate, a paper, or a member of a company's crew. */
export type ReportedCertificate = {
  name?: string;
  title?: string;
  rank?: string;
  documentNumber?: string | null;
  issueDate?: unknown;
  expiryDate?: unknown;
  status?: string;
  type?: string;
};
export type ReportLists = {
  applications?: readonly ReportedApplication[];
  certificates?: readonly ReportedCertificate[];
};

/** What a cell shows: a text, written safely. */
const valueText = (value: unknown) =>
  value === undefined || value === null || value === '' ? '-' : escapeHtml(String(value));

const timeText = (time: number | Date) => new Date(time).toLocaleString(yerelKod());

function dateText(value: unknown): string {
  if (!value) return '-';
  if (typeof value === 'string') return value;
  const time = readTime(value);
  return time === null ? '-' : timeText(time);
}

const cells = (tag: 'th' | 'td', texts: readonly string[]) =>
  `<tr>${texts.map((text) => `<${tag}>${text}</${tag}>`).join('')}</tr>`;
/** `rows` hold finished HTML. */
const table = (head: readonly string[], rows: readonly (readonly string[])[]) =>
  `<table><thead>${cells('th', head)}</thead><tbody>${rows.map((row) => cells('td', row)).join('')}</tbody></table>`;
const missing = (text: string) => `<span class="missing">${text}</span>`;
const section = (title: string, content: string) => `<section><h2>${title}</h2>${content}</section>`;

const accepted = (date: unknown) => escapeHtml(tx('Kabul Edildi ({tarih})', { tarih: dateText(date) }));

/** Everything that Keldo holds about somebody, as a page to keep or to print. */
export function personalDataReport(user: AccountDocument, lists: ReportLists = {}, now = new Date()): string {
  const { applications = [], certificates = [] } = lists;
  const isCompany = isCompanyRole(user.role);
  const title = tx('Kişisel Veri İhracı');
  const facts = [tx('Alan'), tx('Değer')];
  const [contactBefore, contactAfter] = tx(
    'Verilerinizin düzeltilmesini, silinmesini veya işlenmesine itiraz etmeniz durumunda iletişim sayfamızdan ({adres}) başvurabilirsiniz. Başvurularınız yasal süre olan 30 gün içinde yanıtlanacaktır.',
    { adres: '\n' },
  ).split('\n');
  const contactPage = escapeHtml(`${addresses.webApp}/iletisim`);

  return `<!doctype html>
<html lang="${aktifDil()}">
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>Keldo - ${title}</title>
<style>${STYLE}</style>
</head>
<body>
<header>
<h1>Keldo Videvida</h1>
<p>${tx('Kişisel Veri İhracı Raporu')} — ${timeText(now)}</p>
</header>
${section(
  tx('Kullanıcı Kimliği'),
  table(facts, [
    [tx('Kullanıcı ID'), valueText(user.uid)],
    [tx('E-posta'), valueText(user.email)],
    [tx('Hesap Türü'), isCompany ? tx('Firma / İşveren') : tx('Gemi Adamı / Aday')],
  ]),
)}
${section(
  tx('Profil Bilgileri'),
  table(facts, [
    [tx('Ad Soyad / Şirket Adı'), valueText(user.name || user.companyName)],
    [tx('Telefon'), valueText(user.phone)],
    [tx('Pozisyon'), valueText(tx(user.position))],
    [tx('Konum'), valueText(user.location)],
    [tx('Biyografi'), valueText(user.bio)],
    [tx('Kayıt Tarihi'), valueText(dateText(user.createdAt))],
  ]),
)}
${section(
  tx('Yasal Onaylar'),
  table(
    [tx('Alan'), tx('Durum')],
    [
      [
        tx('Kullanım Şartları, Gizlilik Politikası, KVKK Aydınlatma ve Çerez Politikası'),
        user.termsAcceptedAt ? accepted(user.termsAcceptedAt) : missing(tx('Kayıt bulunamadı')),
      ],
      [
        tx('Analitik / İstatistiksel Veri İşleme Onayı'),
        user.analyticsConsent === true
          ? accepted(user.analyticsConsentAt)
          : missing(tx('Reddedildi veya bekleniyor')),
      ],
    ],
  ),
)}
${section(
  tx('Başvuru Geçmişi'),
  applications.length
    ? table(
        [tx('Başvuru Tarihi'), tx('İlan Başlığı'), tx('Firma'), tx('Durum')],
        applications.map((one) => [
          valueText(dateText(one.createdAt || one.appliedAt)),
          valueText(one.jobTitle || one.title),
          valueText(one.companyName),
          valueText(one.status),
        ]),
      )
    : `<p>${missing(tx('Kayıtlı başvuru bulunmamaktadır.'))}</p>`,
)}
${section(
  tx('Sertifikalar ve Belgeler'),
  certificates.length
    ? table(
        [tx('Belge Adı'), tx('Belge No'), tx('Veriliş Tarihi'), tx('Son Geçerlilik'), tx('Durum')],
        certificates.map((one) => [
          valueText(one.name || one.title || one.rank),
          valueText(one.documentNumber),
          valueText(dateText(one.issueDate)),
          valueText(dateText(one.expiryDate)),
          valueText(one.status || one.type),
        ]),
      )
    : `<p>${missing(tx('Kayıtlı sertifika bulunmamaktadır.'))}</p>`,
)}
<footer>
<p><b>${tx('KVKK Veri Sahibi Başvuru Hakkı:')}</b> ${tx('Bu belge 6698 sayılı Kişisel Verilerin Korunması Kanunu m.11 kapsamında "veri taşınabilirliği" hakkınız doğrultusunda hazırlanmıştır.')}</p>
<p>${contactBefore}<a href="${contactPage}">${contactPage}</a>${contactAfter}</p>
<p>Keldo · ${tx('Rapor ID')}: ${escapeHtml(user.uid ?? '')}-${now.getTime()}</p>
</footer>
</body>
</html>`;
}

const STYLE = `
body { max-width: 860px; margin: 40px auto; padding: 0 20px; color: #0f172a; font: 14px/1.55 'Segoe UI', Arial, sans-serif; }
header { padding-bottom: 16px; border-bottom: 3px solid #1e3a8a; }
h1 { margin: 0; color: #1e3a8a; font-size: 26px; }
header p { margin: 4px 0 0; color: #475569; }
h2 { margin: 32px 0 10px; font-size: 17px; break-after: avoid; }
table { width: 100%; border-collapse: collapse; }
th, td { padding: 9px 12px; border: 1px solid #e2e8f0; text-align: left; vertical-align: top; overflow-wrap: anywhere; white-space: pre-line; }
th { background: #f1f5f9; font-weight: 600; }
td:nth-child(n + 4) { overflow-wrap: normal; }
tr { break-inside: avoid; }
.missing { color: #64748b; font-style: italic; }
footer { margin-top: 36px; padding-top: 16px; border-top: 1px solid #e2e8f0; color: #475569; font-size: 12px; overflow-wrap: anywhere; }
a { color: #1d4ed8; }
@media print { body { max-width: none; margin: 40px; padding: 0; } }
`;
