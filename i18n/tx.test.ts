// @vitest-environment jsdom
import { createElement } from 'react';
import { renderToStaticMarkup } from 'react-dom/server';
import { beforeEach, describe, expect, test, vi } from 'vitest';

vi.mock('virtual:dictionary/en', () => ({
  default: [
    ['Kaptan', 'Master'],
    ['Kaptan‖kategori', 'Masters'],
    ['{n} sertifika', { one: '{n} certificate', other: '{n} certificates' }],
    ['{sartlar} okudum.', 'I have read {sartlar}'],
  ],
}));

/** Loads the language modules anew, as a page load does. */
async function openPage(address = '/') {
  vi.resetModules();
  history.replaceState(null, '', address);
  const language = await import('./aktifDil');
  const { loadDictionary } = await import('./dictionary');
  await loadDictionary();
  return {
    ...language,
    ...(await import('./tx')),
    ...(await import('./txj')),
    ...(await import('./tarihMetni')),
    ...(await import('./buyukHarf')),
  };
}

const deviceSpeaks = (...tags: string[]) => vi.spyOn(navigator, 'languages', 'get').mockReturnValue(tags);

beforeEach(() => {
  vi.restoreAllMocks();
  vi.unstubAllGlobals();
  localStorage.clear();
  document.head.replaceChildren();
});

describe('choice of the language', () => {
  test.each([
    ['/?lang=EN', 'ka', 'tr-TR', 'en', 'en'],
    ['/?dil=ka', null, 'tr-TR', 'ka', 'ka'],
    ['/?lang=&dil=ka', null, 'tr-TR', 'ka', 'ka'],
    ['/?lang=de&dil=ka', 'en', 'tr-TR', 'en', 'en'],
    ['/', 'ru', 'en-US', 'tr', 'ru'],
    ['/', null, 'en-US', 'tr', null],
    ['/', null, 'ka-GE', 'ka', null],
  ])('%s, stored %s, device %s: %s', async (address, stored, device, expected, storedAfter) => {
    if (stored) localStorage.setItem('keldo_dil', stored);
    deviceSpeaks(device);
    expect((await openPage(address)).aktifDil()).toBe(expected);
    expect(localStorage.getItem('keldo_dil')).toBe(storedAfter);
    expect(document.documentElement.lang).toBe(expected);
  });

  test('without local storage the file decides, unless the address does', async () => {
    const file = { text: async () => 'en\n' };
    vi.stubGlobal('localStorage', undefined);
    vi.stubGlobal('navigator', {
      languages: ['tr-TR'],
      storage: { getDirectory: async () => ({ getFileHandle: async () => ({ getFile: async () => file }) }) },
    });
    const page = await openPage();
    expect(page.kayitliDiliOku()).toBe('en');
    expect(page.tx('Kaptan')).toBe('Master');
    expect((await openPage('/?lang=ka')).aktifDil()).toBe('ka');
  });
});

test('Turkish shows the key itself and fills placeholders', async () => {
  const { tx } = await openPage('/?lang=tr');
  expect(tx('Kaptan‖kategori')).toBe('Kaptan');
  expect(tx('{n} sertifika')).toBe('{n} sertifika');
  expect(tx('{n} sertifika', {})).toBe('{n} sertifika');
  expect(tx('{n} sertifika', { n: null })).toBe(' sertifika');
  expect(tx('{a}{b}', { a: '{b}$&', b: true })).toBe('{b}$&');
  expect([tx(null), tx(''), tx(5), tx(['Kaptan', 'Gemici‖kategori'])]).toEqual([
    '',
    '',
    '5',
    'Kaptan, Gemici',
  ]);
});

test('English finds whole keys and the plural form', async () => {
  const { tx } = await openPage('/?lang=en');
  expect([tx('Kaptan'), tx('Kaptan‖kategori'), tx('Zabit‖kategori')]).toEqual(['Master', 'Masters', 'Zabit']);
  const forms = [1, '1', '01', 0, 2, 1.5, ' 1'].map((n) => tx('{n} sertifika', { n }).endsWith('s'));
  expect(forms).toEqual([false, false, false, true, true, true, true]);
  expect(tx('{n} sertifika')).toBe('{n} certificates');
  expect(tx('{n} sertifika', { days: 1, n: 5 })).toBe('5 certificate');
  tx('Çarkçı');
  tx('Bosun');
  expect(globalThis.__keldoEksikCeviriler).toEqual(new Set(['Çarkçı']));
});

test('an element stands where the translation puts its slot', async () => {
  const { txj } = await openPage('/?lang=en');
  const link = createElement('a', null, 'the terms');
  const shown = renderToStaticMarkup(txj('{sartlar} okudum.', { sartlar: link }));
  expect(shown).toBe('I have read <a>the terms</a>');
  expect(renderToStaticMarkup(txj('{a} {b} {c}', { a: 7, b: null }))).toBe('7  {c}');
});

test('Georgian dates and capitals', async () => {
  const { tarihMetni, buyukHarf } = await openPage('/?lang=ka');
  const date = new Date(2025, 2, 5, 14, 7);
  expect(tarihMetni(date, { day: '2-digit', month: 'short', hour: '2-digit', minute: '2-digit' })).toBe(
    '05 მარ., 14:07',
  );
  expect(tarihMetni(new Date(2025, 2, 9), { weekday: 'short' })).toBe('კვი');
  expect(tarihMetni(date, { day: 'numeric', month: '2-digit' })).toBe('5');
  expect(tarihMetni(date, {})).toBe('');
  expect(buyukHarf('გემი keldo')).toBe('გემი KELDO');
  const turkish = await openPage('/?lang=tr');
  expect(turkish.buyukHarf('izin')).toBe('İZİN');
  expect(turkish.tarihMetni(date, { day: 'numeric', month: 'long', year: 'numeric' })).toBe('5 Mart 2025');
});
