import { CrewBoard } from './CrewBoard';
import { CrewSplit } from './CrewSplit';
import { Sample } from './Sample';

/** People beside their details and on a board. */
export const KitApplicants = () => (
  <div className="space-y-8">
    <Sample title="Liste ve ayrıntı" note="dar pencerede biri" className="">
      <div className="h-150 overflow-hidden rounded-2xl border border-line shadow-card">
        <CrewSplit />
      </div>
    </Sample>
    <Sample title="Pano" note="taşınan kart odağı korur" className="">
      <CrewBoard />
    </Sample>
  </div>
);
