/*
 * Stacks the sample groups in one column on a single page, with a button in the page's actions
 * that switches between light and dark. The groups take no props and keep their own state, so one
 * can be moved or dropped without touching the others. AlertProvider encloses the page as well as
 * the two hosts, and the hosts stand beside Page, once for all groups. A new group needs both its
 * import and its place in the column.
 */
import './kit.css';
import { Moon, Sun } from 'lucide-react';
import { AlertDialogHost } from '@/components/core/alerts/AlertDialogHost';
import { AlertProvider } from '@/components/core/alerts/AlertProvider';
import { IconButton } from '@/components/ui/IconButton';
import { NoticeHost } from '@/components/ui/NoticeHost';
import { Page } from '@/components/ui/Page';
import { useDarkMode } from '@/components/ui/theme/useDarkMode';
import { KitApplicants } from './kitApplicants';
import { KitAssistant } from './kitAssistant';
import { KitButtons } from './kitButtons';
import { KitFigures } from './kitFigures';
import { KitForms } from './kitForms';
import { KitFrame } from './kitFrame';
import { KitHeads } from './kitHeads';
import { KitInbox } from './kitInbox';
import KitInputs from './kitInputs';
import { KitLists } from './kitLists';
import { KitMarks } from './kitMarks';
import { KitNotifications } from './kitNotifications';
import { KitRewards } from './kitRewards';
import { KitRoom } from './kitRoom';
import { KitSea } from './kitSea';
import { KitStates } from './kitStates';
import { KitWidgets } from './kitWidgets';

/** Every piece of the kit in every state. Development only. */
export default function KitPage() {
  // The icon shows what a press leads to, not the present look: the sun while dark, the moon while
  // light. The label stays the same in both.
  const [isDark, toggle] = useDarkMode();
  return (
    <AlertProvider>
      <Page
        title="Açık deniz"
        subtitle="Parçalar ve halleri"
        wash
        actions={
          <IconButton
            icon={isDark ? Sun : Moon}
            label="Görünümü değiştir"
            tone="plain"
            round
            onClick={toggle}
          />
        }
      >
        <div className="space-y-12">
          <KitButtons />
          <KitMarks />
          <KitLists />
          <KitHeads />
          <KitApplicants />
          <KitFigures />
          <KitStates />
          <KitSea />
          <KitFrame />
          <KitNotifications />
          <KitWidgets />
          <KitRewards />
          <KitInputs />
          <KitForms />
          <KitInbox />
          <KitRoom />
          <KitAssistant />
        </div>
      </Page>
      <AlertDialogHost />
      <NoticeHost />
    </AlertProvider>
  );
}
