import { serverTimestamp } from 'firebase/firestore';
import { inOneStep } from '@/services/backend/inOneStep';
import type { DocumentChange } from '@/services/storedDocument';
import { crewCondition } from '@/utils/crew/crewCondition';
import type { CrewExpiryDates } from '@/utils/crew/crewRecord';
import type { CrewMember } from './crewMember';
import { crewRecord, readMember } from './readMember';

const onLeave = () => ({ vessel: '', updatedAt: serverTimestamp() }) satisfies DocumentChange<CrewMember>;

export const sendOnLeave = (id: string) =>
  inOneStep(async (transaction) => void transaction.update(crewRecord(id), onLeave()));

export type Duty = CrewExpiryDates & { vessel: string; joinDate: string; contractMonths: string };

/** Puts a member on a ship and takes another off it, or does neither. */
export const assignToShip = (id: string, duty: Duty, relievedId?: string) =>
  inOneStep(async (transaction) => {
    // Who has been moved to another ship meanwhile stays there.
    const isRelieved = relievedId && (await readMember(transaction, relievedId))?.vessel === duty.vessel;
    transaction.update(crewRecord(id), {
      ...duty,
      updatedAt: serverTimestamp(),
    } satisfies DocumentChange<CrewMember>);
    if (isRelieved) transaction.update(crewRecord(relievedId), onLeave());
  });

/** The ship that the member was taken off. None where the contract has been prolonged meanwhile: it goes on. */
export const leaveAfterContract = (id: string) =>
  inOneStep(async (transaction) => {
    const member = await readMember(transaction, id);
    const contract = member && crewCondition(member.joinDate, member.contractMonths, member).contract;
    if (!contract || contract.daysLeft > 0) return undefined;
    transaction.update(crewRecord(id), onLeave());
    return member.vessel;
  });
