import { addresses } from '@/services/settings';
import type { Application } from './application';

/** A new entry in an outside calendar; the seafarer fills in the time there. */
export function interviewCalendarLink({
  companyName = '',
  handshakeDetails,
}: Pick<Application, 'companyName' | 'handshakeDetails'>): string {
  const text = `${companyName} Görüşmesi`;
  const details = `Görüşmeci: ${handshakeDetails?.reviewer || '-'}\nLink/Adres: ${handshakeDetails?.location || '-'}`;
  return `${addresses.calendar}/calendar/r/eventedit?text=${encodeURIComponent(text)}&details=${encodeURIComponent(details)}`;
}
