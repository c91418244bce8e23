import { Bot, KanbanSquare, List, Sparkles } from 'lucide-react';
import { useState } from 'react';
import { Button } from '@/components/ui/Button';
import { ModeSwitch } from '@/components/ui/ModeSwitch';
import { Dialog } from '@/components/ui/overlays/Dialog';
import { CrewBoard } from './CrewBoard';
import { CrewSplit } from './CrewSplit';
import { Sample } from './Sample';

/** People beside their details and on a board, on a page and in a window. */
export const KitApplicants = () => (
  <div className="space-y-8">
    <Sample title="Liste ve ayrıntı" note="dar pencerede biri" className="">
      <div className="h-150 overflow-hidden rounded-2xl border border-line shadow-card">
        <CrewSplit />
      </div>
      <ApplicantsWindow />
    </Sample>
    <Sample title="Pano" note="taşınan kart odağı korur" className="">
      <CrewBoard />
    </Sample>
  </div>
);

const MODES = [
  { value: 'list', label: 'Liste', icon: List },
  { value: 'board', label: 'Pipeline', icon: KanbanSquare },
] as const;

function ApplicantsWindow() {
  const [isOpen, setOpen] = useState(false);
  const [mode, setMode] = useState<'list' | 'board'>('list');
  const modes = <ModeSwitch label="Görünüm" size="sm" items={MODES} value={mode} onChange={setMode} />;
  return (
    <>
      <Button tone="plain" className="mt-4" onClick={() => setOpen(true)}>
        Pencerede aç
      </Button>
      <Dialog
        open={isOpen}
        onClose={() => setOpen(false)}
        size="lg"
        title="2. Kaptan – Akdeniz Hattı"
        detail="2. Kaptan (Chief Officer) · 300 başvuru"
        actions={
          <div className="hidden gap-3 lg:flex">
            <Button tone="plain" icon={Bot}>
              Keldo'ya Sor
            </Button>
            <Button tone="accent" icon={Sparkles}>
              Akıllı Sırala
            </Button>
          </div>
        }
      >
        {mode === 'list' ? (
          <CrewSplit head={modes} />
        ) : (
          <div className="flex h-full flex-col gap-4 py-4 max-lg:px-5 lg:px-3">
            <div className="lg:w-64">{modes}</div>
            <div className="min-h-0 flex-1">
              <CrewBoard />
            </div>
          </div>
        )}
      </Dialog>
    </>
  );
}
