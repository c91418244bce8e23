import type { JobPost } from '@/services/jobs/jobPost';
import { calculateMatchScore } from '@/utils/jobs/matchScore';
import { isPublished } from '@/utils/jobs/postFacts';
import { uyumluPozisyonlar } from '@/utils/ranks/rankLadder';
import { foldWords } from '@/utils/text/foldWords';
import { db } from '../../shared/backend';
import { documentsOf, withId } from '../../shared/documentsOf';
import { publishedPosts, rankOf, type Seafarer } from './seafarer';

const SEARCHED = 400;
/** Shorter names stand in many questions by chance. */
const SHORTEST_NAME = 4;

const isNamed = ({ vesselName, companyName, title }: JobPost, question: string) =>
  [vesselName, companyName, title]
    .map((name) => foldWords(name ?? ''))
    .some((name) => name.length >= SHORTEST_NAME && ` ${question} `.includes(` ${name} `));

async function postById(id: string): Promise<JobPost | undefined> {
  const stored = await db.doc(`jobs/${id}`).get();
  const post = withId<JobPost>(stored);
  return stored.exists && isPublished(post) ? post : undefined;
}

/** The published post that a text names by its id, ship, company or title; of several the one that suits best. */
export async function findPost(text: string, who: Seafarer): Promise<JobPost | undefined> {
  const known = /^\w+$/.test(text) ? await postById(text) : undefined;
  if (known) return known;
  const question = foldWords(text);
  const suiting = uyumluPozisyonlar(rankOf(who));
  const fit = (post: JobPost) =>
    (suiting.includes(post.positionNormalized ?? '') ? 100 : 0) + calculateMatchScore(post, who.account);
  const posts = await documentsOf<JobPost>(publishedPosts().limit(SEARCHED));
  return posts.filter((post) => isNamed(post, question)).sort((a, b) => fit(b) - fit(a))[0];
}
