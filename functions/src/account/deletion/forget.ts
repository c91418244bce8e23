import { auth, db } from '../../shared/backend';
import { unlessGone } from '../unlessGone';
import type { Known, Person } from './person';
import { TRACES } from './traces';

/** A company vouches for the addresses of its staff, also of those who have just left. */
async function withAddress(person: Person): Promise<Known> {
  const record = await auth.getUser(person.uid).catch(unlessGone);
  return { ...person, email: record?.emailVerified || person.companyStays ? record?.email : undefined };
}

/**
 * The account document goes almost last, the sign-in record last: after a break the person can come in and ask again.
 * Answers who has gone: with a company its staff.
 */
export async function forget(person: Person): Promise<Known[]> {
  const staff = db.collection('users').where('role', '==', 'sub-user').where('companyUid', '==', person.uid);
  const known = await withAddress(person);
  const gone = [known];
  for (const member of (await staff.get()).docs) gone.push(...(await forget({ uid: member.id })));

  await Promise.all(Object.values(TRACES).map((trace) => trace(known)));
  await db.recursiveDelete(db.doc(`users/${person.uid}`));
  await auth.deleteUser(person.uid).catch(unlessGone);
  return gone;
}
