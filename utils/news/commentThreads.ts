type Comment = { id: string; replyToCommentId?: string };
export type Thread<Entry> = { first: Entry; replies: readonly Entry[] };

/** Comments with their replies beneath them. A reply whose first comment is gone has no place. */
export function commentThreads<Entry extends Comment>(
  listed: readonly Entry[],
  earlier: readonly Entry[],
): Thread<Entry>[] {
  const firsts = [...earlier, ...listed.filter(({ replyToCommentId }) => !replyToCommentId)];
  return firsts.map((first) => ({
    first,
    replies: listed.filter(({ replyToCommentId }) => replyToCommentId === first.id),
  }));
}
