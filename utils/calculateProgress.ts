import { tx } from '@/i18n/tx';
import { daysBetween, formatDay, getDaysLeft, isDateExpired, parseFlexibleDate } from './crewDates';
import { CREW_EXPIRY_FIELDS, type CrewExpiryDates } from './crewRecord';

export type CrewProgress = {
  /** How much of the contract has passed, 0 to 100. */
  percent: number;
  /** A utility class; badges read "red", "orange" or "yellow" in it. */
  color: string;
  text: string;
  isCritical: boolean;
  /** Begins with "docs" when a document, not the contract, decides. */
  reason?: 'docs' | 'docs_warning_60' | 'docs_warning_90' | 'future' | 'contract';
  endDateStr: string;
  /** Of the contract; none without a running or coming one. */
  daysLeft?: number;
};
type Contract = { start: Date; end: Date; daysLeft: number };

const DEFAULT_MONTHS = 6;
function monthCount(contractMonths: string | number | undefined): number {
  if (typeof contractMonths === 'number') return contractMonths || DEFAULT_MONTHS;
  const months = Number.parseInt(contractMonths ?? '', 10);
  return Number.isNaN(months) ? DEFAULT_MONTHS : months;
}

/** The same day so many months later, or the last day of a shorter month. */
function addMonths(date: Date, months: number): Date {
  const end = new Date(date.getFullYear(), date.getMonth(), date.getDate());
  end.setMonth(end.getMonth() + months);
  if (end.getDate() !== date.getDate()) end.setDate(0);
  return end;
}

function contractOf(start: Date, months: number): Contract {
  const end = addMonths(start, months);
  return { start, end, daysLeft: daysBetween(new Date(), end) };
}

function progressOfDocuments(crew: CrewExpiryDates, daysLeft?: number): CrewProgress | null {
  const dates = CREW_EXPIRY_FIELDS.map((field) => crew[field]);
  const endsWithin = (days: number) =>
    dates.some((date) => getDaysLeft(date) >= 0 && getDaysLeft(date) <= days);
  if (dates.some(isDateExpired))
    return {
      percent: 100,
      color: 'bg-red-600',
      text: tx('BELGE SÜRESİ DOLDU!'),
      isCritical: true,
      reason: 'docs',
      endDateStr: tx('ACİL EYLEM'),
      daysLeft,
    };
  if (endsWithin(60))
    return {
      percent: 100,
      color: 'bg-orange-500',
      text: tx('BELGE SÜRESİ 60 GÜN İÇİNDE DOLUYOR!'),
      isCritical: true,
      reason: 'docs_warning_60',
      endDateStr: tx('ÖNLEM AL'),
      daysLeft,
    };
  if (endsWithin(90))
    return {
      percent: 100,
      color: 'bg-yellow-400',
      text: tx('BELGE SÜRESİ 90 GÜN İÇİNDE DOLUYOR'),
      isCritical: false,
      reason: 'docs_warning_90',
      endDateStr: tx('YAKLAŞAN'),
      daysLeft,
    };
  return null;
}

const idle = (text: string): CrewProgress => ({
  percent: 0,
  color: 'bg-slate-200',
  text,
  isCritical: false,
  endDateStr: '-',
});

function remainingText(daysLeft: number): string {
  if (daysLeft <= 0) return tx('SÜRE DOLDU');
  const months = Math.floor(daysLeft / 30);
  const remainingDays = daysLeft % 30;
  return months > 0
    ? tx('{months} Ay {remainingDays} Gün', { months, remainingDays })
    : tx('{remainingDays} Gün', { remainingDays });
}

function progressOfContract({ start, end, daysLeft }: Contract): CrewProgress {
  const endDateStr = formatDay(end);
  const passed = daysBetween(start, new Date());
  if (passed < 0) return { ...idle(tx('HENÜZ BAŞLAMADI')), reason: 'future', endDateStr, daysLeft };
  const length = daysBetween(start, end);
  const percent = length > 0 ? Math.min(100, (passed / length) * 100) : 0;
  const isCritical = daysLeft <= 30;
  const calmColor = percent > 60 ? 'bg-yellow-400' : 'bg-emerald-500';
  const criticalColor = daysLeft > 0 ? 'bg-orange-500' : 'bg-red-600';
  return {
    percent,
    color: isCritical ? criticalColor : calmColor,
    text: remainingText(daysLeft),
    isCritical,
    reason: 'contract',
    endDateStr,
    daysLeft,
  };
}

/** The one rule by which every company screen judges a crew member's documents and contract. */
export function calculateProgress(
  joinDate: string | undefined,
  contractMonths: string | number | undefined,
  crew: CrewExpiryDates & { vessel?: string },
): CrewProgress {
  const start = parseFlexibleDate(joinDate);
  const contract = start && crew.vessel ? contractOf(start, monthCount(contractMonths)) : null;
  const ofDocuments = progressOfDocuments(crew, contract?.daysLeft);
  if (ofDocuments) return ofDocuments;
  if (!crew.vessel) return idle(tx('İZİNDE'));
  if (!joinDate) return idle('-');
  return contract ? progressOfContract(contract) : idle(tx('HATALI TARİH'));
}
