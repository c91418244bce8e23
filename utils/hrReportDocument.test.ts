// @vitest-environment jsdom
import { afterEach, expect, test, vi } from 'vitest';
import type { HRReport } from './crew/hrReport';
import { buildHRReportHTML, exportHRReport } from './hrReportDocument';

/**
 * Parses the page as a browser would, so the tests compare visible text with entities decoded and
 * do not depend on the exact markup.
 */
const paperOf = (report: HRReport) => {
  const paper = new DOMParser().parseFromString(buildHRReportHTML(report), 'text/html');
  const texts = (selector: string) => [...paper.querySelectorAll(selector)].map((one) => one.textContent);
  return { paper, texts };
};
/**
 * With `fark` at 0 this entry counts as unchanged; the tests spread it and override the
 * difference.
 */
const change = { anahtar: 'a', etiket: 'Gemide', eski: 3, yeni: 3, fark: 0, yorum: '' } as const;

test('an empty report is a page of zeros', () => {
  const { paper, texts } = paperOf({ reportType: 'monthly' });
  expect(paper.title).toBe('İK Raporu — Şirket');
  expect(texts('h1, h2')).toEqual(['Aylık İK Raporu', 'Ölçümler']);
  // The page must hold up without any metrics: each figure falls back to 0, the critical share
  // included.
  expect(texts('.figures b')).toEqual(['0', '0', '0', '0 (%0)', '0', '0', '0']);
  expect(texts('.signatures div')).toEqual(['Hazırlayan', 'Onaylayan', 'Tarih']);
});

test('only what has changed is a row, and the footer tells of it', () => {
  const still = paperOf({ changes: [change] });
  expect(still.texts('tr')).toEqual([]);
  expect(still.texts('p')).toEqual(['Sayısal göstergelerde değişim yok.']);
  expect(still.texts('footer')[0]).not.toContain('Değişim tablosu');
  // One unchanged and one changed entry: only the second becomes a row, and the arrow replaces the
  // minus sign of -2.
  const moved = paperOf({ previousPeriod: 'Kasım', changes: [change, { ...change, yeni: 1, fark: -2 }] });
  expect(moved.texts('td')).toEqual(['Gemide', '3', '1', '▼ 2']);
  expect(moved.texts('small')).toEqual(['(Kasım)']);
  expect(moved.texts('footer')[0]).toContain('Değişim tablosu');
});

test('what the model wrote keeps its paragraphs and severities; an unreadable date is left out', () => {
  const { texts } = paperOf({
    generatedAt: 'dün',
    executiveSummary: 'Bir.\n\n \nİki <b>kalın</b>.\n',
    riskAssessment: [
      { severity: 'high', risk: 'Belge' },
      { severity: '?', affected: 'Ada' },
    ],
    metrics: { filo: [{ name: 'ADA', type: '', crewCount: 0 }], rutbeKapsami: 'tam' },
  });
  // Blank lines leave no empty paragraphs, and typed tags appear as text instead of turning into
  // elements.
  expect(texts('h2 ~ p')).toEqual(['Bir.', 'İki <b>kalın</b>.']);
  // Severity is matched without regard to case, and an unknown one gets the lowest badge.
  expect(texts('.risk i')).toEqual(['YÜKSEK', 'DÜŞÜK']);
  expect(texts('.sub')).toEqual(['Şirket · Oluşturulma: ']);
  expect(texts('td')).toEqual(['ADA', '—', '0']);
  // A ship without crew is marked in the fleet table.
  expect(texts('td.warning')).toEqual(['0']);
});

afterEach(() => vi.restoreAllMocks());

test.each([
  ['Gemi 7 A.Ş.', 'IK-Raporu-Gemi-7-A-Ş'],
  ['...', 'IK-Raporu-sirket'],
  [undefined, 'IK-Raporu-sirket'],
])('the window of %s is named %s, and prints once it is drawn', async (sirket, title) => {
  const page = document.implementation.createHTMLDocument();
  // Stands in for the opened window: a real event target, so that `load` can be sent by hand, with
  // a document whose `write` does nothing.
  const opened = Object.assign(new EventTarget(), {
    document: Object.assign(page, { write: vi.fn(), close: vi.fn() }),
    ...{ focus: vi.fn(), print: vi.fn() },
  });
  vi.spyOn(window, 'open').mockReturnValue(opened as unknown as Window);
  await exportHRReport({ metrics: { sirket } });
  expect(page.title).toBe(title);
  // Printing before `load` could catch a page that is not laid out yet.
  expect(opened.print).not.toHaveBeenCalled();
  opened.dispatchEvent(new Event('load'));
  expect(opened.print).toHaveBeenCalledOnce();
});
