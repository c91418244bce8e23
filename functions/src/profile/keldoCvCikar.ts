import { getStorage } from 'firebase-admin/storage';
import { HttpsError } from 'firebase-functions/https';
import type { AccountDocument } from '@/services/account/accountDocument';
import type { CvExtract } from '@/services/documents/accountFields';
import type { DocumentChange } from '@/services/storedDocument';
import { readFile, textIn } from '../services/readFile';
import { db } from '../shared/backend';
import { callable } from '../shared/callable';
import { readNothing } from '../shared/input';

const WANTED = `Read this CV of a seafarer. Fields:
denizDeneyimi: list of contracts at sea, newest first, each {pozisyon, gemi, sirket, gemiTipi, tonaj, donem, sureAy}; sureAy is the number of months;
karaDeneyimi: list of jobs ashore, each {pozisyon, kurum, donem, aciklama};
egitim: list of {okul, bolum, yil};
sertifikalar: list of certificate names.`;

const LONGEST_LIST = 100;
const listIn = (value: unknown): unknown[] => (Array.isArray(value) ? value.slice(0, LONGEST_LIST) : []);

/** The entries' known fields as texts; entries without any are left out. */
const entriesIn = <Field extends string>(value: unknown, ...fields: Field[]) =>
  listIn(value)
    .map((entry) => fields.map((field) => [field, textIn((entry as Record<string, unknown>)?.[field]) ?? '']))
    .filter((entry) => entry.some(([, text]) => text))
    .map((entry) => Object.fromEntries(entry) as Record<Field, string>);

const monthsIn = (text: string | undefined) => Math.max(0, Math.round(Number(text))) || 0;

function extractOf(found: Record<string, unknown>): CvExtract {
  const atSea = entriesIn(
    found.denizDeneyimi,
    ...(['pozisyon', 'gemi', 'sirket', 'gemiTipi', 'tonaj', 'donem', 'sureAy'] as const),
  );
  return {
    denizDeneyimi: atSea.map((entry) => ({ ...entry, sureAy: monthsIn(entry.sureAy) })),
    karaDeneyimi: entriesIn(found.karaDeneyimi, 'pozisyon', 'kurum', 'donem', 'aciklama'),
    egitim: entriesIn(found.egitim, 'okul', 'bolum', 'yil'),
    sertifikalar: listIn(found.sertifikalar).flatMap((name) => textIn(name) ?? []),
  };
}

/** Carries what the caller's stored CV says into the account. */
export const keldoCvCikar = callable(
  readNothing,
  async (_, { uid, role }) => {
    if (role !== 'candidate')
      throw new HttpsError('permission-denied', 'CV okuma yalnızca denizci hesapları içindir.');
    const file = getStorage().bucket().file(`documents/${uid}/cv`);
    const [stored] = await file.exists();
    if (!stored) throw new HttpsError('not-found', 'Yüklenmiş bir CV yok.');
    const [{ contentType = 'application/pdf', generation }] = await file.getMetadata();
    const [content] = await file.download();
    const found = await readFile(WANTED, { base64: content.toString('base64'), type: contentType }, 100_000);
    const cvExtract = extractOf(found);
    const cvToplamAy = cvExtract.denizDeneyimi.reduce((sum, { sureAy }) => sum + sureAy, 0);

    const account = db.doc(`users/${uid}`);
    await db.runTransaction(async (transaction) => {
      // Removed while the model was reading: then nothing of it may stay.
      if (!(await transaction.get(account)).get('documents.cv'))
        throw new HttpsError('not-found', 'CV kaldırıldı.');
      // Another one has taken its place, and is read by itself.
      const [present] = await file.getMetadata();
      if (present.generation !== generation) throw new HttpsError('aborted', 'Yeni bir CV yüklendi.');
      transaction.update(account, { cvExtract, cvToplamAy } satisfies DocumentChange<AccountDocument>);
    });
  },
  { timeoutSeconds: 120, memory: '512MiB' },
);
