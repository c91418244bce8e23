import { setTimeout as pause } from 'node:timers/promises';
import { callable } from '../shared/callable';
import { forget } from './deletion/forget';
import { readRegistrationEnd, refusalOf } from './deletion/refusalOf';
import { TRACES } from './deletion/traces';

/** Until pages that are open elsewhere have noticed; up to then they go on to note visits. */
const LAST_WRITES_MS = 1500;

/** Removes the caller and everything that is theirs, for good. */
export const deleteMyAccount = callable(
  readRegistrationEnd,
  async (end, caller) => {
    const refusal = refusalOf(caller, end);
    if (refusal) throw refusal;
    const gone = await forget(caller);
    await pause(LAST_WRITES_MS);
    await Promise.all(gone.flatMap((person) => [TRACES.presence(person), TRACES.activity(person)]));
  },
  { timeoutSeconds: 300, takesUnconfirmed: true },
);
