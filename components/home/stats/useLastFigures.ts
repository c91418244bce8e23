import { useEffect, useMemo } from 'react';
import { deviceStore } from '@/services/deviceStore';

/** Null while it is on its way, undefined when it could not be had. */
export type Figure = number | null | undefined;

/** Fills in what is not known as the last visit has left it: nobody shall look at empty tiles each morning. */
export function useLastFigures<Name extends string>(
  uid: string | undefined,
  figures: Record<Name, Figure>,
): Record<Name, number | null> {
  const key = `keldo:home:figures:${uid ?? 'guest'}`;
  const last = useMemo(() => deviceStore.readValue(key) as Partial<typeof figures> | null, [key]);
  const shown = {} as Record<Name, number | null>;
  for (const name of Object.keys(figures) as Name[]) {
    const unknown = figures[name] === null ? null : 0;
    shown[name] = figures[name] ?? last?.[name] ?? unknown;
  }
  const stored = JSON.stringify(shown);
  useEffect(() => deviceStore.write(key, stored), [key, stored]);
  return shown;
}
