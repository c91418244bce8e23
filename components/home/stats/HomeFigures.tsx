import { useMemo } from 'react';
import { useCandidateData } from '@/components/core/CandidateDataProvider';
import { useAuthData, useAuthUser } from '@/components/core/useAuth';
import { DashboardStatCards } from './DashboardStatCards';
import { countDocuments, docStatusOf } from './documentFigures';
import { useHomeFigures } from './useHomeFigures';
import { useLastFigures } from './useLastFigures';

export type HomeFiguresProps = {
  /** Null while the notifications are on their way. */
  profileViewCount: number | null;
  onOpenProfileViews: () => void;
};

/** Works out the tiles' figures. */
export default function HomeFigures({ profileViewCount, onOpenProfileViews }: HomeFiguresProps) {
  const user = useAuthUser();
  const { userData } = useAuthData();
  const { applications, loadingApps } = useCandidateData();
  const { pendingFriendRequests, totalJobs, examCategoryCount } = useHomeFigures(user?.uid);
  const { gemiadamiData } = userData ?? {};
  const docStatus = useMemo(() => docStatusOf(gemiadamiData), [gemiadamiData]);
  const totalDocumentsCount = useMemo(() => countDocuments(userData), [userData]);
  // The device remembers the account, but its sign-in is not confirmed yet.
  const isWaiting = user === null && userData !== null;
  const myApplicationsCount = applications.filter(({ jobId }) => jobId).length;
  const figures = useLastFigures(userData?.uid, {
    myApplicationsCount: isWaiting || loadingApps ? null : myApplicationsCount,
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
