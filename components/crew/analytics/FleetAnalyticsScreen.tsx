/*
 * Shows the company's crew as figures, charts and cards, and opens the people behind a figure when
 * one is pressed. A single analysis is worked out from the crew and handed to most cards together
 * with one callback, so the cards keep no selection of their own. A press sends a title and people
 * up into the screen's state, and the list sheet reads them from there. The HR report runs beside
 * this through its own hook, with a button that requests it and a viewer that shows it.
 */
import { useMemo, useState } from 'react';
import { useCompanyCrew } from '@/components/core/CompanyDataProvider';
import { CompanyDataState } from '@/components/core/CompanyDataState';
import { CompanyScreen } from '@/components/core/CompanyScreen';
import { useLastGiven } from '@/components/core/useLastGiven';
import type { HRReportViewerProps } from '@/components/crew/report/HRReportViewer';
import { ReportButton } from '@/components/crew/report/ReportButton';
import { useHRReport } from '@/components/crew/report/useHRReport';
import { Bones } from '@/components/ui/Bones';
import { onDemand } from '@/components/ui/onDemand';
import { Page } from '@/components/ui/Page';
import { tx } from '@/i18n/tx';
import { useHead } from '@/router';
import { analyse, type OpenList } from './analyse';
import { ContractEnds } from './ContractEnds';
import type { CrewListSheetProps } from './CrewListSheet';
import { Figures } from './Figures';
import { HealthCard } from './HealthCard';
import { PapersCard } from './PapersCard';
import { QuickAccess } from './QuickAccess';
import { RankChart } from './RankChart';
import { ShipChart } from './ShipChart';

/**
 * Both overlays are imported on demand, so their code is not loaded with the screen itself; the
 * imports of their props are type-only and bring in no code.
 */
const CrewListSheet = onDemand<CrewListSheetProps>(() => import('./CrewListSheet'));
const HRReportViewer = onDemand<HRReportViewerProps>(() => import('@/components/crew/report/HRReportViewer'));

/**
 * The hooks sit in the child, so they run only once CompanyScreen renders what it wraps.
 */
export const FleetAnalyticsScreen = () => (
  <CompanyScreen waiting={tx('Filo analizleri hesaplanıyor...')}>
    <FleetAnalytics />
  </CompanyScreen>
);

/** The company's crew, ships and posts in figures; behind each are the people. */
function FleetAnalytics() {
  useHead({ title: `${tx('Filo Analitik')} - Keldo` });
  const { items: crew } = useCompanyCrew();
  // Worked out again only when the crew array is a new one, so opening or closing a list does not
  // go through the crew again.
  const analysis = useMemo(() => analyse(crew), [crew]);
  const [list, setList] = useState<Pick<CrewListSheetProps, 'title' | 'people'>>();
  // `list` alone decides whether the sheet is open, undefined meaning closed. Title and people
  // come from `shown`, so the sheet can still be drawn with its content while `open` is already
  // false.
  const shown = useLastGiven(list);
  const open: OpenList = (title, people) => setList({ title, people });
  const parts = { analysis, onOpen: open };
  const { report, isOpen, close, isGenerating, requestHRReport } = useHRReport();
  return (
    <Page title={tx('Filo Analitik')} subtitle={tx('Gerçek zamanlı operasyon özeti')} back="/(company)">
      <CompanyDataState note={tx('Filo analizleri hesaplanıyor...')} skeleton={<AnalyticsSkeleton />}>
        <div className="space-y-4 lg:space-y-5">
          <ReportButton isGenerating={isGenerating} onClick={requestHRReport} />
          <Figures {...parts} />
          <HealthCard health={analysis.figures.systemHealth} />
          <div className="grid gap-4 lg:grid-cols-2 lg:gap-5">
            {analysis.ranks.length > 0 && <RankChart {...parts} />}
            {analysis.ships.length > 0 && <ShipChart {...parts} />}
            {analysis.ends.length > 0 && <ContractEnds {...parts} />}
            <PapersCard {...parts} />
            <QuickAccess />
          </div>
        </div>
      </CompanyDataState>
      {shown && <CrewListSheet {...shown} open={list !== undefined} onClose={() => setList(undefined)} />}
      <HRReportViewer report={report} open={isOpen} onClose={close} />
    </Page>
  );
}

/**
 * Eight placeholders fill whole rows in both layouts: four rows of two, or two rows of four from
 * the md width on.
 */
const AnalyticsSkeleton = () => (
  <div className="grid grid-cols-2 gap-3 md:grid-cols-4 lg:gap-4">
    <Bones count={8} className="h-34 rounded-card!" />
  </div>
);
