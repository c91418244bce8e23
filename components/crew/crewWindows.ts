import type { OverlayProps } from '@/components/ui/overlays/useOverlay';
import type { CrewMember } from '@/services/crew/crewMember';
import type { DroppedFile } from '@/services/desktop/keldoDesktop';
import type { CrewFields } from '@/utils/crew/crewRecord';

/**
 * The windows that open over the crew register. Each is the default export of its file and fetched on demand; company,
 * ships and crew come from `useCompanyUid`, `useCompanyShips` and `useCompanyCrew`.
 */

/** `form/CrewForm.tsx`: adds a member, or edits one. */
export type CrewFormProps = OverlayProps & {
  /** The record to edit; without it a new one is written. */
  member?: CrewMember;
  /** What the form of a new member begins with, in place of `EMPTY_CREW`. */
  start?: CrewFields;
  /** Gets the checked record, and nothing is written: a line of the import is being corrected. */
  onTake?: (crew: CrewFields) => void;
};

/** `detail/CrewDetail.tsx`: one record with its papers and notes. The register does what its buttons ask for. */
export type CrewDetailProps = OverlayProps & {
  /** Live: a new object with every change of the record. */
  member: CrewMember;
  onAssign: (member: CrewMember) => void;
  onEdit: (member: CrewMember) => void;
  onDelete: (member: CrewMember) => void;
  onRelief: (rank: string) => void;
};

/** `import/CrewImport.tsx`: from the choice of a spreadsheet to the summary. */
export type CrewImportProps = OverlayProps & {
  /** One that was dropped on the window; without it the user chooses. */
  file?: DroppedFile;
};
