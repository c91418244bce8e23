import type { RegistryAnswer } from '@/utils/documents/gemiadami';

export type PersonNames = { firstName: string; lastName: string };

/** First and last name of an account; one that a company has made holds only `name`. */
export function namesOf({
  firstName,
  lastName,
  name,
}: Partial<PersonNames> & { name?: string }): PersonNames {
  const words = (name ?? '').trim().split(/\s+/);
  const surname = words.length > 1 ? words.pop() : '';
  return { firstName: firstName?.trim() || words.join(' '), lastName: lastName?.trim() || surname || '' };
}

export const fullNameOf = ({ firstName, lastName }: PersonNames) => `${firstName} ${lastName}`.trim();

const letters = (name: string) => [...name.trim().toLocaleLowerCase('tr')];

/** Registers shorten names and leave second ones out: the first and the last letter have to do. */
export function nameMatchesLoosely(one: string, other: string): boolean {
  const [a, b] = [letters(one), letters(other)];
  return a.length > 0 && b.length > 0 && a[0] === b[0] && a.at(-1) === b.at(-1);
}

/** Whether a registry record can be this person's. A name that one side does not know contradicts nothing. */
export function matchesRecord({ firstName, lastName }: PersonNames, { personalInfo }: RegistryAnswer) {
  const agree = (typed: string, registered = '') =>
    !typed.trim() || !registered.trim() || nameMatchesLoosely(typed, registered);
  return agree(firstName, personalInfo.name) && agree(lastName, personalInfo.surname);
}
