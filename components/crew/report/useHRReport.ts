/*
 * Requests an HR report from the backend and keeps it together with the state of its viewer. A
 * success stores the report and opens the viewer; a failure shows an alert and leaves the earlier
 * report as it was.
 */
import { useRef, useState } from 'react';
import { useAlert } from '@/components/core/alerts/AlertProvider';
import { aktifDil } from '@/i18n/aktifDil';
import { tx } from '@/i18n/tx';
import { failureText } from '@/services/logging/failureText';
import type { HRReport } from '@/utils/crew/hrReport';

const PATIENCE = 120_000;

async function generateHRReport() {
  const { callFunction } = await import('@/services/backend/callFunction');
  const request = { reportType: 'monthly', language: aktifDil() };
  return callFunction<HRReport | null>('generateHRReport', request, PATIENCE);
}

/** The report that was made last on this page, and whether it is being read. */
export function useHRReport() {
  const { showAlert } = useAlert();
  const [report, setReport] = useState<HRReport | null>(null);
  const [isOpen, setOpen] = useState(false);
  const [isGenerating, setGenerating] = useState(false);
  // State changes only with the next render; a ref already stops a second press that comes before
  // it.
  const isRunning = useRef(false);

  const requestHRReport = async () => {
    if (isRunning.current) return;
    isRunning.current = true;
    setGenerating(true);
    try {
      // An empty answer is stored as null, and the viewer opens all the same.
      setReport((await generateHRReport()) ?? null);
      setOpen(true);
    } catch (error) {
      void showAlert({
        title: tx('İK Raporu'),
        message: failureText(error, tx('Rapor oluşturulamadı. Lütfen tekrar deneyin.')),
        type: 'error',
      });
    } finally {
      // Released after a failure too; otherwise no further report could be requested.
      isRunning.current = false;
      setGenerating(false);
    }
  };
  return { report, isOpen, close: () => setOpen(false), isGenerating, requestHRReport };
}
