import { useCallback } from 'react';
import { PageFeedbackWidget } from '@/components/core/feedback/PageFeedbackWidget';
import { useOwnProfile } from '@/components/core/useOwnProfile';
import { useHead } from '@/router';
import { CareerHead } from './head/CareerHead';
import { useCareerProfile } from './profile/useCareerProfile';
import { useCareerTab } from './useCareerTab';

/** The mentor's conversation and, on the second tab, the profile that it reads. */
export function CareerScreen() {
  useHead({ title: 'Kariyer - Keldo' });
  const account = useOwnProfile();
  const [tab, setTab] = useCareerTab();
  const { percent } = useCareerProfile(account);
  const openNewChat = useCallback(() => {}, []);

  return (
    <main className="relative isolate mx-(--bleed,0px) flex h-full flex-col overflow-hidden bg-canvas text-ink">
      <div aria-hidden className="sky-wash absolute inset-x-0 top-0 -z-10 h-65" />
      <CareerHead
        name={account?.name}
        percent={percent}
        tab={tab}
        onTab={setTab}
        onHistory={openNewChat}
        onNewChat={openNewChat}
      />
      {tab === 'edit' && <div className="min-h-0 flex-1 overflow-y-auto" />}
      <PageFeedbackWidget uid={account?.uid} page="career" />
    </main>
  );
}
