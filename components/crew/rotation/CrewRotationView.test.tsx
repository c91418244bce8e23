/*
 * Renders the rotation view with a small crew on a fixed day, and checks the groups, the badges of
 * each row and the press on a name. The expected days follow from the contracts and that day.
 */
import { render, screen, within } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { crewEntry } from '@/components/crew/register/crewEntry';
import type { CrewMember } from '@/services/crew/crewMember';
import { CrewRotationView } from './CrewRotationView';

// Months count from 0, so this is the afternoon of 31 December 2026. Only Date is faked: real
// timers keep user events from hanging.
beforeEach(() => vi.useFakeTimers({ now: new Date(2026, 11, 31, 15), toFake: ['Date'] }));
afterEach(() => vi.useRealTimers());

const contract = (vessel: string, joinDate: string, contractMonths = '6') => ({
  vessel,
  joinDate,
  contractMonths,
});
/**
 * Six months from 30.07.2026 end on 30.01.2027, 30 days ahead; from 01.08.2026 they end on
 * 01.02.2027, 32 days ahead.
 */
const CREW: CrewMember[] = [
  { id: '1', name: 'Rüya Dalyan', ...contract('alpha', '30.06.2026') },
  { id: '2', name: 'Onur Mendirek', ...contract('Zeta', '30.07.2026') },
  { id: '3', name: 'Ege Halat', ...contract('Zeta', '01.08.2026'), visaExp: '01.02.2027' },
  { id: '4', name: 'Su Kerteriz', ...contract('Zeta', '01.02.2027') },
  { id: '5', name: 'Efe Irgat', vessel: 'Zeta', visaExp: '01.01.2020' },
  { id: '6', name: 'Cem Lombar', vessel: 'Zeta' },
  { id: '7', name: 'Pınar Küpeşte', vessel: '', visaExp: '01.01.2020' },
];

/**
 * Finds badges by their rounded-md class, so a restyled badge needs a change here as well.
 */
const badgeOf = (name: string) =>
  [...screen.getByText(name).closest('li')!.querySelectorAll('[class*=rounded-md]')]
    .map(({ textContent }) => textContent)
    .join(' ');

test('shows by ship who leaves when', async () => {
  const onCrewPress = vi.fn();
  render(<CrewRotationView entries={CREW.map(crewEntry)} onCrewPress={onCrewPress} />);
  const titles = screen.getAllByRole('heading').map(({ textContent }) => textContent);
  expect(titles).toEqual(['1 kontrat 30 gün içinde bitiyor', 'alpha', 'Zeta', 'İzinde / Görev Bekliyor']);
  screen.getByText('Onur');
  // In the order of CREW. The last one is on leave and has no badge, even with an expired visa.
  expect(CREW.map(({ name }) => badgeOf(name!))).toEqual([
    ...['DOLDU', '30g', 'BELGE 32g', '213g', 'BELGE -', '-', ''],
  ]);
  const zeta = screen.getByRole('heading', { name: 'Zeta' }).closest('section')!;
  // Three of the five on this ship.
  within(zeta).getByText('3 kritik');
  await userEvent.click(screen.getByRole('button', { name: 'Ege Halat' }));
  expect(onCrewPress).toHaveBeenCalledWith(CREW[2]);
});

test('without anybody there is only a word', () => {
  render(<CrewRotationView entries={[]} onCrewPress={() => {}} />);
  expect(screen.getAllByRole('heading').map(({ textContent }) => textContent)).toEqual([
    'Henüz personel eklenmedi',
  ]);
});
