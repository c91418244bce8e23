/*
 * Drives `SplitView` by mouse, keyboard and browser history, and checks above all where the focus
 * lands. `Applicants` plays the owner: it keeps the open name in state, and `onBack` clears it.
 * The first test makes the window narrow, so the detail covers the list; the other two leave the
 * width alone.
 */
import { render, screen, within } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { useState } from 'react';
import { afterEach, expect, test, vi } from 'vitest';
import { ListRow } from '@/components/ui/ListRow';
import { Router, RouterContext } from '@/router';
import { SplitBack, SplitView } from './SplitView';

const PEOPLE = ['Selin', 'Murat', 'Kaan'];

const router = new Router('/company-jobs', true);

function Applicants() {
  const [open, setOpen] = useState<string>();
  return (
    <RouterContext value={router}>
      <SplitView
        label="Başvuranlar"
        list={PEOPLE.map((name) => (
          <ListRow key={name} title={name} selected={name === open} onClick={() => setOpen(name)} />
        ))}
        open={open}
        detailLabel={open}
        detail={
          <>
            <SplitBack />
            <button type="button">Onayla</button>
          </>
        }
        onBack={() => setOpen(undefined)}
      />
    </RouterContext>
  );
}

/**
 * Finds buttons of the detail too, such as 'Geri'. Hidden ones do not count by role, so null also
 * means covered.
 */
const row = (name: string) => screen.queryByRole('button', { name });

// Takes back the narrow `matchMedia`, which would otherwise reach the later tests.
afterEach(() => vi.restoreAllMocks());

test('on a phone the detail takes the place of the list and gives it back, with the focus', async () => {
  // Answers yes to `(width < 64rem)`, the query of the default `lg`; a real `EventTarget` lets
  // listeners be added.
  vi.spyOn(window, 'matchMedia').mockImplementation((media) =>
    Object.assign(new EventTarget() as MediaQueryList, { media, matches: media.includes('width <') }),
  );
  // The class alone hides nothing here; without this rule the covered rows would still be found.
  render(
    <>
      <style>{String.raw`.max-lg\:invisible { visibility: hidden }`}</style>
      <Applicants />
    </>,
  );
  const openMurat = async () => {
    await userEvent.click(row('Murat')!);
    expect(row('Murat')).toBeNull();
    expect(document.activeElement).toBe(screen.getByRole('region', { name: 'Murat' }));
  };
  await openMurat();
  await userEvent.click(row('Geri')!);
  expect(document.activeElement).toBe(row('Murat'));
  expect(row('Onayla')).toBeNull();

  // Opened a second time, because the browser's own way back must end like the button: list shown,
  // row focused, address unchanged.
  await openMurat();
  await new Promise((done) => setTimeout(done, 50)); // the browser's list of visits follows a moment later
  history.back();
  expect(await screen.findByRole('button', { name: 'Murat' })).toBe(document.activeElement);
  expect(location.pathname).toBe('/company-jobs');
});

test('beside the detail arrow keys walk the list, and Tab leaves it', async () => {
  render(<Applicants />);
  await userEvent.tab();
  // Opens Selin, steps down, opens Murat. The focus stays on the row, since nothing is covered.
  await userEvent.keyboard('{Enter}{ArrowDown}{Enter}');
  expect(document.activeElement).toBe(row('Murat'));
  expect(row('Murat')?.ariaCurrent).toBe('true');

  // Kaan is passed over: Tab goes from the open row straight into the detail.
  await userEvent.tab();
  const detail = screen.getByRole('region', { name: 'Murat' });
  expect(within(detail).getAllByRole('button')).toContain(document.activeElement);
});

test('Tab passes a list without an open row in one step', async () => {
  render(
    <>
      <Applicants />
      <button type="button">Sonra</button>
    </>,
  );
  await userEvent.tab();
  await userEvent.keyboard('{ArrowDown}');
  expect(document.activeElement).toBe(row('Murat'));
  await userEvent.tab();
  expect(document.activeElement).toBe(row('Sonra'));
  // Coming from behind, the focus enters at the last row, not at Murat, where it had left.
  await userEvent.tab({ shift: true });
  expect(document.activeElement).toBe(row('Kaan'));
});
