import { type Data, getAt, isObject, type Path } from './data.js';

export interface NewPlace {
  path: Path;
  value: Data;
}

/** Every place that holds something after a write and held nothing before. What a write leaves alone is shared. */
export function* newPlaces(before: Data, after: Data, path: Path = []): Generator<NewPlace> {
  if (after === before || after === null) return;
  if (before === null) yield { path, value: after };
  if (isObject(after))
    for (const key of Object.keys(after)) yield* newPlaces(getAt(before, [key]), after[key]!, [...path, key]);
}
