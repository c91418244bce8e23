import type { StoredTime } from '@/utils/dates/readTime';

/** `whatsAppLinks/{digits}`: a phone whose owner asks the company's assistant. For the backend only: it opens the company's data. */
export type WhatsAppLink = {
  phone: string;
  companyUid: string;
  linkedAt: StoredTime;
};

/** `whatsAppCodes/{code}`: waits for the phone that sends it. */
export type WhatsAppCode = {
  companyUid: string;
  expiresAt: StoredTime;
};

/** `whatsAppMessages/{id}`: what a phone has written to Keldo's number. Goes when it is handled. */
export type WhatsAppMessage = {
  /** With the country's code: "+905000000000". */
  from: string;
  text: string;
};

export type LinkedNumber = { phone: string; linkedAtMs?: number };
export type LinkedNumbers = { links: LinkedNumber[]; configured: boolean };
export type LinkCode = { code: string; expiresAtMs: number };
