import { HttpsError } from 'firebase-functions/https';
import { isCalendarDay } from '@/utils/dates/crewDates';
import { DOCUMENT_IDS } from '@/utils/documents/documentTypes';
import { isModelConnected } from '../services/model';
import { readFile, textIn } from '../services/readFile';
import { callable } from '../shared/callable';
import { invalid } from '../shared/input';
import { countUse, DAY } from '../shared/rateLimit';
import { keepReading } from './passportReading';

const LIMIT = {
  action: 'parseDocumentExpiry',
  times: 100,
  per: DAY,
  message: 'Bugünkü belge okutma hakkınız doldu. Lütfen yarın tekrar deneyin.',
};
const SENSITIVE = 'criminal_record';
const NOTHING_READ = { expiryDate: null, issueDate: null, documentNumber: null };

const DATES =
  'Read this document of a seafarer. Fields: expiryDate and issueDate as "DD.MM.YYYY", documentNumber as text.';
const NAMES = ' Also firstName, lastName and fullName of the holder, as printed.';

function readRequest(data: unknown) {
  const { base64Data, mimeType, docTypeId } = (data ?? {}) as Record<string, unknown>;
  if (typeof base64Data !== 'string' || !/^[\w+/]+=*$/.test(base64Data)) throw invalid('Dosya eksik.');
  if (typeof mimeType !== 'string' || !/^(image\/[\w.+-]+|application\/pdf)$/.test(mimeType))
    throw invalid('Bu dosya türü okunamaz.');
  const id = DOCUMENT_IDS.find((known) => known === docTypeId);
  if (!id) throw invalid('Belge türü bilinmiyor.');
  return { id, file: { base64: base64Data, type: mimeType } };
}

/** What is no date of the calendar was misread. */
const dateIn = (value: unknown) => (isCalendarDay(value) ? value : null);

/** Reads a document's dates and number, and a passport's name, which prove later whose it is. */
export const parseDocumentExpiry = callable(
  readRequest,
  async ({ id, file }, { uid, role }) => {
    if (role !== 'candidate')
      throw new HttpsError('permission-denied', 'Belge okuma yalnızca denizci hesapları içindir.');
    if (id === SENSITIVE || !isModelConnected()) return NOTHING_READ;
    await countUse(LIMIT, uid);
    const isPassport = id === 'passport';
    const found = await readFile(isPassport ? DATES + NAMES : DATES, file);
    const dates = {
      expiryDate: dateIn(found.expiryDate),
      issueDate: dateIn(found.issueDate),
      documentNumber: textIn(found.documentNumber),
    };
    if (!isPassport) return dates;
    const reading = {
      ...dates,
      firstName: textIn(found.firstName) ?? '',
      lastName: textIn(found.lastName) ?? '',
      fullName: textIn(found.fullName) ?? '',
    };
    await keepReading(uid, Buffer.from(file.base64, 'base64'), reading);
    return reading;
  },
  { memory: '1GiB' }, // a paper of 15 MB stands in it several times
);
