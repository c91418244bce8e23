import { join } from 'node:path';
import { setTimeout as wait } from 'node:timers/promises';
import { BrowserWindow, dialog, Notification, shell, type WebContents } from 'electron';
import { isOwnAddress, LOCAL_ORIGIN, opensInSystem } from './addresses';
import type { PageMessages } from './bridge';
import { ICON_PATH, PROGRAM_DIR } from './config';
import { isQuitting } from './quitting';

export let mainWindow: BrowserWindow | null = null;

const ASK_FOR_NOTIFICATIONS =
  "globalThis.Notification?.permission === 'default' && Notification.requestPermission().then(() => {}, () => {})";

export function createWindow() {
  const window = new BrowserWindow({
    width: 1400,
    height: 900,
    minWidth: 1000,
    minHeight: 700,
    frame: false,
    show: false,
    title: 'Keldo',
    icon: ICON_PATH,
    backgroundColor: '#000000',
    webPreferences: {
      preload: join(PROGRAM_DIR, 'preload.js'),
      contextIsolation: true,
      sandbox: true,
      nodeIntegration: false,
      spellcheck: false,
    },
  });
  mainWindow = window;
  window.once('ready-to-show', () => {
    window.maximize(); // not earlier: it shows a hidden window
    window.show();
  });
  window.on('closed', () => {
    mainWindow = null;
  });
  hideInsteadOfClosing(window);
  keepOwnOrigin(window.webContents);
  window.webContents.on('will-prevent-unload', (event) => {
    // Whoever ends the program was asked before.
    if (isQuitting || isGivenUp(window)) event.preventDefault();
  });
  window.webContents.on('did-finish-load', () => {
    // Fails only when the page is already being left; the next one is dressed in its turn.
    dressPage(window.webContents).catch(() => {});
  });
  void window.loadURL(`${LOCAL_ORIGIN}/`);
}

export function showMainWindow() {
  if (!mainWindow) return createWindow();
  mainWindow.show();
  mainWindow.focus();
  if (mainWindow.isMinimized()) mainWindow.restore();
}

export function sendToPage<Channel extends keyof PageMessages>(
  channel: Channel,
  ...data: PageMessages[Channel]
) {
  mainWindow?.webContents.send(channel, ...data);
}

/** Shows the window and opens or closes the quick search in it. */
export function toggleQuickSearch(focusDelay: number) {
  showMainWindow();
  const focus = "document.getElementById('keldo-qs-input')?.focus()";
  // An alert of the interface has the highest layer too: what comes last in the page lies on top.
  const script = `const panel = document.getElementById('keldo-quick-search');
    if (panel) document.body.append(panel);
    panel?.classList.toggle('active');
    ${focusDelay ? `setTimeout(() => ${focus}, ${focusDelay})` : focus};`;
  mainWindow?.webContents.executeJavaScript(`{ ${script} }`).catch(() => {});
}

const GIVE_UP = 1;
/** The interface's own question, for what it cannot ask itself: the runtime shows none when a page wants to stay. */
function isGivenUp(window: BrowserWindow) {
  showMainWindow();
  const answer = dialog.showMessageBoxSync(window, {
    type: 'question',
    title: 'Keldo',
    message: 'Yazdıklarınız silinsin mi?',
    buttons: ['Yazmaya Devam Et', 'Sil'],
    defaultId: 0,
    cancelId: 0,
    noLink: true,
  });
  return answer === GIVE_UP;
}

const WANTS_TO_STAY = "!dispatchEvent(new Event('beforeunload', { cancelable: true }))";
const PATIENCE = 2_000;

/** Whether the program may end: asks where something in the page is unfinished. A page that hangs holds nothing up. */
export async function mayEnd(): Promise<boolean> {
  const window = mainWindow;
  if (!window) return true;
  const question = window.webContents.executeJavaScript(WANTS_TO_STAY).catch(() => false);
  const wantsToStay = await Promise.race([question, wait(PATIENCE, false)]);
  return !wantsToStay || isGivenUp(window);
}

async function dressPage(page: WebContents) {
  await page.insertCSS(DESKTOP_CSS);
  await page.executeJavaScript(INJECT_HTML);
  await page.executeJavaScript(ASK_FOR_NOTIFICATIONS);
}

function hideInsteadOfClosing(window: BrowserWindow) {
  let told: Notification | undefined; // kept, or its click could be lost with it
  window.on('close', (event) => {
    if (isQuitting) return;
    event.preventDefault();
    window.hide();
    if (told || !Notification.isSupported()) return;
    told = new Notification({
      title: 'Keldo arka planda calisiyor',
      body: 'Bildirimler gelmeye devam edecek.',
      icon: ICON_PATH,
    });
    told.on('click', showMainWindow);
    told.show();
  });
}

/** The window carries the page bridge, so no other site ever opens in it; what leads elsewhere goes to the system. */
function keepOwnOrigin(page: WebContents) {
  page.setWindowOpenHandler(({ url }) => {
    openInSystem(url);
    return { action: 'deny' };
  });
  page.on('will-navigate', (event) => {
    if (isOwnAddress(event.url)) return;
    event.preventDefault();
    openInSystem(event.url);
  });
  page.session.setPermissionRequestHandler((_page, _permission, answer, { requestingUrl }) =>
    answer(isOwnAddress(requestingUrl)),
  );
  page.session.setPermissionCheckHandler((_page, _permission, origin) => isOwnAddress(origin));
}

function openInSystem(address: string) {
  if (!opensInSystem(address)) return;
  shell.openExternal(address).catch((error: Error) => console.error('[Keldo]', error.message));
}
