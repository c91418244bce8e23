import { act, render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { useState } from 'react';
import { beforeEach, expect, test, vi } from 'vitest';
import { AlertDialogHost } from '@/components/core/alerts/AlertDialogHost';
import { AlertProvider } from '@/components/core/alerts/AlertProvider';
import { Router, RouterContext } from '@/router';
import { WorkExperienceEditor } from './WorkExperienceEditor';

const backend = vi.hoisted(() => ({ storeProfileList: vi.fn() }));
vi.mock('@/services/profile/storeProfileList', () => backend);
beforeEach(() => void backend.storeProfileList.mockReset());

let answer: (error?: Error) => void;

/** The account shows each change before its answer comes, as the live one does. */
function Account({ uid, stored }: { uid?: string; stored: unknown }) {
  const [experience, setExperience] = useState(stored);
  backend.storeProfileList.mockImplementation((_uid, changed) => {
    setExperience(changed.experience);
    return new Promise<void>((resolve, reject) => {
      answer = (error) => (error ? reject(error) : resolve());
    });
  });
  return <WorkExperienceEditor uid={uid} experience={experience} />;
}

function show(stored: unknown, uid?: string) {
  render(
    <RouterContext value={new Router('/career', false)}>
      <AlertProvider>
        <Account uid={uid} stored={stored} />
        <AlertDialogHost />
      </AlertProvider>
    </RouterContext>,
  );
  return userEvent.setup();
}
const rows = () => screen.queryAllByRole('listitem').map((row) => row.textContent);

async function add(user: ReturnType<typeof userEvent.setup>, company: string) {
  await user.type(screen.getByLabelText('Şirket'), company);
  await user.click(screen.getByRole('combobox', { name: 'Pozisyon' }));
  await user.click(await screen.findByRole('option', { name: 'Fitter' }));
  await user.type(screen.getByLabelText('Süre'), '12,5 ay');
  await user.dblClick(screen.getByRole('button', { name: 'Ekle' }));
}

test('a single older contract becomes the first of a list, and what other editors wrote stays', async () => {
  const old = { lastCompany: 'Pruva', position: 'Gemici', period: '2019' };
  const user = show(old, 'emre');
  expect(rows()).toEqual(['GemiciPruva']);
  await add(user, ' Poyraz ');
  await act(async () => answer());
  const added = { company: 'Poyraz', position: 'Fitter', duration: '12' };
  const first = { ...old, company: 'Pruva' };
  expect(backend.storeProfileList.mock.calls).toEqual([
    ['emre', { experience: [first, added] }, { experience: [first] }],
  ]);
  expect(rows()).toEqual(['GemiciPruva', 'FitterPoyraz12 ay']);
  expect(screen.getByRole('combobox', { name: 'Pozisyon' }).textContent).toBe('Pozisyon seç...');

  await user.click(screen.getByRole('button', { name: 'Kaldır: Fitter' }));
  await user.click(await screen.findByRole('button', { name: 'Sil' }));
  expect(rows()).toEqual(['GemiciPruva']);
});

test('what could not be stored stays in the form; blanks are no company', async () => {
  const user = show([], 'emre');
  await add(user, 'Poyraz');
  await act(async () => answer(new Error('network unavailable')));
  await screen.findByText('Deneyim eklenemedi. Lütfen tekrar dene.');
  await user.click(screen.getByRole('button', { name: 'Tamam' }));
  const company = screen.getByLabelText<HTMLInputElement>('Şirket');
  expect(company.value).toBe('Poyraz');

  await user.clear(company);
  await user.type(company, '  ');
  await user.click(screen.getByRole('button', { name: 'Ekle' }));
  await screen.findByText('Eksik Bilgi');
  expect(backend.storeProfileList).toHaveBeenCalledOnce();
});

test('without an account nothing happens, not even a warning', async () => {
  const user = show([{ company: 'Pruva' }]);
  await user.click(screen.getByRole('button', { name: 'Ekle' }));
  await user.click(screen.getByRole('button', { name: 'Kaldır: Pruva' }));
  expect(screen.queryByRole('alertdialog')).toBeNull();
  expect(backend.storeProfileList).not.toHaveBeenCalled();
});
