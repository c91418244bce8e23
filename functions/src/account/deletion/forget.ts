import { auth, db } from '../../shared/backend';
import type { Person } from './person';
import { TRACES } from './traces';

/**
 * The account document goes almost last, the sign-in record last: after a break the person can come in and ask again.
 * Answers who has gone: with a company its staff.
 */
export async function forget(person: Person): Promise<Person[]> {
  const staff = db.collection('users').where('role', '==', 'sub-user').where('companyUid', '==', person.uid);
  const gone = [person];
  for (const member of (await staff.get()).docs)
    gone.push(...(await forget({ uid: member.id, email: member.get('email') })));

  await Promise.all(Object.values(TRACES).map((trace) => trace(person)));
  await db.recursiveDelete(db.doc(`users/${person.uid}`));
  await auth.deleteUser(person.uid).catch((error) => {
    if (error.code !== 'auth/user-not-found') throw error;
  });
  return gone;
}
