import { asDocuments } from '../documents/asDocuments';
import { asRegistryRecord } from '../documents/asRegistryRecord';
import { asFields, asList, asStored, asText, type Shape } from '../shapes';

const asTexts = asFields();
/** Older accounts hold a single one in place of the list, or a list in place of the single one. */
const asOneOrMore =
  (of: Shape): Shape =>
  (stored) =>
    Array.isArray(stored) ? asList(of)(stored) : of(stored);
const asCertificate: Shape = (stored) => asText(stored) ?? asTexts(stored);
const asLanguage: Shape = (stored) => {
  const language = asTexts(stored) as { name?: string } | undefined;
  return language?.name ? language : undefined;
};

const asAccount = asFields(
  {
    documents: asDocuments,
    experience: asOneOrMore(asTexts),
    education: asOneOrMore(asTexts),
    skills: asList(asText),
    languages: asList(asLanguage),
    certificates: asList(asCertificate),
    gemiadamiData: asRegistryRecord,
  },
  asStored,
);

/**
 * Somebody else's account with everything that its owner writes freely in the shape that the screens count on: the
 * access rules cannot look into lists and maps. Call it wherever such accounts enter.
 */
export const accountInShape = <Account extends object>(account: Account) => asAccount(account) as Account;
