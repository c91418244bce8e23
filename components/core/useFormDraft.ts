import { useEffect, useEffectEvent, useState } from 'react';
import { contentOf } from '@/utils/contentOf';
import { useDraft } from './useDraft';

/**
 * What is typed over something stored, until its form is closed. When the page is loaded anew meanwhile, as a new release
 * asks for, it is there again for whoever opens the same form, unless what is stored has changed since.
 */
export function useFormDraft<Value extends object>(name: string, stored: Value) {
  const [from] = useState(() => contentOf(stored));
  const kept = useDraft<{ from: string; typed: Partial<Value> }>(
    name,
    { from, typed: {} },
    { lasting: true },
  );
  const [left] = useState(kept.isKept && kept.draft.from === from ? kept.draft.typed : undefined);
  const [typed, setTyped] = useState<Partial<Value>>(left ?? {});
  const keep = useEffectEvent(() => kept.change({ from, typed }));
  useEffect(() => {
    if (Object.keys(typed).length > 0) keep();
  }, [typed]);
  return {
    /** With what changes meanwhile in all that was not typed over. */
    draft: { ...stored, ...typed },
    typed,
    change: (part: Partial<Value>) => setTyped((last) => ({ ...last, ...part })),
    forget: kept.forget,
    /** It comes from before the page was loaded. */
    isLeft: left !== undefined,
  };
}
