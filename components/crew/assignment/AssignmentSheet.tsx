/*
 * Puts the assignment form in a sheet and owns the busy state that the two share. The form runs
 * its actions through that state, and the sheet is held while one is running. When the form is
 * done it calls the sheet's own `onClose`.
 */
import { useBusy } from '@/components/core/useBusy';
import { eachOpening } from '@/components/ui/overlays/eachOpening';
import { Sheet } from '@/components/ui/overlays/Sheet';
import type { OverlayProps } from '@/components/ui/overlays/useOverlay';
import { tx } from '@/i18n/tx';
import type { CrewMember } from '@/services/crew/crewMember';
import { AssignmentForm } from './AssignmentForm';

export type AssignmentSheetProps = OverlayProps & { member: CrewMember };

/** Puts a member on a ship, or takes him off it. */
export default eachOpening(AssignmentSheet);

/**
 * Has to stay a function declaration: it is hoisted, which lets the export above wrap it before
 * this point is reached.
 */
function AssignmentSheet({ member, ...overlay }: AssignmentSheetProps) {
  const saving = useBusy();
  return (
    <Sheet
      insist
      held={saving.busy}
      width={920}
      title={tx('Gemi Atama / İndirme')}
      detail={member.name}
      {...overlay}
    >
      <AssignmentForm member={member} saving={saving} onDone={overlay.onClose} />
    </Sheet>
  );
}
