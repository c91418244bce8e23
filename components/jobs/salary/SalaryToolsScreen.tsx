/*
 * Puts the three salary tools on one page behind tabs. The screen reads the account and the
 * exchange rates and passes each tool what it needs; the chosen tab decides which panel is
 * visible. TOOLS gives both the tabs and the panels, so their order and number agree.
 */
import { BookOpen, Calculator, Compass } from 'lucide-react';
import { type ReactNode, useState } from 'react';
import { useAuthData } from '@/components/core/useAuth';
import { Page } from '@/components/ui/Page';
import type { TabItem } from '@/components/ui/Tabs';
import { useHead } from '@/router';
import { PayCalculator } from './PayCalculator';
import { SalaryRadar } from './SalaryRadar';
import { ToolTabs } from './ToolTabs';
import { useRates } from './useRates';
import { VoyageLedger } from './VoyageLedger';

/**
 * A new tool needs a name here, an entry in TOOLS and a pane. The Record type of panes enforces
 * the pane, but nothing enforces the entry in TOOLS, without which the tool has no tab.
 */
type Tool = 'radar' | 'calc' | 'ledger';

const TOOLS: readonly TabItem<Tool>[] = [
  { value: 'radar', label: 'Maaş Radarı', icon: Compass },
  { value: 'calc', label: 'Kıst & İzin', icon: Calculator },
  { value: 'ledger', label: 'Sefer Defteri', icon: BookOpen },
];

/** What a seafarer earns: compared with the market, worked out for a contract, kept during a voyage. */
export function SalaryToolsScreen() {
  useHead({ title: 'Maaş Pusulası - Keldo' });
  const { userData } = useAuthData();
  const exchange = useRates();
  const [tool, setTool] = useState<Tool>('radar');
  // Every tool stays mounted, so that what was typed outlives a look at another one.
  const panes: Record<Tool, ReactNode> = {
    radar: <SalaryRadar initialPosition={userData?.position} />,
    calc: <PayCalculator exchange={exchange} />,
    ledger: userData && <VoyageLedger key={userData.uid} uid={userData.uid} />,
  };
  // Panels are hidden by attribute and not removed. Without account data the ledger panel is
  // empty; its key is the uid, so another account gets a fresh ledger and not the state of the
  // last one.
  return (
    <Page
      title="Keldo Maaş Pusulası"
      subtitle="Bordro, İzin ve Sektörel Maaş Karşılaştırma"
      back="/(app)"
      wash
    >
      <ToolTabs items={TOOLS} value={tool} onChange={setTool} />
      {TOOLS.map(({ value }) => (
        <div key={value} role="tabpanel" hidden={value !== tool} className="mt-5">
          {panes[value]}
        </div>
      ))}
    </Page>
  );
}
