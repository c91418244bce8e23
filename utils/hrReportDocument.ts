/*
 * Turns an HR report into one self-contained HTML page and sends it to the printer through a
 * window of its own. `exportHRReport` has `buildHRReportHTML` put the sections together, writes
 * the result into the window and prints once it has loaded. The section functions return an empty
 * string when the report has nothing for them, so they can be joined without checks. Values from
 * the report go through `safe` before they enter the markup, because the small builders for cells,
 * rows and paragraphs insert what they are given unchanged.
 */
import { aktifDil } from '@/i18n/aktifDil';
import { tarihMetni } from '@/i18n/tarihMetni';
import { tx, txk } from '@/i18n/tx';
import type { HRReport, ReportChange, ReportMetrics, ReportRisk } from './crew/hrReport';
import { readTime } from './dates/readTime';
import { escapeHtml } from './text/escapeHtml';

/** A value of the report as it may stand in the page. */
const safe = (value: unknown) => escapeHtml(value == null ? '' : String(value));
/**
 * Anything that is not an array, such as a missing field or a single string, counts as empty, so
 * callers can use `map` and `length` without checking.
 */
const list = <Entry>(value: readonly Entry[] | undefined): readonly Entry[] =>
  Array.isArray(value) ? value : [];

/**
 * Filled once when the module loads; the texts pass through `tx` only when a page is built.
 */
const PERIODS = {
  monthly: txk('Aylık'),
  quarterly: txk('Çeyreklik'),
  annual: txk('Yıllık'),
  compliance: txk('Uyum'),
};
/**
 * The keys are in capitals because `riskCard` converts the severity before looking it up.
 */
const SEVERITIES = {
  HIGH: { badge: txk('YÜKSEK'), color: '#dc2626' },
  MEDIUM: { badge: txk('ORTA'), color: '#d97706' },
  LOW: { badge: txk('DÜŞÜK'), color: '#64748b' },
};
/**
 * The empty key is the neutral colour, also used for a verdict that is not listed.
 */
const VERDICT_COLORS = { iyi: '#059669', kotu: '#dc2626', '': '#475569' };

// Everything below this line puts together finished HTML.

type Look = 'number' | 'warning' | 'number warning';
/**
 * Finished HTML, alone or with the classes for its cell. Text from the report must be escaped
 * before it gets here.
 */
type Cell = string | [html: string, look: Look];

function cell(tag: 'th' | 'td', content: Cell) {
  // For a plain string `look` stays undefined and the cell gets no class.
  const [html, look] = typeof content === 'string' ? [content] : content;
  return `<${tag}${look ? ` class="${look}"` : ''}>${html}</${tag}>`;
}
const row = (tag: 'th' | 'td', cells: readonly Cell[]) =>
  `<tr>${cells.map((content) => cell(tag, content)).join('')}</tr>`;
/**
 * Head and body take the same kind of cell, so a column of numbers has to be marked in both to
 * line up.
 */
const table = (head: readonly Cell[], rows: readonly (readonly Cell[])[]) =>
  `<table><thead>${row('th', head)}</thead><tbody>${rows.map((cells) => row('td', cells)).join('')}</tbody></table>`;

/**
 * Only the note is escaped here: pass it raw, but the title as finished HTML. An empty note leaves
 * no brackets behind.
 */
const heading = (title: string, note?: string) =>
  `<h2>${title}${note ? `<small>(${safe(note)})</small>` : ''}</h2>`;
const paragraph = (html: string, look?: 'warning') => `<p${look ? ` class="${look}"` : ''}>${html}</p>`;
/**
 * The percent sign is part of the translated text, so a language can put it before or after the
 * number.
 */
const share = (percent: unknown) => tx('%{n}', { n: safe(percent ?? 0) });

function figures(metrics: Partial<ReportMetrics>) {
  // The critical figure joins count and share in one box: 2 people and a share of 5 read "2 (%5)"
  // in Turkish.
  const boxes: [string, unknown][] = [
    [tx('Toplam personel'), metrics.toplamPersonel],
    [tx('Gemide'), metrics.gemide],
    [tx('İzinde'), metrics.izinde],
    [tx('Kritik personel'), `${metrics.kritikPersonel ?? 0} (${share(metrics.kritikOran)})`],
    [tx('Gemi sayısı'), metrics.toplamGemi],
    [tx('Açık ilan'), metrics.acikIlan],
    [tx('Toplam başvuru'), metrics.toplamBasvuru],
  ];
  const html = boxes.map(([label, value]) => `<div><span>${label}</span><b>${safe(value ?? 0)}</b></div>`);
  return `${heading(tx('Ölçümler'))}<div class="figures">${html.join('')}</div>`;
}

/**
 * The names are joined first and escaped as a whole; `text` must contain the placeholder
 * `{liste}`. Without names there is no paragraph.
 */
const named = (text: string, names: readonly string[]) =>
  names.length ? paragraph(tx(text, { liste: safe(names.join(', ')) }), 'warning') : '';

/**
 * 0, a missing value and text that is not a number all count as no change. The table and the
 * footer share this test, so they agree on whether there is a table.
 */
const isChange = ({ fark }: ReportChange) => Boolean(Number(fark));

function changeRow({ etiket, eski, yeni, fark, yorum }: ReportChange): Cell[] {
  const color = VERDICT_COLORS[yorum] ?? VERDICT_COLORS[''];
  // The arrow carries the sign, so the number is shown without it: -2 becomes "▼ 2". Zero would
  // also point down, but `isChange` has removed such entries before.
  const change = `${fark > 0 ? '▲' : '▼'} ${Math.abs(fark)}`;
  return [
    safe(tx(etiket)),
    [safe(eski), 'number'],
    [safe(yeni), 'number'],
    [`<b style="color:${color}">${change}</b>`, 'number'],
  ];
}

/**
 * Knows three outcomes: no comparison at all gives nothing, a comparison without differences gives
 * a sentence saying so, and otherwise the changed entries are listed.
 */
function changeTable({ changes, previousPeriod }: HRReport) {
  const all = list(changes);
  if (!all.length) return '';
  const rows = all.filter(isChange).map(changeRow);
  if (!rows.length)
    return heading(tx('Önceki rapora göre')) + paragraph(tx('Sayısal göstergelerde değişim yok.'));
  // The return type is needed: without it TypeScript would infer an array of strings instead of a
  // pair of text and look.
  const numbers = [tx('Önceki'), tx('Şimdi'), tx('Değişim')].map((text): Cell => [text, 'number']);
  return heading(tx('Önceki rapora göre'), previousPeriod) + table([tx('Gösterge'), ...numbers], rows);
}

/**
 * Rank and issue are translated first and escaped afterwards, so the lookup sees the raw text. The
 * surrounding `people` element gives this table its fixed column widths.
 */
const criticalTable = ({ kritikListe }: Partial<ReportMetrics>) =>
  list(kritikListe).length
    ? heading(tx('Kritik durumdaki personel')) +
      `<div class="people">${table(
        [tx('Ad‖kişi'), tx('Rütbe'), tx('Gemi'), tx('Durum')],
        list(kritikListe).map(({ name, rank, vessel, issue }) => [
          safe(name),
          safe(tx(rank)),
          safe(vessel) || '—',
          [safe(tx(issue)), 'warning'],
        ]),
      )}</div>`
    : '';

/**
 * The coverage appears beside the heading only if it is something other than `tam`, as a hint that
 * the distribution is not complete.
 */
const rankTable = ({ rutbeDagilimi, rutbeKapsami }: Partial<ReportMetrics>) =>
  list(rutbeDagilimi).length
    ? heading(tx('Rütbe dağılımı'), rutbeKapsami === 'tam' ? '' : rutbeKapsami) +
      table(
        [tx('Rütbe'), [tx('Kişi'), 'number'], [tx('Oran'), 'number']],
        list(rutbeDagilimi).map(({ rutbe, adet, yuzde }) => [
          safe(tx(rutbe)),
          [safe(adet), 'number'],
          [share(yuzde), 'number'],
        ]),
      )
    : '';

/**
 * A crew of 0, or one that is missing or not a number, is set in the warning colour. An empty type
 * shows a dash, so the cell is not blank.
 */
const fleetTable = ({ filo }: Partial<ReportMetrics>) =>
  list(filo).length
    ? heading(tx('Filo')) +
      table(
        [tx('Gemi'), tx('Tipi'), [tx('Personel'), 'number']],
        list(filo).map(({ name, type, crewCount }) => [
          safe(name),
          safe(tx(type)) || '—',
          [safe(crewCount ?? 0), Number(crewCount) ? 'number' : 'number warning'],
        ]),
      )
    : '';

function riskCard({ severity, risk, affected, mitigation }: Partial<ReportRisk>) {
  // `toUpperCase` ignores the language of the browser. The locale-aware variant would turn "high"
  // into "HİGH" in Turkish and miss the key.
  const level = String(severity ?? '').toUpperCase();
  // A missing or unknown severity is shown as LOW, so the risk itself still appears.
  const { badge, color } = SEVERITIES[level as keyof typeof SEVERITIES] ?? SEVERITIES.LOW;
  return `<div class="risk" style="border-color:${color}">
<div><b>${safe(risk)}</b><i style="background:${color}">${tx(badge)}</i></div>
${affected ? `<p class="affected">${tx('Etkilenen: {affected}', { affected: safe(affected) })}</p>` : ''}
${mitigation ? paragraph(safe(mitigation)) : ''}</div>`;
}

/**
 * Collects the written parts of the report, each with its heading and only if it has content.
 */
function narrative(report: HRReport) {
  const { executiveSummary, nextPeriodFocus } = report;
  const [highlights, risks, advice] = [
    list(report.highlights),
    list(report.riskAssessment),
    list(report.recommendations),
  ];
  // One separator swallows a line break together with all the white space around it, so "Bir.\n\n
  // \nİki" gives two paragraphs and no empty one between them. Trimming first keeps a final line
  // break from adding one at the end.
  const paragraphs = String(executiveSummary ?? '')
    .trim()
    .split(/\s*[\r\n]\s*/);
  // A part without content leaves `undefined`, an empty string or the length 0 here. The filter
  // has to run before the join, or a 0 would be printed on the page.
  return [
    executiveSummary &&
      heading(tx('Yönetici özeti')) + paragraphs.map((text) => paragraph(safe(text))).join(''),
    highlights.length &&
      `${heading(tx('Öne çıkanlar'))}<ul>${highlights.map((text) => `<li>${safe(text)}</li>`).join('')}</ul>`,
    risks.length && heading(tx('Riskler')) + risks.map(riskCard).join(''),
    advice.length &&
      heading(tx('Öneriler')) +
        table(
          [tx('Alan'), tx('Öneri'), tx('Öncelik'), tx('Süre')],
          advice.map(({ area, recommendation, priority, timeline }) =>
            [area, recommendation, priority, timeline].map(safe),
          ),
        ),
    nextPeriodFocus && heading(tx('Sonraki dönem odağı')) + paragraph(safe(nextPeriodFocus)),
  ]
    .filter(Boolean)
    .join('\n');
}

function creationDate({ generatedAt }: HRReport) {
  // A report without a creation time counts as created now, whereas a time that cannot be read
  // leaves the date blank rather than showing a wrong one.
  const time = generatedAt ? readTime(generatedAt) : Date.now();
  // Compared with `null` because 0 is a valid time, the start of 1970.
  if (time === null) return '';
  return safe(tarihMetni(new Date(time), { day: '2-digit', month: 'long', year: 'numeric' }));
}

/** The whole report as a page to print. Whatever people have typed stands in it as text. */
export function buildHRReportHTML(report: HRReport): string {
  const { reportTitle, reportType, period, metrics = {} } = report;
  // Escaped once here, so the template below inserts it as it is.
  const company = safe(metrics.sirket || tx('Şirket'));
  const tarih = creationDate(report);
  // A missing or unknown type finds no entry and is called "Dönemsel"; the exclamation mark only
  // satisfies the compiler.
  const donem = tx(PERIODS[reportType!] ?? txk('Dönemsel'));
  // The sentence about the comparison becomes `false` when no figure has changed, and is filtered
  // out when the footer is written.
  const sources = [
    tx(
      'Ölçümler bölümü ile personel, filo ve ilan tabloları {sirket} hesabındaki kayıtlardan {tarih} tarihinde hesaplanmıştır.',
      { sirket: company, tarih },
    ),
    list(report.changes).some(isChange) &&
      tx(
        'Değişim tablosu, bu şirket için üretilmiş bir önceki raporun ölçümleriyle karşılaştırılarak hesaplanmıştır.',
      ),
    tx(
      'Yönetici özeti, öne çıkanlar, riskler ve öneriler yapay zekâ tarafından bu ölçümler yorumlanarak üretilmiştir; karar öncesi doğrulanmalıdır.',
    ),
    tx('Bu belge Keldo Videvida tarafından otomatik oluşturulmuştur.'),
  ];
  const signatures = [tx('Hazırlayan'), tx('Onaylayan'), tx('Tarih')];
  // `STYLE` is declared further down as a constant. That works because this function is called
  // only after the whole module has been evaluated.
  return `<!doctype html>
<html lang="${aktifDil()}">
<head><meta charset="utf-8"><title>${safe(reportTitle || tx('İK Raporu'))} — ${company}</title><style>${STYLE}</style></head>
<body>
<header>
<div class="brand"><span lang="en">Keldo Videvida</span> · ${tx('İnsan Kaynakları Raporu')}</div>
<h1>${reportTitle ? safe(reportTitle) : tx('{donem} İK Raporu', { donem })}</h1>
<div class="sub"><b>${company}</b>${period ? ` · ${safe(period)}` : ''} · ${tx('Oluşturulma: {tarih}', { tarih })}</div>
</header>
${figures(metrics)}
${named('Personel atanmamış gemiler: {liste}', list(metrics.personelsizGemiler))}
${named('Hiç başvuru almamış ilanlar: {liste}', list(metrics.basvurusuzIlanlar))}
${changeTable(report)}
${criticalTable(metrics)}
${rankTable(metrics)}
${fleetTable(metrics)}
${narrative(report)}
<div class="signatures">${signatures.map((label) => `<div>${label}</div>`).join('')}</div>
<footer><b>${tx('Verinin kaynağı:')}</b> ${sources.filter(Boolean).join(' ')}</footer>
</body>
</html>`;
}

/** What the browser offers as the name of the PDF. */
function windowTitle({ metrics }: HRReport) {
  // Each run of characters other than letters and digits becomes a single hyphen, so removing one
  // at either end is enough: "Gemi 7 A.Ş." gives "Gemi-7-A-Ş-" and then "Gemi-7-A-Ş". Letters of
  // every script are kept.
  const slug = (metrics?.sirket ?? '').replace(/[^\p{L}\p{N}]+/gu, '-').replace(/^-|-$/g, '');
  // A name made up of punctuation alone leaves an empty slug, as does a missing one.
  return `IK-Raporu-${slug || 'sirket'}`;
}

/** Writes the page into a window of its own, which then asks where to print it. */
export async function exportHRReport(report: HRReport): Promise<void> {
  // Built before the window opens, so an error in the report does not leave an empty window
  // behind.
  const html = buildHRReportHTML(report);
  // Nothing is awaited before this call, because browsers tend to block windows that are not
  // opened directly from a click.
  const opened = window.open('', '_blank');
  // A blocked window comes back as `null`. As the function is async, the caller receives this as a
  // rejected promise.
  if (!opened) throw new Error(tx('Açılır pencere engellendi. Tarayıcınızın pop-up iznini açın.'));
  const page = opened.document;
  page.write(html);
  // Has to follow the writing, which brings the page's own title with it.
  page.title = windowTitle(report);
  // Writing has removed every earlier listener.
  opened.addEventListener('load', () => {
    // Brings the new window to the front, so that the print dialog belongs to what the user sees.
    opened.focus();
    opened.print();
  });
  // Ends the writing, without which the page would go on loading and `load` would not fire. The
  // listener is therefore in place before this call.
  page.close();
}

/** Browsers would set Georgian capitals in a headline script. */
const STYLE = `
html:lang(ka) * { text-transform: none !important; letter-spacing: normal !important }
@page { size: A4; margin: 18mm 15mm }
* { box-sizing: border-box }
body { margin: 0; font: 11pt/1.55 system-ui, sans-serif; color: #0f172a; overflow-wrap: anywhere;
  font-variant-numeric: tabular-nums; -webkit-print-color-adjust: exact; print-color-adjust: exact }
@media screen { body { max-width: 210mm; margin: 0 auto; padding: 18mm 15mm } }
header { padding-bottom: 12px; border-bottom: 3px solid #2563eb }
.brand { font-size: 9pt; font-weight: 800; letter-spacing: .08em; text-transform: uppercase; color: #2563eb }
h1 { margin: 6px 0 2px; font-size: 19pt; font-weight: 800; line-height: 1.2; letter-spacing: -.02em }
.sub { font-size: 10pt; color: #475569 }
.sub b { color: #0f172a }
h2 { margin: 22px 0 10px; padding-bottom: 5px; border-bottom: 1px solid #e2e8f0; font-size: 12.5pt; font-weight: 800;
  line-height: 1.3; letter-spacing: -.01em; break-after: avoid }
h2 small { margin-left: 6px; font-size: 9pt; font-weight: 600; letter-spacing: 0; color: #d97706 }
p { margin: 0 0 8px }
ul { margin: 0; padding-left: 20px }
.figures { display: flex; flex-wrap: wrap; gap: 10px; padding-right: 1px }
.figures div { flex: 1 1 120px; min-width: 22%; padding: 9px 12px 8px; border: 1px solid #e2e8f0; border-radius: 8px }
.figures span { display: block; font-size: 8.5pt; font-weight: 700; line-height: 1.35; letter-spacing: .03em;
  text-transform: uppercase; color: #475569 }
.figures b { display: block; font-size: 15pt; font-weight: 800; line-height: 1.35; letter-spacing: -.01em }
.warning { font-weight: 700; color: #b91c1c }
p.warning { margin: 12px 0 0; font-size: 10pt }
table { width: 100%; border-collapse: collapse; break-inside: avoid }
tr { break-inside: avoid }
th { padding: 0 10px 5px 0; border-bottom: 2px solid #cbd5e1; font-size: 8.5pt; font-weight: 700; letter-spacing: .03em;
  text-align: left; text-transform: uppercase; color: #475569 }
td { padding: 6px 10px 6px 0; border-bottom: 1px solid #e2e8f0; font-size: 10pt; line-height: 1.4; vertical-align: top }
td:first-child { font-weight: 600 }
td b { font-weight: 800 }
th:last-child, td:last-child { padding-right: 0 }
.number { text-align: right; white-space: nowrap }
.people th { width: 23% }
.people th:first-child { width: 20% }
.people th:nth-child(2) { width: 30% }
.risk { margin-bottom: 10px; padding: 9px 12px; border-left: 4px solid #64748b; border-radius: 0 8px 8px 0; background: #f8fafc;
  break-inside: avoid }
.risk div { display: flex; align-items: flex-start; justify-content: space-between; gap: 12px }
.risk i { flex: none; padding: 2px 9px; border-radius: 99px; font-size: 7.5pt; font-weight: 800; font-style: normal;
  white-space: nowrap; color: #fff }
.risk p { margin: 3px 0 0; font-size: 10pt }
.risk .affected { font-size: 9pt; color: #475569 }
.signatures { display: flex; gap: 40px; margin-top: 56px; break-inside: avoid }
.signatures div { flex: 1; padding-top: 6px; border-top: 1px solid #94a3b8; font-size: 9pt; color: #475569 }
footer { margin-top: 28px; padding-top: 10px; border-top: 1px solid #e2e8f0; font-size: 8.5pt; color: #475569;
  break-inside: avoid }
`;
