/*
 * Checks which accounts a broadcast addresses, then follows popups from the local backend to the
 * screen. The second part runs the hook beneath a real alert provider and dialog host, with a
 * seafarer signed in. `beforeAll` fills `backend` and `page`, and rendering fills `showAlert`, so
 * `open` has to come before an alert is raised by hand.
 */
import { act, render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { Timestamp } from 'firebase-admin/firestore';
import { afterAll, beforeAll, expect, it } from 'vitest';
import { AlertDialogHost } from '@/components/core/alerts/AlertDialogHost';
import { AlertProvider, useAlert } from '@/components/core/alerts/AlertProvider';
import type { AccountDocument } from '@/services/account/accountDocument';
import { type Audience, isMeantFor } from '@/services/broadcasts/broadcast';
import type { LocalBackend } from '@/tests/support/localBackend';
import { startWithPeople } from '@/tests/support/people';
import { openPage } from '@/tests/support/signedInPage';
import { useBroadcasts } from './useBroadcasts';

/**
 * `chosen` has `isVerified: false` and still does not count among the unverified companies, while
 * `company`, which lacks the field, does.
 */
const READERS: Record<string, AccountDocument> = {
  seafarer: { role: 'candidate' },
  company: { role: 'company', status: 'Pending' },
  chosen: { role: 'company', status: 'Chosen', isVerified: false },
  verified: { role: 'company', isVerified: true },
  staff: { role: 'sub-user' },
};
// Names come out in the key order of READERS, and an audience without readers gives an empty
// string. 'constructor' is a property that plain objects inherit, so a bare lookup by audience
// would find something there.
it.each([
  ['all', 'seafarer company chosen verified staff'],
  ['seafarers', 'seafarer'],
  ['companies', 'company chosen verified staff'],
  ['unverified_companies', 'company'],
  ['constructor', ''],
  [undefined, ''],
])('%s: %s', (targetAudience, expected) => {
  const broadcast = { id: 'b', type: 'system_popup', targetAudience: targetAudience as Audience };
  const readers = Object.keys(READERS).filter((name) => isMeantFor(broadcast, READERS[name]!));
  expect(readers.join(' ')).toBe(expected);
  expect(isMeantFor({ ...broadcast, type: 'banner' }, READERS.company!)).toBe(false);
});

let backend: LocalBackend;
let page: Awaited<ReturnType<typeof openPage>>;
let showAlert: ReturnType<typeof useAlert>['showAlert'];
/**
 * Counts up so that a later broadcast is the newer one: the first gets 60,000 ms, the second
 * 120,000.
 */
let minute = 0;

const publish = (targetAudience: string, title: string) =>
  backend.admin.db.collection('broadcasts').add({
    type: 'system_popup',
    targetAudience,
    title,
    message: '…',
    createdAt: Timestamp.fromMillis(++minute * 60_000),
  });

function Services() {
  useBroadcasts();
  showAlert = useAlert().showAlert;
  return <AlertDialogHost />;
}
const open = () =>
  render(
    page.wrap(
      <AlertProvider>
        <Services />
      </AlertProvider>,
    ),
  );

beforeAll(async () => {
  backend = await startWithPeople();
  page = await openPage(backend);
  await page.signIn('seafarer');
}, 30_000);
afterAll(() => backend?.stop());

it('leaves an error its time, comes until somebody has closed it, and then never again', async () => {
  const dialog = (name: string) => screen.findByRole('alertdialog', { name }, { timeout: 5000 });
  const press = (name: string) => userEvent.click(screen.getByRole('button', { name }));
  const fail = () => act(() => void showAlert({ type: 'error', title: 'Hata', message: '' }));
  // A find query cannot wait for absence, so a fixed half second gives an unwanted dialog time to
  // appear.
  const quiet = () => new Promise((resolve) => setTimeout(resolve, 500));

  const { unmount } = open();
  fail();
  await publish('seafarers', 'Bakım');
  await quiet();
  await dialog('Hata');
  await press('Tamam');
  await dialog('Bakım');
  fail(); // takes its place before it was read
  await dialog('Hata');
  await press('Tamam');
  await dialog('Bakım');
  // Nobody has answered the popup yet, so it is not marked as seen and the next mount brings it
  // back.
  unmount();

  const second = open();
  await dialog('Bakım');
  await press('Kapat');
  await quiet();
  expect(screen.queryByRole('alertdialog')).toBeNull();
  second.unmount();

  // This mount starts with a fresh ref, so it is the stored mark that keeps the popup away.
  open();
  await quiet();
  expect(screen.queryByRole('alertdialog')).toBeNull();
  await publish('all', 'Yeni özellik');
  await dialog('Yeni özellik');
});
