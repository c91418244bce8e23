/*
 * Closes, reopens and deletes posts, each after a question to the reader. The module that changes
 * posts is imported only when a change is confirmed, and failures are told in a message box. The
 * functions handed out keep their identity while the interviews change, because the interviews
 * reach them through a ref.
 */
import { useEffect, useMemo, useRef } from 'react';
import { useAlert } from '@/components/core/alerts/AlertProvider';
import { useBusy } from '@/components/core/useBusy';
import { confirmAction } from '@/components/recruiting/confirmAction';
import { tx } from '@/i18n/tx';
import type { Application } from '@/services/applications/application';
import type { JobPost } from '@/services/jobs/jobPost';
import { failureText } from '@/services/logging/failureText';
import { tellInBox } from '@/services/messageBox';
import { isPublished } from '@/utils/jobs/postFacts';
import { iletisimUyarisi } from '@/utils/jobs/postWarnings';
import type { LoadedList } from '@/utils/loading';
import { joinFilled } from '@/utils/text/joinFilled';

/**
 * A repeated import gives the module already loaded, so only the first call has to fetch it.
 */
const companyPosts = () => import('@/services/jobs/companyPosts');

/** How many interviews for a post are under way, also while the list of all is still on its way. */
const countInterviews = async (
  { companyUid = '', id }: JobPost,
  { status, items }: LoadedList<Application>,
) =>
  status === 'ready'
    ? items.filter(({ jobId }) => jobId === id).length
    : (await import('@/services/applications/countInterviews')).countInterviews(companyUid, [id]);

/**
 * Counts first, because the question mentions interviews that are still running: with 2 of them it
 * gets a second paragraph, with 0 it does not. If the count fails, the error is told and nothing
 * is asked or deleted.
 */
async function deleteJobPost(post: JobPost, interviews: LoadedList<Application>) {
  const { id, title = '' } = post;
  try {
    const running = await countInterviews(post, interviews);
    const question = tx('"{title}" ilanını kalıcı olarak silmek istediğinize emin misiniz?', { title });
    const rest = running > 0 && tx('Süren {n} görüşme "Teklifler" altında kalır.', { n: running });
    await confirmAction(joinFilled([question, rest], '\n\n'), async () =>
      (await companyPosts()).deletePost(id),
    );
  } catch (error) {
    tellInBox(tx('Silme işlemi başarısız: {message}', { message: failureText(error) }));
  }
}

const tellOfFailure = (error: unknown) =>
  tellInBox(tx('Durum güncellenemedi: {message}', { message: failureText(error) }));

/** What a card does with its post by itself. The functions stay the same. */
export function usePostActions(interviews: LoadedList<Application>) {
  const { showAlert } = useAlert();
  const { run } = useBusy();
  // Holds the newest interviews for `onDelete`. As a dependency of the memo below they would make
  // new functions at each change, and all cards would be drawn anew.
  const underWay = useRef(interviews);
  useEffect(() => {
    underWay.current = interviews;
  }, [interviews]);
  return useMemo(() => {
    const closeJobPost = (post: JobPost) =>
      confirmAction(
        tx('"{title}" ilanını kapatmak istiyor musunuz? İlan yayından kalkacak.', { title: post.title }),
        () =>
          companyPosts()
            .then((posts) => posts.closePost(post.id))
            .catch(tellOfFailure),
      );
    // A warning about the post ends this before the question, so the post stays closed. Closing
    // has no such check.
    const reopenJobPost = async (post: JobPost) => {
      const warning = iletisimUyarisi([post]);
      if (warning) return void showAlert({ type: 'error', ...warning, confirmText: tx('Tamam') });
      await confirmAction(
        tx('"{title}" ilanını tekrar aktifleştirmek istiyor musunuz?', { title: post.title }),
        () =>
          companyPosts()
            .then((posts) => posts.reopenPost(post.id))
            .catch(tellOfFailure),
      );
    };
    // Whether to close or reopen is decided at the press, from the post handed over.
    // `underWay.current` is likewise read only then, not when the functions are made.
    return {
      onToggleStatus: (post: JobPost) => void (isPublished(post) ? closeJobPost(post) : reopenJobPost(post)),
      onDelete: (post: JobPost) => void run(() => deleteJobPost(post, underWay.current)),
    };
  }, [showAlert, run]);
}
