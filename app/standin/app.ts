/*
 * Provides the runtime's app object on plain Node: name, version and paths, a lock that admits one
 * instance, and the steps of quitting. The lock is a file in the user's data folder with the
 * process id of its owner. A later process that finds the owner alive signals it, and the owner
 * emits 'second-instance'. Quitting closes the registered windows in turn, and one that refuses
 * calls the whole end off.
 */
import { EventEmitter } from 'node:events';
import { mkdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { homedir } from 'node:os';
import { join } from 'node:path';
import { setTimeout as wait } from 'node:timers/promises';
import { preventable } from './preventable';

/** The folder of the program's package.json. */
const APP_PATH = process.env.STANDIN_APP ?? process.cwd();
const { name, productName, version } = JSON.parse(readFileSync(join(APP_PATH, 'package.json'), 'utf8'));
const USER_DATA = join(process.env.XDG_CONFIG_HOME ?? join(homedir(), '.config'), productName ?? name);
const LOCK = join(USER_DATA, 'instance.lock');

Object.defineProperty(process, 'resourcesPath', {
  value: process.env.STANDIN_RESOURCES ?? join(APP_PATH, 'resources'),
});

/** A window as far as the end of the program concerns it: `close` tells whether it let itself be closed. */
interface Closable {
  close(): Promise<boolean>;
}

function isRunning(pid: number) {
  try {
    // Turns away 0 and NaN, which a damaged lock file may yield. The look at the command line
    // keeps an unrelated process that has received the same id from passing as the owner; a
    // missing process lands in the catch.
    return pid > 0 && readFileSync(`/proc/${pid}/cmdline`, 'utf8').includes('register.js');
  } catch {
    return false;
  }
}

class App extends EventEmitter {
  readonly isPackaged = process.env.STANDIN_PACKAGED === '1';
  readonly switches: string[] = [];
  readonly commandLine = {
    appendSwitch: (flag: string, value?: string) => {
      this.switches.push(value === undefined ? `--${flag}` : `--${flag}=${value}`);
    },
  };
  readonly windows = new Set<Closable>();
  /**
   * Resolves only after the main script's synchronous code has run, so that listeners added there
   * are in place.
   */
  #ready = new Promise<void>((resolve) => setImmediate(resolve));
  #hasLock = false;
  #isQuitting = false;

  whenReady() {
    return this.#ready;
  }
  getVersion(): string {
    return version;
  }
  getName(): string {
    return productName ?? name;
  }
  getAppPath() {
    return APP_PATH;
  }
  getPath(which: string) {
    return which === 'userData' ? USER_DATA : homedir();
  }
  setAppUserModelId() {}
  relaunch() {}

  requestSingleInstanceLock(): boolean {
    mkdirSync(USER_DATA, { recursive: true });
    try {
      // The flag 'wx' fails if the file exists, which makes the test and the creation one step: of
      // two processes starting together only one succeeds.
      writeFileSync(LOCK, String(process.pid), { flag: 'wx' });
    } catch {
      const owner = Number(readFileSync(LOCK, 'utf8'));
      if (isRunning(owner)) {
        process.kill(owner, 'SIGUSR2');
        return false;
      }
      rmSync(LOCK, { force: true }); // left by a process that was killed
      // Goes through the exclusive creation again, since another process may have taken the lock
      // meanwhile.
      return this.requestSingleInstanceLock();
    }
    this.#hasLock = true;
    // Old listeners go first, because the lock can be taken again after a release and one signal
    // would then be reported twice.
    process.removeAllListeners('SIGUSR2').on('SIGUSR2', () => this.emit('second-instance'));
    return true;
  }
  releaseSingleInstanceLock() {
    // A process that was turned away also comes through here when it quits, and must not delete
    // the owner's file.
    if (this.#hasLock) rmSync(LOCK, { force: true });
    this.#hasLock = false;
  }

  quit() {
    if (this.#isQuitting) return;
    this.#isQuitting = true;
    void this.#end().then((ended) => {
      // Becomes false again after a refusal, otherwise later calls of quit would be ignored.
      this.#isQuitting = ended;
    });
  }
  async #end(): Promise<boolean> {
    // Runs over a copy, as windowClosed removes windows from the set meanwhile. The first refusal
    // leaves the remaining windows open.
    for (const window of [...this.windows]) if (!(await window.close())) return false;
    const event = preventable();
    this.emit('will-quit', event);
    if (event.defaultPrevented) return false;
    this.emit('quit', event, 0);
    // The process keeps its lock during this delay, given in milliseconds, so a new instance can
    // meet one that is still ending.
    await wait(Number(process.env.STANDIN_SLOW_QUIT ?? 0));
    this.releaseSingleInstanceLock();
    process.exit(0);
  }

  windowClosed(window: Closable) {
    this.windows.delete(window);
    if (this.windows.size > 0 || this.#isQuitting) return;
    // emit returns false when nobody listens, and only then does the last window's closing end the
    // program by itself.
    if (!this.emit('window-all-closed')) this.quit();
  }
}

export const app = new App();
