import { useEffect, useState } from 'react';
import { useAlert } from '@/components/core/alerts/AlertProvider';
import { useBusy } from '@/components/core/useBusy';
import { useKeptFresh } from '@/components/core/useKeptFresh';
import { useTurkishDay } from '@/components/core/useTurkishDay';
import { useIsShown } from '@/router';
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
  const [last, setLast] = useState<{ day: string; briefing: Briefing }>();
  const briefing = last?.day === day ? last.briefing : null;
  const [isOpen, setOpen] = useState(false);
  const [asked, setAsked] = useState(0);
  useKeptFresh(briefing, () => setAsked(asked + 1), Number.POSITIVE_INFINITY);

  // biome-ignore lint/correctness/useExhaustiveDependencies: `asked` has it asked for anew
  useEffect(() => {
    if (!position) return;
    let isOver = false;
    askFor(position).then(
      (found) => found && !isOver && setLast({ day, briefing: found }),
      () => {}, // the press on the card asks again, and tells
    );
    return () => {
      isOver = true;
    };
  }, [position, day, asked]);

  const open = () =>
    run(async () => {
      if (briefing) return setOpen(true);
      try {
        const found = await askFor(position);
        if (found) setLast({ day, briefing: found });
        if (!isShown()) return;
        if (!found)
          return void showAlert({
            type: 'info',
            title: 'Özet Hazır Değil',
            message: 'Bugünün özeti henüz oluşturulmadı.',
          });
        setOpen(true);
      } catch {
        if (!isShown()) return;
        const message = 'Günün özeti alınamadı. Lütfen daha sonra tekrar deneyin.';
        void showAlert({ type: 'error', title: 'Hata', message });
      }
    });

  return {
    briefing,
    isLoading: busy,
    open,
    sheet: { open: isOpen, onClose: () => setOpen(false), briefing: last?.briefing ?? null },
  };
}
