import { useCallback, useEffect, useEffectEvent, useMemo, useState } from 'react';
import { useDraft } from '@/components/core/useDraft';
import type { Profile } from '@/services/account/accountDocument';
import {
  type CareerEdits,
  type CareerForm,
  careerFormOf,
  openEdits,
  toldInForm,
  withEdits,
} from '@/services/profile/careerProfile';
import { contentOf } from '@/utils/contentOf';
import { calculateProfileCompletion } from '@/utils/profile/calculateProfileCompletion';

type Kept = {
  edits: CareerEdits;
  /** What was stored when they were begun. */
  over: CareerEdits;
};
const NO_EDITS: Kept = { edits: {}, over: {} };

/** What waits for the button at the foot outlives the page; lists are stored at once, numbers of papers stay off it. */
const lastingOf = ({ goal, summary, education }: CareerEdits): CareerEdits => ({
  ...(goal !== undefined && { goal }),
  ...(summary !== undefined && { summary }),
  ...(education && { education }),
});

/** Another device may have written what was left here unstored. */
function leftOver({ edits, over }: Kept, stored: CareerForm): CareerEdits {
  const isAsItWas = (field: string) =>
    contentOf(over[field as keyof CareerForm]) === contentOf(stored[field as keyof CareerForm]);
  return openEdits(stored, Object.fromEntries(Object.entries(edits).filter(([field]) => isAsItWas(field))));
}

/**
 * The career profile as it stands on the screen: the live account, and over it what has been changed here. The account
 * may change at any time, also by itself: what is being written outlives that.
 */
export function useCareerProfile(account: Profile | null) {
  const stored = useMemo(() => careerFormOf(account), [account]);
  const { draft: kept, change: keep } = useDraft('career profile', NO_EDITS, { lasting: true });
  const [edits, setEdits] = useState<CareerEdits>(() => leftOver(kept, stored));
  const [isTyped, setTyped] = useState(false);
  const [last, setLast] = useState({ stored, uid: account?.uid });
  if (last.stored !== stored) {
    const uid = account?.uid ?? last.uid;
    setLast({ stored, uid });
    setEdits(isTyped && uid === last.uid ? openEdits(stored, edits) : leftOver(kept, stored));
  }
  const keepEdits = useEffectEvent((now: CareerEdits) => {
    const begun = Object.entries(kept.over).filter(([field]) => field in kept.edits);
    keep({ edits: lastingOf(now), over: { ...lastingOf(stored), ...Object.fromEntries(begun) } });
  });
  const isKnown = Boolean(account);
  useEffect(() => {
    if (isTyped && isKnown) keepEdits(edits);
  }, [edits, isTyped, isKnown]);
  const form = useMemo(() => withEdits(stored, edits), [stored, edits]);
  const { percent } = useMemo(() => calculateProfileCompletion(account, toldInForm(form)), [account, form]);

  const edit = useCallback((change: CareerEdits) => {
    setTyped(true);
    setEdits((now) => ({
      ...now,
      ...change,
      ...(change.education && { education: { ...now.education, ...change.education } }),
    }));
  }, []);
  /** Shows what the account holds again, unless the field has been changed once more. */
  const release = useCallback(
    <Field extends keyof CareerForm>(field: Field, value: CareerForm[Field]) =>
      setEdits((now) => {
        const { [field]: shown, ...others } = now;
        return shown === value ? (others as CareerEdits) : now;
      }),
    [],
  );
  return useMemo(() => ({ form, percent, edit, release }), [form, percent, edit, release]);
}
export type CareerProfileState = ReturnType<typeof useCareerProfile>;
