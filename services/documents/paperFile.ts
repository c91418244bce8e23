import { waitAtMost } from '@/utils/waitAtMost';
import { belgeyiDogrula, type FileKind } from './belgeyiDogrula';
import { type DocumentReadResult, parseDocumentExpiry } from './parseDocumentExpiry';

/** A file that may be stored, with the media type under which it opens again. */
export type PaperFile = { content: Blob; name: string; type: string };

/** The storage rules take no larger one. */
const LARGEST_MB = 50;
const READING_TIME = 20_000;

const MEDIA_TYPES: { [kind in FileKind]?: string } = {
  pdf: 'application/pdf',
  jpeg: 'image/jpeg',
  png: 'image/png',
  webp: 'image/webp',
  heic: 'image/heic',
};

/** Looks at a chosen file before anything is stored; `refusal` is for the seafarer to read. */
export async function checkPaperFile(
  content: Blob,
  name: string,
): Promise<{ paper: PaperFile } | { refusal: { title: string; message: string } }> {
  const check = await belgeyiDogrula(content);
  if (!check.gecerli) return { refusal: { title: 'Bu dosya yüklenemez', message: check.mesaj } };
  if (content.size > LARGEST_MB * 1024 * 1024)
    return {
      refusal: {
        title: 'Hata',
        message: `Belge yüklenirken bir sorun oluştu.\n\nDosya en fazla ${LARGEST_MB} MB olabilir.`,
      },
    };
  return { paper: { content, name, type: MEDIA_TYPES[check.tur] ?? (content.type || 'image/jpeg') } };
}

const base64Of = (content: Blob) =>
  new Promise<string>((resolve, reject) => {
    const reader = new FileReader();
    reader.onload = () => resolve(String(reader.result).split(',')[1] ?? '');
    reader.onerror = () => reject(reader.error);
    reader.readAsDataURL(content);
  });

/** What the AI model finds on a paper in good time; undefined when it finds nothing or takes too long. */
export async function readPaperDates(
  { content, type }: PaperFile,
  typeId: string,
): Promise<DocumentReadResult | undefined> {
  const reading = base64Of(content).then((base64) => parseDocumentExpiry(base64, type, typeId));
  return waitAtMost(reading, READING_TIME).catch(() => undefined);
}
