import { doc, type Transaction } from 'firebase/firestore';
import { db } from '@/services/backend/db';
import type { CrewMember } from './crewMember';

export const crewRecord = (id: string) => doc(db, 'crew', id);

export const readMember = async (transaction: Transaction, id: string) =>
  (await transaction.get(crewRecord(id))).data() as CrewMember | undefined;
