/*
 * Lays out an assignment in two parts: the present duty or the details of a new one, and beside it
 * the ships to choose from. The values and both actions come from useAssignment, and the parts
 * only display and call them.
 */
import type { useBusy } from '@/components/core/useBusy';
import type { CrewMember } from '@/services/crew/crewMember';
import { DutyDetails } from './DutyDetails';
import { PresentDuty } from './PresentDuty';
import { ShipList } from './ShipList';
import { useAssignment } from './useAssignment';

type AssignmentFormProps = {
  member: CrewMember;
  /**
   * Owned by the sheet around the form, which has to know about a running save as well.
   */
  saving: ReturnType<typeof useBusy>;
  onDone: () => void;
};

/**
 * The ship list is shown in both cases, so a member on board can be moved straight to another
 * ship; the details then come from his record without being shown.
 */
export function AssignmentForm({ member, saving, onDone }: AssignmentFormProps) {
  const { form, field, doubtful, assign, leave } = useAssignment(member, saving.run, onDone);
  const { busy } = saving;
  return (
    <div className="grid grid-cols-[minmax(0,1fr)] gap-8 pt-2 lg:grid-cols-[380px_minmax(0,1fr)]">
      {member.vessel ? (
        <PresentDuty ship={member.vessel} busy={busy} onLeave={leave} />
      ) : (
        <DutyDetails form={form} field={field} doubtful={doubtful} />
      )}
      <ShipList current={member.vessel} busy={busy} onChoose={assign} />
    </div>
  );
}
