import { FieldValue } from 'firebase-admin/firestore';
import { createTransport } from 'nodemailer';
import { db } from '../shared/backend';
import { settings } from '../shared/settings';

export interface Letter {
  to: string;
  subject: string;
  text: string;
}

/** Fails while no letter could leave, whoever it is for. */
export async function reachMailServer(): Promise<void> {
  if (settings.smtpUrl) await createTransport(settings.smtpUrl).verify();
}

/** Sends a letter, or without a mail server keeps it in the outbox, which only the operator reads. */
export async function sendLetter(letter: Letter): Promise<void> {
  if (settings.smtpUrl)
    await createTransport(settings.smtpUrl).sendMail({ from: settings.mailFrom, ...letter });
  else await db.collection('outbox').add({ ...letter, createdAt: FieldValue.serverTimestamp() });
}
