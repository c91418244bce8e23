/*
 * Checks which entries the profile menu offers to companies, and how its CV entry reads and
 * behaves with a chosen job while something runs.
 */
import { render, screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import { Router, RouterContext } from '@/router';
import { ProfileMenu } from './ProfileMenu';

const nothing = () => {};
const deeds = {
  edit: nothing,
  tour: nothing,
  cv: nothing,
  security: nothing,
  telegram: nothing,
  signOut: nothing,
};
/**
 * The given props come last and so replace the defaults: a seafarer with no job and nothing
 * running.
 */
const draw = (props: Partial<Parameters<typeof ProfileMenu>[0]>) =>
  render(
    <RouterContext value={new Router('/profile', false)}>
      <ProfileMenu isSeafarer job={undefined} busy={false} deeds={deeds} {...props} />
    </RouterContext>,
  );

test('companies see only what concerns every account', () => {
  draw({ isSeafarer: false });
  // The arrays are compared whole, so an extra entry or another order fails as well as a missing
  // one.
  expect(
    screen.getAllByRole('listitem').map((entry) => entry.querySelector('[aria-label]')?.ariaLabel),
  ).toEqual([
    'Profili Düzenle',
    'Keldo Maaş Pusulası',
    'Hesap ve Güvenlik',
    'Telegram Kanalımıza Katılın',
    'Çıkış Yap',
  ]);
});

test.each([
  ['2. Kaptan', '“2. Kaptan” ilanına göre uyarlanacak'],
  ['', 'Seçtiğin ilana göre uyarlanacak'],
])('a CV for the post "%s" says so, and waits while something runs', (title, subtitle) => {
  draw({ job: { id: 'j1', title }, busy: true });
  // An assertion in itself: getByText throws when the text is not there.
  screen.getByText(subtitle);
  const isOpen = (name: string) => screen.getByRole('button', { name }).matches(':enabled');
  expect(isOpen('Bu İlana Özel CV Oluştur')).toBe(false);
  // Being busy holds back the CV entry alone; the others stay open to presses.
  expect(isOpen('Hesap ve Güvenlik')).toBe(true);
});
