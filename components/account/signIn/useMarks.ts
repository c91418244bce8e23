import { useState } from 'react';
import { isMarked, type MarkedField, type SignInForm } from './signInForm';

/** Marks wrong fields, each once it has been left. Spread the result on the field. */
export function useMarks(form: SignInForm) {
  const [touched, setTouched] = useState<ReadonlySet<MarkedField>>(new Set());
  return (field: MarkedField) => ({
    invalid: touched.has(field) && isMarked(field, form),
    onBlur: () => setTouched((fields) => new Set(fields).add(field)),
  });
}
export type Marks = ReturnType<typeof useMarks>;
