import { useEffect, useMemo } from 'react';
import { deviceStore } from '@/services/deviceStore';

/** Fills in what is not known yet (null) as the last visit has left it: nobody shall look at empty tiles each morning. */
export function useLastFigures<Name extends string>(
  uid: string | undefined,
  figures: Record<Name, number | null>,
): Record<Name, number | null> {
  const key = `keldo:home:figures:${uid ?? 'guest'}`;
  const last = useMemo(() => deviceStore.readValue(key) as Partial<typeof figures> | null, [key]);
  const shown = { ...figures };
  for (const name of Object.keys(figures) as Name[]) shown[name] ??= last?.[name] ?? null;
  const stored = JSON.stringify(shown);
  useEffect(() => deviceStore.write(key, stored), [key, stored]);
  return shown;
}
