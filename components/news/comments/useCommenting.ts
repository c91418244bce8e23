import { useRef, useState } from 'react';
import { useBusy } from '@/components/core/useBusy';
import { useDraft } from '@/components/core/useDraft';
import { askInBox, tellInBox } from '@/services/messageBox';
import type { NewsComment } from '@/services/news/newsComment';
import type { Commenter, ReplyTarget } from '@/services/news/writeComments';
import { quietly } from '@/utils/quietly';

const loadWriting = () => import('@/services/news/writeComments');

const NOTHING = { text: '' };

/** What a reader can do under an article. `reader` is null for guests. */
export function useCommenting(newsId: string, reader: Commenter | null) {
  const { draft, change, forget } = useDraft(`comment on ${newsId}`, NOTHING, { lasting: true });
  const { text } = draft;
  const [target, setTarget] = useState<ReplyTarget | null>(null);
  const { busy: isSending, run } = useBusy();
  /** A like that is under way is not counted a second time. */
  const liking = useRef(new Set<string>());

  const send = () =>
    run(async () => {
      if (!reader) return tellInBox('Yorum yapabilmek için lütfen giriş yapın.');
      const trimmed = text.trim();
      if (!trimmed) return;
      try {
        const { addComment } = await loadWriting();
        const isSent = await addComment(newsId, reader, trimmed, target);
        setTarget(null);
        if (isSent) return forget();
        tellInBox(
          'Yanıtladığınız yorum bu arada silindi. Metniniz duruyor: yeni yorum olarak gönderebilirsiniz.',
        );
      } catch {
        tellInBox('Yorum gönderilemedi. Lütfen tekrar deneyin.');
      }
    });

  const like = async (comment: NewsComment) => {
    if (!reader) return tellInBox('Beğenmek için lütfen giriş yapın.');
    if (liking.current.has(comment.id)) return;
    liking.current.add(comment.id);
    await loadWriting()
      .then(({ toggleLike }) => toggleLike(newsId, comment, reader))
      .catch(quietly); // the heart shows what is stored
    liking.current.delete(comment.id);
  };

  const remove = async ({ id }: NewsComment) => {
    if (!askInBox('Yorumunuzu silmek istediğinize emin misiniz?')) return;
    await loadWriting()
      .then(({ deleteComment }) => deleteComment(newsId, id))
      .catch(() => tellInBox('Yorum silinemedi.'));
  };

  return {
    text,
    setText: (typed: string) => change({ text: typed }),
    target,
    setTarget,
    isSending,
    send,
    like,
    remove,
  };
}
