/*
 * Ties the saved mock interviews of an account to a card and two windows, and returns them as
 * elements for the caller to place. One state value names the open window, so the interview and
 * the history can't be open together. The windows exist only with an account, the card only with
 * at least one saved interview.
 */
import { useState } from 'react';
import { MockInterviewCard } from '@/components/career/interview/history/MockInterviewCard';
import { MockInterviewModal } from '@/components/career/interview/MockInterviewModal';
import { useAlert } from '@/components/core/alerts/AlertProvider';
import { useAuthData } from '@/components/core/useAuth';
import { onDemand } from '@/components/ui/onDemand';
import type { Profile } from '@/services/account/accountDocument';
import { useLive } from '@/services/backend/useLive';
import { interviewProfileOf } from '@/services/career/interviewProfile';
import { mockInterviewsSource } from '@/services/interviews/mockInterviewsFeed';
import type { CareerProfile } from '@/services/profile/careerProfile';

/**
 * An import inside a type is erased when compiled, so reading the props this way doesn't load the
 * module early.
 */
type HistoryProps = Parameters<
  typeof import('@/components/career/interview/history/MockInterviewHistory').MockInterviewHistory
>[0];
/**
 * The module exports the component by name, so it is wrapped here as the default.
 */
const MockInterviewHistory = onDemand<HistoryProps>(async () => ({
  default: (await import('@/components/career/interview/history/MockInterviewHistory')).MockInterviewHistory,
}));

/** Rehearsed job interviews: the card that tells of them, and the windows for a new one and the saved ones. */
export function useRehearsals(account: Profile | null, profile: CareerProfile) {
  const { showAlert } = useAlert();
  const { loading: isAccountLoading } = useAuthData();
  const { items: interviews } = useLive(mockInterviewsSource, account?.uid ?? null);
  const [window, setWindow] = useState<'interview' | 'history'>();
  const close = () => setWindow(undefined);

  const openMockInterview = () => {
    // While the account is still loading there are no windows to show, but the wish is kept in the
    // state: once the account arrives, the modal is drawn with visible already true. Only a
    // visitor known to have no account gets the alert.
    if (account || isAccountLoading) return setWindow('interview'); // it opens with the account
    const message = 'Bu özelliği kullanmak için giriş yapmalısınız.';
    void showAlert({ type: 'error', title: 'Hata', message });
  };
  const card = interviews.length > 0 && (
    <MockInterviewCard
      interviews={interviews}
      onShowResults={() => setWindow('history')}
      onStart={openMockInterview}
    />
  );
  // The uid as key gives another account a fresh modal, so no half-finished interview passes from
  // one user to the next.
  const windows = account && (
    <>
      <MockInterviewModal
        key={account.uid}
        visible={window === 'interview'}
        onClose={close}
        userProfile={interviewProfileOf(account, profile)}
        position={profile.goal || account.position || 'Denizci'}
        userUid={account.uid}
      />
      <MockInterviewHistory open={window === 'history'} onClose={close} interviews={interviews} />
    </>
  );
  return { card, windows, openMockInterview };
}
