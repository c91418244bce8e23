import { useEffect, useMemo } from 'react';
import { HOME_FIGURES } from '@/services/account/cachedProfile';
import { deviceStore } from '@/services/deviceStore';

/** Null while it is on its way, undefined when it could not be had. */
export type Figure = number | null | undefined;

type Stored<Name extends string> = { uid?: string; figures: Partial<Record<Name, Figure>> };

/** Fills in what is not known as the last visit has left it: nobody shall look at empty tiles each morning. */
export function useLastFigures<Name extends string>(
  uid: string | undefined,
  figures: Record<Name, Figure>,
): Record<Name, Figure> {
  const last = useMemo(() => {
    const stored = deviceStore.readValue(HOME_FIGURES) as Partial<Stored<Name>> | null;
    return stored?.uid === uid ? stored?.figures : undefined;
  }, [uid]);
  const shown = {} as Record<Name, Figure>;
  for (const name of Object.keys(figures) as Name[])
    shown[name] = figures[name] ?? last?.[name] ?? figures[name];
  const stored = JSON.stringify({ uid, figures: shown } satisfies Stored<Name>);
  useEffect(() => deviceStore.write(HOME_FIGURES, stored), [stored]);
  return shown;
}
