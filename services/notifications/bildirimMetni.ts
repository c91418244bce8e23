import { aktifDil } from '@/i18n/aktifDil';
import { SAMPLE_TEXTS } from '@/i18n/sampleTexts';
import { tx } from '@/i18n/tx';
import { NOTIFICATION_BODIES, NOTIFICATION_TITLES } from '@/utils/notificationWordings';

type Part = { shape: string; read: (text: string) => string | number };

const eachPiece = (translate: (piece: string) => string) => (list: string) =>
  list
    .split(', ')
    .map((piece) => translate(piece))
    .join(', ');

/** "Acil · Aşçı (2)": what stands before the first " · " and the count stay as they are. */
const countedJobs = eachPiece((entry) =>
  entry.replace(
    /^(.+? · )?(.+)( \(\d+\))$/,
    (_, label: string | undefined, job: string, count: string) => `${label ?? ''}${tx(job)}${count}`,
  ),
);

const NUMBER: Part = { shape: '\\d+', read: Number };
const WORDS: Part = { shape: '.+', read: (text) => tx(text) };
/** A rank or "Bir aday" is translated. The names that empty fields show as examples are also those of real people. */
const SAMPLE_NAMES: readonly string[] = [SAMPLE_TEXTS.crewName, SAMPLE_TEXTS.staffName];
const PERSON: Part = { shape: '.+', read: (name) => (SAMPLE_NAMES.includes(name) ? name : tx(name)) };
const JOBS: Part = { shape: '.+', read: eachPiece((job) => tx(job)) };

/** What the placeholders stand for. Numbers first: the first one chooses the plural. */
const PARTS: Record<string, Part> = {
  n: NUMBER,
  gun: NUMBER,
  kisi: PERSON,
  belge: WORDS,
  ilan: WORDS,
  ilanlar: JOBS,
  tarih: { shape: '.+', read: (text) => text },
};

function sentence(key: string, parts = PARTS) {
  const source = key
    .replace(/[.?()]/g, '\\$&')
    .replace(/\{(\w+)\}/g, (_, name: string) => `(?<${name}>${parts[name]?.shape})`);
  const pattern = new RegExp(`^${source}$`, 'u');
  return (text: string) => {
    const found = pattern.exec(text);
    if (!found) return null;
    const { groups = {} } = found;
    const read = Object.entries(parts).flatMap(([name, part]) =>
      groups[name] === undefined ? [] : [[name, part.read(groups[name])]],
    );
    return tx(key, Object.fromEntries(read));
  };
}

const TITLES = Object.values(NOTIFICATION_TITLES).map((key) => sentence(key));

const LISTS: Partial<Record<string, Part>> = {
  moreJobsExpired: { ...JOBS, shape: '.+?' },
  moreNewApplications: { shape: '.+ \\(\\d+\\)', read: countedJobs },
};
const BODIES = Object.entries(NOTIFICATION_BODIES).map(([name, key]) =>
  sentence(key, { ...PARTS, ilanlar: LISTS[name] ?? JOBS }),
);

function translateBy(sentences: readonly ((text: string) => string | null)[], text: string): string | null {
  for (const translate of sentences) {
    const translated = translate(text);
    if (translated !== null) return translated;
  }
  return null;
}

/** The title of a stored notification in the reader's language; one that nobody knows stays Turkish. */
export function bildirimBasligi(title?: string | null): string {
  if (!title || aktifDil() === 'tr') return title ?? '';
  return translateBy(TITLES, title) ?? title;
}

export function bildirimGovdesi(body?: string | null): string {
  if (!body || aktifDil() === 'tr') return body ?? '';
  return translateBy(BODIES, body) ?? (/ \(\d+\)$/.test(body) ? countedJobs(body) : body);
}
