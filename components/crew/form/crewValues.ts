import type { CrewMember } from '@/services/crew/crewMember';
import { isContractOver } from '@/utils/crew/crewCondition';
import { type CrewFields, EMPTY_CREW, formatCrewWithTurkishRules } from '@/utils/crew/crewRecord';

const NAMES = Object.keys(EMPTY_CREW) as (keyof CrewFields)[];

/** A stored record as its form shows it. */
export function valuesOf(member: Omit<CrewMember, 'id'>): CrewFields {
  const values = Object.fromEntries(NAMES.map((name) => [name, String(member[name] ?? EMPTY_CREW[name])]));
  return formatCrewWithTurkishRules(values as CrewFields);
}

/** The record with what was typed. Whoever comes from leave needs a new first day: the old contract has ended. */
export function typedOver(before: CrewFields, typed: Partial<CrewFields>): CrewFields {
  const crew = { ...before, ...typed };
  const isNewDuty = !before.vessel && crew.vessel && typed.joinDate === undefined;
  return isNewDuty && isContractOver(crew.joinDate, crew.contractMonths) ? { ...crew, joinDate: '' } : crew;
}
