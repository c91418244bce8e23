/**
 * What the device keeps under a key. Some browsers refuse that, and any may run out of room: then this page remembers
 * it until it is left. Nothing here ever fails.
 */
const memory = new Map<string, string>();
let isClosed = (_key: string) => false;

export const deviceStore = {
  /** Whether anything outlives the page. */
  isLasting() {
    try {
      return localStorage.length >= 0;
    } catch {
      return false;
    }
  },

  read(key: string): string | null {
    if (isClosed(key)) return null;
    try {
      return memory.get(key) ?? localStorage.getItem(key);
    } catch {
      return null;
    }
  },

  write(key: string, text: string) {
    this.keep(key, text);
  },

  /** Writes, and tells whether it outlives the page. */
  keep(key: string, text: string): boolean {
    if (isClosed(key)) return false;
    memory.delete(key);
    try {
      localStorage.setItem(key, text);
      return true;
    } catch {
      memory.set(key, text);
      return false;
    }
  },

  remove(key: string) {
    memory.delete(key);
    try {
      localStorage.removeItem(key);
    } catch {
      // There is nothing.
    }
  },

  /** This page finds nothing more under such keys, and what it still wants to write there is dropped. */
  close(isOver: (key: string) => boolean) {
    const before = isClosed;
    isClosed = (key) => before(key) || isOver(key);
  },

  /** Those that outlive the page and begin so. */
  keysOf(beginning: string): string[] {
    try {
      return Object.keys(localStorage).filter((key) => key.startsWith(beginning));
    } catch {
      return [];
    }
  },

  /** Null also for what cannot be read any more. */
  readValue(key: string): unknown {
    try {
      return JSON.parse(this.read(key) ?? 'null');
    } catch {
      return null;
    }
  },

  writeValue(key: string, value: unknown) {
    this.write(key, JSON.stringify(value));
  },
};
