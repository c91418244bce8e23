import { useMemo } from 'react';
import { useCandidateData } from '@/components/core/CandidateDataProvider';
import { useAuthData, useAuthUser } from '@/components/core/useAuth';
import { DashboardStatCards } from './DashboardStatCards';
import { countDocuments, docStatusOf } from './documentFigures';
import { useHomeFigures } from './useHomeFigures';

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
  const figures = useHomeFigures(user?.uid);
  const { gemiadamiData } = userData ?? {};
  const docStatus = useMemo(() => docStatusOf(gemiadamiData), [gemiadamiData]);
  const totalDocumentsCount = useMemo(() => countDocuments(userData), [userData]);
  // The device remembers the account, but its sign-in is not confirmed yet.
  const isWaiting = user === null && userData !== null;
  return (
    <DashboardStatCards
      {...figures}
      myApplicationsCount={isWaiting || loadingApps ? null : applications.filter(({ jobId }) => jobId).length}
      profileViewCount={isWaiting ? null : profileViewCount}
      docStatus={docStatus}
      totalDocumentsCount={totalDocumentsCount}
      onOpenProfileViews={onOpenProfileViews}
    />
  );
}
