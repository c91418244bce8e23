/*
 * Switches between the exam list and the exam that is running. The list and start hooks live here,
 * above both views, so the list stays mounted but hidden during an exam. Leaving the exam ends the
 * run and reloads the list.
 */
import { useEffect } from 'react';
import { useHideTabBar } from '@/components/core/tabs/useHideTabBar';
import { useAuthData } from '@/components/core/useAuth';
import { onDemand } from '@/components/ui/onDemand';
import { useHead } from '@/router';
import { PROCTORED_EXAM } from '@/utils/exams/examFile';
import { minutesOf } from '@/utils/exams/examTime';
import { quietly } from '@/utils/quietly';
import { ExamCentre } from './ExamCentre';
import type { ExamPlayerProps } from './player/ExamPlayer';
import { useExamList } from './useExamList';
import { useExamStart } from './useExamStart';

/**
 * Loaded on demand, and fetched ahead as soon as the notice opens, so that reading it covers part
 * of the wait.
 */
const ExamPlayer = onDemand<ExamPlayerProps>(() => import('./player/ExamPlayer'));

/** The exams of every department; the one that runs takes the list's place. */
export function ExamsScreen() {
  useHead({ title: 'Sınav Merkezi - Keldo' });
  const { userData, loading } = useAuthData();
  // User data that is already there is enough to go on, even while loading continues.
  if (loading && !userData)
    return <main aria-busy="true" className="mx-(--bleed,0px) min-h-full bg-canvas" />;
  // The key gives each account its own list and start state; a change of user remounts everything
  // below.
  return <ExamsOf key={userData?.uid} user={userData} />;
}

function ExamsOf({ user }: Pick<ExamPlayerProps, 'user'>) {
  const list = useExamList(user?.uid);
  const start = useExamStart(user?.uid);
  const { running, isAnnounced } = start;
  useHideTabBar(running !== null);
  useEffect(() => {
    if (isAnnounced) ExamPlayer.preload().catch(quietly);
  }, [isAnnounced]);

  return (
    <>
      {/* Kept as it stands, for the way back. From the press on an exam on, no badge may come over it. */}
      <div
        hidden={running !== null}
        data-exam={start.lookedUp === null ? undefined : true}
        className="h-full"
      >
        <ExamCentre list={list} start={start} />
      </div>
      {running && (
        <div data-exam className="h-full">
          <ExamPlayer
            examId={running.exam.id}
            user={user}
            resumeData={running.resumeData}
            startAnew={running.startAnew}
            isPracticeMode={running.exam.id !== PROCTORED_EXAM}
            durationMinutes={minutesOf(running.exam.duration)}
            onExit={() => {
              // The hidden list still has the rows from before the exam, so it is read again after
              // the run ends.
              start.end();
              list.reload();
            }}
          />
        </div>
      )}
    </>
  );
}
