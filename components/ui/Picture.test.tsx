/*
 * Checks when `Picture` shows its image and when its fallback: after a failed load, for an address
 * that is not trusted, and for an image with too many points. Connection and trust come in through
 * contexts, and load events are fired by hand, as the test DOM fetches no pictures.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { act, type ReactNode } from 'react';
import { expect, test } from 'vitest';
import { ConnectionContext } from './lists/useOnline';
import { Picture, TrustedPictures } from './Picture';

test('a picture that failed without a connection comes with it', () => {
  let isOnline = false;
  // Replaced by the listener when `Picture` subscribes, which it does only after a failure;
  // calling it plays the connection's news.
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
  // Must come before `report`: the listener asks `isConnected` and would otherwise leave the
  // failure standing.
  isOnline = true;
  act(report);
  expect(container.querySelector('img')?.getAttribute('src')).toBe('/ship.webp');
});

test('nothing is asked of an address that nobody trusts, unless the picture is of the open web', () => {
  const sources = (picture: ReactNode) => {
    const trusted = (address: string) => address.startsWith('/');
    const { container } = render(<TrustedPictures value={trusted}>{picture}</TrustedPictures>);
    return container.querySelector('img')?.getAttribute('src') ?? container.textContent;
  };
  const stranger = 'https://evil.example/a.webp';
  const small = `https://scales.example/?url=${stranger}`;
  expect(sources(<Picture src={stranger} small={small} fallback="Ada" />)).toBe('Ada');
  // Trust is judged by `src` alone, so the scaled address is used although it does not start with
  // "/" itself.
  expect(sources(<Picture src="/a.webp" small={small} fallback="Ada" />)).toBe(small);
  expect(sources(<Picture fromAnywhere src={stranger} fallback="Ada" />)).toBe(stranger);
});

test('a picture with more points than a phone can bear is never seen', () => {
  const { container } = render(<Picture src="/huge.png" fallback="Ada" />);
  const image = container.querySelector('img')!;
  expect(image.style.opacity).toBe('0'); // until its size is known
  const load = (side: number) => {
    // The test DOM decodes nothing, so the size is set by hand; `configurable` allows the second
    // call to define it again.
    for (const name of ['naturalWidth', 'naturalHeight'])
      Object.defineProperty(image, name, { value: side, configurable: true });
    fireEvent.load(image);
  };
  // 6000 × 6000 makes 36 million points and is shown; 16,000 × 16,000 makes 256 million and counts
  // as failed.
  load(6000);
  expect(image.style.opacity).toBe('');
  load(16_000);
  screen.getByText('Ada');
});
