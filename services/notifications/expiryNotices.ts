import type { RegistryRecord } from '@/utils/documents/registryExpiryFor';
import { registryPapers } from '@/utils/documents/registryPapers';
import type { NotificationDocument } from './notificationDocument';

const WARNING_DAYS = 30;

type ExpiryNotice = Pick<NotificationDocument, 'id' | 'type' | 'title' | 'message' | 'read' | 'data'>;

/** One for each paper that ends soon or has ended. Its id names the paper, so that it is never told twice. */
export const expiryNoticesFor = (record: RegistryRecord | null | undefined): ExpiryNotice[] =>
  registryPapers(record)
    .filter(({ daysLeft }) => daysLeft <= WARNING_DAYS)
    .map(({ key, name, daysLeft }) => ({
      id: `exp_warn_${key}`,
      type: 'document_expiry',
      ...(daysLeft < 0
        ? { title: 'Belge Süresi Bitti', message: `${name} belgenizin süresi doldu.` }
        : {
            title: 'Belge Süresi Yaklaştı',
            message: `${name} belgenizin süresinin bitmesine ${daysLeft} gün kaldı.`,
          }),
      read: false,
      data: { docName: name, days: daysLeft },
    }));
