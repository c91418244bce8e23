import { trackJobShare } from '@/services/backend/analyticsEvents';
import { openExternal } from '@/services/openExternal';
import {
  ilanPaylasimLinki,
  ilanPaylasimMetni,
  telegramWebAdresi,
  whatsappWebAdresi,
} from './ilanPaylasimMetni';
import type { JobPost } from './jobPost';

export const sistemPaylasimiVarMi = () => typeof navigator !== 'undefined' && 'share' in navigator;

/** Counted when the target opens: nobody tells whether the message was sent. */
export async function sistemIlePaylas(job: JobPost): Promise<void> {
  trackJobShare(job.id, 'sistem');
  if (!sistemPaylasimiVarMi()) return;
  await navigator.share({ text: ilanPaylasimMetni(job) }).catch(() => {}); // also when the reader changes their mind
}

export function whatsappIlePaylas(job: JobPost) {
  trackJobShare(job.id, 'whatsapp');
  openExternal(whatsappWebAdresi(ilanPaylasimMetni(job, { kalin: true })));
}

export function telegramIlePaylas(job: JobPost) {
  trackJobShare(job.id, 'telegram');
  openExternal(telegramWebAdresi(ilanPaylasimLinki(job.id), ilanPaylasimMetni(job, { baglantisiz: true })));
}

/** Whether the link is on the clipboard now. */
export async function baglantiyiKopyala(job: JobPost): Promise<boolean> {
  try {
    await navigator.clipboard.writeText(ilanPaylasimLinki(job.id));
  } catch {
    return false;
  }
  trackJobShare(job.id, 'kopyala');
  return true;
}
