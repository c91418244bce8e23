import type { AccountDocument } from '@/services/account/accountDocument';
import { contentOf } from '@/utils/contentOf';
import { type ExperienceEntry, readExperience } from '@/utils/profile/experience';
import { hasPlain } from '@/utils/shapes';

type ToldFields = 'goal' | 'summary' | 'skills' | 'education' | 'languages' | 'certificates';

/** What the seafarer tells in the career profile, whether it is stored yet or not. */
export type CareerProfile = Required<Pick<AccountDocument, ToldFields>> & { experience: ExperienceEntry[] };

/** With the two numbers that the state registry is asked with. */
export type CareerForm = CareerProfile & { identityNumber: string; walletNumber: string };

const ENGLISH = 'İngilizce';

/** A single thing in place of the list counts as its only entry. */
const listOf = <Item>(stored: readonly Item[] | undefined): readonly Item[] =>
  Array.isArray(stored) ? stored : [stored ?? []].flat();

function englishOf(account: AccountDocument | null) {
  const level = account?.englishLevel || account?.english;
  return level ? [{ name: ENGLISH, level }] : [];
}

/**
 * The account's lists with all that stands in them, for who writes them back. Accounts from before there was a list of
 * languages know only the level of English.
 */
export const storedLists = (account: AccountDocument | null) => ({
  skills: listOf(account?.skills),
  experience: Array.isArray(account?.experience) ? account.experience : readExperience(account?.experience),
  languages: listOf(account?.languages ?? englishOf(account)),
  certificates: listOf(account?.certificates),
});

const isText = (value: unknown) => typeof value === 'string';
const isLanguage = hasPlain('name', 'level');
const isCertificate = hasPlain('name', 'url');

/** What the account holds of it, without entries that no screen could show: older programs left such. */
export function careerFormOf(account: AccountDocument | null): CareerForm {
  const { skills, experience, languages, certificates } = storedLists(account);
  return {
    goal: account?.goal || '',
    summary: account?.summary || '',
    skills: skills.filter(isText),
    education: account?.education || {},
    experience: readExperience(experience),
    languages: languages.filter(isLanguage),
    certificates: certificates.filter((paper) => isText(paper) || isCertificate(paper)),
    identityNumber: account?.tckn || '',
    walletNumber: account?.cuzdanNo || '',
  };
}

const LISTS = ['skills', 'experience', 'languages', 'certificates'] as const;

/** How many entries of its lists no screen can show, and the lists that hold such, without them. */
export function unshownIn(account: AccountDocument | null) {
  const [stored, shown] = [storedLists(account), careerFormOf(account)];
  const lists = LISTS.filter((list) => shown[list].length < stored[list].length);
  return {
    count: lists.reduce((sum, list) => sum + stored[list].length - shown[list].length, 0),
    without: Object.fromEntries(lists.map((list) => [list, shown[list]])) as Partial<CareerProfile>,
  };
}

/** Goes into the account with every list of languages; empty where nobody has told it. */
export const englishLevelOf = (languages: CareerProfile['languages']): string =>
  languages.find((language) => language?.name === ENGLISH)?.level ?? '';

/** What the mentor and an interviewer are told of it. */
export const toldToAssistants = (account: AccountDocument | null, profile: CareerProfile) => ({
  skills: profile.skills,
  english: englishLevelOf(profile.languages) || 'A1',
  certificates: profile.certificates.map((paper) => (typeof paper === 'string' ? paper : paper.name)),
  licenses: (account?.gemiadamiData?.competences ?? []).flatMap(({ stcwRule }) => stcwRule || []),
});

/** Changed on this screen and not known to be stored. */
export type CareerEdits = Partial<CareerForm>;

export const withEdits = (stored: CareerForm, edits: CareerEdits): CareerForm => ({
  ...stored,
  ...edits,
  education: edits.education ? { ...stored.education, ...edits.education } : stored.education,
});

/** The edits that the account does not hold by now. */
export function openEdits(stored: CareerForm, edits: CareerEdits): CareerEdits {
  const shown = withEdits(stored, edits);
  const isOpen = (field: string) =>
    contentOf(shown[field as keyof CareerForm]) !== contentOf(stored[field as keyof CareerForm]);
  return Object.fromEntries(Object.entries(edits).filter(([field]) => isOpen(field)));
}

const orNothing = <Item>(list: readonly Item[]) => (list.length > 0 ? list : undefined);

/** What counts for the profile's completeness in place of the stored fields; what the form leaves empty does not. */
export const toldInForm = ({
  goal,
  summary,
  skills,
  education,
  experience,
  certificates,
}: CareerProfile) => ({
  goal: goal || undefined,
  summary: summary || undefined,
  skills: orNothing(skills),
  education: education.school ? education : undefined,
  experience: orNothing(experience),
  certificates: orNothing(certificates),
});
