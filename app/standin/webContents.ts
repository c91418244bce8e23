/*
 * Stands for the page inside a window: it runs scripts, adds styles, passes messages to the
 * preload script and decides about new windows and permissions. Scripts go through the window's
 * `command`, which waits until the window has started. The permission handlers are kept in a
 * session object, and the window has them consulted before it loads an address. Page events are
 * emitted on this object from outside, by the window.
 */
import { EventEmitter } from 'node:events';
import type { Browser } from './browser';
import type { BrowserWindow } from './window';

type Session = Electron.Session;
type RequestHandler = Parameters<Session['setPermissionRequestHandler']>[0];
type CheckHandler = Parameters<Session['setPermissionCheckHandler']>[0];

/** The runtime's name of a permission and the browser's names. */
const PERMISSIONS = {
  notifications: ['notifications'],
  geolocation: ['geolocation'],
  media: ['microphone', 'camera'],
  'clipboard-read': ['clipboard-read'],
} as const;

class PermissionSession {
  #request: RequestHandler = null;
  #check: CheckHandler = null;

  setPermissionRequestHandler(handler: RequestHandler) {
    this.#request = handler;
  }
  setPermissionCheckHandler(handler: CheckHandler) {
    this.#check = handler;
  }

  /** Asks the program's handlers for every permission once, before the page is there. */
  async grantTo(browser: Browser, origin: string) {
    // One answer can cover several browser permissions: `media` is asked once and then set for
    // both microphone and camera.
    for (const [permission, names] of Object.entries(PERMISSIONS)) {
      const setting = (await this.#isGranted(permission as keyof typeof PERMISSIONS, origin))
        ? 'granted'
        : 'denied';
      for (const name of names) {
        await browser.send('Browser.setPermission', { permission: { name }, setting, origin });
      }
    }
  }

  /**
   * The check handler can refuse at once; otherwise the request handler decides through its
   * callback. With neither set, the permission is granted.
   */
  async #isGranted(permission: keyof typeof PERMISSIONS, origin: string) {
    const details = { isMainFrame: true, requestingUrl: `${origin}/` };
    if (this.#check && !this.#check(null, permission, origin, details)) return false;
    const ask = this.#request;
    if (!ask) return true;
    // The handler has to call back, because loadURL waits for this promise before it navigates.
    return new Promise<boolean>((answer) => ask(null as never, permission, answer, details));
  }
}

export class WebContents extends EventEmitter {
  readonly session = new PermissionSession();
  readonly #window: BrowserWindow;
  /**
   * Until the program sets a handler the answer is 'allow', which makes askToOpen throw.
   */
  #openHandler = (_details: { url: string }): { action: 'allow' | 'deny' } => ({ action: 'allow' });

  constructor(window: BrowserWindow) {
    super();
    this.#window = window;
  }

  setWindowOpenHandler(handler: (details: { url: string }) => { action: 'deny' }) {
    this.#openHandler = handler;
  }
  askToOpen(url: string) {
    if (this.#openHandler({ url }).action !== 'deny') throw new Error('The stand-in has one window only');
  }

  async insertCSS(css: string) {
    // The braces give `sheet` a scope of its own, so a second call does not declare the same
    // constant twice. JSON.stringify turns the CSS into a string literal, whatever quotes or line
    // breaks it holds. The sheet belongs to the current document and is gone after a navigation.
    await this.executeJavaScript(`{
      const sheet = new CSSStyleSheet();
      sheet.replaceSync(${JSON.stringify(css)});
      document.adoptedStyleSheets.push(sheet);
    }`);
    return '';
  }
  async executeJavaScript(expression: string) {
    // A promise in the page is awaited there, and the result comes back as a copy, so it has to be
    // a value that can be serialised.
    const { result, exceptionDetails } = await this.#window.command('Runtime.evaluate', {
      expression,
      awaitPromise: true,
      returnByValue: true,
    });
    // An error thrown in the page arrives as data in a successful answer, so it is thrown again
    // here.
    if (exceptionDetails) throw new Error(exceptionDetails.exception?.description ?? exceptionDetails.text);
    return result.value;
  }
  send(channel: string, ...args: unknown[]) {
    // Not awaited: the caller learns nothing of whether the message arrived.
    void this.#window.tellPreload({ channel, args });
  }
}
