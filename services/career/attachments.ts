import { LARGEST_FILE_MB, MOST_FILES } from '@/utils/mentorLimits';
import { joinFilled } from '@/utils/text/joinFilled';
import type { Enclosure } from './getGeminiResponse';

/** What the upload of a chat's file has given. */
export type StoredAttachment = { storagePath: string; downloadUrl: string };
export type ReadyAttachment = { file: File; stored: StoredAttachment };

const MEGABYTE = 1_048_576;
const MOST_BYTES = 50 * MEGABYTE;

type Admitted = {
  taken: readonly File[];
  notice?: { type: 'info' | 'error'; title: string; message: string };
};

/** Those of the chosen files that still fit beside the pending ones, and what to say of the others. */
export function admitFiles(pending: readonly File[], given: readonly File[]): Admitted {
  const chosen = given.filter(({ size }) => size <= LARGEST_FILE_MB * MEGABYTE);
  if (chosen.length < given.length) {
    const names = given.filter((file) => !chosen.includes(file)).map(({ name }) => `“${name}”`);
    const message = `${joinFilled(names, ', ')} eklenemedi: Mentor en fazla ${LARGEST_FILE_MB} MB'lık dosyaları okuyabilir.`;
    return {
      taken: admitFiles(pending, chosen).taken,
      notice: { type: 'error', title: 'Dosya Çok Büyük', message },
    };
  }
  const room = MOST_FILES - pending.length;
  const taken = chosen.slice(0, Math.max(0, room));
  const bytes = [...pending, ...taken].reduce((sum, { size }) => sum + size, 0);
  const tooMany = 'Tek seferde en fazla 5 dosya ekleyebilirsin';
  if (room <= 0) return { taken, notice: { type: 'info', title: 'Bilgi', message: `${tooMany}.` } };
  if (bytes > MOST_BYTES)
    return {
      taken: [],
      notice: { type: 'error', title: 'Hata', message: "Eklenen dosyaların toplam boyutu 50MB'ı aşıyor." },
    };
  if (taken.length === chosen.length) return { taken };
  return {
    taken,
    notice: { type: 'info', title: 'Bilgi', message: `${tooMany}, ilk ${taken.length} tanesi alındı.` },
  };
}

const isImage = ({ file }: ReadyAttachment) => file.type.startsWith('image/');

function kindOf({ type }: File): string {
  if (type.startsWith('image/')) return 'Görsel';
  return type.startsWith('video/') ? 'Video' : 'Belge';
}
/** A bracket in the name would end the link's label. */
const labelOf = (file: File) =>
  `${kindOf(file)} Yüklendi: ${file.name.replaceAll('[', '(').replaceAll(']', ')')}`;

const FILE_LINE = /^📎 \[[^:\]\n]*: ([^\]\n]*)\]\(\S*\)$/gm;

/** What a question says apart from its files; of one without words the first file's name. */
export const wordsOfQuestion = (question: string): string =>
  question.replace(FILE_LINE, '').trim() || ([...question.matchAll(FILE_LINE)][0]?.[1] ?? question);

/** A question names its files in lines of its own; the mentor gets them by their place in the storage. */
export function encloseFiles(text: string, attachments: readonly ReadyAttachment[]) {
  const lines = attachments.map(({ file, stored }) => `📎 [${labelOf(file)}](${stored.downloadUrl})`);
  const place = ({ file, stored }: ReadyAttachment) => ({
    storagePath: stored.storagePath,
    mimeType: file.type,
  });
  return {
    question: [text, lines.join('\n')].filter(Boolean).join('\n\n'),
    enclosure: {
      images: attachments.filter(isImage).map(place),
      files: attachments
        .filter((attachment) => !isImage(attachment))
        .map((attachment) => ({ ...place(attachment), fileName: attachment.file.name })),
    } satisfies Enclosure,
  };
}
