/*
 * Renders two marks of one name and removes them one by one, since the attribute on the page's
 * root may go only with the last.
 */
import { render } from '@testing-library/react';
import { expect, test } from 'vitest';
import { WindowMark } from './WindowMark';

test('the mark stays until the last of two overlays has gone', () => {
  const isCovered = () => document.documentElement.hasAttribute('data-foot-covered');
  const sheet = render(<WindowMark name="foot-covered" />);
  const dialog = render(<WindowMark name="foot-covered" />);
  dialog.unmount();
  expect(isCovered()).toBe(true);
  sheet.unmount();
  expect(isCovered()).toBe(false);
});
