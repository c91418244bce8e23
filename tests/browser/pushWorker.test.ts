import { expect, test } from 'vitest';
import { site } from './open';

const open = site();
const SCOPE = '/firebase-cloud-messaging-push-scope'; // where the messaging client registers its worker

test('a push that an open page has shown already replaces it, and a page in front gets none', async () => {
  const { page } = await open('/landing', { hour: 'now', serviceWorkers: 'allow' });
  const home = page.url();
  const { origin } = new URL(home);
  await page.context().grantPermissions(['notifications'], { origin });
  const devTools = await page.context().newCDPSession(page);
  const registered = new Promise<string>((resolve) =>
    devTools.on('ServiceWorker.workerRegistrationUpdated', ({ registrations: [worker] }) => {
      if (worker) resolve(worker.registrationId);
    }),
  );
  await devTools.send('ServiceWorker.enable');
  await page.evaluate(async (scope) => {
    const worker = await navigator.serviceWorker.register('/firebase-messaging-sw.js', { scope });
    while (!worker.active) await new Promise((next) => setTimeout(next, 20));
    await worker.showNotification('Teklif', { tag: 'n1' });
    navigator.serviceWorker.onmessage = ({ data }) =>
      document.body.setAttribute('data-push', data.data.title);
  }, SCOPE);

  const registrationId = await registered;
  const push = (title: string, notificationId: string) =>
    devTools.send('ServiceWorker.deliverPushMessage', {
      origin,
      registrationId,
      data: JSON.stringify({ from: '1', fcmMessageId: title, data: { title, notificationId } }),
    });
  const shown = () =>
    page.evaluate(async (scope) => {
      const worker = await navigator.serviceWorker.getRegistration(scope);
      return (await worker?.getNotifications())?.map(({ title }) => title);
    }, SCOPE);

  await push('Sayfa önde', 'n2');
  await page.locator('[data-push="Sayfa önde"]').waitFor();
  await page.goto('about:blank');
  await push('Teklif, yeniden', 'n1');
  await push('Mesaj', 'n3');
  await page.goto(home);
  await expect.poll(shown).toEqual(['Teklif, yeniden', 'Mesaj']);
});
