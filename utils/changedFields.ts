import { contentOf } from './contentOf';

/**
 * What is not as it was; `before` is what the form opened with. A save writes this alone, so that a colleague's change of
 * anything else stays. A field without a value was not touched.
 */
export const changedFields = <Fields extends object>(
  now: Partial<Fields>,
  before: Partial<Fields>,
): Partial<Fields> =>
  Object.fromEntries(
    Object.entries(now).filter(
      ([field, value]) =>
        value !== undefined && contentOf(value) !== contentOf(before[field as keyof Fields]),
    ),
  ) as Partial<Fields>;
