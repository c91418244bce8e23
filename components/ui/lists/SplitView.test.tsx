import { render, screen, within } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { useState } from 'react';
import { expect, test } from 'vitest';
import { ListRow } from '@/components/ui/ListRow';
import { SplitBack, SplitView } from './SplitView';

const PEOPLE = ['Selin', 'Murat', 'Kaan'];

function Applicants() {
  const [open, setOpen] = useState<string>();
  return (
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
  );
}

const row = (name: string) => screen.queryByRole('button', { name });

test('on a phone the detail takes the place of the list and gives it back, with the focus', async () => {
  render(
    <>
      <style>{String.raw`.max-lg\:invisible { visibility: hidden }`}</style>
      <Applicants />
    </>,
  );
  await userEvent.click(row('Murat')!);
  expect(row('Murat')).toBeNull();
  expect(document.activeElement).toBe(screen.getByRole('region', { name: 'Murat' }));

  await userEvent.click(row('Geri')!);
  expect(document.activeElement).toBe(row('Murat'));
  expect(row('Onayla')).toBeNull();
});

test('beside the detail arrow keys walk the list, and Tab leaves it', async () => {
  render(<Applicants />);
  await userEvent.tab();
  await userEvent.keyboard('{Enter}{ArrowDown}{Enter}');
  expect(document.activeElement).toBe(row('Murat'));
  expect(row('Murat')?.ariaCurrent).toBe('true');

  await userEvent.tab();
  const detail = screen.getByRole('region', { name: 'Murat' });
  expect(within(detail).getAllByRole('button')).toContain(document.activeElement);
});
