/*
 * Draws the career page: a head with two tabs, the mentor's conversation or the profile below it,
 * and the sheets that lie over both. The account and the profile form are read here once and
 * handed to the hooks for rehearsals and the mentor, so the tabs work from the same state. The
 * mentor's tab is mounted only while it is chosen, whereas the profile tab stays mounted once
 * there is an account and is told whether it is shown. What has to outlive a change of tab is
 * therefore held at this level.
 */
import { useCallback, useState } from 'react';
import type { SessionHistorySheetProps } from '@/components/conversation/history/SessionHistorySheet';
import { PageFeedbackWidget } from '@/components/core/feedback/PageFeedbackWidget';
import { useOwner } from '@/components/core/useAuth';
import { useOwnProfile } from '@/components/core/useOwnProfile';
import type { BriefingSheetProps } from '@/components/news/BriefingSheet';
import { onDemand } from '@/components/ui/onDemand';
import { SkyWash } from '@/components/ui/SkyWash';
import { useHead } from '@/router';
import { useLive } from '@/services/backend/useLive';
import { mentorSessionsSource } from '@/services/career/mentorFeed';
import { quietly } from '@/utils/quietly';
import { LeadCard } from './dialogs/LeadCard';
import { useDailyBriefing } from './dialogs/useDailyBriefing';
import { useRehearsals } from './dialogs/useRehearsals';
import { CareerHead } from './head/CareerHead';
import { MentorTab } from './MentorTab';
import { CareerProfileSkeleton } from './profile/CareerProfileSkeleton';
import { ProfileTab } from './profile/ProfileTab';
import { useCareerProfile } from './profile/useCareerProfile';
import { WelcomeScreen } from './start/WelcomeScreen';
import { useCareerTab } from './useCareerTab';
import { useJobSheet } from './useJobSheet';
import { useMentor } from './useMentor';

/** Comes with its parser, so that the sheet does not rise empty and grow. */
const BriefingSheet = onDemand<BriefingSheetProps>(async () => {
  // Both modules are fetched side by side. If either import rejects, the whole loader rejects.
  const [sheet, { preloadMarkdown }] = await Promise.all([
    import('@/components/news/BriefingSheet'),
    import('@/components/conversation/markdown/MarkdownView'),
  ]);
  // Awaited before the component is handed over, so the sheet cannot render ahead of the parser.
  // Only a failure of this preload is swallowed; without the catch it would keep the briefing from
  // opening at all.
  await preloadMarkdown().catch(quietly); // the text is then shown as it was written
  return { default: sheet.BriefingSheet };
});
const SessionHistorySheet = onDemand<SessionHistorySheetProps>(
  () => import('@/components/conversation/history/SessionHistorySheet'),
);

/** The mentor's conversation and, on the second tab, the profile that it reads. */
export function CareerScreen() {
  useHead({ title: 'Kariyer - Keldo' });
  // Can be missing while it loads: the head then gets no percentage, and the profile tab shows a
  // skeleton in place of the form.
  const account = useOwnProfile();
  // Whatever else the hook returns is passed on to the profile tab untouched.
  const { tab, setTab, ...wanted } = useCareerTab();
  const profile = useCareerProfile(account);
  const news = useDailyBriefing(account?.position);
  // Gives back two separate pieces: a card that may be absent and goes among the start cards, and
  // windows drawn at the end of the page, outside both tabs.
  const rehearsals = useRehearsals(account, profile.form);
  // Called here and not in MentorTab, which unmounts on the profile tab; the chat, model and
  // attachments it returns are thus not tied to that tab's life. The briefing is null until one
  // has arrived.
  const mentor = useMentor(account, profile.form, news.briefing?.briefing ?? null);
  const { chat, snapshot } = mentor;
  const sessions = useLive(mentorSessionsSource, useOwner());
  const [isHistoryOpen, setHistoryOpen] = useState(false);
  // Serves both the CV card of the welcome screen and the job sheet when the profile needs
  // completing.
  const openProfile = () => setTab('edit');
  // The first value is the element to draw, the second opens it for a job card pressed in the
  // conversation.
  const [jobSheet, openJob] = useJobSheet({ tab, account, snapshot, onCompleteProfile: openProfile });

  return (
    <main className="relative isolate mx-(--bleed,0px) flex h-full flex-col overflow-hidden bg-canvas text-ink scroll-pb-(--foot) footless:overflow-y-auto">
      <SkyWash />
      {/* The profile scrolls beneath: without the room of its scroll bar the head would stand beside the cards. */}
      <div className={`shrink-0 overflow-hidden ${tab === 'edit' ? 'scroll-gutter' : ''}`}>
        <CareerHead
          name={account?.name}
          percent={account ? profile.percent : undefined}
          tab={tab}
          onTab={setTab}
          onHistory={useCallback(() => setHistoryOpen(true), [])}
          onNewChat={chat.openNew}
        />
      </div>
      {account ? (
        <ProfileTab isShown={tab === 'edit'} account={account} profile={profile} {...wanted} />
      ) : (
        tab === 'edit' && <CareerProfileSkeleton />
      )}
      {tab === 'edit' ? (
        <PageFeedbackWidget uid={account?.uid} page="career" />
      ) : (
        <MentorTab
          mentor={mentor}
          uid={account?.uid}
          position={account?.position}
          onJobPress={openJob}
          start={
            <div className="space-y-4 lg:grid lg:grid-cols-2 lg:gap-x-5 lg:gap-y-4 lg:space-y-0">
              <WelcomeScreen
                user={account}
                marketSnapshot={snapshot}
                onJobMatch={() => chat.send('Bana uygun ilanları listele')}
                onSalaryAnalysis={() => chat.send('Güncel gemiadamı maaşları nedir?')}
                onMockInterview={rehearsals.openMockInterview}
                onCvCoach={openProfile}
              />
              <LeadCard
                capsule="◐ Bugünün Rotası"
                tone="violet"
                title="Denizlerde Bugün Neler Oluyor?"
                line="Günün kritik gelişmelerini yapay zeka ile öğren"
                busy={news.isLoading}
                onClick={news.open}
              />
              <LeadCard
                capsule="💰 Maaş Pusulası"
                tone="gold"
                title="Keldo Maaş Pusulası & Bütçem"
                line="Sektörel maaşları gör, kıst/izin paranı hesapla"
                href="/salary-calculator"
              />
              {rehearsals.card && <div className="lg:col-span-2">{rehearsals.card}</div>}
            </div>
          }
        />
      )}
      <SessionHistorySheet
        open={isHistoryOpen}
        onClose={() => setHistoryOpen(false)}
        sessions={sessions}
        currentSessionId={chat.sessionId}
        onSelect={chat.openSession}
        onDelete={chat.deleteSession}
      />
      {jobSheet}
      {rehearsals.windows}
      <BriefingSheet {...news.sheet} />
    </main>
  );
}
