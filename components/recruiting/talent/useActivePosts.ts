import { useCallback, useState } from 'react';
import { useAlert } from '@/components/core/alerts/AlertProvider';
import { useCompanyUid } from '@/components/core/CompanyScreen';
import { useBusy } from '@/components/core/useBusy';
import { tx } from '@/i18n/tx';
import { useIsShown } from '@/router';
import type { JobPost } from '@/services/jobs/jobPost';
import { failureText } from '@/services/logging/failureText';
import { readActivePosts } from '@/services/talentPool/poolReads';

/** The posts that somebody can be invited to, read when first asked for. */
export function useActivePosts() {
  const companyUid = useCompanyUid();
  const { showAlert } = useAlert();
  const isShown = useIsShown();
  const [posts, setPosts] = useState<readonly JobPost[]>();
  const { busy, run } = useBusy();
  const isKnown = posts !== undefined;
  const loadPosts = useCallback(() => {
    if (isKnown) return;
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
  }, [isKnown, companyUid, run, showAlert, isShown]);
  return { posts: posts ?? [], loading: busy, loadPosts };
}
export type ActivePosts = ReturnType<typeof useActivePosts>;
