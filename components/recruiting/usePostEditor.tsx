import { useCallback, useState } from 'react';
import { onDemand, usePreload } from '@/components/ui/onDemand';
import { useWish } from '@/router';
import type { JobPost } from '@/services/jobs/jobPost';
import { EMPTY_JOB_FORM, formOf, type JobForm } from './editor/jobForm';
import type { PostEditorProps } from './editor/PostEditor';

const PostEditor = onDemand<PostEditorProps>(() => import('./editor/PostEditor'));

type Editing = { key: number; postId?: string; start: JobForm };

/** The form for a new or a stored post. An address with `openCreate` opens it too, for a rank and a ship. */
export function usePostEditor() {
  const [editing, setEditing] = useState<Editing>();
  const [open, setOpen] = useState(false);
  usePreload(PostEditor);

  const openForm = useCallback((start: JobForm, postId?: string) => {
    setEditing((last) => ({ key: (last?.key ?? 0) + 1, postId, start }));
    setOpen(true);
  }, []);
  const createJobPost = useCallback(() => openForm(EMPTY_JOB_FORM), [openForm]);
  const editJobPost = useCallback((post: JobPost) => openForm(formOf(post), post.id), [openForm]);

  useWish(['openCreate', 'position', 'ship'], ({ openCreate, position = '', ship = '' }) => {
    if (openCreate === 'true') openForm({ ...EMPTY_JOB_FORM, position, vesselName: ship });
  });

  return {
    createJobPost,
    editJobPost,
    isEditorOpen: open,
    // A fresh form each time: nothing of an abandoned draft reaches the next one.
    postEditor: editing && (
      <PostEditor
        key={editing.key}
        start={editing.start}
        postId={editing.postId}
        open={open}
        onClose={() => setOpen(false)}
      />
    ),
  };
}
