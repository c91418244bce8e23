const ENGLISH = 'İngilizce';

type Language = { name?: string; level?: string };
type Speaker = { languages?: readonly Language[]; englishLevel?: string; english?: string };

/** An account's list decides alone, even an empty one. Accounts from before there was one know only a level of English. */
export function spokenLanguages({ languages, englishLevel, english }: Speaker): readonly Language[] {
  const level = englishLevel || english;
  return languages ?? (level ? [{ name: ENGLISH, level }] : []);
}

const isEnglish = (name: string | undefined) =>
  /ingilizce|english/.test((name ?? '').replaceAll('İ', 'i').toLowerCase());

/** Empty when nobody has told it. */
export const levelOfEnglish = (speaker: Speaker) =>
  spokenLanguages(speaker).find(({ name }) => isEnglish(name))?.level ?? '';
