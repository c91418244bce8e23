import { setTimeout as pause } from 'node:timers/promises';
import { auth, db } from '../shared/backend';
import { callable } from '../shared/callable';
import { readNothing } from '../shared/input';
import type { Person } from './deletion/person';
import { refusalOf } from './deletion/refusalOf';
import { TRACES } from './deletion/traces';

/** Until pages that are open elsewhere have noticed; up to then they go on to note visits. */
const LAST_WRITES_MS = 1500;

/** Removes the caller and everything that is theirs, for good. */
export const deleteMyAccount = callable(
  readNothing,
  async (_, caller) => {
    const refusal = refusalOf(caller);
    if (refusal) throw refusal;
    await forget(caller);
    await pause(LAST_WRITES_MS);
    await Promise.all([TRACES.presence(caller), TRACES.activity(caller)]);
  },
  { timeoutSeconds: 300 },
);

/** The account document goes almost last, the sign-in record last: after a break the person can come in and ask again. */
async function forget(person: Person): Promise<void> {
  const staff = db.collection('users').where('role', '==', 'sub-user').where('companyUid', '==', person.uid);
  for (const member of (await staff.get()).docs) await forget({ uid: member.id, email: member.get('email') });

  await Promise.all(Object.values(TRACES).map((trace) => trace(person)));
  await db.recursiveDelete(db.doc(`users/${person.uid}`));
  await auth.deleteUser(person.uid).catch((error) => {
    if (error.code !== 'auth/user-not-found') throw error;
  });
}
