import { useState } from 'react';
import { useDraft } from '@/components/core/useDraft';
import { contentOf } from '@/utils/contentOf';
import type { JobForm } from './jobForm';

/**
 * What is written in a post's form, until the form is closed. When the page is loaded anew meanwhile, as a new release
 * asks for, it is there again for whoever opens the same form, unless the stored post has changed since.
 */
export function usePostDraft(start: JobForm, postId = 'new') {
  const from = contentOf(start);
  const kept = useDraft(`post ${postId}`, { from, post: start }, { lasting: true });
  const [left] = useState(kept.isKept && kept.draft.from === from ? kept.draft.post : undefined);
  const [post, setPost] = useState({ ...start, ...left });
  const change = (part: Partial<JobForm>) => {
    setPost((last) => ({ ...last, ...part }));
    kept.change((now) => ({ from, post: { ...(now.from === from ? now.post : start), ...part } }));
  };
  return { post, change, forget: kept.forget, isLeft: left !== undefined };
}
