import { openDemoSite, signIn } from './demoSite';
import { figure } from './figure';
import { timePerPicture } from './scrolling';

/** The most that a register shows. */
const PEOPLE = 100;
const SLOWER = 4;
const COMPANY = 'turkuazpusula';

/** Fills the demo crew up with copies of its people. */
async function fillUp({ db }: Awaited<ReturnType<typeof openDemoSite>>['admin']) {
  const { docs } = await db.collection('crew').where('companyUid', '==', COMPANY).get();
  const further = docs.slice(0, PEOPLE - docs.length);
  await Promise.all(further.map((member) => db.doc(`crew/${member.id}Again`).set(member.data())));
}

export async function measureCrew() {
  const { admin, browser, visitor, origin, close } = await openDemoSite();
  await fillUp(admin);
  await signIn(visitor, origin, COMPANY);
  await visitor.addInitScript(() => {
    const seen = { 'crew-template': true, 'crew-excel': true, 'crew-add': true };
    localStorage.setItem('@keldo_tours_v1', JSON.stringify(seen));
  });
  const page = await visitor.newPage();
  await page.goto(`${origin}/crew`);
  const more = page.getByRole('button', { name: /^Daha Fazla Personel/ });
  await more.waitFor();
  while (await more.isVisible()) await more.click();
  const shown = await page.getByRole('article').count();
  await page.evaluate(() => document.querySelector('[data-list]')!.scrollTo(0, 0));

  const devtools = await page.context().newCDPSession(page);
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: SLOWER });
  const slow = `processor ${SLOWER} times slower`;
  const picture = await timePerPicture(browser, devtools);
  figure(`scrolling a register of ${shown} people, ${slow}, 95 of 100 pictures within`, picture, 'ms', 20);
  await close();
}
