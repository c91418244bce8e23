import { serverTimestamp } from 'firebase/firestore';
import { countInterviews } from '@/services/applications/countInterviews';
import { onlyOnce } from '@/services/backend/onlyOnce';
import { requireConnection } from '@/services/backend/requireConnection';
import type { CrewMember } from '@/services/crew/crewMember';
import type { JobPost } from '@/services/jobs/jobPost';
import type { DocumentChange } from '@/services/storedDocument';
import { handshakeStepOf } from '@/utils/applications/handshakeStep';
import { recordsOfShip, shipAt } from './recordsOfShip';

/** What goes with a ship, for the question before it is deleted. */
export async function countWithShip(companyUid: string, id: string) {
  await requireConnection();
  const { hasNamesake, called, posts } = await recordsOfShip(companyUid, id);
  return {
    hasNamesake,
    called: called.filter((application) => handshakeStepOf(application.data()) === 'dutyCall').length,
    posts: posts.length,
    applicants: posts.reduce((sum, post) => sum + ((post.data() as JobPost).applicationCount ?? 0), 0),
    interviews: await countInterviews(
      companyUid,
      posts.map((post) => post.id),
    ),
  };
}

/**
 * Removes a ship and its job posts and sends its crew on leave, all at once or not at all. The server takes its calls back.
 * Answers whether it did: more posts than were `told` before have to be asked about first.
 */
export async function deleteShip(companyUid: string, id: string, told: { posts: number }): Promise<boolean> {
  await requireConnection();
  const { crew, posts } = await recordsOfShip(companyUid, id);
  if (posts.length > told.posts) return false;
  await onlyOnce((transaction) => {
    transaction.delete(shipAt(id));
    for (const member of crew)
      transaction.update(member.ref, {
        vessel: '',
        updatedAt: serverTimestamp(),
      } satisfies DocumentChange<CrewMember>);
    for (const post of posts) transaction.delete(post.ref);
  });
  return true;
}
