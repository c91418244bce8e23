/*
 * Exercises `Table` through its roles, as a reader with mouse or keyboard meets it. The cases
 * cover the order after presses on the heads, the box for all rows beside a filter, and keyboard
 * movement through a list too long to be drawn whole. Each page is rendered inside one shared
 * router, and the rows are found by their names.
 */
import { render as renderPage, screen, within } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { type ReactNode, useState } from 'react';
import { expect, test } from 'vitest';
import { Router, RouterContext } from '@/router';
import type { Column } from './columns';
import { Table } from './Table';

type Sailor = { name: string; days?: number };
const COLUMNS: Column<Sailor>[] = [
  { title: 'Personel', cell: (row) => row.name, sortBy: (row) => row.name },
  { title: 'Kalan Gün', cell: (row) => row.days ?? '–', figures: true, sortBy: (row) => row.days },
];
const CREW: Sailor[] = [
  { name: 'Ömer', days: 100 },
  { name: 'Şule' },
  { name: 'Orhan', days: 9 },
  { name: 'Çağla', days: 20 },
  { name: 'Suna', days: 3 },
  { name: 'Cem', days: 50 },
];
const byName = { rowKey: (row: Sailor) => row.name, rowName: (row: Sailor) => row.name };

const router = new Router('/crew', false);
const render = (page: ReactNode) =>
  renderPage(page, { wrapper: ({ children }) => <RouterContext value={router}>{children}</RouterContext> });

/**
 * Drops the head row, then reads the first cell of each row. That cell is the name only while the
 * table has no boxes, which would come before it.
 */
const names = () => {
  const [, ...rows] = screen.getAllByRole('row');
  return rows.map((row) => within(row).getAllByRole('cell')[0]?.textContent);
};

test('sorts as the language does, what is missing last', async () => {
  render(<Table label="Personel" columns={COLUMNS} rows={CREW} {...byName} />);
  const press = (title: string) =>
    userEvent.click(within(screen.getByRole('columnheader', { name: title })).getByRole('button'));

  await press('Personel');
  // Neither code points nor bare letters give this order: the first would put Çağla after Suna,
  // the second before Cem.
  expect(names()).toEqual(['Cem', 'Çağla', 'Orhan', 'Ömer', 'Suna', 'Şule']);
  await press('Kalan Gün');
  // As numbers 3, 9, 20, 50, 100; compared as text, 100 would come first. Şule has no days and
  // stays last here and in the reversed order below.
  expect(names()).toEqual(['Suna', 'Orhan', 'Çağla', 'Cem', 'Ömer', 'Şule']);
  await press('Kalan Gün');
  expect(names()).toEqual(['Ömer', 'Cem', 'Çağla', 'Orhan', 'Suna', 'Şule']);
  expect(screen.getByRole('columnheader', { name: 'Kalan Gün' }).ariaSort).toBe('descending');
});

/**
 * Holds the chosen keys as a page would, and prints them sorted, so that a test can also see keys
 * whose rows are filtered out.
 */
function Choosing({ rows }: { rows: readonly Sailor[] }) {
  const [chosen, choose] = useState<ReadonlySet<string>>(new Set(['Suna']));
  return (
    <>
      <Table label="Personel" columns={COLUMNS} rows={rows} chosen={chosen} onChoose={choose} {...byName} />
      <output>{[...chosen].sort().join()}</output>
    </>
  );
}

test('ticks the rows that show and leaves alone those that a filter hides', async () => {
  const page = render(<Choosing rows={CREW} />);
  const all = () =>
    within(screen.getByRole('table')).getByRole<HTMLInputElement>('checkbox', { name: 'Tümünü seç' });
  // Suna is one of six rows, so the box is mixed.
  expect(all().indeterminate).toBe(true);

  // Only Ömer and Şule remain. Suna is still chosen but no longer counts for the box, which
  // compares the chosen rows with those given.
  page.rerender(<Choosing rows={CREW.slice(0, 2)} />);
  expect(all().indeterminate).toBe(false);
  await userEvent.click(all());
  expect(screen.getByRole('status').textContent).toBe('Suna,Ömer,Şule');
  await userEvent.click(screen.getByRole('checkbox', { name: 'Şule' }));
  expect(all().indeterminate).toBe(true);
  // From the mixed state the first press ticks both rows and the second clears both. Suna outlasts
  // them, as only keys of the given rows are added or deleted.
  await userEvent.click(all());
  await userEvent.click(all());
  expect(screen.getByRole('status').textContent).toBe('Suna');
});

test('two thousand rows are one stop of the Tab key, and the arrow keys reach each of them', async () => {
  const crew = Array.from({ length: 2000 }, (_, at) => ({ name: `Denizci ${at}` }));
  const opened: string[] = [];
  render(
    <>
      <div
        data-list
        style={{ overflowY: 'auto' }}
        ref={(area) => {
          // A fixed height of 600 bounds how many rows are drawn. React also calls the ref with
          // null on removal, hence the check.
          if (area) Object.defineProperty(area, 'clientHeight', { value: 600 });
        }}
      >
        <Table
          label="Personel"
          columns={COLUMNS.map((column) => ({ ...column, sortBy: undefined }))}
          rows={crew}
          onOpen={(row) => opened.push(row.name)}
          {...byName}
        />
      </div>
      <button type="button">Sonra</button>
    </>,
  );
  await screen.findByRole('button', { name: 'Denizci 0' });
  // At about 50 pixels a row, 600 / 50 = 12 rows fill the view; the upper bound below shows that
  // the 2000 are not all drawn.
  await expect.poll(() => screen.getAllByRole('row').length).toBeGreaterThan(600 / 50);
  expect(screen.getAllByRole('row').length).toBeLessThan(60);

  // No column can be sorted here, so the head has no buttons and the first stop is row 0.
  await userEvent.tab();
  await userEvent.keyboard('{ArrowDown}{Enter}');
  await userEvent.keyboard('{End}');
  const last = await screen.findByRole('button', { name: 'Denizci 1999' });
  // The last row was not drawn before End, so it must first appear and then receive the focus;
  // Enter pressed sooner could miss it.
  await expect.poll(() => document.activeElement).toBe(last);
  await userEvent.keyboard('{Enter}');
  expect(opened).toEqual(['Denizci 1', 'Denizci 1999']);
  await userEvent.tab();
  expect(document.activeElement).toBe(screen.getByRole('button', { name: 'Sonra' }));
});
