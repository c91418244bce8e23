/*
 * Reads the company's active job posts on demand and holds them in state for the caller. Nothing
 * is read on mount: the list is empty until `loadPosts` runs. A read that fails leaves the earlier
 * posts in place and raises an alert if the screen is still shown.
 */
import { useCallback, useState } from 'react';
import { useAlert } from '@/components/core/alerts/AlertProvider';
import { useCompanyUid } from '@/components/core/CompanyScreen';
import { useBusy } from '@/components/core/useBusy';
import { tx } from '@/i18n/tx';
import { useIsShown } from '@/router';
import type { JobPost } from '@/services/jobs/jobPost';
import { failureText } from '@/services/logging/failureText';
import { readActivePosts } from '@/services/talentPool/poolReads';

/** The posts that somebody can be invited to. Read each time they are asked for; the last ones stay meanwhile. */
export function useActivePosts() {
  const companyUid = useCompanyUid();
  const { showAlert } = useAlert();
  const isShown = useIsShown();
  const [posts, setPosts] = useState<readonly JobPost[]>();
  const { busy, run } = useBusy();
  const loadPosts = useCallback(() => {
    void run(async () => {
      try {
        setPosts(await readActivePosts(companyUid));
      } catch (error) {
        if (isShown())
          void showAlert({
            type: 'error',
            title: tx('İlanlar yüklenemedi'),
            message: failureText(error, tx('Aktif ilanlarınız alınamadı.')),
          });
      }
    });
  }, [companyUid, run, showAlert, isShown]);
  // Only a read with nothing to show counts as loading: with three posts held, a second read
  // leaves `loading` false.
  return { posts: posts ?? [], loading: busy && !posts?.length, loadPosts };
}
export type ActivePosts = ReturnType<typeof useActivePosts>;
