import { type Data, getAt, isObject, type Path } from './data.js';

export interface NewPlace {
  path: Path;
  value: Data;
}

/** Every place that holds something after a write and held nothing before. What a write leaves alone is shared. */
export function* newPlaces(before: Data, after: Data, path: Path = []): Generator<NewPlace> {
  if (after === null) return;
  if (before === null) yield { path, value: after };
  if (!isObject(after)) return;
  for (const key of Object.keys(after)) {
    const earlier = getAt(before, [key]);
    if (after[key] !== earlier) yield* newPlaces(earlier, after[key]!, [...path, key]);
  }
}
