// The page's side of the stand-in, as in the real runtime: the program's preload script runs in a world of its own
// and shares no variables with the page. Both functions are sent to the browser as text, so neither may use anything
// from outside itself. They talk by synchronous events of the document whose names hold a random key.

type Argument = { listener: number } | { value: unknown };
/**
 * How one property of an exposed API is described to the page: a function becomes a mere marker,
 * other things travel as values.
 */
type Member = { isFunction: true } | { value: unknown };
/**
 * For example, `api.add(3, callback)` as the first call becomes member 'add', id 1 and args [{
 * value: 3 }, { listener: 0 }].
 */
type Call = { name: string; member: string; id: number; args: Argument[] };
type Outcome = { id: number; value?: unknown; error?: string };
type Api = Record<string, unknown>;

/** Before the page's own scripts: builds the frozen bridge from its description, and refuses new windows. */
function pageWorld(key: string) {
  // The script is run in every frame, but subframes get no bridge.
  if (window !== window.top) return;
  const pending = new Map<number, { resolve: (value: unknown) => void; reject: (error: Error) => void }>();
  // Functions the page has passed as arguments. Entries stay in place, so an index sent to the
  // other world remains valid.
  const listeners: ((...args: unknown[]) => void)[] = [];
  let lastId = 0;
  const say = (kind: string, detail: unknown) =>
    document.dispatchEvent(new CustomEvent(key + kind, { detail }));
  const hear = <Detail>(kind: string, act: (detail: Detail) => void) =>
    document.addEventListener(key + kind, (event) => act((event as CustomEvent<Detail>).detail));

  // push returns the new length, so the first function gets index 0. Other values are copied, and
  // structuredClone throws for one it cannot copy.
  const toArgument = (value: unknown): Argument =>
    typeof value === 'function'
      ? { listener: listeners.push(value as (...args: unknown[]) => void) - 1 }
      : { value: structuredClone(value) };
  const remote =
    (name: string, member: string) =>
    (...values: unknown[]) =>
      new Promise((resolve, reject) => {
        // Inside the promise's executor, so an argument that cannot be copied rejects the call
        // instead of throwing at the caller. No pending entry exists yet at that point.
        const args = values.map(toArgument);
        const id = ++lastId;
        // Stored before the event goes out, since events are dispatched synchronously and the
        // answer needs the entry.
        pending.set(id, { resolve, reject });
        say('call', { name, member, id, args });
      });

  hear<{ name: string; shape: Record<string, Member> }>('expose', ({ name, shape }) => {
    const members = Object.entries(shape).map(([member, what]) => [
      member,
      'value' in what ? what.value : remote(name, member),
    ]);
    // Neither writable nor configurable by default, so the page can neither replace the bridge
    // nor, as it is frozen, change its members.
    Object.defineProperty(window, name, {
      value: Object.freeze(Object.fromEntries(members)),
      enumerable: true,
    });
  });
  hear<Outcome>('done', ({ id, value, error }) => {
    const call = pending.get(id);
    pending.delete(id);
    // Tested against undefined and not for truth, so an error with an empty message still rejects.
    if (error === undefined) call?.resolve(value);
    else call?.reject(new Error(error));
  });
  hear<{ listener: number; args: unknown[] }>('fire', ({ listener, args }) => listeners[listener]?.(...args));
  // The page gets null, as for a blocked window, while the address travels through the preload
  // world to askToOpen.
  window.open = (address) => {
    say('open', String(address ?? ''));
    return null;
  };
}

interface PreloadWorld {
  standinSend(message: string): void;
  standinReceive(message: { channel: string; args: unknown[] } | Outcome): void;
}

/** In the preload's world: the two modules of the runtime that a preload script may load. */
function preloadWorld(
  key: string,
  platform: string,
  preload: (require: (name: string) => unknown, process: { platform: string }) => void,
) {
  if (window !== window.top) return;
  const world = globalThis as unknown as PreloadWorld;
  const apis: Record<string, Api> = {};
  const subscribers = new Map<string, ((event: object, ...args: unknown[]) => void)[]>();
  // Requests to the program, numbered apart from the page's calls: both counters start at 1, but
  // their ids travel on different ways.
  const pending = new Map<number, { resolve: (value: unknown) => void; reject: (error: Error) => void }>();
  let lastId = 0;
  const say = (kind: string, detail: unknown) =>
    document.dispatchEvent(new CustomEvent(key + kind, { detail }));
  const hear = <Detail>(kind: string, act: (detail: Detail) => void) =>
    document.addEventListener(key + kind, (event) => act((event as CustomEvent<Detail>).detail));
  const send = (message: object) => world.standinSend(JSON.stringify(message));

  // The single entry for messages from the program, called by tellPreload. A message with a
  // channel goes to its subscribers in the order they subscribed; one without is the answer to an
  // invoke.
  world.standinReceive = (message) => {
    if ('channel' in message) {
      for (const act of subscribers.get(message.channel) ?? []) act({}, ...message.args);
      return;
    }
    const call = pending.get(message.id);
    pending.delete(message.id);
    if (message.error === undefined) call?.resolve(message.value);
    else call?.reject(new Error(message.error));
  };
  hear<string>('open', (open) => send({ open }));
  hear<Call>('call', async ({ name, member, id, args }) => {
    // A callback cannot cross between the worlds, so it becomes a function that fires an event
    // with the listener's index. Its return value does not come back.
    const toValue = (argument: Argument) =>
      'value' in argument
        ? argument.value
        : (...values: unknown[]) => say('fire', { listener: argument.listener, args: values });
    try {
      const act = apis[name]?.[member] as (...values: unknown[]) => unknown;
      // The await accepts plain and asynchronous members alike. An unknown API or member makes the
      // call throw, and the page's promise is then rejected below.
      say('done', { id, value: await act(...args.map(toValue)) });
    } catch (error) {
      say('done', { id, error: (error as Error).message });
    }
  });

  const electron = {
    contextBridge: {
      exposeInMainWorld(name: string, api: Api) {
        // The real functions stay in this world; the page gets only their names, and 'call' events
        // look them up here.
        apis[name] = api;
        // Values that are not functions are taken once, at exposure, so a later change to the API
        // object does not reach the page.
        const toMember = (value: unknown): Member =>
          typeof value === 'function' ? { isFunction: true } : { value };
        const shape = Object.fromEntries(
          Object.entries(api).map(([member, value]) => [member, toMember(value)]),
        );
        // Dispatched synchronously, so the page's listener has to exist by now; window.ts
        // registers the page's script before this one.
        say('expose', { name, shape });
      },
    },
    ipcRenderer: {
      invoke: (channel: string, ...args: unknown[]) =>
        new Promise((resolve, reject) => {
          // The id comes back in the answer, so several requests can be under way and be answered
          // in any order.
          const id = ++lastId;
          pending.set(id, { resolve, reject });
          send({ id, channel, args });
        }),
      on(channel: string, act: (event: object, ...args: unknown[]) => void) {
        // Builds a new list instead of extending the old one, so a subscription made while a
        // message is being handed out takes effect from the next message.
        subscribers.set(channel, [...(subscribers.get(channel) ?? []), act]);
      },
    },
  };
  const require = (name: string) => {
    if (name === 'electron') return electron;
    throw new Error(`module not found: ${name}`);
  };
  // Runs last, when the listeners, `standinReceive` and the API objects are ready for the script
  // to use.
  preload(require, { platform });
}

/**
 * A function in a template string becomes its source text. The result is an expression that calls
 * it at once, with the key as a string literal.
 */
export const pageScript = (key: string) => `(${pageWorld})(${JSON.stringify(key)})`;

/**
 * The preload's text is placed inside a function whose parameters shadow `require` and `process`,
 * with `module` and `exports` declared for scripts built as CommonJS. The platform is that of the
 * program's process, written in as text, because the browser has no such value of its own.
 */
export const preloadScript = (key: string, preload: string) =>
  `(${preloadWorld})(${JSON.stringify(key)}, ${JSON.stringify(process.platform)}, (require, process) => {
    const module = { exports: {} }, exports = module.exports;
    ${preload}
  })`;
