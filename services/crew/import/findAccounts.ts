import { eslesenPersonelleriBul } from '@/services/crew/eslesenPersonelleriBul';
import type { CrewFields } from '@/utils/crew/crewRecord';
import { codeOf } from '@/utils/errorFields';
import { isReachable } from './reviewRow';

/** The accounts of those who can be reached, in their order. Only a company that has asked too much is refused. */
export async function findAccounts(people: readonly CrewFields[]) {
  try {
    return await eslesenPersonelleriBul(people.filter(isReachable), 'email-first');
  } catch (error) {
    if (codeOf(error) === 'functions/resource-exhausted') throw error;
    return [];
  }
}
