import { render } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { Router, RouterContext } from '@/router';
import type { KeldoDesktop } from '@/services/desktop/keldoDesktop';
import { useDroppedFile } from './useDroppedFile';

const taken = vi.fn();
const Fleet = () => {
  useDroppedFile((file, kind) => taken(file.name, kind));
  return null;
};
const drop = (name: string, type = '', base64 = 'QQ==') =>
  window.dispatchEvent(
    new CustomEvent('keldo-file-dropped', { detail: { name, type, base64, size: 1, path: '' } }),
  );

test('a screen hears what is dropped on the desktop window, by kind', () => {
  vi.stubGlobal('keldoDesktop', { isDesktopShell: true } as KeldoDesktop);
  const screen = render(
    <RouterContext value={new Router('/', false)}>
      <Fleet />
    </RouterContext>,
  );
  drop('belge.pdf');
  drop('TARAMA.PDF', 'application/pdf');
  drop('gemi', 'image/heic');
  drop('mürettebat.xls');
  drop('TARAMA.PDF');
  drop('not.txt', 'text/plain');
  drop('boş.pdf', 'application/pdf', '');
  expect(taken.mock.calls).toEqual([
    ['belge.pdf', 'pdf'],
    ['TARAMA.PDF', 'pdf'],
    ['gemi', 'image'],
    ['mürettebat.xls', 'spreadsheet'],
  ]);
  screen.unmount();
  drop('belge.pdf');
  expect(taken).toHaveBeenCalledTimes(4);
});
