import { deviceStore } from '@/services/deviceStore';

/** A map in memory with a copy in the device's storage. Nothing here ever fails. */
export class StoredMap<Entry> {
  #entries = new Map<string, Entry>();
  #isLoaded = false;
  #isWriting = false;

  constructor(
    private readonly key: string,
    /** Entries of another shape, left by an older version or a fault, are dropped. */
    private readonly isEntry: (value: unknown) => value is Entry,
  ) {}

  /** Once per page: the stored entries take the place of those in memory. */
  load() {
    if (this.#isLoaded) return;
    this.#isLoaded = true;
    this.#entries.clear();
    const stored = deviceStore.readValue(this.key);
    if (typeof stored !== 'object' || stored === null || Array.isArray(stored)) return;
    for (const [id, entry] of Object.entries(stored)) if (this.isEntry(entry)) this.#entries.set(id, entry);
  }

  get = (id: string) => this.#entries.get(id);
  has = (id: string) => this.#entries.has(id);

  set(id: string, entry: Entry) {
    this.#entries.set(id, entry);
    if (!this.#isLoaded || this.#isWriting) return;
    // Thousands may come at once, and each time the whole map is written.
    this.#isWriting = true;
    queueMicrotask(() => {
      this.#isWriting = false;
      if (this.#entries.size > 0) deviceStore.writeValue(this.key, Object.fromEntries(this.#entries));
    });
  }

  clear() {
    this.#entries.clear();
    if (this.#isLoaded) deviceStore.remove(this.key);
  }
}
