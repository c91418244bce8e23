import type { Data } from '../rtdb/data.js';
import type { NewPlace } from '../rtdb/newPlaces.js';
import { PLACE_EVENT, type PlaceTrigger } from './manifest.js';
import { patternOf } from './patternOf.js';

/** A place of the realtime tree that has come into being. */
export interface PlaceChange {
  place: string;
  value: Data;
  /** Milliseconds. */
  time: number;
}

export const placeChange = ({ path, value }: NewPlace): PlaceChange => ({
  ...{ place: path.join('/'), value, time: Date.now() },
});

export const isPlaceTriggered = ({ place }: PlaceTrigger, change: PlaceChange): boolean =>
  patternOf(place).test(change.place);

/** The event as the functions library reads it. */
export const placeEventOf = ({ place, value, time }: PlaceChange, id: string): Record<string, unknown> => ({
  ...{ specversion: '1.0', id, type: PLACE_EVENT, time: new Date(time).toISOString() },
  source: '//firebasedatabase.googleapis.com/projects/_/locations/local/instances/local',
  subject: `refs/${place}`,
  datacontenttype: 'application/json',
  ...{ ref: place, instance: 'local', location: 'local', firebasedatabasehost: 'localhost' },
  data: { data: null, delta: value },
});
