/*
 * Runs one browser process as one program window and translates between protocol events and the
 * events the program listens for. The constructor returns at once while the start goes on: it
 * attaches to the first page, installs the scripts of both worlds and only then lets the page run.
 * Loading and page commands wait for that start, and changes of the window's state pass through a
 * queue, so the program may call them straight after construction. Navigations are held until the
 * program's listeners have decided, and requests of the preload script are answered by way of
 * ipcMain.
 */
import { randomUUID } from 'node:crypto';
import { EventEmitter } from 'node:events';
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { version } from 'electron/package.json';
import { app } from './app';
import { Browser, type BrowserEvent, type Command } from './browser';
import { answerPreload } from './ipcMain';
import { preventable } from './preventable';
import { WebContents } from './webContents';
import { pageScript, preloadScript } from './worlds';

type Options = Pick<Electron.BrowserWindowConstructorOptions, 'width' | 'height' | 'webPreferences'>;
/**
 * The type of `params` in Browser.send for the given command.
 */
type Parameters_<Method extends Command> = Parameters<typeof Browser.prototype.send<Method>>[1];

/** What the browser shows until the program loads its page. */
const BLANK = 'data:text/html,';
const HEADLESS = ['--headless=new', '--screen-info={1600x1000}'];

export class BrowserWindow extends EventEmitter {
  readonly webContents = new WebContents(this);
  readonly #browser: Browser;
  readonly #started: Promise<void>;
  readonly #options: Options;
  #session = '';
  #target = '';
  /**
   * The id of the preload world's context in the main frame. It changes with each new document, so
   * it is kept up to date by #hear.
   */
  #preloadContext = 0;
  #isBlank = true;
  #asked = ''; // the address that the program itself is loading
  /**
   * The tail of the queue of state changes. Its failures are caught in #queue, so waiting for it
   * does not throw.
   */
  #states = Promise.resolve();
  /**
   * These flags record what the program asked for, not what the browser reports; a hidden window
   * is minimised in the browser while #isMinimized stays false.
   */
  #isVisible = false;
  #isMaximized = false;
  #isMinimized = false;
  #isClosed = false;

  constructor(options: Options) {
    super();
    this.#options = options;
    const { width, height } = options;
    this.#browser = new Browser(join(app.getPath('userData'), 'profile'), [
      `--app=${BLANK}`,
      `--window-size=${width},${height}`,
      ...(process.env.DISPLAY ? [] : HEADLESS),
      ...app.switches,
    ]);
    // Covers a browser that ends by itself, for instance when a person closes its window.
    this.#browser.onExit = () => this.#closed();
    app.windows.add(this);
    this.#started = this.#start();
    // Without a started browser there is nothing to show, so a failed start ends the whole
    // program.
    this.#started.catch((error) => {
      console.error(error);
      process.exit(1);
    });
  }

  async #start() {
    const browser = this.#browser;
    // The listener is in place before the first command, so the attach event cannot be missed.
    const attached = new Promise<void>((resolve) => {
      browser.listen((event) => {
        if (event.method === 'Target.attachedToTarget') this.#attach(event.params, resolve);
        else if (event.sessionId === this.#session) this.#hear(event);
      });
    });
    const { userAgent } = await browser.send('Browser.getVersion');
    // New targets are held before their first script runs. That leaves time to install the scripts
    // below, which would otherwise miss the first document.
    await browser.send('Target.setAutoAttach', {
      autoAttach: true,
      waitForDebuggerOnStart: true,
      flatten: true,
    });
    // From here on #session and #target are set; the commands below need the session.
    await attached;

    // Both worlds get the same key, since it forms the names of the events by which they talk. The
    // page's own scripts are not given it.
    const key = randomUUID();
    const preload = readFileSync(this.#options.webPreferences?.preload ?? '', 'utf8');
    // Uses the browser directly: `command` waits for #started, which is this very method, and
    // would never go on.
    const send = <Method extends Command>(method: Method, params?: Parameters_<Method>) =>
      browser.send(method, params, this.#session);
    // Written in this order without waiting for each answer. The command that lets the page run
    // has to stay last, after the scripts, the binding and the request interception.
    await Promise.all([
      send('Page.enable'),
      send('Runtime.enable'),
      send('Fetch.enable', { patterns: [{ urlPattern: '*', resourceType: 'Document' }] }),
      send('Runtime.addBinding', { name: 'standinSend', executionContextName: 'preload' }),
      send('Page.addScriptToEvaluateOnNewDocument', { source: pageScript(key) }),
      send('Page.addScriptToEvaluateOnNewDocument', {
        source: preloadScript(key, preload),
        worldName: 'preload',
      }),
      send('Emulation.setUserAgentOverride', {
        userAgent: userAgent.replace('Headless', '').replace(' Safari/', ` Electron/${version} Safari/`),
      }),
      send('Emulation.setDefaultBackgroundColorOverride', { color: { r: 0, g: 0, b: 0, a: 1 } }),
      send('Runtime.runIfWaitingForDebugger'),
    ]);
  }

  #attach(
    { sessionId, targetInfo }: Extract<BrowserEvent, { method: 'Target.attachedToTarget' }>['params'],
    isFirst: () => void,
  ) {
    // The first page becomes the window. Any later target, whether another page or a worker, is
    // merely set running, and a page is then closed.
    if (targetInfo.type === 'page' && !this.#session) {
      this.#session = sessionId;
      this.#target = targetInfo.targetId;
      return isFirst();
    }
    // Also a window that is closed at once has to run first: left waiting, it blocks the page that opened it.
    this.#browser.send('Runtime.runIfWaitingForDebugger', {}, sessionId).catch(() => {});
    if (targetInfo.type !== 'page') return;
    this.#browser.send('Target.closeTarget', { targetId: targetInfo.targetId }).catch(() => {});
  }

  #hear({ method, params }: BrowserEvent) {
    if (method === 'Runtime.executionContextCreated') {
      const { name, id, auxData } = params.context;
      // The id of a page's main frame equals its target id. Subframes get a preload world too, and
      // theirs must not replace the context that tellPreload uses.
      if (name === 'preload' && (auxData as { frameId: string }).frameId === this.#target) {
        this.#preloadContext = id;
      }
    } else if (method === 'Page.frameNavigated') {
      // Arrives before the document's load event, which reads the flag to tell the program's page
      // from the blank start page.
      if (params.frame.id === this.#target) this.#isBlank = params.frame.url === BLANK;
    } else if (method === 'Page.loadEventFired') {
      if (this.#isBlank) return; // a slow start ends only now
      this.emit('ready-to-show');
      this.webContents.emit('did-finish-load');
    } else if (method === 'Page.windowOpen') {
      this.webContents.askToOpen(params.url);
    } else if (method === 'Page.frameRequestedNavigation') {
      // Addresses of other programs, such as "mailto:", are never fetched.
      if (params.frameId === this.#target && !/^https?:/.test(params.url)) this.#mayNavigate(params.url);
    } else if (method === 'Page.javascriptDialogOpening' && params.type === 'beforeunload') {
      // As in the real runtime, preventing this event means leaving despite the page's objection,
      // so a prevented event accepts the dialog.
      const event = preventable();
      this.webContents.emit('will-prevent-unload', event);
      void this.#send('Page.handleJavaScriptDialog', { accept: event.defaultPrevented });
    } else if (method === 'Fetch.requestPaused') {
      const { requestId, frameId, request } = params;
      // Evaluated from left to right: a subframe passes without a question, and so does the
      // address that loadURL just set. Anything else in the main frame, such as a clicked link,
      // emits 'will-navigate' and passes unless a listener prevents it.
      const isAllowed =
        frameId !== this.#target || this.#asked === request.url || this.#mayNavigate(request.url);
      // Valid for one request only, so a later navigation of the page to the same address is put
      // to the listeners again.
      this.#asked = '';
      // A paused request stays paused until it is answered, so each branch has to send a command.
      if (isAllowed) void this.#send('Fetch.continueRequest', { requestId });
      else void this.#send('Fetch.failRequest', { requestId, errorReason: 'Aborted' });
    } else if (method === 'Runtime.bindingCalled') {
      // The binding can carry nothing but a string, so the preload world sends JSON.
      this.#hearPreload(JSON.parse(params.payload));
    }
  }

  #mayNavigate(url: string) {
    // Listeners have to prevent synchronously: the flag is read as soon as emit returns.
    const event = preventable({ url });
    this.webContents.emit('will-navigate', event);
    return !event.defaultPrevented;
  }

  #hearPreload(message: { open: string } | { id: number; channel: string; args: unknown[] }) {
    if ('open' in message) return this.webContents.askToOpen(message.open);
    // answerPreload turns a handler's failure into an answer, so the preload's promise is settled
    // in that case too.
    void answerPreload(this.webContents, message).then((answer) => this.tellPreload(answer));
  }

  #send<Method extends Command>(method: Method, params?: Parameters_<Method>) {
    return this.#browser.send(method, params, this.#session);
  }

  /** Any command of the browser's protocol, to the window's page, which stands as the program wants it by then. */
  async command<Method extends Command>(method: Method, params?: Parameters_<Method>) {
    await this.#started;
    await this.#states;
    return this.#send(method, params);
  }

  /**
   * Calls the global function that preloadWorld defines, in its own context. A failure is
   * swallowed, for instance when the page has navigated away and the context is gone.
   */
  tellPreload(message: object) {
    const expression = `standinReceive(${JSON.stringify(message)})`;
    return this.#send('Runtime.evaluate', { expression, contextId: this.#preloadContext }).catch(() => {});
  }

  async loadURL(url: string) {
    await this.#started;
    // Comes before the navigation, so that the page finds its permissions decided from its first
    // script on.
    await this.webContents.session.grantTo(this.#browser, new URL(url).origin);
    // Set before the command is sent, because the paused request can arrive before the
    // navigation's answer does.
    this.#asked = url;
    // A failed navigation is reported in the answer and not as a rejection, so it is turned into
    // an error here.
    const { errorText } = await this.#send('Page.navigate', { url });
    if (errorText) throw new Error(`${errorText} loading '${url}'`);
  }

  // The browser has no hidden windows: a hidden one is minimised, which its page sees as hidden too.
  show() {
    this.#isVisible = true;
    // A window the program has minimised stays so; restore brings it up later.
    if (!this.#isMinimized) this.#bringBack();
  }
  hide() {
    this.#isVisible = false;
    this.#setState('minimized');
  }
  focus() {
    // Bringing the page to the front would reveal a hidden or minimised window, so nothing happens
    // for those.
    if (this.#isVisible && !this.#isMinimized) this.#bringBack();
  }
  isVisible() {
    return this.#isVisible;
  }
  minimize() {
    this.#isMinimized = true;
    this.#setState('minimized');
  }
  restore() {
    this.#isMinimized = false;
    this.#bringBack();
  }
  isMinimized() {
    return this.#isMinimized;
  }
  maximize() {
    this.#isMaximized = true;
    this.#setState('maximized');
  }
  unmaximize() {
    this.#isMaximized = false;
    this.#setState('normal');
  }
  isMaximized() {
    return this.#isMaximized;
  }

  /** Changes of the window's state have to reach the browser one after the other. */
  #queue(change: () => Promise<unknown>) {
    // Each change starts when the one before has finished. The last step catches a failure,
    // without which one failed change would keep all later ones from running.
    this.#states = this.#states
      .then(() => this.#started)
      .then(change)
      .then(
        () => {},
        (error) => {
          if (!this.#isClosed) console.error('[stand-in]', error.message);
        },
      );
  }
  #setState(windowState: 'minimized' | 'maximized' | 'normal') {
    this.#queue(() => this.#applyState(windowState));
  }
  async #applyState(windowState: 'minimized' | 'maximized' | 'normal') {
    const { windowId, bounds } = await this.#browser.send('Browser.getWindowForTarget', {
      targetId: this.#target,
    });
    // Nothing is sent when the browser already reports the wanted state.
    if (bounds.windowState === windowState) return;
    await this.#browser.send('Browser.setWindowBounds', { windowId, bounds: { windowState } });
  }
  #bringBack() {
    this.#queue(async () => {
      await this.#applyState('normal'); // a minimised window cannot become a maximised one directly
      // Read when the change runs, not when it was queued, so a later maximize or unmaximize call
      // counts.
      if (this.#isMaximized) await this.#applyState('maximized');
      await this.#send('Page.bringToFront');
    });
  }

  async close(): Promise<boolean> {
    const event = preventable();
    // Listeners may prevent the closing, but only synchronously. destroy skips this question.
    this.emit('close', event);
    if (event.defaultPrevented) return false;
    await this.destroy();
    return true;
  }
  async destroy() {
    if (this.#isClosed) return;
    // The process can end before it answers, which rejects the command; that still means closed.
    await this.#browser.send('Browser.close').catch(() => {});
    this.#closed();
  }
  #closed() {
    // Reached both from destroy and from the browser's exit, in either order; the flag lets
    // 'closed' be emitted once.
    if (this.#isClosed) return;
    this.#isClosed = true;
    this.emit('closed');
    app.windowClosed(this);
  }
}
