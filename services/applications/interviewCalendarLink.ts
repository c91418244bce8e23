import { addresses } from '@/services/settings';
import { asName } from '@/utils/text/asName';
import type { Application } from './application';

/** A new entry in an outside calendar; the seafarer fills in the time there. */
export function interviewCalendarLink({
  companyName,
  handshakeDetails,
}: Pick<Application, 'companyName' | 'handshakeDetails'>): string {
  const text = `${asName(companyName) || 'Şirket'} Görüşmesi`;
  const details = `Görüşmeci: ${asName(handshakeDetails?.reviewer) || '-'}\nLink/Adres: ${handshakeDetails?.location || '-'}`;
  return `${addresses.calendar}/calendar/r/eventedit?text=${encodeURIComponent(text)}&details=${encodeURIComponent(details)}`;
}
