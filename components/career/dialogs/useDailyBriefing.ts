/*
 * Loads the day's briefing for a rank in advance and opens it in a sheet on request. The loaded
 * value goes to the caller as it is, while the sheet gets its own copy of the reference, set only
 * when opened. Opening uses what is loaded and asks the server again only if there is nothing.
 */
import { useState } from 'react';
import { useAlert } from '@/components/core/alerts/AlertProvider';
import { useBusy } from '@/components/core/useBusy';
import { useKeptFresh } from '@/components/core/useKeptFresh';
import { useTurkishDay } from '@/components/core/useTurkishDay';
import { useIsShown } from '@/router';
import { useLoaded } from '@/services/backend/useLoaded';
import { askForBriefing, type Briefing } from '@/services/news/dailyBriefing';
import { briefingDepartment } from '@/utils/ranks/briefingDepartment';

/** Null when the server has none yet. */
async function askFor(position: string | undefined): Promise<Briefing | null> {
  const answer = await askForBriefing(briefingDepartment(position));
  return 'briefing' in answer && answer.briefing ? answer : null;
}

/** Today's news for a rank. Asked for ahead, because every question to the mentor takes it along. */
export function useDailyBriefing(position: string | undefined) {
  const { showAlert } = useAlert();
  const { busy, run } = useBusy();
  const isShown = useIsShown();
  const day = useTurkishDay();
  // Rank and day are both in the key, so a new day or another rank makes a different one. Without
  // a rank the key is null.
  const { value: briefing, reload } = useLoaded(position ? `${position}, ${day}` : null, () =>
    askFor(position),
  );
  useKeptFresh(briefing, reload, Number.POSITIVE_INFINITY);
  /** Stays while the sheet moves out. */
  const [shown, setShown] = useState<Briefing | null>(null);
  const [isOpen, setOpen] = useState(false);

  const open = () =>
    run(async () => {
      try {
        // Covers a press before the loading ahead has brought anything, or after it brought null.
        const found = briefing ?? (await askFor(position));
        // The reader may have left the page during the wait; then neither the sheet nor an alert
        // may appear.
        if (!isShown()) return;
        if (!found)
          return void showAlert({
            type: 'info',
            title: 'Özet Hazır Değil',
            message: 'Bugünün özeti henüz oluşturulmadı.',
          });
        // Set before opening, and not cleared by onClose, which changes only isOpen.
        setShown(found);
        setOpen(true);
      } catch {
        if (!isShown()) return;
        const message = 'Günün özeti alınamadı. Lütfen daha sonra tekrar deneyin.';
        void showAlert({ type: 'error', title: 'Hata', message });
      }
    });

  return {
    briefing: briefing ?? null,
    isLoading: busy,
    open,
    sheet: { open: isOpen, onClose: () => setOpen(false), briefing: shown },
  };
}
