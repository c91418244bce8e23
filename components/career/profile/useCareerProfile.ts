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
import { calculateProfileCompletion } from '@/utils/profile/calculateProfileCompletion';

const NO_EDITS: { edits: CareerEdits } = { edits: {} };

/** What waits for the button at the foot outlives the page; lists are stored at once, numbers of papers stay off it. */
const lastingOf = ({ goal, summary, education }: CareerEdits): CareerEdits => ({
  ...(goal !== undefined && { goal }),
  ...(summary !== undefined && { summary }),
  ...(education && { education }),
});

/**
 * The career profile as it stands on the screen: the live account, and over it what has been changed here. The account
 * may change at any time, also by itself: what is being written outlives that.
 */
export function useCareerProfile(account: Profile | null) {
  const stored = useMemo(() => careerFormOf(account), [account]);
  const { draft: kept, change: keep } = useDraft('career profile', NO_EDITS, { lasting: true });
  const [edits, setEdits] = useState<CareerEdits>(() => openEdits(stored, kept.edits));
  const [last, setLast] = useState({ stored, uid: account?.uid });
  if (last.stored !== stored) {
    const uid = account?.uid ?? last.uid;
    setLast({ stored, uid });
    setEdits(openEdits(stored, uid === last.uid ? edits : kept.edits));
  }
  const isKnown = Boolean(account);
  const keepEdits = useEffectEvent((now: CareerEdits) => keep({ edits: lastingOf(now) }));
  useEffect(() => {
    if (isKnown) keepEdits(edits);
  }, [edits, isKnown]);
  const form = useMemo(() => withEdits(stored, edits), [stored, edits]);
  const { percent } = useMemo(() => calculateProfileCompletion(account, toldInForm(form)), [account, form]);

  const edit = useCallback(
    (change: CareerEdits) =>
      setEdits((now) => ({
        ...now,
        ...change,
        ...(change.education && { education: { ...now.education, ...change.education } }),
      })),
    [],
  );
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
