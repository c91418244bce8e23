import { tx } from '@/i18n/tx';
import type { MessageAttachment } from './extractMessageLinks';

const KIND = /^[A-Z\d]{2,5}$/;

/** "Belge Yüklendi: cv.pdf" is "cv.pdf", of the kind "PDF". */
export function attachmentName({ label, isImage }: MessageAttachment) {
  const [, file = label] = /: ([\s\S]*)/.exec(label.trim()) ?? [];
  const name = file.trim() || (isImage ? tx('Görsel') : tx('Belge'));
  const ending = name.slice(name.lastIndexOf('.') + 1).toUpperCase();
  if (ending === 'JPG') return { name, kind: 'JPEG' };
  return { name, kind: KIND.test(ending) ? ending : isImage ? tx('GÖRSEL') : tx('DOSYA') };
}
