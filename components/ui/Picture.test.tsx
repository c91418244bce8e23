import { fireEvent, render, screen } from '@testing-library/react';
import { act } from 'react';
import { expect, test } from 'vitest';
import { ConnectionContext } from './lists/useOnline';
import { Picture } from './Picture';

test('a picture that failed without a connection comes with it', () => {
  let isOnline = false;
  let report = () => {};
  const connection = {
    isConnected: () => isOnline,
    subscribe: (listener: () => void) => {
      report = listener;
      return () => {};
    },
  };
  const { container } = render(
    <ConnectionContext value={connection}>
      <Picture src="/ship.webp" fallback="Gemi" />
    </ConnectionContext>,
  );
  fireEvent.error(container.querySelector('img')!);
  screen.getByText('Gemi');
  isOnline = true;
  act(report);
  expect(container.querySelector('img')?.getAttribute('src')).toBe('/ship.webp');
});
