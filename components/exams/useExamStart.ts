/*
 * Leads from the press on an exam to a running one in three steps: choose looks up an earlier
 * attempt and asks about it, the announced exam waits for its notice to be accepted, and accept
 * makes it the running one. Each step hands the same ChosenExam on, and end clears it. Refusing or
 * dismissing at any point leaves nothing running.
 */
import { useEffect, useRef, useState } from 'react';
import { useAlert } from '@/components/core/alerts/AlertProvider';
import { useOnline } from '@/components/ui/lists/useOnline';
import { heirOf, placeOfFocus } from '@/components/ui/overlays/returnFocus';
import { useIsShown } from '@/router';
import type { ExamProgress } from '@/services/exams/examProgress';
import type { ListedExam } from '@/services/exams/listedExam';
import { PROCTORED_EXAM } from '@/utils/exams/examFile';
import { PROCTORED_NEEDS_LINE } from '@/utils/exams/messages';

/** An exam that is about to start, or runs. */
export type ChosenExam = {
  exam: ListedExam;
  resumeData: ExamProgress | null;
  /** Against going on where the last attempt has stopped. */
  startAnew: boolean;
};

/** From the press on an exam through its questions and the notice to the player. */
export function useExamStart(uid: string | undefined) {
  const { showAlert } = useAlert();
  const isOnline = useOnline();
  const isShown = useIsShown();
  /** Its record is being looked up. */
  const [lookedUp, setLookedUp] = useState<string | null>(null);
  const [announced, setAnnounced] = useState<ChosenExam | null>(null);
  const [running, setRunning] = useState<ChosenExam | null>(null);
  const pressed = useRef<ReturnType<typeof placeOfFocus>>([]);
  // The cleanup runs when the running exam ends or the screen goes, and gives the focus back to
  // where the exam was pressed, or to what heirOf finds in its stead.
  useEffect(() => {
    if (running) return () => heirOf(pressed.current)?.focus();
  }, [running]);

  async function choose(exam: ListedExam) {
    // Taken before the first alert or await, while the focus is still on what was pressed.
    pressed.current = placeOfFocus();
    if (!uid) return void showAlert({ type: 'error', title: 'Hata', message: 'Lütfen önce giriş yapın.' });
    if (!isOnline)
      return void showAlert({
        type: 'warning',
        cancelText: null,
        title: 'Çevrimdışı Sınav',
        message:
          'Bu sınavı çevrimdışı çözebilmek için internet bağlantınız varken indirmiş olmanız gerekmektedir.',
      });
    setLookedUp(exam.id);
    // A failed import or read counts as no earlier attempt, so the exam can still start; the
    // lookup mark is cleared either way.
    const progress = await import('@/services/exams/examRecords')
      .then(({ readProgress }) => readProgress(uid, exam.id))
      .catch(() => null)
      .finally(() => setLookedUp(null));
    // The user may have gone to another screen during the lookup, and no notice should open over
    // that one.
    if (!isShown()) return;
    if (progress?.status !== 'ongoing') return setAnnounced({ exam, resumeData: null, startAnew: false });
    const goesOn = await showAlert({
      type: 'confirm',
      title: 'Sınava Devam Et',
      message: `Daha önce ${(progress.lastIndex ?? 0) + 1}. soruya kadar gelmişsin. Kaldığın yerden devam etmek ister misin?`,
      confirmText: 'Devam Et',
      cancelText: 'Baştan Başla',
      beginsOnConfirm: true,
    });
    // Yes passes the progress on; no passes null with startAnew set. An answer that is not a
    // boolean starts nothing.
    if (typeof goesOn === 'boolean')
      setAnnounced({ exam, resumeData: goesOn ? progress : null, startAnew: !goesOn });
  }

  function accept() {
    // Only the next render sees the null: announced keeps its value in this call, so the lines
    // below can still read it.
    setAnnounced(null);
    if (announced?.exam.id === PROCTORED_EXAM && !isOnline)
      return void showAlert({
        type: 'warning',
        cancelText: null,
        title: 'İnternet Bağlantısı Gerekli',
        message: PROCTORED_NEEDS_LINE,
      });
    setRunning(announced);
  }

  return {
    choose,
    lookedUp,
    isAnnounced: announced !== null,
    accept,
    refuse: () => setAnnounced(null),
    running,
    end: () => setRunning(null),
  };
}
