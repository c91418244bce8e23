import { tx } from '@/i18n/tx';
import { dataAddressOf } from '@/services/dataAddressOf';
import { parseShipPdf } from '@/services/ships/parseShipPdf';
import {
  IMO_LENGTH,
  MMSI_LENGTH,
  type Particular,
  type ShipParticulars,
} from '@/utils/ships/shipParticulars';
import { digitsOf } from '@/utils/text/digitsOf';

/** One file of the uploader and what has become of it. */
export type ParticularsFile = {
  id: string;
  name: string;
  mimeType: string;
  /** A chosen file, or the Base64 text of a dropped one. */
  content: File | string;
  status: 'pending' | 'analyzing' | 'success' | 'error';
  /** After success; the user may have changed it. */
  data?: ShipParticulars;
  error?: string;
};

/** As the desktop window hands over what was dropped on it. */
export type HandedFile = { name: string; type: string; base64: string };

const PDF = 'application/pdf';

const pending = (name: string, mimeType: string, content: File | string): ParticularsFile => ({
  id: crypto.randomUUID(),
  name,
  mimeType,
  content,
  status: 'pending',
});

export const fromPicked = (file: File) => pending(file.name, file.type, file);

export function fromHanded({ name, type, base64 }: HandedFile) {
  const mimeType = type || (!name || name.endsWith('.pdf') ? PDF : 'image/jpeg');
  return pending(name || (mimeType === PDF ? 'Ship_Particulars.pdf' : 'Gemi_Gorseli.png'), mimeType, base64);
}

/** The files that are not among the saved ones, with what was read from them. */
export const otherThan = (
  saved: readonly ParticularsFile[],
  files: readonly ParticularsFile[],
): ParticularsFile[] =>
  files
    .filter((file) => !saved.includes(file))
    .map((file) => (file.status === 'analyzing' ? { ...file, status: 'pending' } : file));

const LARGEST = 15 * 1024 * 1024;

async function base64Of(content: File | string): Promise<string> {
  // Base64 is a third longer than what it holds.
  const size = typeof content === 'string' ? content.length * 0.75 : content.size;
  if (size > LARGEST) throw new Error(tx("Dosya 15 MB'dan büyük olamaz."));
  if (typeof content === 'string') return content;
  try {
    return (await dataAddressOf(content)).split(',')[1] ?? '';
  } catch (error) {
    throw new Error(tx('Web dosya okuma hatası: {hata}', { hata: (error as Error).message }));
  }
}

/** Two of the texts are numbers of a known length. */
export function cleanParticular(name: Particular, value: string) {
  if (name === 'imoNo') return digitsOf(value, IMO_LENGTH);
  return name === 'mmsi' ? digitsOf(value, MMSI_LENGTH) : value;
}

/** What the file says, as the change that its entry takes. Never fails. */
export async function readParticulars({
  content,
  mimeType,
}: ParticularsFile): Promise<Partial<ParticularsFile>> {
  try {
    const found = await parseShipPdf(await base64Of(content), mimeType || PDF);
    if (!found || !Object.values(found).some(Boolean)) throw new Error(tx('Veri çıkarılamadı.'));
    const data = {
      ...found,
      imoNo: cleanParticular('imoNo', found.imoNo ?? ''),
      mmsi: cleanParticular('mmsi', found.mmsi ?? ''),
    };
    return { status: 'success', data };
  } catch (error) {
    return { status: 'error', error: (error as Error).message || tx('Hata') };
  }
}
