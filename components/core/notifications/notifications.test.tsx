/*
 * Tests announcements and the bell against a local backend, with documents written by its admin
 * side and read by a signed-in user. The backend and the page are started once and shared; before
 * each test the lists are emptied, after each the user signs out. Small components pass the router
 * out to the tests. The last test stops the backend, so it has to stay last.
 */
import { configure, render, screen, waitFor, within } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { Timestamp } from 'firebase-admin/firestore';
import { afterAll, afterEach, beforeAll, beforeEach, expect, it, vi } from 'vitest';
import { useAuthData } from '@/components/core/useAuth';
import { useRouter } from '@/router';
import { LocalBackend } from '@/tests/support/localBackend';
import { moveIn, tidyUp } from '@/tests/support/people';
import { openPage } from '@/tests/support/signedInPage';
import { CompanyNotificationBell } from './CompanyNotificationBell';
import { usePushNotifications } from './usePushNotifications';

let backend: LocalBackend | undefined;
let page: Awaited<ReturnType<typeof openPage>>;
let router: ReturnType<typeof useRouter>;

const listOf = (owner: string) => backend!.admin.db.collection(`users/${owner}/notifications`);
const minutesAgo = (minutes: number) => Timestamp.fromMillis(Date.now() - minutes * 60_000);
/**
 * The title is also the document's id, so a test can find or delete it by name.
 */
const tell = (owner: string, title: string, minutes = 0, fields: object = {}) =>
  listOf(owner)
    .doc(title)
    .set({ title, body: 'Metin', createdAt: minutesAgo(minutes), ...fields });

configure({ asyncUtilTimeout: 4000 });

const shown: BrowserNotification[] = [];
/**
 * Takes the place of the browser's class and records what is announced. Permission is already
 * granted, so the hook does not ask and no requestPermission is needed here.
 */
class BrowserNotification {
  static permission = 'granted';
  onclick = () => {};
  data: object;
  constructor(
    readonly title: string,
    options: { data: object },
  ) {
    this.data = options.data;
    shown.push(this);
  }
}
const titles = () => shown.map(({ title }) => title);

beforeAll(async () => {
  vi.stubGlobal('Notification', BrowserNotification);
  vi.stubGlobal('focus', () => {});
  backend = await LocalBackend.start();
  await moveIn(backend.admin);
  await backend.admin.auth.updateUser('staff', { emailVerified: true });
  page = await openPage(backend);
}, 30_000);
afterAll(() => backend?.stop());
beforeEach(async () => {
  // Emptied in place, as the class and titles keep using this same array.
  shown.length = 0;
  await tidyUp(backend!.admin);
  for (const owner of ['company', 'staff', 'rival'])
    for (const { ref } of (await listOf(owner).get()).docs) await ref.delete();
});
afterEach(() => page.signOut());

function Services() {
  router = useRouter();
  const { userData } = useAuthData();
  usePushNotifications(userData?.uid, userData?.companyUid);
  return userData?.uid;
}

it('announces to staff what is new to them and to their company, once', async () => {
  // Those of 10 minutes and more are there before the sign-in and stay silent; the one of 2
  // minutes is still announced.
  for (const age of [10, 20, 30, 40, 50, 60]) await tell('company', `${age} dakika önce`, age);
  await tell('company', 'Az önce', 2);
  render(page.wrap(<Services />));
  await page.signIn('staff');
  await waitFor(() => expect(titles()).toEqual(['Az önce']));

  await tell('company', 'Teklif', 0, { type: 'offer_accepted', data: { applicationId: 'a1' } });
  // Dated a week back but announced all the same, as it arrives after the first load.
  await tell('staff', 'Mesaj', 7 * 24 * 60); // by a writer whose clock is wrong
  await waitFor(() => expect(titles()).toHaveLength(3));
  // The link still carries the group (company), which the router's address drops.
  expect(shown[1]?.data).toEqual({
    notificationId: 'Teklif',
    url: '/(company)/company-jobs?applicationId=a1',
  });
  shown[1]?.onclick();
  expect(router.current.href).toBe('/company-jobs?applicationId=a1');

  // An older one moves up into the list.
  await listOf('company').doc('Teklif').delete();
  await listOf('company').doc('Az önce').delete();
  // The titles are compared exactly, so an old one announced on moving up would fail here; Son
  // shows that listening goes on.
  await tell('company', 'Son', 0);
  await waitFor(() => expect(titles()).toEqual(['Az önce', 'Teklif', 'Mesaj', 'Son']));

  await page.signIn('rival');
  await screen.findByText('rival');
  await tell('company', 'Başkasının');
  await tell('rival', 'Kendi');
  // The slice skips the four from before. Başkasının belongs to the former user's company and must
  // not be announced to rival.
  await waitFor(() => expect(titles().slice(4)).toEqual(['Kendi']));
});

const user = userEvent.setup();
function Screen({ companyUid }: { companyUid: string }) {
  router = useRouter();
  const { userData } = useAuthData();
  // Draws nothing before userData is there, so the bell first asks for its list as a signed-in
  // user.
  return userData && <CompanyNotificationBell companyUid={companyUid} />;
}

it('marks notifications read for the whole company and leads to their screen', async () => {
  await tell('company', 'Yeni mesaj', 1);
  await tell('company', 'İlan', 2);
  await tell('company', 'Belge', 3, { read: false, isRead: true });
  render(page.wrap(<Screen companyUid="company" />));
  await page.signIn('staff');
  await user.click(await screen.findByRole('button', { name: 'Bildirimler, 2 yeni bildirim' }));

  await user.click(await screen.findByRole('button', { name: /Yeni mesaj/ }));
  await waitFor(() => expect(router.current.href).toBe('/company-chats'));
  expect((await listOf('company').doc('Yeni mesaj').get()).data()).toMatchObject({
    read: true,
    isRead: true,
  });

  await user.click(await screen.findByRole('button', { name: 'Bildirimler, 1 yeni bildirim' }));
  await user.click(await screen.findByRole('button', { name: 'Tümünü oku' }));
  await waitFor(() => expect(screen.queryByText('1 yeni bildirim')).toBeNull());
  // Nobody waits for the write, so the stored document is asked until it has changed.
  await waitFor(async () => expect((await listOf('company').doc('İlan').get()).get('read')).toBe(true));
});

it('says so when the company refuses, and keeps the last one when the backend is gone', async () => {
  await tell('rival', 'Gizli');
  await tell('company', 'İlan');
  const { rerender } = render(page.wrap(<Screen companyUid="rival" />));
  await page.signIn('company');
  // The refused list has no items, so the name carries no count although rival has one unread.
  await user.click(await screen.findByRole('button', { name: 'Bildirimler' }));
  await screen.findByText('Bilgiler yüklenemedi.');

  // The drawer stays open through the change of company, so the dialog is still there below.
  rerender(page.wrap(<Screen companyUid="company" />));
  await screen.findByText('1 yeni bildirim');
  await backend?.stop();
  // Keeps afterAll from stopping it a second time.
  backend = undefined;
  const list = within(screen.getByRole('dialog'));
  await user.click(list.getByRole('button', { name: 'Tümünü oku' }));
  // The count falls without a backend: the change shows locally before any answer.
  await waitFor(() => expect(list.queryByText('1 yeni bildirim')).toBeNull());
  list.getByText('İlan');
});
