import { expect, it, vi } from 'vitest';
import { openExternal } from './openExternal';

it('opens web pages and nothing else', () => {
  const open = vi.spyOn(window, 'open').mockReturnValue(null);
  for (const address of [
    'javascript:alert(1)',
    ' data:text/html,x',
    'file:///etc/passwd',
    'https://[',
    '',
    null,
  ])
    expect(openExternal(address)).toBe(false);
  expect(open).not.toHaveBeenCalled();
  expect(openExternal('HTTPS://ornek.com/a?b=c')).toBe(true);
  expect(open).toHaveBeenCalledWith('HTTPS://ornek.com/a?b=c', '_blank', 'noopener,noreferrer');
});
