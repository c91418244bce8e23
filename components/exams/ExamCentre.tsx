/*
 * Lays out the exam list page: header, offline note, pending interviews, and the exams grouped
 * into department cards. The caller owns the list and start state and passes both in, so this code
 * keeps only the open card and the chosen category. A press on an exam travels up through the
 * cards to `start.choose`, and the notice dialog opens and closes by `start.isAnnounced`. Until it
 * is known whether interviews will appear, a skeleton stands in for both sections, so nothing
 * shifts under a finger later.
 */
import { Trophy } from 'lucide-react';
import { useRef, useState } from 'react';
import { useAreApplicationsDue } from '@/components/core/CandidateDataProvider';
import { useAuthData, useAuthUser } from '@/components/core/useAuth';
import { Card } from '@/components/ui/Card';
import { ExamDrawing } from '@/components/ui/drawings/ExamDrawing';
import { EmptyState } from '@/components/ui/EmptyState';
import { IconTile } from '@/components/ui/IconTile';
import { LoadState } from '@/components/ui/lists/LoadState';
import { OfflineNote } from '@/components/ui/lists/OfflineNote';
import { Page } from '@/components/ui/Page';
import { PullToRefresh } from '@/components/ui/PullToRefresh';
import { SectionHeader } from '@/components/ui/SectionHeader';
import { TitleBones } from '@/components/ui/TitleBones';
import type { ListedExam } from '@/services/exams/listedExam';
import { ALL_CATEGORIES, DepartmentCard, type ExamsProps } from './DepartmentCard';
import { ExamNotice } from './ExamNotice';
import { PendingInterviews } from './PendingInterviews';
import type { useExamList } from './useExamList';
import type { useExamStart } from './useExamStart';

type ExamCentreProps = {
  list: ReturnType<typeof useExamList>;
  start: ReturnType<typeof useExamStart>;
};

export function ExamCentre({ list, start }: ExamCentreProps) {
  const scroller = useRef<HTMLDivElement>(null);
  const areInterviewsKnown = useAreInterviewsKnown();
  return (
    <div className="mx-(--bleed,0px) h-full">
      <PullToRefresh
        scroller={scroller}
        refreshing={list.refreshing}
        onRefresh={list.reload}
        className="h-full [--bleed:0px]"
      >
        <Page
          title="Sınav Merkezi"
          subtitle="Bilgini ölç, rütbeni yükselt."
          actions={<IconTile icon={Trophy} tone="gold" round />}
        >
          <OfflineNote title="ÇEVRİMDIŞI MOD" className="mb-6">
            İnternet bağlantınız bulunmamaktadır. Sadece daha önce cihazınıza indirdiğiniz testleri
            çözebilirsiniz. Sınav sonuçlarınız internet geldiğinde otomatik eşitlenecektir.
          </OfflineNote>
          {areInterviewsKnown ? (
            <div className="gap-6 xl:flex xl:items-start">
              <PendingInterviews className="mb-8 xl:order-2 xl:mb-0 xl:w-85 xl:shrink-0" />
              <section className="min-w-0 flex-1">
                <SectionHeader title="Konu Tarama Testleri" size="md" />
                <LoadState
                  list={list}
                  failure="Sınavlar yüklenemedi."
                  skeleton={<DepartmentsSkeleton />}
                  note="Sınavlar yükleniyor..."
                  empty={<EmptyState title="Şu an aktif konu testi bulunmuyor." drawing={<ExamDrawing />} />}
                >
                  <Departments exams={list.items} busyExam={start.lookedUp} onStart={start.choose} />
                </LoadState>
              </section>
            </div>
          ) : (
            <DepartmentsSkeleton />
          )}
        </Page>
        <ExamNotice open={start.isAnnounced} onClose={start.refuse} onAccept={start.accept} />
      </PullToRefresh>
    </div>
  );
}

/** Interviews that came later would push away the exam that somebody is about to press. */
function useAreInterviewsKnown() {
  // Three cases: with applications no longer due, a signed-in user passes, and so does a guest
  // with no user data. User data without an auth user does not pass, so the skeleton stays until
  // sign-in is settled.
  const isSignedIn = useAuthUser() !== null;
  const { userData } = useAuthData();
  const areApplicationsDue = useAreApplicationsDue();
  return !areApplicationsDue && (isSignedIn || userData === null);
}

/**
 * Serves both the wait for the interviews and the wait for the list, so going from one to the
 * other keeps the same blocks.
 */
const DepartmentsSkeleton = () => (
  <div className="space-y-3">
    {Array.from({ length: 7 }, (_, card) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: equal blocks that never move
      <Card key={card} padding="tight">
        <TitleBones />
      </Card>
    ))}
  </div>
);

/**
 * `||` also catches an empty department, which `??` would let through. Grouping and filtering both
 * go through this function, so an exam falls into exactly one card.
 */
const departmentOf = ({ department }: ListedExam) => department || 'Güverte';

type DepartmentsProps = Pick<ExamsProps, 'exams' | 'busyExam' | 'onStart'>;

/** One of them is open at most. */
function Departments({ exams, ...rows }: DepartmentsProps) {
  const [open, setOpen] = useState<string | null>(null);
  // One category is enough for the whole list, because no two cards are open together.
  const [category, setCategory] = useState(ALL_CATEGORIES);
  // The set drops repeats and keeps the order of first appearance: Makine, no department, Makine
  // gives Makine, then Güverte.
  const departments = [...new Set(exams.map(departmentOf))];
  const toggle = (name: string) => {
    // A press on the open card closes it; a press on another replaces the name, which closes the
    // former one in the same step.
    setOpen(name === open ? null : name);
    setCategory(ALL_CATEGORIES); // the next department may not have the chosen one
  };
  // `rows` holds the busy exam and the start callback, handed to every card unchanged.
  return (
    <ul className="space-y-3">
      {departments.map((name) => (
        <DepartmentCard
          key={name}
          name={name}
          exams={exams.filter((exam) => departmentOf(exam) === name)}
          isOpen={name === open}
          onToggle={() => toggle(name)}
          category={category}
          onCategory={setCategory}
          {...rows}
        />
      ))}
    </ul>
  );
}
