import { type Data, getAt, isObject, type Path, parsePath } from './data.js';

/** A place in the tree as the rules see it. */
export class DataSnapshot {
  constructor(
    private readonly root: Data,
    private readonly path: Path = [],
  ) {}

  val(): Data {
    return getAt(this.root, this.path);
  }
  exists(): boolean {
    return this.val() !== null;
  }
  child(path: string): DataSnapshot {
    return new DataSnapshot(this.root, [...this.path, ...parsePath(path)]);
  }
  parent(): DataSnapshot {
    return new DataSnapshot(this.root, this.path.slice(0, -1));
  }
  hasChild(path: string): boolean {
    return this.child(path).exists();
  }
  hasChildren(keys?: string[]): boolean {
    return keys ? keys.every((key) => this.hasChild(key)) : isObject(this.val());
  }
  isString(): boolean {
    return typeof this.val() === 'string';
  }
  isNumber(): boolean {
    return typeof this.val() === 'number';
  }
  isBoolean(): boolean {
    return typeof this.val() === 'boolean';
  }
}
