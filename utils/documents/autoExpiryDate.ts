import { localDay } from '@/utils/dates/calendarDays';
import { formatDay } from '@/utils/dates/crewDates';
import { AUTO_EXPIRY } from './documentTypes';

/** What the wallet says instead of asking for a date. */
export const AUTO_EXPIRY_LABELS: Readonly<Record<string, string | undefined>> = {
  criminal_record: 'Otomatik: 1 ay geçerli',
  vaccine_card: 'Otomatik: 10 yıl geçerli',
  yellow_fever: 'Otomatik: Süresiz geçerli',
  sea_service: 'Otomatik: Süresiz geçerli',
};

/** Until when a document of this type is good that is uploaded today: "DD.MM.YYYY", null when nothing limits it. */
export function autoExpiryDate(typeId: string, today = new Date()): string | null {
  const rule = AUTO_EXPIRY[typeId];
  if (!rule || rule.type === 'indefinite') return null;
  const months = rule.type === 'years' ? rule.value * 12 : rule.value;
  return formatDay(localDay(today.getFullYear(), today.getMonth() + 1 + months, today.getDate()));
}
