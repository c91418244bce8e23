import { dataAddressOf } from '@/services/dataAddressOf';
import { formatDay } from '@/utils/dates/crewDates';
import type { DocumentEntry } from '@/utils/documents/documentEntry';
import { waitAtMost } from '@/utils/waitAtMost';
import { belgeyiDogrula, LARGEST_MB, MEDIA_TYPES } from './belgeyiDogrula';
import { type DocumentReadResult, parseDocumentExpiry } from './parseDocumentExpiry';

/** A file that may be stored, with the media type under which it opens again. */
export type PaperFile = { content: Blob; name: string; type: string };

const READING_TIME = 20_000;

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

/** The wallet's entry of a paper that is uploaded now. */
export const uploadedEntry = ({ type, name }: PaperFile, rest: DocumentEntry): DocumentEntry => ({
  hasFile: true,
  date: formatDay(new Date()),
  status: 'uploaded',
  source: 'user',
  type,
  name,
  ...rest,
});

/** What the AI model finds on a paper in good time; undefined when it finds nothing or takes too long. */
export async function readPaperDates(
  { content, type }: PaperFile,
  typeId: string,
): Promise<DocumentReadResult | undefined> {
  const reading = dataAddressOf(content).then((address) =>
    parseDocumentExpiry(address.split(',')[1] ?? '', type, typeId),
  );
  return waitAtMost(reading, READING_TIME).catch(() => undefined);
}
