import { addresses } from '@/services/settings';
import type { ChatMessage } from './chatMessage';

type Coords = NonNullable<ChatMessage['coords']>;

/** The other side may have written anything: only numbers go into an address. */
const pointOf = ({ lat, lng }: Coords) => `${Number(lat)},${Number(lng)}`;

/** A map service's page that leads to a place. */
export const directionsTo = (place: Coords) =>
  `${addresses.directions}?${new URLSearchParams({ api: '1', destination: pointOf(place) })}`;

/** A map service's page that shows a place. */
export const mapPageOf = (place: Coords) =>
  `${addresses.mapPage}?${new URLSearchParams({ api: '1', query: pointOf(place) })}`;
