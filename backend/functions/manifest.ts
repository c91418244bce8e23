/** What the server functions say about themselves once they are loaded. */
export interface Manifest {
  /** Answer requests of clients. */
  requests: string[];
  documents: DocumentTrigger[];
  places: PlaceTrigger[];
  schedules: ScheduleTrigger[];
}

export type ChangeKind = 'created' | 'updated' | 'deleted' | 'written';

export interface DocumentTrigger {
  name: string;
  kind: ChangeKind;
  database: string;
  /** Such as "users/{uid}". */
  document: string;
  /** Called again until it does not fail. */
  retry: boolean;
}

/** Waits for something new in the realtime tree. */
export interface PlaceTrigger {
  name: string;
  /** Such as "chats/{id}". */
  place: string;
  retry: boolean;
}

export interface ScheduleTrigger {
  name: string;
  schedule: string;
  timeZone: string;
}

interface Endpoint {
  callableTrigger?: object;
  httpsTrigger?: object;
  eventTrigger?: {
    eventType: string;
    eventFilters: Record<string, string>;
    eventFilterPathPatterns?: Record<string, string>;
    retry?: unknown;
  };
  scheduleTrigger?: { schedule: string; timeZone?: unknown };
}

export const DOCUMENT_EVENT = 'google.cloud.firestore.document.v1.';
/** The only event of the realtime tree that is told here. */
export const PLACE_EVENT = 'google.firebase.database.ref.v1.created';

/** Reads the exports of the built functions; each carries its description with it. */
export function describeFunctions(exported: Record<string, unknown>): Manifest {
  const manifest: Manifest = { requests: [], documents: [], places: [], schedules: [] };
  for (const [name, value] of Object.entries(exported)) {
    const endpoint = (value as { __endpoint?: Endpoint } | null)?.__endpoint;
    if (endpoint?.callableTrigger || endpoint?.httpsTrigger) manifest.requests.push(name);
    const event = endpoint?.eventTrigger;
    if (event?.eventType.startsWith(DOCUMENT_EVENT))
      manifest.documents.push({
        name,
        kind: event.eventType.slice(DOCUMENT_EVENT.length).split('.')[0] as ChangeKind,
        database: event.eventFilters.database ?? '(default)',
        document: event.eventFilterPathPatterns?.document ?? event.eventFilters.document ?? '',
        retry: event.retry === true,
      });
    if (event?.eventType === PLACE_EVENT)
      manifest.places.push({
        name,
        place: event.eventFilterPathPatterns?.ref ?? '',
        retry: event.retry === true,
      });
    const plan = endpoint?.scheduleTrigger;
    if (plan) {
      const timeZone = typeof plan.timeZone === 'string' ? plan.timeZone : 'UTC';
      manifest.schedules.push({ name, schedule: plan.schedule, timeZone });
    }
  }
  return manifest;
}
