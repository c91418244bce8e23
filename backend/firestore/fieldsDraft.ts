import { getField } from './fieldPath.js';
import type { Fields, Value } from './types.js';

/** Fields while they are written: each map is copied once, however many changes follow, and the old ones stay. */
export class FieldsDraft {
  private readonly copies = new WeakSet<Fields>();

  constructor(public fields: Fields) {}

  get(path: readonly string[]): Value | undefined {
    return getField(this.fields, path);
  }

  /** `undefined` removes the field. */
  set(path: readonly string[], value: Value | undefined): void {
    let level = this.copied(this.fields);
    this.fields = level;
    for (const segment of path.slice(0, -1)) {
      const inner = getField(level, [segment])?.mapValue?.fields;
      if (!inner && !value) return;
      const copy = this.copied(inner ?? {});
      level[segment] = { mapValue: { fields: copy } };
      level = copy;
    }
    const last = path.at(-1)!;
    if (value) level[last] = value;
    else delete level[last];
  }

  private copied(fields: Fields): Fields {
    if (this.copies.has(fields)) return fields;
    // Without a prototype, "__proto__" is a name like any other.
    const copy: Fields = Object.assign(Object.create(null), fields);
    this.copies.add(copy);
    return copy;
  }
}
