/** Whoever wants to hear of a change, as `useSyncExternalStore` does. */
export class Listeners {
  #all = new Set<() => void>();

  /** Returns what ends it. */
  subscribe = (listener: () => void) => {
    this.#all.add(listener);
    return () => void this.#all.delete(listener);
  };
  /** One may leave while they are told, and another come. */
  tell = () => {
    for (const listener of [...this.#all]) listener();
  };
}
