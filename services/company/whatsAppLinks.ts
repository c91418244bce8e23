import { callFunction } from '@/services/backend/callFunction';
import type { LinkCode, LinkedNumbers } from './whatsAppLink';

export async function listWhatsAppLinks(): Promise<LinkedNumbers> {
  const { links, configured } = await callFunction<Partial<LinkedNumbers>>('manageWhatsAppLink', {
    action: 'list',
  });
  return { links: Array.isArray(links) ? links : [], configured: Boolean(configured) };
}

export const unlinkWhatsApp = (phone: string) =>
  callFunction('manageWhatsAppLink', { action: 'unlink', phone });

export async function createWhatsAppLinkCode(): Promise<LinkCode> {
  const { code, expiresAtMs } = await callFunction<Partial<LinkCode>>('createWhatsAppLinkCode');
  return { code: String(code ?? ''), expiresAtMs: Number(expiresAtMs ?? 0) };
}
