import type { Value } from './types.js';
import { valueKey } from './valueOrder.js';

/** A list while a commit adds to it and removes from it: each member is looked at once, however often that happens. */
export class ListDraft {
  private readonly members: (Value | null)[] = [];
  /** Where equal members stand. */
  private readonly places = new Map<string, number[]>();

  constructor(values: readonly Value[]) {
    for (const value of values) this.push(value, valueKey(value));
  }

  get values(): Value[] {
    return this.members.filter((member) => member !== null);
  }

  addMissing(values: readonly Value[]): this {
    for (const value of values) {
      const key = valueKey(value);
      if (!this.places.has(key)) this.push(value, key);
    }
    return this;
  }

  remove(values: readonly Value[]): this {
    for (const key of values.map(valueKey)) {
      for (const place of this.places.get(key) ?? []) this.members[place] = null;
      this.places.delete(key);
    }
    return this;
  }

  private push(value: Value, key: string): void {
    const place = this.members.push(value) - 1;
    const places = this.places.get(key);
    if (places) places.push(place);
    else this.places.set(key, [place]);
  }
}
