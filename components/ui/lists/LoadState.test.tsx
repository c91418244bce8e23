import { render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { expect, test, vi } from 'vitest';
import { LoadState } from './LoadState';

const parts = { skeleton: <i>iskelet</i>, empty: <p>Personel yok</p>, children: <p>Selin</p> };
const shown = () => ['Personel yok', 'Selin'].filter((text) => screen.queryByText(text));

test('what shows stays while the next load runs or fails', () => {
  const page = render(<LoadState isEmpty={false} loading {...parts} />);
  expect(shown()).toEqual(['Selin']);
  page.rerender(<LoadState isEmpty={false} loading={false} failed {...parts} />);
  expect(shown()).toEqual(['Selin']);
  page.rerender(<LoadState isEmpty loading {...parts} />);
  expect(shown()).toEqual([]);
  page.rerender(<LoadState isEmpty loading={false} {...parts} />);
  expect(shown()).toEqual(['Personel yok']);
});

test('a failed load is tried again by a press, and by itself when the line is back', async () => {
  const onRetry = vi.fn();
  const onLine = vi.spyOn(navigator, 'onLine', 'get').mockReturnValue(true);
  const page = render(<LoadState isEmpty loading={false} failed onRetry={onRetry} {...parts} />);
  await userEvent.click(screen.getByRole('button', { name: 'Tekrar Dene' }));
  expect(onRetry).toHaveBeenCalledTimes(1);

  onLine.mockReturnValue(false);
  window.dispatchEvent(new Event('offline'));
  await screen.findByText('İnternet bağlantısı yok');
  expect(screen.queryByRole('button')).toBeNull();

  onLine.mockReturnValue(true);
  window.dispatchEvent(new Event('online'));
  await vi.waitFor(() => expect(onRetry).toHaveBeenCalledTimes(2));
  page.unmount();
  window.dispatchEvent(new Event('online'));
  expect(onRetry).toHaveBeenCalledTimes(2);
});
