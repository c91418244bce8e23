import { useCallback, useMemo, useState } from 'react';
import type { Profile } from '@/services/account/accountDocument';
import {
  type CareerEdits,
  type CareerForm,
  careerFormOf,
  openEdits,
  toldInForm,
  withEdits,
} from '@/services/career/careerProfile';
import { calculateProfileCompletion } from '@/utils/profile/calculateProfileCompletion';

/**
 * The career profile as it stands on the screen: the live account, and over it what has been changed here. The account
 * may change at any time, also by itself: what is being written outlives that.
 */
export function useCareerProfile(account: Profile | null) {
  const stored = useMemo(() => careerFormOf(account), [account]);
  const [edits, setEdits] = useState<CareerEdits>({});
  const [last, setLast] = useState({ stored, uid: account?.uid });
  if (last.stored !== stored) {
    const uid = account?.uid ?? last.uid;
    setLast({ stored, uid });
    setEdits(uid === last.uid ? openEdits(stored, edits) : {});
  }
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
