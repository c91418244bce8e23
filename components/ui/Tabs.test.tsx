/*
 * Walks a row of three tabs by keyboard and checks that selection and focus arrive together, also
 * when wrapping past either end.
 */
import { render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { useState } from 'react';
import { expect, test } from 'vitest';
import { Tabs } from './Tabs';

const ITEMS = ['Bir', 'İki', 'Üç'].map((label) => ({ value: label, label }));

/**
 * Holds the value, as `Tabs` keeps none itself.
 */
function Views() {
  const [value, setValue] = useState('Bir');
  return <Tabs label="Görünüm" items={ITEMS} value={value} onChange={setValue} />;
}

test.each([
  ['{ArrowRight}', 'İki'],
  ['{ArrowLeft}', 'Üç'],
  ['{End}', 'Üç'],
  ['{End}{ArrowRight}', 'Bir'],
])('from the first tab %s chooses %s', async (keys, chosen) => {
  render(<Views />);
  // Lands on the selected tab, the only one with `tabIndex` 0.
  await userEvent.tab();
  await userEvent.keyboard(keys);
  expect(screen.getByRole('tab', { selected: true }).textContent).toBe(chosen);
  expect(document.activeElement?.textContent).toBe(chosen);
});
