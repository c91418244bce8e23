import { tx } from '@/i18n/tx';
import { readSeveralPlainly } from '@/services/backend/plainRequests';
import type { JobPost } from '@/services/jobs/jobPost';
import { publishPosts } from '@/services/jobs/savePost';
import type { AssistantMessage } from './assistantMessage';

type Publication = {
  /**
   * The message that asked for the drafts. Their posts get their ids from it: they exist once however often they are
   * sent, and can be found when the page was left meanwhile.
   */
  requestId: string;
  companyUid: string;
  companyName: string;
  companyLogo: string;
};

/** More are never drafted at once. */
const MOST = 39;
const postId = (requestId: string, index: number) => `${requestId}${index}`;

/** All of them or none. Answers them with their ids. */
export async function publishDrafts(
  drafts: readonly Partial<JobPost>[],
  { requestId, companyUid, companyName, companyLogo }: Publication,
): Promise<Partial<JobPost>[]> {
  const posts = drafts.map(({ id: _, ...draft }, index) => ({
    id: postId(requestId, index),
    post: { ...draft, status: 'active' as const, companyName: companyName || 'Şirket', companyLogo },
  }));
  await publishPosts(companyUid, posts);
  return posts.map(({ id, post }) => ({ ...post, id }));
}

export const publishedMessage = (jobsSayisi: number): AssistantMessage => ({
  sender: 'ai',
  type: 'text',
  text: tx('✅ {jobsSayisi} ilan başarıyla yayınlandı! İlanlar sayfasından görebilirsiniz.', { jobsSayisi }),
});

/** What is to be said of drafts whose page was left while they were published; null when they were not. */
export async function resumePublication(requestId: string): Promise<AssistantMessage | null> {
  const paths = Array.from({ length: MOST }, (_, index) => `jobs/${postId(requestId, index)}`);
  const posts = await readSeveralPlainly(paths);
  return posts.length > 0 ? publishedMessage(posts.length) : null;
}
