import { FieldValue, type Timestamp } from 'firebase-admin/firestore';
import { onDocumentCreated } from 'firebase-functions/firestore';
import type { WhatsAppCode, WhatsAppLink, WhatsAppMessage } from '@/services/company/whatsAppLink';
import type { NewDocument } from '@/services/storedDocument';
import { digitsOf } from '@/utils/text/digitsOf';
import { DATABASE, db, REGION } from '../../shared/backend';
import { countUse, HOUR } from '../../shared/rateLimit';

/** A phone that guesses has no chance among a million codes. */
const LIMIT = { action: 'whatsAppLink', times: 5, per: HOUR, message: 'Too many codes from this phone.' };

/** A phone that sends a valid code is linked to the company that got the code; each works once. */
export const linkWhatsAppNumber = onDocumentCreated(
  { document: 'whatsAppMessages/{id}', database: DATABASE, region: REGION },
  async ({ data: message }) => {
    if (!message) return;
    const { from, text } = message.data() as WhatsAppMessage;
    await message.ref.delete();
    const code = digitsOf(text);
    if (code.length !== 6) return;
    await countUse(LIMIT, from);
    const document = db.doc(`whatsAppCodes/${code}`);
    await db.runTransaction(async (transaction) => {
      const { companyUid, expiresAt } = ((await transaction.get(document)).data() ?? {}) as WhatsAppCode;
      if (!companyUid || (expiresAt as Timestamp).toMillis() < Date.now()) return;
      transaction.delete(document);
      transaction.set(db.doc(`whatsAppLinks/${digitsOf(from)}`), {
        ...{ phone: from, companyUid },
        linkedAt: FieldValue.serverTimestamp(),
      } satisfies NewDocument<WhatsAppLink>);
    });
  },
);
