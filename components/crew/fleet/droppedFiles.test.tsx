/*
 * Checks how the ship sheet's state and the uploader's list take files that are dropped on the
 * desktop shell. Both hooks run without any of the sheet's components, under a router alone. A
 * drop is played by sending a window event, and the tests then read what the hooks return. The
 * order of the steps matters, since each drop builds on what the earlier ones left behind.
 */
import { act, renderHook } from '@testing-library/react';
import type { ReactNode } from 'react';
import { beforeEach, expect, test, vi } from 'vitest';
import { Router, RouterContext } from '@/router';
import type { KeldoDesktop } from '@/services/desktop/keldoDesktop';
import { useShipSheet } from './sheet/useShipSheet';
import { useParticularsFiles } from './uploader/useParticularsFiles';

vi.mock('./sheet/shipPhotoFile', () => ({
  // Adds to the whole name, so 'yildiz.jpg' becomes 'yildiz.jpg.webp'; the first test recognises
  // the converted photo by that.
  shipPhotoOfDrop: async ({ name }: { name: string }) => new File([], `${name}.webp`),
}));

const around = ({ children }: { children: ReactNode }) => (
  <RouterContext value={new Router('/', false)}>{children}</RouterContext>
);
/**
 * Acts as one whole drop: when it resolves, the state is ready to be read.
 */
const drop = (name: string, type: string) =>
  act(async () => {
    const detail = { name, type, base64: 'QQ==', size: 1, path: '' };
    window.dispatchEvent(new CustomEvent('keldo-file-dropped', { detail }));
    // Waits for modules that are loaded on demand during the drop; without it the expectations
    // could run before the file was handled.
    await vi.dynamicImportSettled();
  });
const ship = { id: 'ada', name: 'M/V ADA', imo: '9001054' };

// Only this one member is given; the cast covers the rest, so reading another yields undefined.
beforeEach(() => void vi.stubGlobal('keldoDesktop', { isDesktopShell: true } as KeldoDesktop));

test('a PDF dropped after an edit was closed begins with an empty form, not over the edited ship', async () => {
  const { result: sheet } = renderHook(useShipSheet, { wrapper: around });
  act(() => sheet.current.edit(ship));
  expect(sheet.current).toMatchObject({
    open: true,
    tab: 'manual',
    draft: { ship, form: { imo: '9001054' } },
  });
  act(() => sheet.current.onClose());
  // Plays an answer that arrives after closing. Its photoUrl must not turn up in the next draft.
  act(() => sheet.current.change({ form: { photoUrl: 'https://late' } }));
  // A picture alone leaves the sheet closed, but it is remembered: the draft that the PDF opens
  // carries it as its photo.
  await drop('yildiz.jpg', 'image/jpeg');
  expect(sheet.current.open).toBe(false);
  await drop('yildiz.pdf', 'application/pdf');
  expect(sheet.current).toMatchObject({ open: true, tab: 'pdf', draft: { form: { imo: '', photoUrl: '' } } });
  expect(sheet.current.draft.ship).toBeUndefined();
  expect(sheet.current.draft.photo?.name).toBe('yildiz.jpg.webp');
});

test('the uploader lists a file once that the screen hands over too, and twice when it is dropped twice', async () => {
  // Both hooks live in one render, so a single drop can reach the list directly and through
  // handedFiles. One entry must come of it.
  const { result } = renderHook(() => useParticularsFiles(useShipSheet().handedFiles), { wrapper: around });
  await drop('ada.pdf', 'application/pdf');
  expect(result.current.files.map(({ name }) => name)).toEqual(['ada.pdf']);
  await drop('ada.pdf', 'application/pdf');
  // A file without a name gets one, here 'Gemi_Gorseli.png'.
  await drop('', 'image/png');
  // Neither this name nor its empty type is accepted, so the list stays at three.
  await drop('liste.xls', '');
  expect(result.current.files.map(({ name, mimeType }) => [name, mimeType])).toEqual([
    ['ada.pdf', 'application/pdf'],
    ['ada.pdf', 'application/pdf'],
    ['Gemi_Gorseli.png', 'image/png'],
  ]);
  expect(result.current.chosen?.name).toBe('Gemi_Gorseli.png');
});
