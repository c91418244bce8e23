import type { JobPost } from '@/services/jobs/jobPost';
import { publishPosts } from '@/services/jobs/savePost';

type Publication = {
  /** The message that shows the drafts. Its posts get their ids from it, so that they exist once however often it is sent. */
  messageId: string;
  companyUid: string;
  companyName: string;
  companyLogo: string;
};

/** All of them or none. Answers them with their ids. */
export async function publishDrafts(
  drafts: readonly Partial<JobPost>[],
  { messageId, companyUid, companyName, companyLogo }: Publication,
): Promise<Partial<JobPost>[]> {
  const posts = drafts.map(({ id: _, ...draft }, index) => ({
    id: `${messageId}${index}`,
    post: { ...draft, status: 'active' as const, companyName: companyName || 'Şirket', companyLogo },
  }));
  await publishPosts(companyUid, posts);
  return posts.map(({ id, post }) => ({ ...post, id }));
}
