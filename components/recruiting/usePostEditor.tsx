import { useCallback, useState } from 'react';
import { onDemand, usePreload } from '@/components/ui/onDemand';
import { useWish } from '@/router';
import type { JobPost } from '@/services/jobs/jobPost';
import { EMPTY_JOB_FORM, formOf, type JobForm } from './editor/jobForm';
import type { PostEditorProps } from './editor/PostEditor';

const PostEditor = onDemand<PostEditorProps>(() => import('./editor/PostEditor'));

type Editing = { open: boolean; postId?: string; start: JobForm };

/** The form for a new or a stored post. An address with `openCreate` opens it too, for a rank and a ship. */
export function usePostEditor() {
  const [editing, setEditing] = useState<Editing>();
  usePreload(PostEditor);

  const openForm = useCallback((start: JobForm, postId?: string) => {
    // An address may ask for another one over a form that is being filled in.
    setEditing((last) => (last?.open ? last : { open: true, postId, start }));
  }, []);
  const createJobPost = useCallback(() => openForm(EMPTY_JOB_FORM), [openForm]);
  const editJobPost = useCallback((post: JobPost) => openForm(formOf(post), post.id), [openForm]);

  useWish(['openCreate', 'position', 'ship'], ({ openCreate, position = '', ship = '' }) => {
    if (openCreate === 'true') openForm({ ...EMPTY_JOB_FORM, position, vesselName: ship });
  });

  return {
    createJobPost,
    editJobPost,
    isEditorOpen: editing?.open ?? false,
    postEditor: editing && (
      <PostEditor {...editing} onClose={() => setEditing({ ...editing, open: false })} />
    ),
  };
}
