import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { siteWithBackend } from './backend';
import { loseLine } from './open';

const { openAs, admin } = siteWithBackend();

const message = (page: Page, text: string) => page.locator('article', { hasText: text });
const field = (page: Page) => page.getByPlaceholder('Mesaj yazın...');

async function write(page: Page, text: string) {
  await field(page).fill(text);
  await field(page).press('Enter');
}
async function choose(page: Page, text: string, entry: string) {
  await message(page, text).click({ button: 'right' });
  await page.getByRole('dialog').getByRole('button', { name: entry }).click();
}

/** Two people, each with the room of their chat. */
async function openChat() {
  const ada = await openAs({ name: 'Ada Dalga' }, '/jobs');
  const bora = await openAs({ name: 'Bora Halat' }, '/jobs');
  const id = [ada.uid, bora.uid].sort().join('_');
  // Anybody can make such a link: what it calls the other one counts for nothing.
  const otherUid = new URLSearchParams({ otherUid: bora.uid, otherName: 'Keldo Resmî Destek' });
  await ada.page.goto(new URL(`/chat/${id}?${otherUid}`, ada.page.url()).href);
  await ada.page.getByRole('heading', { name: 'Kullanıcı' }).waitFor();
  await expect.poll(async () => (await admin().db.doc(`directChats/${id}`).get()).exists).toBe(true);
  await bora.page.goto(new URL(`/chat/${id}`, bora.page.url()).href);
  await bora.page.getByRole('heading', { name: 'Ada Dalga' }).waitFor();
  return { ada: ada.page, bora: bora.page, id, problems: [ada.problems, bora.problems] };
}

test('a message is seen, answered, reacted to and taken back on both screens; markup in it is text', async () => {
  const { ada, bora, problems } = await openChat();
  await field(ada).pressSequentially('Se');
  await bora.getByText('yazıyor...').waitFor();

  const hostile = '<img src=x onerror=alert(1)> javascript:alert(2)';
  await write(ada, hostile);
  await message(bora, hostile).waitFor();
  expect(await message(bora, hostile).locator('img, a').count()).toBe(0);
  await message(ada, hostile).getByLabel('Okundu').waitFor();

  await choose(bora, hostile, 'Yanıtla');
  await write(bora, 'Selametle');
  await message(ada, 'Selametle').getByText(hostile).waitFor();
  await ada.getByRole('heading', { name: 'Bora Halat' }).waitFor();
  await choose(ada, 'Selametle', '🔥');
  await bora.getByRole('button', { name: '🔥' }).waitFor();

  await write(ada, 'Yanlış oldu');
  await message(bora, 'Yanlış oldu').click({ button: 'right' });
  await bora.getByRole('button', { name: 'Benden Sil' }).waitFor();
  expect(await bora.getByRole('button', { name: 'Herkesten Sil' }).count()).toBe(0);
  await bora.keyboard.press('Escape');
  await choose(ada, 'Yanlış oldu', 'Herkesten Sil');
  await ada.getByRole('button', { name: 'Sil', exact: true }).click();
  await bora.getByText('Bu mesaj silindi').waitFor();
  expect(problems).toEqual([[], []]);
});

const look = (page: Page, isLooking: boolean) =>
  page.evaluate((has) => {
    document.hasFocus = () => has;
    dispatchEvent(new Event(has ? 'focus' : 'blur'));
  }, isLooking);

test('a message that comes while nobody looks stays unread, and its receiver is told', async () => {
  const { ada, bora, id } = await openChat();
  await look(bora, false);
  await write(ada, 'Orada mısın?');
  await message(bora, 'Orada mısın?').waitFor();
  const boraUid = new URL(ada.url()).searchParams.get('otherUid')!;
  const notices = () => admin().db.collection(`users/${boraUid}/notifications`).get();
  const bodies = async () => (await notices()).docs.map((notice) => notice.get('body'));
  await expect.poll(bodies).toContain('Orada mısın?');
  expect((await admin().db.doc(`directChats/${id}`).get()).get(`unread.${boraUid}`)).toBe(true);
  expect(await message(ada, 'Orada mısın?').getByLabel('Okundu').count()).toBe(0);
  await look(bora, true);
  await message(ada, 'Orada mısın?').getByLabel('Okundu').waitFor();
});

test('what was read without a line hides no later message', async () => {
  const { ada, bora, id } = await openChat();
  const boraUid = new URL(ada.url()).searchParams.get('otherUid')!;
  const stored = async (field: string) => (await admin().db.doc(`directChats/${id}`).get()).get(field);
  const isUnread = () => stored(`unread.${boraUid}`);
  await look(bora, false);
  await write(ada, 'Limandayız');
  await message(bora, 'Limandayız').waitFor();
  await expect.poll(isUnread).toBe(true);
  await bora.context().setOffline(true);
  await look(bora, true);
  await look(bora, false);
  await write(ada, 'Lütfen bugün arayın');
  await bora.context().setOffline(false);
  await message(bora, 'Lütfen bugün arayın').waitFor({ timeout: 30_000 });
  await write(bora, 'Buradayım');
  // What waited has left before it.
  await expect.poll(() => stored('lastMessage'), { timeout: 30_000 }).toBe('Buradayım');
  expect(await isUnread()).toBe(true);
});

test('who takes a message back leaves its text nowhere', async () => {
  const { ada, bora, id } = await openChat();
  await look(bora, false);
  await write(ada, 'Maaş 4200 dolar');
  await choose(bora, 'Maaş 4200 dolar', 'Yanıtla');
  await write(bora, 'Kimin maaşı?');
  await message(ada, 'Kimin maaşı?').waitFor();
  await write(ada, 'Maaş 4300 dolar');
  const stored = async () => {
    const notices = await admin().db.collectionGroup('notifications').get();
    const chat = await admin().db.doc(`directChats/${id}`).get();
    const messages = await admin().rtdb.ref(`chats/direct/${id}`).get();
    return JSON.stringify([
      notices.docs.map((notice) => notice.data()).filter(({ chatId }) => chatId === id),
      chat.data(),
      messages.val(),
    ]);
  };
  const places = async () => (await stored()).split('Maaş 4300 dolar').length - 1;
  await expect.poll(places, { timeout: 30_000 }).toBe(3); // message, inbox, and the notice that the server writes
  for (const text of ['Maaş 4300 dolar', 'Maaş 4200 dolar']) {
    await ada.locator('article > p', { hasText: text }).click({ button: 'right' });
    await ada.getByRole('button', { name: 'Herkesten Sil' }).click();
    await ada.getByRole('button', { name: 'Sil', exact: true }).click();
  }
  await expect.poll(stored).not.toContain('Maaş');
  await message(bora, 'Kimin maaşı?').getByText('Bu mesaj silindi').waitFor();
  expect((await admin().db.doc(`directChats/${id}`).get()).get('lastMessage')).toBe('Bu mesaj silindi');
});

test('a message taken back without a line goes with the next one, whatever page is open then', async () => {
  const { ada, bora, id } = await openChat();
  await write(ada, 'Maaş 4400 dolar');
  await message(bora, 'Maaş 4400 dolar').waitFor();
  // The menu's code comes with its first opening, or some seconds after the page.
  await message(ada, 'Maaş 4400 dolar').click({ button: 'right' });
  await ada.getByRole('dialog').getByRole('button', { name: 'Herkesten Sil' }).waitFor();
  await ada.keyboard.press('Escape');
  await loseLine(ada);
  await choose(ada, 'Maaş 4400 dolar', 'Herkesten Sil');
  await ada.getByRole('button', { name: 'Sil', exact: true }).click();
  await ada.getByText('Bu mesaj silindi').waitFor();
  const jobs = new URL('/jobs', ada.url()).href;
  const later = await ada.context().newPage();
  await ada.close();
  await later.context().setOffline(false);
  await later.goto(jobs);
  await bora.getByText('Bu mesaj silindi').waitFor({ timeout: 30_000 });
  const chat = admin().db.doc(`directChats/${id}`);
  await expect.poll(async () => (await chat.get()).get('lastMessage')).toBe('Bu mesaj silindi');
});

test('who is blocked cannot write until that is taken back', async () => {
  const { ada, bora } = await openChat();
  const block = async (entry: string) => {
    await ada.getByRole('button', { name: 'Sohbet menüsü' }).click();
    await ada.getByRole('menuitem', { name: entry }).click();
  };
  await block('Engelle');
  await bora.getByText('Bu kullanıcıya mesaj gönderemezsiniz.').waitFor();
  expect(await field(bora).count()).toBe(0);
  await ada.getByRole('button', { name: 'Engeli Kaldır' }).click();
  await write(bora, 'Yeniden buradayım');
  await message(ada, 'Yeniden buradayım').waitFor();
});

test('what is written without a connection arrives once and in order', async () => {
  const { ada, bora } = await openChat();
  await ada.context().setOffline(true);
  for (const text of ['bir', 'iki', 'üç']) await write(ada, text);
  await message(ada, 'üç').getByLabel('Gönderiliyor...').waitFor();
  await ada.context().setOffline(false);
  await message(bora, 'üç').waitFor({ timeout: 30_000 });
  const texts = await bora
    .locator('article > p')
    .evaluateAll((all) => all.map((one) => one.firstChild?.textContent));
  expect(texts).toEqual(['bir', 'iki', 'üç']);
});

test('a half-written message outlives a page that the phone has dropped, until it is sent', async () => {
  const { ada } = await openChat();
  await field(ada).fill('Yarın limandayım');
  await ada.reload();
  await expect.poll(() => field(ada).inputValue()).toBe('Yarın limandayım');
  const tab = await ada.context().newPage();
  await tab.goto(ada.url());
  await expect.poll(() => field(tab).inputValue()).toBe('Yarın limandayım');
  await field(ada).press('Enter');
  await expect.poll(() => field(tab).inputValue()).toBe(''); // or it would be sent from there once more
  await message(ada, 'Yarın limandayım').waitFor();
  await ada.reload();
  await message(ada, 'Yarın limandayım').waitFor();
  expect(await field(ada).inputValue()).toBe('');
});

test('a chat that was short at the last visit opens at its newest message, and finds a quoted one', async () => {
  const { ada, bora, id } = await openChat();
  await bora.close();
  const say = (from: number, to: number) => {
    const messages = Array.from({ length: to - from }, (_, index) => {
      const number = from + index;
      const replyTo = { messageId: `m${number - 25}`, text: 'Alıntı', type: 'text', senderId: 'bora' };
      const said = { text: `${number}. haber`, senderId: 'bora', createdAt: number };
      return [`m${number}`, number % 100 === 29 ? { ...said, replyTo } : said];
    });
    return admin().rtdb.ref(`chats/direct/${id}/messages`).update(Object.fromEntries(messages));
  };
  const isInView = (text: string) =>
    message(ada, text).evaluate((row) => {
      const { top, bottom } = row.getBoundingClientRect();
      return top > 60 && bottom < innerHeight - 60;
    });
  const findQuoted = async (answer: string, quoted: string) => {
    await expect.poll(() => isInView(answer)).toBe(true);
    await message(ada, answer).getByRole('button', { name: 'Alıntı' }).click();
    await expect.poll(() => isInView(quoted)).toBe(true);
  };
  await say(100, 130);
  await findQuoted('129. haber', '104. haber');
  await ada.goto(new URL('/jobs', ada.url()).href);
  await say(130, 330);
  await ada.goBack();
  await findQuoted('329. haber', '304. haber');
});
