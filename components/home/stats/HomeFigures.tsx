/*
 * Gathers the account, the applications and the loaded counts, and turns them into the props of
 * `DashboardStatCards`. Four figures go through `useLastFigures`, which fills gaps from the last
 * visit; the papers' status and count are worked out straight from the account. Null asks for
 * patience and undefined admits failure, and the two must not be mixed up on the way.
 */
import { useMemo } from 'react';
import { useApplications, useAreApplicationsDue } from '@/components/core/CandidateDataProvider';
import { useAuthData, useAuthUser } from '@/components/core/useAuth';
import { type Figure, useLastFigures } from '@/components/core/useLastFigures';
import { isKnown } from '@/utils/loading';
import { DashboardStatCards } from './DashboardStatCards';
import { countDocuments, docStatusOf } from './documentFigures';
import { useHomeFigures } from './useHomeFigures';

export type HomeFiguresProps = {
  profileViewCount: Figure;
  onOpenProfileViews: () => void;
};

/** Works out the tiles' figures. */
export default function HomeFigures({ profileViewCount, onOpenProfileViews }: HomeFiguresProps) {
  const user = useAuthUser();
  const { userData } = useAuthData();
  const applications = useApplications();
  const areApplicationsDue = useAreApplicationsDue();
  const { pendingFriendRequests, totalJobs, examCategoryCount } = useHomeFigures(user?.uid);
  const { gemiadamiData } = userData ?? {};
  const docStatus = useMemo(() => docStatusOf(gemiadamiData), [gemiadamiData]);
  const totalDocumentsCount = useMemo(() => countDocuments(userData), [userData]);
  // The device remembers the account, but its sign-in is not confirmed yet.
  const isWaiting = user === null && userData !== null;
  // Applications without a `jobId` are left out of the count.
  const myApplicationsCount = isKnown(applications)
    ? applications.items.filter(({ jobId }) => jobId).length
    : undefined;
  // While the sign-in is unconfirmed the personal figures are forced to null. A 0 counted too
  // early would pass for a known figure, replace the remembered one and be stored in its place.
  // With null, a remembered 4 stays 4, and without a memory the tile keeps its placeholder.
  const figures = useLastFigures(userData?.uid, {
    myApplicationsCount: isWaiting || areApplicationsDue ? null : myApplicationsCount,
    profileViewCount: isWaiting ? null : profileViewCount,
    totalJobs,
    examCategoryCount,
  });
  return (
    <DashboardStatCards
      {...figures}
      pendingFriendRequests={pendingFriendRequests}
      docStatus={docStatus}
      totalDocumentsCount={totalDocumentsCount}
      onOpenProfileViews={onOpenProfileViews}
    />
  );
}
