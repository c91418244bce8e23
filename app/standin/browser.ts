/*
 * Starts Chromium as a child process and exchanges DevTools protocol messages with it over file
 * descriptors 3 and 4, as JSON texts that each end in a NUL character. A command gets a fresh id
 * and leaves an entry in the waiting map; the reader cuts the output into messages and settles the
 * entry whose id the answer carries. Messages with a method are events and go to the listeners
 * instead. When the process exits, commands still waiting are rejected first and then the owner's
 * exit callback runs.
 */
import { type ChildProcess, spawn } from 'node:child_process';
import { existsSync, mkdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import type { Readable, Writable } from 'node:stream';
import type { Protocol } from 'devtools-protocol';

type Commands = Protocol.CommandParameters;
type Results = Protocol.CommandReturnValues;
export type Command = keyof Commands & keyof Results;
/**
 * A union with one member per event, so a test of `method` also narrows `params` to that event's
 * type.
 */
export type BrowserEvent = {
  [Method in keyof Protocol.Events]: { method: Method; params: Protocol.Events[Method]; sessionId?: string };
}[keyof Protocol.Events];
type Answer = { id: number; result?: unknown; error?: { message: string } };
type Waiting = { method: string; resolve: (result: never) => void; reject: (error: Error) => void };

const FLAGS = [
  '--remote-debugging-pipe',
  '--no-first-run',
  '--no-default-browser-check',
  '--disable-background-networking',
  '--disable-component-update',
  '--disable-sync',
  '--disable-features=CalculateNativeWinOcclusion',
  '--disable-backgrounding-occluded-windows',
];
// Only an ordinary user has the sandbox; without the second flag a warning bar covers the page's top.
const FLAGS_AS_ROOT = ['--no-sandbox', '--test-type'];

/** One Chromium process, driven over two inherited pipes: it ends when this process does. */
export class Browser {
  onExit = () => {};
  #child: ChildProcess;
  #lastId = 0;
  #waiting = new Map<number, Waiting>();
  #listeners: ((event: BrowserEvent) => void)[] = [];

  constructor(profile: string, flags: string[]) {
    // Has to come before the spawn, because the browser reads its profile as it starts.
    preferSystemFrame(profile);
    this.#child = spawn(
      process.env.CHROMIUM ?? 'chromium',
      [`--user-data-dir=${profile}`, ...FLAGS, ...(process.getuid?.() === 0 ? FLAGS_AS_ROOT : []), ...flags],
      { stdio: ['ignore', 'ignore', process.env.STANDIN_LOG ? 'inherit' : 'ignore', 'pipe', 'pipe'] },
    );
    // Without a listener, an 'error' event from a failed spawn would be thrown as an uncaught
    // exception.
    this.#child.on('error', (error) => console.error(`Chromium could not be started: ${error.message}`));
    this.#child.on('exit', () => this.#ended());
    this.#input.on('error', () => {}); // written to while the browser ends
    this.#read(this.#child.stdio[4] as Readable);
  }

  listen(listener: (event: BrowserEvent) => void) {
    this.#listeners.push(listener);
  }

  send<Method extends Command>(
    method: Method,
    params?: Commands[Method],
    sessionId?: string,
  ): Promise<Results[Method]> {
    return new Promise((resolve, reject) => {
      const id = ++this.#lastId;
      // The entry is stored before the write, so an answer finds it however soon it comes.
      this.#waiting.set(id, { method, resolve, reject });
      // JSON.stringify leaves out undefined fields: without a sessionId the command is addressed
      // to the browser itself, not to a page.
      this.#input.write(`${JSON.stringify({ id, method, params, sessionId })}\0`);
    });
  }

  get #input() {
    return this.#child.stdio[3] as Writable;
  }

  #read(output: Readable) {
    let rest = '';
    output.setEncoding('utf8').on('data', (text: string) => {
      // A chunk can end inside a message. '{"id":1}\0{"id"' gives one whole message and leaves
      // '{"id"' in `rest`, which the next chunk completes. A chunk that ends in \0 leaves an empty
      // rest.
      const messages = (rest + text).split('\0');
      rest = messages.pop() ?? '';
      for (const message of messages) this.#receive(JSON.parse(message));
    });
  }

  #receive(message: Answer | BrowserEvent) {
    if ('method' in message) {
      for (const listener of this.#listeners) listener(message);
      return;
    }
    // An answer whose id has no entry is dropped by the optional calls below.
    const asked = this.#waiting.get(message.id);
    this.#waiting.delete(message.id);
    if (message.error) asked?.reject(new Error(`${asked.method}: ${message.error.message}`));
    else asked?.resolve(message.result as never);
  }

  #ended() {
    for (const { method, reject } of this.#waiting.values())
      reject(new Error(`Browser ended during ${method}`));
    this.#waiting.clear();
    this.onExit();
  }
}

/** The window manager then draws the frame or, told so, none: the browser itself draws no title bar. */
function preferSystemFrame(profile: string) {
  const folder = join(profile, 'Default');
  if (existsSync(folder)) return;
  mkdirSync(folder, { recursive: true });
  writeFileSync(join(folder, 'Preferences'), JSON.stringify({ browser: { custom_chrome_frame: false } }));
}
