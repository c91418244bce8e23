// @vitest-environment jsdom
import { expect, it, vi } from 'vitest';
import { openExternal, openExternalLate } from './openExternal';

it('opens web pages and nothing else', () => {
  const open = vi.spyOn(window, 'open').mockReturnValue(null);
  for (const address of [
    'javascript:alert(1)',
    ' data:text/html,x',
    'file:///etc/passwd',
    'https://[',
    '',
    null,
  ]) {
    expect(openExternal(address)).toBe(false);
    expect(openExternalLate(address ?? '')).toBe(false);
  }
  expect(open).not.toHaveBeenCalled();
  expect(openExternal('HTTPS://ornek.com/a?b=c')).toBe(true);
  expect(open).toHaveBeenCalledWith('HTTPS://ornek.com/a?b=c', '_blank', 'noopener,noreferrer');
});

it('tells when the browser holds a late window back, and leaves an open one no way to this page', () => {
  const open = vi.spyOn(window, 'open').mockReturnValue(null);
  expect(openExternalLate('https://ornek.com/')).toBe(false);
  const tab = { opener: window, location: { replace: vi.fn() } };
  open.mockReturnValue(tab as unknown as Window);
  expect(openExternalLate('https://ornek.com/')).toBe(true);
  expect(tab.opener).toBeNull();
  expect(tab.location.replace).toHaveBeenCalledWith('https://ornek.com/');
});
