/*
 * Puts the company's home together inside the access check: header, quick commands and
 * conversation, with windows that open over them. One assistant is shared by all of these, so a
 * command, a card and a window work on the same talk. Cards inside the conversation reach the
 * screen through DashboardContext, which hands them the company's identity, the opener of windows
 * and the one run for publishing.
 */
import { useMemo, useState } from 'react';
import { CompanyScreen, useCompanyUid } from '@/components/core/CompanyScreen';
import { PageFeedbackWidget } from '@/components/core/feedback/PageFeedbackWidget';
import { useAuthData } from '@/components/core/useAuth';
import { useBusy } from '@/components/core/useBusy';
import { useCompanyIdentity } from '@/components/core/useCompanyIdentity';
import { onDemand, usePreload } from '@/components/ui/onDemand';
import { tx } from '@/i18n/tx';
import { useHead } from '@/router';
import { hasTabBar } from '@/services/company/companyTabs';
import { QuickCommands } from '../assistant/QuickCommands';
import { StaffConversation } from '../assistant/StaffConversation';
import { useStaffAssistant } from '../assistant/useStaffAssistant';
import { AssistantHeader } from './AssistantHeader';
import { BridgeView } from './BridgeView';
import { DashboardContext, type DashboardWindow } from './dashboard';
import type { DashboardWindowsProps } from './windows/DashboardWindows';

/**
 * Loaded by a dynamic import, as no window is rendered before one is asked for. The import of its
 * props above is a type only and does not pull the module in.
 */
const DashboardWindows = onDemand<DashboardWindowsProps>(() => import('./windows/DashboardWindows'));

/** The company's home: ask, see, act. */
export const CompanyDashboardScreen = () => (
  <CompanyScreen module="ai" waiting={tx('Yetkilendirme kontrol ediliyor...')}>
    <Dashboard />
  </CompanyScreen>
);

function Dashboard() {
  const companyUid = useCompanyUid();
  const { userData } = useAuthData();
  const assistant = useStaffAssistant();
  const { companyName, companyLogo } = useCompanyIdentity();
  // Held by the screen and not by a card, so that while one card publishes, the others see
  // isPublishing too.
  const { busy: isPublishing, run: runPublication } = useBusy();
  // Undefined until the first window is opened. Closing changes only isOpen, so the last window
  // stays mounted with its content and can react to being closed.
  const [shown, setShown] = useState<{ key: number; window: DashboardWindow }>();
  const [isOpen, setOpen] = useState(false);
  usePreload(DashboardWindows);
  useHead({ title: `${tx('Panel')} - Keldo` });

  // Keeps the context value the same object between renders. Otherwise opening or closing a window
  // would render every reader of the context anew. The two state setters never change and need not
  // be listed.
  const dashboard = useMemo(
    () => ({
      company: { companyName, companyLogo },
      isPublishing,
      runPublication,
      openWindow: (window: DashboardWindow) => {
        // The key grows with each opening, 1, 2, 3, so even the same window opened twice is
        // mounted afresh and keeps no state from the last time.
        setShown((last) => ({ key: (last?.key ?? 0) + 1, window }));
        setOpen(true);
      },
    }),
    [companyName, companyLogo, isPublishing, runPublication],
  );
  return (
    <DashboardContext value={dashboard}>
      <main className="relative isolate mx-(--bleed,0px) flex h-full flex-col bg-canvas text-ink">
        <AssistantHeader companyName={companyName} fleet={assistant.fleet} onOpen={dashboard.openWindow} />
        <QuickCommands onCommand={assistant.suggest} />
        <StaffConversation assistant={assistant} start={<BridgeView />} />
      </main>
      {shown && (
        <DashboardWindows
          key={shown.key}
          window={shown.window}
          isOpen={isOpen}
          close={() => setOpen(false)}
          assistant={assistant}
        />
      )}
      {/* Between composer and tab bar; where there is none, above the composer, which may reach to the window's edge.
          The cookie question lifts them all, but at 400 % zoom the button would reach the page's head. */}
      <div
        className={`contents [--feedback-foot:calc(var(--room)+var(--foot-taken))] footless:[--feedback-foot:var(--room)] lg:[--room:168px] ${userData && hasTabBar(userData) ? '[--room:84px]' : '[--room:168px]'}`}
      >
        <PageFeedbackWidget companyUid={companyUid} page="index" />
      </div>
    </DashboardContext>
  );
}
