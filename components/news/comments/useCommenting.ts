import { useRef, useState } from 'react';
import { useBusy } from '@/components/core/useBusy';
import { askInBox, tellInBox } from '@/services/messageBox';
import type { NewsComment } from '@/services/news/newsComment';
import type { Commenter, ReplyTarget } from '@/services/news/writeComments';

const loadWriting = () => import('@/services/news/writeComments');

/** What a reader can do under an article. `reader` is null for guests. */
export function useCommenting(newsId: string, reader: Commenter | null) {
  const [text, setText] = useState('');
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
        await (await loadWriting()).addComment(newsId, reader, trimmed, target);
        setText('');
        setTarget(null);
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
      .catch(() => {}); // the heart shows what is stored
    liking.current.delete(comment.id);
  };

  const remove = async ({ id }: NewsComment) => {
    if (!askInBox('Yorumunuzu silmek istediğinize emin misiniz?')) return;
    await loadWriting()
      .then(({ deleteComment }) => deleteComment(newsId, id))
      .catch(() => tellInBox('Yorum silinemedi.'));
  };

  return { text, setText, target, setTarget, isSending, send, like, remove };
}
