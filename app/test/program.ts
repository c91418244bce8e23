import { type ChildProcess, type ForkOptions, fork, spawn } from 'node:child_process';
import { once } from 'node:events';
import { mkdtempSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { setTimeout as wait } from 'node:timers/promises';
import { inject, onTestFinished } from 'vitest';
import type { Actions } from '../standin/control';
import type { Entry } from '../standin/journal';

type Results = { [Name in keyof Actions]: Awaited<ReturnType<Actions[Name]>> };
type Options = {
  args?: string[];
  env?: NodeJS.ProcessEnv;
  home?: string;
  packaged?: string;
  /** Scripts that run before the program. */
  before?: string[];
};

/** A fresh folder that is removed at the end of all tests. */
export const temporaryFolder = () => mkdtempSync(join(dirname(inject('built')), 'test-'));

/** Waits for a value that is neither undefined, null, false, 0 nor "". */
export async function until<Value>(look: () => Value | Promise<Value>, patience = 10_000): Promise<Value> {
  const end = Date.now() + patience;
  for (;;) {
    const value = await Promise.resolve()
      .then(look)
      .catch((error) => {
        if (Date.now() > end) throw error;
      });
    if (value) return value;
    if (Date.now() > end) throw new Error(`Never true: ${look}`);
    await wait(20);
  }
}

/** The desktop program, running over the stand-in; it ends with the test. */
export class Program {
  readonly home: string;
  readonly exit: Promise<number | null>;
  output = '';
  /** What the program has shown outside its page, also when it has ended since. */
  readonly events: Entry[] = [];
  #child: ChildProcess;
  #lastId = 0;
  #waiting = new Map<number, { resolve: (value: never) => void; reject: (error: Error) => void }>();

  constructor({ args = [], env = {}, home = temporaryFolder(), packaged, before = [] }: Options = {}) {
    const built = inject('built');
    this.home = home;
    const options: ForkOptions = {
      env: { ...process.env, STANDIN_APP: built, XDG_CONFIG_HOME: home, ...env },
      stdio: ['ignore', 'pipe', 'pipe', 'ipc'],
      execArgv: [join(built, 'build-standin/register.js'), ...before].flatMap((script) => [
        '--require',
        script,
      ]),
    };
    this.#child = packaged
      ? spawn(packaged, args, options)
      : fork(join(built, 'build/main.js'), args, options);
    this.exit = once(this.#child, 'close').then(([code]) => code);
    for (const stream of [this.#child.stdout, this.#child.stderr]) {
      stream?.on('data', (text) => {
        this.output += text;
      });
    }
    this.#child.on('message', (message: { event: Entry } | { id: number; value: never; error?: string }) => {
      if ('event' in message) {
        this.events.push(message.event);
        return;
      }
      const asked = this.#waiting.get(message.id);
      if (message.error === undefined) asked?.resolve(message.value);
      else asked?.reject(new Error(message.error));
    });
    onTestFinished(async () => {
      this.#child.kill('SIGKILL');
      await this.exit;
    });
  }

  do<Name extends keyof Actions>(action: Name, ...args: Parameters<Actions[Name]>): Promise<Results[Name]> {
    return new Promise((resolve, reject) => {
      const id = ++this.#lastId;
      this.#waiting.set(id, { resolve, reject });
      this.#child.send({ id, action, args }, (error) => error && reject(error));
      void this.exit.then(() => reject(new Error(`The program ended:\n${this.output}`)));
    });
  }

  /** Runs code in the page. */
  page = (code: string): Promise<unknown> => this.do('evaluate', code);

  /** Waits for the title bar, which the program draws after the page has loaded. */
  async ready() {
    await until(() => this.page("!!document.getElementById('keldo-quick-search')"));
    return this;
  }

  seen = (kind: Entry['kind']) => this.events.filter((entry) => entry.kind === kind);

  async quit() {
    this.do('clickInTray', 'Cikis').catch(() => {}); // the answer may not leave the ending process
    return this.exit;
  }
}
