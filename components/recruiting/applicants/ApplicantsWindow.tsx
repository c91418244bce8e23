import { KanbanSquare, List, MousePointerClick } from 'lucide-react';
import { useState } from 'react';
import { EmptyState } from '@/components/ui/EmptyState';
import { SplitView } from '@/components/ui/lists/SplitView';
import { ModeSwitch } from '@/components/ui/ModeSwitch';
import { DialogFrame } from '@/components/ui/overlays/DialogFrame';
import { type OverlayProps, useOverlay } from '@/components/ui/overlays/useOverlay';
import { tx, txk } from '@/i18n/tx';
import { ApplicantPanel } from '../panel/ApplicantPanel';
import { notifyProfileViewed } from '../panel/notifyProfileViewed';
import { ApplicantHead } from './ApplicantHead';
import { ApplicantList } from './ApplicantList';
import { ApplicantsBoard } from './ApplicantsBoard';
import { ApplicantsHead } from './ApplicantsHead';
import type { ApplicantsOpening } from './applicantWindow';
import { useApplicants } from './useApplicants';

export type ApplicantsWindowProps = OverlayProps & {
  opening: ApplicantsOpening;
  /** Opens the same post anew. */
  onReload: () => void;
};

const VIEWS = [
  { value: 'liste', label: txk('Liste'), icon: List },
  { value: 'kanban', label: txk('Pipeline'), icon: KanbanSquare },
] as const;
type View = (typeof VIEWS)[number]['value'];

/** The applicants of one post. Stays mounted while it is closed, so that it keeps what was chosen. */
export default function ApplicantsWindow({ opening, onReload, ...overlay }: ApplicantsWindowProps) {
  const isDrawn = useOverlay(overlay);
  const [view, setView] = useState<View>('liste');
  const { applicants, loading, chosen, account, choose } = useApplicants(opening);
  if (!isDrawn) return null;

  const { post } = opening;
  const open = (id: string) => {
    choose(id);
    notifyProfileViewed(applicants.find(({ application }) => application.id === id)!);
  };
  const isBoard = view === 'kanban';
  return (
    <DialogFrame
      {...overlay}
      className="flex h-full max-w-[1240px] flex-col overflow-hidden rounded-2xl max-lg:fixed max-lg:inset-0 max-lg:rounded-none"
    >
      <ApplicantsHead post={post} count={applicants.length} isCovered={Boolean(chosen)} />
      <div className="min-h-0 flex-1">
        <SplitView
          from={isBoard ? 'never' : 'lg'}
          label={tx('Başvuranlar')}
          head={
            <div className="p-4">
              <ModeSwitch
                size="sm"
                label={tx('Görünüm')}
                className="lg:max-w-85"
                items={VIEWS.map((one) => ({ ...one, label: tx(one.label) }))}
                value={view}
                onChange={setView}
              />
            </div>
          }
          list={
            isBoard ? (
              <ApplicantsBoard applicants={applicants} onOpen={open} />
            ) : (
              <ApplicantList applicants={applicants} loading={loading} chosen={chosen} onOpen={open} />
            )
          }
          open={chosen?.application.id}
          detailLabel={chosen?.name}
          detail={
            chosen && (
              <>
                <ApplicantHead applicant={chosen} account={account} />
                <div className="mx-auto max-w-[880px] p-4 lg:p-6 lg:pt-0">
                  <ApplicantPanel
                    applicant={chosen}
                    account={account}
                    post={post}
                    onMoved={onReload}
                    onLeave={overlay.onClose}
                  />
                </div>
              </>
            )
          }
          onBack={() => choose(undefined)}
          placeholder={
            <EmptyState
              icon={MousePointerClick}
              title={tx('Bir aday seçin')}
              description={tx(
                'Soldaki listeden aday seçtiğinizde belgeleri, sertifikaları ve süreç geçmişi bu alanda açılır.',
              )}
            />
          }
        />
      </div>
    </DialogFrame>
  );
}
