import { render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { useState } from 'react';
import { expect, test, vi } from 'vitest';
import { FieldGroup } from '@/components/ui/fields/FieldGroup';
import { TextField } from '@/components/ui/fields/TextField';
import { AlertDialogHost } from './alerts/AlertDialogHost';
import { type AlertOptions, AlertProvider } from './alerts/AlertProvider';
import { type Fault, useForm } from './useForm';

const EMPTY = { note: '', name: '', rank: '', dates: ['31.06.2027', '05.01.2027'], kind: '' };
type Draft = typeof EMPTY;
const INCOMPLETE: AlertOptions = { type: 'error', title: 'Eksik Bilgi', message: 'Ad ve Rütbe zorunludur.' };

const faultsOf = ({ name, rank, dates, kind }: Draft): Fault<Draft>[] => [
  ...(name && rank
    ? []
    : [{ box: INCOMPLETE, fields: (['rank', 'name'] as const).filter((own) => !{ name, rank }[own]) }]),
  ...(dates[0] === '31.06.2027'
    ? [{ box: 'Geçersiz tarih:\n31.06.2027', fields: ['dates.0' as const], note: 'Geçersiz tarih' }]
    : []),
  ...(kind ? [] : [{ box: 'Tür seçin.', fields: ['kind' as const] }]),
];

/** Still under way when the second press comes, however slow the machine is. */
const send = vi.fn((_draft: Draft) => new Promise<void>(() => {}));

function CrewForm() {
  const [draft, setDraft] = useState(EMPTY);
  const change = (part: Partial<Draft>) => setDraft((last) => ({ ...last, ...part }));
  const { busy, run, field, errorOf, refuse, submit } = useForm(draft, change);
  const save = submit(async () => {
    const [first, ...others] = faultsOf(draft);
    if (first) return refuse(first, ...others);
    await run(() => send(draft));
  });
  return (
    <form onSubmit={save}>
      <TextField label="Not" {...field('note')} />
      <TextField label="Ad" {...field('name')} />
      <TextField label="Rütbe" {...field('rank')} />
      {draft.dates.map((date, at) => (
        <TextField
          key={at === 0 ? 'first' : 'second'}
          label={`Tarih ${at + 1}`}
          value={date}
          error={errorOf(`dates.${at}`)}
          onChange={(text) => change({ dates: draft.dates.with(at, text) })}
        />
      ))}
      <FieldGroup label="Tür" error={errorOf('kind')}>
        <button type="button" onClick={() => change({ kind: 'online' })}>
          Online
        </button>
      </FieldGroup>
      <button type="submit" aria-busy={busy}>
        Ekle
      </button>
    </form>
  );
}

const field = (label: string) => screen.getByLabelText(label);
const notes = (text: string) => screen.queryAllByText(text, { ignore: '[role=alertdialog] *' });

test('the box tells first, then each wrong field, the first of them with the keyboard in it', async () => {
  const boxes = vi.spyOn(window, 'alert').mockImplementation(() => {});
  const user = userEvent.setup();
  render(
    <AlertProvider>
      <CrewForm />
      <AlertDialogHost />
    </AlertProvider>,
  );
  await user.click(screen.getByRole('button', { name: 'Ekle' }));
  await screen.findByRole('alertdialog', { name: 'Eksik Bilgi' });
  expect(notes(INCOMPLETE.message)).toHaveLength(0);

  await new Promise((done) => setTimeout(done, 400)); // earlier it would count as a double press
  await user.keyboard('{Enter}');
  expect(notes(INCOMPLETE.message)).toHaveLength(2);
  expect(document.activeElement).toBe(field('Ad'));
  expect(boxes).not.toHaveBeenCalled();

  await user.keyboard('Selin');
  expect(notes(INCOMPLETE.message)).toHaveLength(1);
  await user.type(field('Rütbe'), '2. Kaptan{Enter}');
  expect(boxes.mock.calls).toEqual([['Geçersiz tarih:\n31.06.2027']]);
  expect(document.activeElement).toBe(field('Tarih 1'));
  expect(notes('Geçersiz tarih')).toHaveLength(1);
  expect(field('Tarih 2').getAttribute('aria-invalid')).toBeNull();

  await user.clear(field('Tarih 1'));
  await user.keyboard('{Enter}');
  expect(document.activeElement).toBe(screen.getByRole('button', { name: 'Online' }));
  await user.keyboard('{Enter}');
  expect(notes('Tür seçin.')).toHaveLength(0);

  await user.dblClick(screen.getByRole('button', { name: 'Ekle' }));
  expect(send).toHaveBeenCalledTimes(1);
  expect(send.mock.calls[0]![0]).toMatchObject({ name: 'Selin', rank: '2. Kaptan', kind: 'online' });
});
