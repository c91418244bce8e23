/*
 * Shows an HR report in a sheet and offers it as a printed document. The sections get their parts
 * of the report, and each is left out when its part is missing. The button in the sheet's head
 * hands the report on to print, whose failures come back as an alert.
 */
import { Printer } from 'lucide-react';
import { useAlert } from '@/components/core/alerts/AlertProvider';
import { Button } from '@/components/ui/Button';
import { Sheet } from '@/components/ui/overlays/Sheet';
import type { OverlayProps } from '@/components/ui/overlays/useOverlay';
import { tx } from '@/i18n/tx';
import { isDesktopShell } from '@/services/desktop/keldoDesktop';
import type { HRReport } from '@/utils/crew/hrReport';
import { Changes } from './Changes';
import { Metrics } from './Metrics';
import { Narrative } from './Narrative';

export type HRReportViewerProps = OverlayProps & { report: HRReport | null };

/**
 * The code that builds the document is fetched on the first press. The export's result is
 * returned, so that a rejection reaches the caller's catch.
 */
async function print(report: HRReport) {
  const { buildHRReportHTML, exportHRReport } = await import('@/utils/hrReportDocument');
  if (!isDesktopShell()) return exportHRReport(report);
  // The desktop program opens no further windows.
  const { printPage } = await import('@/services/printPage');
  printPage(buildHRReportHTML(report));
}

/** The report to read; its printed form has more tables. */
export default function HRReportViewer({ report, ...overlay }: HRReportViewerProps) {
  const { showAlert } = useAlert();
  // With a null report all of these are undefined: the sheet then has its general title, no button
  // and only the closing note.
  const { reportTitle, period, metrics, changes, previousPeriod } = report ?? {};
  // Takes the report as an argument because the button exists only with one, so null never gets
  // here. An error without a message gets the general sentence.
  const exportPdf = (shown: HRReport) =>
    print(shown).catch((error: Error) =>
      showAlert({
        title: tx('İndirme'),
        message: error.message || tx('Belge oluşturulamadı.'),
        type: 'error',
      }),
    );
  return (
    <Sheet
      {...overlay}
      width={680}
      backdrop="bg-black/60"
      title={<span className="line-clamp-2">{reportTitle || tx('İK Raporu')}</span>}
      detail={period}
      action={
        report && (
          <Button size="sm" tone="soft" icon={Printer} onClick={() => exportPdf(report)}>
            PDF
          </Button>
        )
      }
    >
      <div className="space-y-5">
        {metrics && <Metrics metrics={metrics} />}
        {Array.isArray(changes) && changes.length > 0 && (
          <Changes changes={changes} previousPeriod={previousPeriod} />
        )}
        {report && <Narrative report={report} />}
        <p className="mx-auto max-w-md text-center text-caption text-ink-sub">
          {tx(
            'Ölçümler filo kayıtlarınızdan hesaplandı. Yorum, risk ve öneriler yapay zekâ tarafından üretildi — karar öncesi doğrulayın.',
          )}
        </p>
      </div>
    </Sheet>
  );
}
