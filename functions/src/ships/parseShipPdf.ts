import { HttpsError } from 'firebase-functions/https';
import { PARTICULARS, type ShipParticulars } from '@/utils/ships/shipParticulars';
import { type FileContent, isModelConnected } from '../services/model';
import { readFile, textIn } from '../services/readFile';
import { callable } from '../shared/callable';
import { companyOf } from '../shared/companyOf';
import { invalid } from '../shared/input';
import { countUse, DAY } from '../shared/rateLimit';
import { particularsIn } from './particularsIn';
import { readPdfCells } from './readPdfCells';

// The interface tells failures apart by words in their messages: "işlenemedi", "boş veya geçersiz", "429", "403", "503".

const LIMIT = {
  action: 'parseShipPdf',
  times: 300,
  per: DAY,
  message: 'Şirketinizin bugünkü belge okutma hakkı doldu. Lütfen yarın tekrar deneyin veya manuel girin.',
};

function readRequest(data: unknown): FileContent {
  const { base64Data, mimeType } = (data ?? {}) as Record<string, unknown>;
  if (typeof base64Data !== 'string' || !/^[\w+/]+=*$/.test(base64Data))
    throw invalid('Dosya boş veya geçersiz.');
  if (typeof mimeType !== 'string' || !/^(image\/[\w.+-]+|application\/pdf)$/.test(mimeType))
    throw invalid('Dosya türü boş veya geçersiz.');
  return { base64: base64Data, type: mimeType };
}

const WANTED = `Read this sheet of a ship's particulars. All fields are texts, with their units as printed: ${PARTICULARS.join(', ')}. loa, lbp, breadth, depth, draft, freeboard and maxHeight are measures; grossNetTonnage is gross and net tonnage without thousands separators, parted by "/"; capacity is that of the holds; builtYard is the building yard; keelLaidDate and launchDate are "YYYY-MM-DD".`;

async function askForParticulars(file: FileContent): Promise<ShipParticulars> {
  const found = await readFile(WANTED, file).catch((error: HttpsError) => {
    if (error.code !== 'unavailable') throw error;
    const { status } = (error.details ?? {}) as { status?: number };
    const told = status === 429 || status === 403 ? status : 503;
    throw new HttpsError('unavailable', `${told}: ${error.message}`);
  });
  return Object.fromEntries(PARTICULARS.map((name) => [name, textIn(found[name]) ?? '']));
}

/** Without a model only the text of a PDF can be read, no picture. */
const readText = async ({ base64, type }: FileContent): Promise<ShipParticulars> =>
  type === 'application/pdf' ? particularsIn(await readPdfCells(Buffer.from(base64, 'base64'))) : {};

/** Reads a ship's particulars out of a PDF or picture. Stores nothing. */
export const parseShipPdf = callable(
  readRequest,
  async (file, caller) => {
    const { companyUid } = await companyOf(caller, 'fleet', 'crew');
    await countUse(LIMIT, companyUid);
    const found = await (isModelConnected() ? askForParticulars(file) : readText(file));
    if (!Object.values(found).some(Boolean)) throw new HttpsError('failed-precondition', 'Belge işlenemedi.');
    return found;
  },
  { memory: '1GiB' },
);
