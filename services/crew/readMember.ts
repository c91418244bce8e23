import { doc, type Transaction } from 'firebase/firestore';
import { db } from '@/services/backend/db';
import { CREW_SHAPE } from '@/utils/crew/crewShape';
import type { CrewMember } from './crewMember';

export const crewRecord = (id: string) => doc(db, 'crew', id);

/** As it is stored now. The access rules refuse to show a record that is gone. */
export const readMember = async (transaction: Transaction, id: string) =>
  (await transaction.get(crewRecord(id).withConverter(CREW_SHAPE))).data() as Omit<CrewMember, 'id'>;
