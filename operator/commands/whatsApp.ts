/*
 * Puts a message into the database as if a phone had sent it, for the local backend only.
 */
import type { WhatsAppMessage } from '@/services/company/whatsAppLink';
import { type Command, UsageError } from '../command';

export const whatsApp: Command = {
  does: "plays a phone that writes to Keldo's WhatsApp number: a code from a company's profile links it",
  takes: ['phone', 'text'],
  example: '+905000000034 482913',
  async run([from, text], { db, local }) {
    if (!local) throw new UsageError('On the hosted backend phones write for themselves.');
    // A plus and 8 to 15 digits: `+905000000034` passes, the same number with spaces does not.
    if (!/^\+\d{8,15}$/.test(from!)) throw new UsageError('Give the phone as +905000000034.');
    await db.collection('whatsAppMessages').add({ from: from!, text: text! } satisfies WhatsAppMessage);
    return `${from} has written "${text}".`;
  },
};
