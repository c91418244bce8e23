import type { Loading } from '@/utils/loading';
import { goFirst } from '@/utils/precedence';
import { useLive } from './useLive';

/**
 * Reads something once for each `key`, nothing for null. An answer that comes when the key is another one is dropped, and
 * what fails is tried again. `reload` reads it anew.
 */
export const useLoaded = <Value>(
  key: string | null,
  read: (key: string) => Promise<Value>,
): { value?: Value } & Loading =>
  useLive<{ value?: Value }>(
    {
      start: () => ({}),
      load: async () => (key, publish, fail) => {
        goFirst(read(key)).then((value) => publish({ value }, 'ready'), fail);
        return () => {};
      },
    },
    key,
  );
