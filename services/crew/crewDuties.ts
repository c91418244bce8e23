import { serverTimestamp } from 'firebase/firestore';
import { tx } from '@/i18n/tx';
import { inOneStep } from '@/services/backend/inOneStep';
import type { DocumentChange } from '@/services/storedDocument';
import { changedFields } from '@/utils/changedFields';
import { crewCondition } from '@/utils/crew/crewCondition';
import type { CrewExpiryDates } from '@/utils/crew/crewRecord';
import type { CrewMember } from './crewMember';
import { crewRecord, readMember } from './readMember';

const onLeave = () => ({ vessel: '', updatedAt: serverTimestamp() }) satisfies DocumentChange<CrewMember>;

/** Fails where a colleague was faster: nobody is taken off a ship that the screen did not show. */
export function checkShip({ name, vessel: shipName }: Partial<CrewMember>, shown: string | undefined) {
  if ((shipName || '') === (shown || '')) return;
  throw new Error(
    shipName
      ? tx('{name} bu sırada {shipName} gemisine atandı.', { name, shipName })
      : tx('{name} bu sırada izne çıkarıldı.', { name }),
  );
}

/** `shown` is the ship that the member is to leave. */
export const sendOnLeave = (id: string, shown: string | undefined) =>
  inOneStep(async (transaction) => {
    const member = await readMember(transaction, id);
    if (!member.vessel) return;
    checkShip(member, shown);
    transaction.update(crewRecord(id), onLeave());
  });

export type Duty = CrewExpiryDates & { vessel: string; joinDate?: string; contractMonths?: string };

/**
 * Puts a member on a ship and takes another off it, or does neither. `shown` is the ship of the member until then. Where
 * the other one has gone already, somebody else may stand in his place.
 */
export const assignToShip = (id: string, shown: string | undefined, duty: Duty, relievedId?: string) =>
  inOneStep(async (transaction) => {
    const member = await readMember(transaction, id);
    const isMade = Object.keys(changedFields<Partial<CrewMember>>(duty, member)).length === 0;
    if (isMade && duty.vessel !== (shown || '')) return; // by an attempt whose answer was lost
    checkShip(member, shown);
    if (relievedId) checkShip(await readMember(transaction, relievedId), duty.vessel);
    transaction.update(crewRecord(id), {
      ...duty,
      updatedAt: serverTimestamp(),
    } satisfies DocumentChange<CrewMember>);
    if (relievedId) transaction.update(crewRecord(relievedId), onLeave());
  });

/** The ship that the member was taken off. None where the contract has been prolonged meanwhile: it goes on. */
export const leaveAfterContract = (id: string) =>
  inOneStep(async (transaction) => {
    const member = await readMember(transaction, id);
    const { contract } = crewCondition(member.joinDate, member.contractMonths, member);
    if (!contract || contract.daysLeft > 0) return undefined;
    transaction.update(crewRecord(id), onLeave());
    return member.vessel;
  });
