/*
 * Drives the whole desktop program much as a user would and checks what it shows, in its page and
 * outside it. A test starts a Program, sends it actions or page code over the process channel, and
 * reads the answers or the list of events that the program has reported. Effects arrive later than
 * the actions that cause them, so the tests poll with until before they compare. The program
 * listens on one fixed port, so tests that start it must not run side by side. Where no usable
 * page is expected, a test builds Program itself instead of calling start, which waits for one.
 */
import { once } from 'node:events';
import { mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { createServer } from 'node:http';
import { join } from 'node:path';
import { expect, inject, onTestFinished, test } from 'vitest';
import { version } from '../package.json';
import { LOCAL_PORT } from '../src/addresses';
import { Program, temporaryFolder, until } from './program';

/**
 * The options are spread over the default, so a caller's args replace '--dev' instead of joining
 * it. The promise yields the Program itself, because ready returns it once the quick search is in
 * the page.
 */
const start = (options?: ConstructorParameters<typeof Program>[0]) =>
  new Program({ args: ['--dev'], ...options }).ready();

const QUICK_SEARCH = 'CommandOrControl+Shift+V';
/**
 * Code to be evaluated in the page, not a value: it has to be handed to program.page again for
 * every fresh look.
 */
const isSearchOpen = "document.getElementById('keldo-quick-search').classList.contains('active')";

/**
 * Clicks with mouse events at a point instead of calling click() on the element, so whatever lies
 * on top there gets the click and a covered button makes its test fail. JSON.stringify keeps
 * quotes in the selector, as in [title="Buyut"], from breaking the code.
 */
async function clickOn(program: Program, selector: string) {
  const element = `document.querySelector(${JSON.stringify(selector)})`;
  await until(() => program.page(`!!${element}`));
  // Aims at the middle: a box at x 100 that is 40 wide is clicked at 120. The place is read once,
  // so an element that moves before the press is missed.
  const [x, y] = (await program.page(`(() => {
    const { x, y, width, height } = ${element}.getBoundingClientRect();
    return [x + width / 2, y + height / 2];
  })()`)) as [number, number];
  for (const type of ['mousePressed', 'mouseReleased']) {
    await program.do('command', 'Input.dispatchMouseEvent', { type, x, y, button: 'left', clickCount: 1 });
  }
}

/**
 * Needs the search field to have the focus already, since Input.insertText types into whatever has
 * it. Emptying the field by script fires no input event; typing does. The rows are read straight
 * afterwards without until, so the search has to react without delay. Without rows the answer is
 * an empty list.
 */
async function search(program: Program, text: string) {
  await program.page("document.getElementById('keldo-qs-input').value = ''");
  await program.do('command', 'Input.insertText', { text });
  return program.page(
    "[...document.querySelectorAll('#keldo-qs-results > div')].map((row) => row.lastChild.textContent)",
  );
}

test('dresses the page once, below a title bar that only its label drags', async () => {
  const program = await start();
  // The mark vanishes together with the old document's global object, so its absence proves that
  // the reload has happened. That reload may cut off this very evaluation, hence the ignored
  // rejection.
  await program.page('globalThis.isLast = true, location.reload()').catch(() => {});
  await until(() => program.page("!globalThis.isLast && !!document.getElementById('keldo-quick-search')"));
  const page = await program.page(`({
    ids: [...document.body.children].map((child) => child.id),
    root: document.getElementById('root').getBoundingClientRect().toJSON(),
    drags: [...document.querySelectorAll('#keldo-titlebar, #keldo-titlebar *')]
      .filter((element) => getComputedStyle(element).getPropertyValue('-webkit-app-region') === 'drag')
      .map((element) => element.id),
    under: document.elementFromPoint(innerWidth / 2, 18).id,
    size: [innerWidth, innerHeight],
  })`);
  // The bar takes the top 36 pixels and the root the rest, down to innerHeight. Arrays in
  // toMatchObject must agree in length and order, so a bar drawn twice or a second draggable
  // element would fail here.
  expect(page).toMatchObject({
    ids: ['keldo-titlebar', 'root', 'keldo-drop-overlay', 'keldo-quick-search'],
    root: { top: 36, bottom: (page as { size: number[] }).size[1] },
    drags: ['keldo-titlebar-label'],
  });
  expect((page as { under: string }).under).not.toBe('keldo-titlebar');
  expect(await program.page('early.bridge')).toBe('object');
  expect(await program.page('Notification.permission')).toBe('granted');
});

test('the page can call the bridge but not change it', async () => {
  const program = await start();
  expect(await program.page('keldoDesktop.getAppVersion()')).toBe(version);
  expect(await program.page('keldoDesktop.getSystemTheme()')).toBe('light');
  // The evaluated code is not strict, so refused writes raise no error. The proof is the state
  // afterwards: the method is still there and the new property is not.
  expect(
    await program.page(
      "keldoDesktop = 5; keldoDesktop.extra = 1; delete keldoDesktop.saveFile; [typeof keldoDesktop.saveFile, 'extra' in keldoDesktop]",
    ),
  ).toEqual(['function', false]);

  // The button toggles: this click ends the maximized state and the next one restores it. Waiting
  // in between keeps the second click from acting on the old state.
  await clickOn(program, '[title="Buyut"]');
  await until(async () => !(await program.do('window')).isMaximized);
  // The window is still changing its size, and the buttons move with its edge.
  await program.page(`document.querySelector('[title="Buyut"]').click()`);
  await until(async () => (await program.do('window')).isMaximized);
  await program.page(`document.querySelector('[title="Kucult"]').click()`);
  await until(async () => (await program.do('window')).isMinimized);
});

test('finds pages in the quick search, also while the interface shows an alert', async () => {
  const program = await start();
  // Covers everything below the 36-pixel title bar with the largest z-index that browsers keep.
  // The clicks further down go to whatever is on top, so they reach the search only if it lies
  // above even this.
  await program.page(`{
    const alert = document.createElement('div');
    alert.style = 'position: fixed; inset: 36px 0 0; z-index: 2147483647';
    document.body.append(alert);
  }`);
  await program.do('press', QUICK_SEARCH);
  await until(() => program.page("document.activeElement.id === 'keldo-qs-input'"));
  // A match may start inside a word, as 'fi' does in Profil. Case and outer blanks do not count,
  // so ' SOH ' finds Sohbetler, and blanks alone find nothing. Turkish letters are not folded:
  // 'is' has a result, 'iş' has none.
  const cases: [query: string, labels: string[]][] = [
    ['fi', ['Profil', 'Firma Paneli', 'Filo Yonetimi']],
    ['is', ['Is Ilanlari']],
    ['iş', []],
    ['ai', ['Kariyer AI']],
    ['   ', []],
    [' SOH ', ['Sohbetler']],
  ];
  // The query is compared along with its labels so that a failure names the case.
  for (const [query, labels] of cases) expect([query, await search(program, query)]).toEqual([query, labels]);

  // A click inside the search must not close it. The last query was ' SOH ', so the row clicked
  // below is Sohbetler, and the choice has to carry the lang parameter over to the new address.
  await clickOn(program, '#keldo-qs-input');
  expect(await program.page(isSearchOpen)).toBe(true);
  await program.page("history.replaceState(null, '', '/?lang=en')");
  await clickOn(program, '#keldo-qs-results > div');
  await until(() => program.page("location.pathname + location.search === '/chats?lang=en'"));
  await program.ready();

  // The shortcut toggles the search, so the second press closes it; the tray item then opens it
  // again.
  await program.do('press', QUICK_SEARCH);
  await until(() => program.page(isSearchOpen));
  await program.do('press', QUICK_SEARCH);
  await until(async () => !(await program.page(isSearchOpen)));
  await program.do('clickInTray', 'Hizli Arama (Ctrl+Shift+V)');
  await until(() => program.page(isSearchOpen));
  // Moves the focus out of the open search and stops key events at the root. A listener that
  // waited for Escape to bubble up to the document would never hear it, so the search has to catch
  // the key earlier.
  await program.page(`{
    globalThis.heardBeneath = [];
    document.getElementById('field').focus();
    document.getElementById('root').addEventListener('keydown', (event) => {
      event.stopPropagation();
      heardBeneath.push(event.key);
    });
  }`);
  const pressEscape = () =>
    program.do('command', 'Input.dispatchKeyEvent', { type: 'keyDown', key: 'Escape' });
  await pressEscape();
  // The first Escape belongs to the search and must not reach the page beneath; the second, with
  // the search closed, must.
  expect([await program.page(isSearchOpen), await program.page('heardBeneath')]).toEqual([false, []]);
  await pressEscape();
  expect(await program.page('heardBeneath')).toEqual(['Escape']);
});

test('asks before it leads away from something unfinished, or ends over it', async () => {
  const program = await start();
  // Events pile up over the whole run, so the tests below compare with a running total: 1 after
  // the page choice, 2 after the tray's exit.
  const asked = () => program.seen('message-box').length;
  const isThere = () => program.page("location.pathname === '/'");
  const choosePage = async () => {
    await program.do('press', QUICK_SEARCH);
    await until(() => program.page("document.activeElement.id === 'keldo-qs-input'"));
    await search(program, 'soh');
    await clickOn(program, '#keldo-qs-results > div');
  };
  // Cancelling beforeunload is how a page says that it has unfinished work. The listener goes with
  // its document, so it is added again once /chats has loaded.
  await program.page("addEventListener('beforeunload', (event) => event.preventDefault())");

  await choosePage();
  await until(() => asked() === 1);
  expect(await isThere()).toBe(true);
  await program.do('clickInTray', 'Cikis');
  await until(() => asked() === 2);
  expect(await isThere()).toBe(true);
  expect(await program.do('closeWindow')).toBe(false); // it still only hides

  // With 1 as the answer the same page choice now goes through, and further down so does quitting.
  await program.do('answerMessage', 1);
  await choosePage();
  await until(() => program.page("location.pathname === '/chats'"));
  await program.ready();
  await program.page("addEventListener('beforeunload', (event) => event.preventDefault())");
  await program.do('answerMessage', 1);
  expect(await program.quit()).toBe(0);
});

test('hands over each dropped file whole', async () => {
  const program = await start();
  const folder = temporaryFolder();
  // One file is large and has a blank and a non-ASCII letter in its name; the other is empty and
  // has an unknown extension. The folder dropped along with them must not be handed over, so two
  // entries are expected from three paths.
  const files = [join(folder, 'mürettebat listesi.pdf'), join(folder, 'x.keldozz')];
  writeFileSync(files[0]!, 'a'.repeat(200_000));
  writeFileSync(files[1]!, '');
  mkdirSync(join(folder, 'folder'));
  const drag = (type: string) =>
    program.do('command', 'Input.dispatchDragEvent', {
      type,
      x: 400,
      y: 300,
      data: { items: [], files: [...files, join(folder, 'folder')], dragOperationsMask: 1 },
    });
  const isShown = "getComputedStyle(document.getElementById('keldo-drop-overlay')).display !== 'none'";

  await drag('dragEnter');
  await drag('dragOver');
  expect(await program.page(isShown)).toBe(true);
  await drag('drop');
  expect(await program.page(isShown)).toBe(false);
  await until(() => program.page('heard.length === 2'));
  const heard = (await program.page('heard')) as { name: string }[];
  // Sorted first, because the files may arrive in either order. The 200,000 bytes must come back
  // as 266,668 base64 characters, so a cut or badly joined transfer shows. The path stays empty:
  // the page does not learn where a file lies.
  expect(heard.sort((a, b) => a.name.localeCompare(b.name))).toEqual([
    {
      name: 'mürettebat listesi.pdf',
      size: 200_000,
      type: 'application/pdf',
      path: '',
      base64: Buffer.from('a'.repeat(200_000)).toString('base64'),
    },
    { name: 'x.keldozz', size: 0, type: '', path: '', base64: '' },
  ]);
});

test('keeps its own site and leaves every other address to the system', async () => {
  const program = await start();
  const opened = () => program.seen('open-external').map(({ url }) => url);
  const wanted: string[] = [];
  // Compares the full list of addresses and not just the newest, so an address opened twice or out
  // of turn fails as well.
  const expectOpened = async (address: string) => {
    wanted.push(address);
    await until(() => opened().length === wanted.length);
    expect(opened()).toEqual(wanted);
  };
  await clickOn(program, '#window');
  await expectOpened('https://example.org/window');
  await clickOn(program, '#outside');
  await expectOpened('https://example.org/page');
  await clickOn(program, '#letter');
  await expectOpened('mailto:ekip@example.org');
  // Leaving by script may interrupt the evaluation that asked for it; what counts is the address
  // given to the system.
  await program.page("location.href = 'https://example.org/script'").catch(() => {});
  await expectOpened('https://example.org/script');
  const sameServer = `http://127.0.0.1:${LOCAL_PORT}/`; // but another site to the browser
  await program.page(`location.href = '${sameServer}'`).catch(() => {});
  await expectOpened(sameServer);

  // These addresses get neither a window nor a handover to the system: open returns null for each
  // and the list does not grow.
  const refused =
    "['', 'about:blank', 'file:///etc/passwd', 'other-program:run'].map((url) => window.open(url))";
  expect(await program.page(refused)).toEqual([null, null, null, null]);
  expect(opened()).toEqual(wanted);
  expect(await program.page('location.href')).toBe(`http://localhost:${LOCAL_PORT}/`);
});

test('shows notifications with a picture it may use', async () => {
  const picture = readFileSync(join(inject('built'), 'build/assets/icon.png'));
  const pictures = createServer((request, response) => {
    if (request.url === '/icon.png') response.end(picture);
    else if (request.url === '/endless') {
      // The program is expected to break this download off. The handler keeps the resulting error
      // from ending the test process, and the write callback stops at an error; otherwise it sends
      // the next 1,048,576 bytes once the last are written.
      response.on('error', () => {});
      const more = () => response.write(Buffer.alloc(1 << 20), (error) => error || more());
      more();
    } else response.end('no picture');
  }).listen(0, '127.0.0.1');
  // Closing the server alone would leave it waiting for connections that are still open.
  onTestFinished(() => {
    pictures.closeAllConnections();
    pictures.close();
  });
  await once(pictures, 'listening');
  const site = `http://127.0.0.1:${(pictures.address() as { port: number }).port}`;
  const own = join(inject('built'), 'build/assets/icon.png');
  const outside = join(inject('built'), 'package.json');

  const program = await start();
  // Pairs of the icon asked for and the icon shown. A picture from the web or from the build
  // folder is used; text, an endless answer, a missing file and an existing file outside that
  // folder all fall back to the program's own icon.
  const cases = [
    [undefined, own],
    [`${site}/icon.png`, 'picture'],
    [`${site}/text`, own],
    [`${site}/endless`, own],
    [join(inject('built'), 'build/assets/icon.ico'), join(inject('built'), 'build/assets/icon.ico')],
    [outside, own],
    [join(inject('built'), 'build/missing.png'), own],
  ];
  for (const [icon, shown] of cases) {
    expect(
      await program.page(`keldoDesktop.showNotification('Teklif', 'MV Ege', ${JSON.stringify(icon)})`),
    ).toBe(true);
    expect([icon, program.seen('notification').at(-1)]).toMatchObject([
      icon,
      { title: 'Teklif', icon: shown },
    ]);
  }
  expect(program.output).toContain('[Notification Icon Error]:');

  await program.do('clickInTray', 'Bildirimleri Sessize Al');
  await until(() => program.page("heard.includes('muted true')"));
  await program.page("keldoDesktop.showNotification('Teklif', 'MV Ege')");
  // Muting does not suppress a notification but makes it silent: seven false values from the
  // cases, then one true.
  expect(program.seen('notification').map(({ silent }) => silent)).toEqual([...cases.map(() => false), true]);

  await program.page('keldoDesktop.windowClose()');
  await program.do('clickNotification');
  expect(await program.do('window')).toMatchObject({ isVisible: true });
});

test('saves a file where the user says', async () => {
  const program = await start();
  // The content is traced easily: 'içerik' has 6 characters, btoa encodes that number as 'Ng==',
  // and the saved file reads '6'.
  const path = join(program.home, 'rapor.pdf');
  const save = (options = '') =>
    program.page(
      `keldoDesktop.saveFile({ defaultName: 'rapor.pdf', data: btoa('içerik'.length), ${options} })`,
    );
  // No answer has been prepared yet, so the dialog counts as cancelled, which is a plain result
  // and not an error. A failed write, as into the missing folder below, rejects instead.
  expect(await save()).toEqual({ success: false });
  await program.do('answerSave', { canceled: false, filePath: path });
  expect(await save("filters: [{ name: 'CSV', extensions: ['csv'] }]")).toEqual({ success: true, path });
  expect(readFileSync(path, 'utf8')).toBe('6');
  await program.do('answerSave', { canceled: false, filePath: join(program.home, 'missing/rapor.pdf') });
  await expect(save()).rejects.toThrow('ENOENT');
  // The cancelled save also showed its dialog, so it supplies the first entry, with filters
  // derived from the default name. Filters given by the caller replace those entirely.
  const filters = program.seen('save-dialog').map(({ options }) => (options as { filters: object }).filters);
  expect(filters[0]).toEqual([
    { name: 'PDF', extensions: ['pdf'] },
    { name: 'Tum Dosyalar', extensions: ['*'] },
  ]);
  expect(filters[1]).toEqual([{ name: 'CSV', extensions: ['csv'] }]);
});

test('stays in the tray until the user quits', async () => {
  const program = await start();
  expect((await program.do('tray')).items).toEqual([
    'Keldoyu Ac',
    'separator',
    'Hizli Arama (Ctrl+Shift+V)',
    'separator',
    'Bildirimleri Sessize Al',
    'separator',
    'Cikis',
  ]);
  const isVisible = async () => (await program.do('window')).isVisible;

  await clickOn(program, '[title="Kapat"]');
  await until(async () => !(await isVisible()));
  // The title bar's own button hides the window without a notice; the notice belongs to
  // closeWindow below.
  expect(program.seen('notification')).toEqual([]);
  await program.do('doubleClickTray');
  expect(await isVisible()).toBe(true);

  // Both rounds do the same, yet one notification is expected at the end, so the hint is given
  // once per run. A second start with the same home ends quietly and brings the first program's
  // window back.
  for (const _ of ['told', 'not told again']) {
    expect(await program.do('closeWindow')).toBe(false);
    expect(await isVisible()).toBe(false);
    const second = new Program({ args: ['--dev'], home: program.home });
    expect(await second.exit).toBe(0);
    expect(second.output).toBe('');
    await until(isVisible);
  }
  expect(program.seen('notification')).toMatchObject([
    { title: 'Keldo arka planda calisiyor', body: 'Bildirimler gelmeye devam edecek.' },
  ]);
  await program.do('closeWindow');
  await program.do('clickNotification');
  expect(await isVisible()).toBe(true);
  expect(await program.quit()).toBe(0);
});

test('ends when its start fails, although the window is open already', async () => {
  const fault = join(temporaryFolder(), 'fault.cjs');
  // Runs before the program's main script and makes registering the shortcut throw, which is a
  // late step of the start.
  writeFileSync(
    fault,
    "require('electron').globalShortcut.register = () => { throw new Error('refused'); };",
  );
  const program = new Program({ args: ['--dev'], before: [fault] });
  expect(await program.exit).toBe(0);
  expect(program.output).toContain('[Keldo] Sunucu baslatilamadi: refused');
});

test('loads its own server even where another program answers on the same port', async () => {
  const other = createServer((_request, response) => response.end('<title>other</title>'));
  // The name localhost can also lead to ::1, where this server answers. ipv6Only leaves the IPv4
  // side of the port free for the program.
  other.listen({ port: LOCAL_PORT, host: '::1', ipv6Only: true });
  onTestFinished(() => void other.close());
  const listens = await Promise.race([
    once(other, 'listening').then(() => true),
    once(other, 'error').then(() => false),
  ]);
  // Without this check the test would pass on a system without IPv6 and prove nothing.
  expect(listens).toBe(true);
  const program = await start();
  await until(() => program.page("document.title === 'Keldo'"));
});

test('gives up when the port stays busy, and shows nothing of the program that holds it', async () => {
  const holder = createServer((_request, response) => response.end('other')).listen(LOCAL_PORT, '127.0.0.1');
  await once(holder, 'listening');
  onTestFinished(() => void holder.close());
  const program = new Program({ args: ['--dev'] });
  // The second program starts while the first is still retrying, and must give way to it instead
  // of joining the wait.
  await until(() => program.output.includes('(2/12)'));
  const second = new Program({ args: ['--dev'], home: program.home });
  expect(await second.exit).toBe(0);

  expect(await program.exit).toBe(0);
  const lines = program.output.trim().split('\n');
  // Twelve retry lines and two closing ones make 14, so index 11 is the twelfth retry.
  expect(lines).toHaveLength(14);
  expect(lines.slice(11)).toEqual([
    '[Keldo] Port 47832 mesgul, tekrar deneniyor (12/12)',
    '[Keldo] Port 47832 surekli mesgul.',
    expect.stringMatching(/^\[Keldo\] Sunucu baslatilamadi: listen EADDRINUSE/),
  ]);
  expect(program.events).toMatchObject([{ kind: 'error-box', title: 'Keldo Zaten Calisiyor' }]);
});
