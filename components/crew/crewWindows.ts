import type { OverlayProps } from '@/components/ui/overlays/useOverlay';
import type { CrewMember } from '@/services/crew/crewMember';
import type { CrewFields } from '@/utils/crew/crewRecord';

/**
 * The windows that open over the crew register. Each is the default export of its file and fetched on demand; company,
 * ships and crew come from `useCompanyUid`, `useCompanyShips` and `useCompanyCrew`. Those of the import come from its
 * hook, `import/useCrewImport.tsx`.
 */

/** `form/CrewForm.tsx`: adds a member, or edits one. */
export type CrewFormProps = OverlayProps & {
  /** The record to edit; without it a new one is written. */
  member?: CrewMember;
  /** What the form of a new member begins with, in place of `EMPTY_CREW`. */
  start?: CrewFields;
  /** Takes what was typed in place of the register: for a row of an import. */
  onKeep?: (crew: CrewFields) => void;
  /** Takes over when who is being added has a record already. */
  onKnown?: (memberId: string) => void;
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
