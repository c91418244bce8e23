import { beginningOf } from '@/utils/text/beginningOf';

/** Of what the interface sends. Names, numbers of papers and addresses stay in the house. */
const TOLD = [
  'goal',
  'skills',
  'education',
  'experience',
  'english',
  'certificates',
  'documents',
  'licenses',
  'dailyBriefing',
] as const;
const LONGEST = 6000;
const ADDRESS = /https?:[^\s"\\)]*/g;

/** What the seafarer has written in the career profile, saved or not, and how the market looks. */
export function toldBySeafarer(userContext: unknown, marketSnapshot: unknown): string {
  const given = (userContext ?? {}) as Record<string, unknown>;
  const told = Object.fromEntries(TOLD.map((name) => [name, given[name]]));
  const text = JSON.stringify({ ...told, market: marketSnapshot ?? undefined }).replace(ADDRESS, '');
  return beginningOf(text, LONGEST);
}
