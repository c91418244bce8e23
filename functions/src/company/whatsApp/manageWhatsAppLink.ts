import type { Timestamp } from 'firebase-admin/firestore';
import type { LinkedNumbers, WhatsAppLink } from '@/services/company/whatsAppLink';
import { db } from '../../shared/backend';
import { callable } from '../../shared/callable';
import { companyOf } from '../../shared/companyOf';
import { invalid, readTexts } from '../../shared/input';
import { settings } from '../../shared/settings';

function readRequest(data: unknown) {
  const { action } = readTexts(data, 'action');
  if (action === 'list') return {};
  if (action === 'unlink') return readTexts(data, 'phone');
  throw invalid('Eksik veya hatalı bilgi: action');
}

/** Lists the phones that may ask the company's assistant, or takes one away. */
export const manageWhatsAppLink = callable(
  readRequest,
  async ({ phone }: { phone?: string }, caller): Promise<LinkedNumbers | null> => {
    const { companyUid } = await companyOf(caller, 'profile');
    const { docs } = await db.collection('whatsAppLinks').where('companyUid', '==', companyUid).get();
    if (phone !== undefined) {
      await Promise.all(docs.filter((link) => link.get('phone') === phone).map(({ ref }) => ref.delete()));
      return null;
    }
    const links = docs.map((stored) => {
      const link = stored.data() as WhatsAppLink;
      return { phone: link.phone, linkedAtMs: (link.linkedAt as Timestamp).toMillis() };
    });
    return { links, configured: settings.testWhatsApp };
  },
);
