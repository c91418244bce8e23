import { emailsIn, phonesIn } from '@/utils/jobs/contactDetails';
import { beginningOf } from '@/utils/text/beginningOf';
import { textOf, write } from '../../assistants/writing/write';
import { callable } from '../../shared/callable';
import { companyOf } from '../../shared/companyOf';
import { countUse, DAY } from '../../shared/rateLimit';
import task from './company.md?raw';
import { pageText } from './pageText';
import { readPage } from './readPage';

const LIMIT = {
  ...{ action: 'companyWebsite', times: 50, per: DAY },
  message: 'Şirketinizin bugünkü AI ile doldurma hakkı doldu.',
};
/** Reading the site takes its time too. */
const PATIENCE_MS = 30_000;
const LONGEST = 20_000;
const LONGEST_DESCRIPTION = 2000;

const FIELDS = [
  'companyName',
  'email',
  'phone',
  'address',
  'website',
  'description',
  'foundedYear',
  'services',
] as const;
type Details = Partial<Record<(typeof FIELDS)[number], string>>;
type Answer = { success: true; data: Details } | { success: false; error: string };

const readRequest = (data: unknown) => {
  const { url, aboutText } = (data ?? {}) as Record<string, unknown>;
  return { url: textOf(url, 2000), aboutText: textOf(aboutText, LONGEST) };
};

function readDetails(written: Record<string, unknown>): Details | null {
  const found = FIELDS.flatMap((field) => {
    const value = written[field];
    const text = textOf(typeof value === 'number' ? String(value) : value);
    return text ? [[field, text]] : [];
  });
  return found.length ? Object.fromEntries(found) : null;
}

const YEAR = String.raw`(1[89]\d\d|20\d\d)`;
const FOUNDED = new RegExp(
  String.raw`(?:kuruluş|kuruldu|founded|established|since)\D{0,30}${YEAR}|${YEAR}['’]?\s?(?:yılında|yılından|[dt][ea]n beri|[dt][ea] kurul)`,
  'i',
);

/** What plain patterns find, while no model reads the text. */
function plainDetails(text: string, description: string): Details {
  const founded = FOUNDED.exec(text);
  return {
    email: emailsIn(text)[0]?.replace(/[.-]+$/, ''), // it may end a sentence
    phone: phonesIn(text)[0],
    website: /\b(?:https?:\/\/|www\.)[^\s"'<>]+[^\s"'<>.,;:)]/i.exec(text)?.[0],
    foundedYear: founded?.[1] ?? founded?.[2],
    description: beginningOf(description, LONGEST_DESCRIPTION),
  };
}

/** People type "sirket.com"; the old servers among those sites know no encryption. */
const addressesFor = (url: string) =>
  /^[a-z][a-z\d+.-]*:\/\//i.test(url) ? [url] : [`https://${url}`, `http://${url}`];

async function readSite(url: string) {
  for (const address of addressesFor(url))
    try {
      return pageText(await readPage(address));
    } catch (error) {
      console.warn(`The website ${address} cannot be read:`, (error as Error).message);
    }
  return undefined;
}

/** Finds a company's details on its website or in a pasted text; stores nothing. */
export const scrapeCompanyWebsite = callable(
  readRequest,
  async ({ url, aboutText }, caller): Promise<Answer> => {
    const { companyUid } = await companyOf(caller, 'profile');
    await countUse(LIMIT, companyUid);
    const site = url ? await readSite(url) : undefined;
    if (!site && !aboutText)
      return { success: false, error: url ? 'Web sitesine erişilemedi' : 'Okunacak bir metin yok.' };
    const siteText = beginningOf(site?.text ?? '', LONGEST);
    const written = await write(task, { url, aboutText, siteText }, readDetails, PATIENCE_MS);
    const data = written ?? plainDetails(`${aboutText}\n${siteText}`, aboutText || site?.about || siteText);
    return { success: true, data };
  },
);
