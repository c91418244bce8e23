/*
 * Reads a post's id from the address and asks the assistant to compare its applicants, with a
 * question that names the post. The condition at the end holds this back until the post lookup has
 * settled and the assistant is not waiting.
 */
import { useCompanyPost } from '@/components/recruiting/useCompanyPost';
import { tx } from '@/i18n/tx';
import { useParams, useWish } from '@/router';
import type { StaffAssistant } from './useStaffAssistant';

/** Another screen has the applicants of a post compared: `/(company)?analyzeJobId=…`. */
export function useWantedAnalysis({ isWaiting, analyzeJobApplicants }: StaffAssistant) {
  const { post, isSettled } = useCompanyPost(useParams().analyzeJobId);
  useWish(
    ['analyzeJobId'],
    ({ analyzeJobId }) => {
      const name = tx(post?.position || post?.title || 'İlan');
      // Position "Aşçı" and ship "Deniz" give "Aşçı — Deniz"; without a ship the name stands
      // alone.
      const ship = post?.vesselName || post?.vessel;
      const title = ship ? `${name} — ${ship}` : name;
      analyzeJobApplicants(analyzeJobId!, tx('"{title}" ilanı için adayları değerlendir.', { title }));
    },
    isSettled && !isWaiting,
  );
}
