/*
 * Checks the order of a company move: guard, question, write, alert, and then `onMoved`. The
 * alerts, the write and the question box are mocks, and `press` renders a new hook, calls `move`
 * and returns the callback with the alert titles.
 */
import { act, renderHook } from '@testing-library/react';
import { beforeEach, expect, test, vi } from 'vitest';
import type { Application } from '@/services/applications/application';
import { MovedOn } from '@/services/applications/moveApplication';
import { type CompanyMove, useCompanyMove } from './useCompanyMove';

const mocks = vi.hoisted(() => ({ showAlert: vi.fn(), write: vi.fn(), ask: vi.fn() }));
vi.mock('@/components/core/alerts/AlertProvider', () => ({ useAlert: () => mocks }));
vi.mock('@/services/applications/companyMoves', () => ({ moveAsCompany: mocks.write }));
// The hook and the tests both get this class, so `instanceof MovedOn` holds for the rejection made
// below and fails for a plain `Error`.
vi.mock('@/services/applications/moveApplication', () => ({ MovedOn: class extends Error {} }));
vi.mock('@/services/messageBox', () => ({ askInBox: mocks.ask }));
beforeEach(() => {
  vi.resetAllMocks();
  // The reset also wipes return values, so the yes has to be given again before each test.
  mocks.ask.mockReturnValue(true);
});

const waiting: Application = { id: 'a', status: 'pending' };
const reject: CompanyMove = {
  rows: [{ from: ({ status }) => status === 'pending', change: { status: 'rejected' } }],
  question: 'Emin misiniz?',
  done: { title: 'Başarılı', message: 'Aday reddedildi.' },
};

async function press(application: Application, times = 1) {
  const onMoved = vi.fn();
  const { result } = renderHook(() => useCompanyMove(onMoved));
  await act(async () => {
    // The calls follow one another with no render in between, so the second press cannot rely on a
    // `busy` flag that has been rendered.
    for (let press = 0; press < times; press++) result.current.move(application, reject);
  });
  // The mock collects alerts over the whole test: a second `press` also returns the titles of the
  // first.
  return { onMoved, told: mocks.showAlert.mock.calls.map(([alert]) => alert.title) };
}

test('a move is asked for and written once for two presses, and told', async () => {
  const { onMoved, told } = await press(waiting, 2);
  expect(mocks.ask).toHaveBeenCalledOnce();
  expect(mocks.write).toHaveBeenCalledExactlyOnceWith(waiting, reject.rows);
  expect(onMoved).toHaveBeenCalledExactlyOnceWith(waiting);
  expect(told).toEqual(['Başarılı']);
});

test('nothing is written without a yes, or from a state where the move does not begin', async () => {
  mocks.ask.mockReturnValue(false);
  await press(waiting);
  const { told } = await press({ ...waiting, status: 'joined' });
  expect(mocks.write).not.toHaveBeenCalled();
  // A single title for both presses: the declined question raised no alert, and the `joined`
  // application was refused by the guard.
  expect(told).toEqual(['Geçersiz İşlem']);
});

test('whoever comes too late learns it and sees the present state; a failed write changes nothing', async () => {
  mocks.write.mockRejectedValueOnce(new MovedOn());
  const late = await press(waiting);
  expect(late.told).toEqual(['Geçersiz İşlem']);
  expect(late.onMoved).toHaveBeenCalled();
  mocks.write.mockRejectedValueOnce(new Error('Yazılamadı.'));
  const failed = await press(waiting);
  // Takes the last title because the list still begins with the one from the late move.
  expect(failed.told.at(-1)).toBe('Hata');
  expect(failed.onMoved).not.toHaveBeenCalled();
});
