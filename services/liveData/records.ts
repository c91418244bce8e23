import type { CrewFields } from '@/utils/crew/crewRecord';
import type { ShipParticulars } from '@/utils/ships/shipRecord';

/** A stored document under its id. Each subsystem knows the type of its own fields. */
export type StoredRecord = { id: string; [field: string]: unknown };

export type Ship = StoredRecord & Partial<ShipParticulars> & { companyUid?: string; photoUrl?: string };
export type CrewMember = StoredRecord &
  Partial<Omit<CrewFields, 'contractMonths'>> & {
    companyUid?: string;
    /** The seafarer's own account. */
    userUid?: string | null;
    contractMonths?: string | number;
  };
