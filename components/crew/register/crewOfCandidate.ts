import { type CrewFields, EMPTY_CREW } from '@/utils/crew/crewRecord';
import { extractDocDatesFromUserData } from '@/utils/crew/extractDocDatesFromUserData';

type Foreign = Record<string, unknown>;

function readObject(json: string): Foreign | null {
  try {
    const value: unknown = JSON.parse(json);
    return typeof value === 'object' && value !== null ? (value as Foreign) : null;
  } catch {
    return null;
  }
}

/** An address can hold anything, also where an account has a list. */
function datesOf(candidate: Foreign): Partial<CrewFields> {
  try {
    const dates = Object.entries(extractDocDatesFromUserData(candidate));
    return Object.fromEntries(dates.filter(([, date]) => typeof date === 'string'));
  } catch {
    return {};
  }
}

/** What the form of a new member begins with, from a candidate in the page's address; null when that can't be read. */
export function crewOfCandidate(json: string): CrewFields | null {
  const candidate = readObject(json);
  if (!candidate) return null;
  const firstText = (...names: string[]) =>
    names.map((name) => candidate[name]).find((value) => typeof value === 'string' && value) as
      | string
      | undefined;
  return {
    ...EMPTY_CREW,
    name: firstText('name', 'displayName', 'candidateName') ?? '',
    phone: firstText('phone') ?? EMPTY_CREW.phone,
    email: firstText('email') ?? '',
    rank: firstText('position', 'candidateRank', 'rank') ?? '',
    ...datesOf(candidate),
  };
}
