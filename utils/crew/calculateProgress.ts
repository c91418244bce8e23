import { tx } from '@/i18n/tx';
import { daysBetween } from '@/utils/dates/calendarDays';
import { formatDay } from '@/utils/dates/crewDates';
import { type Contract, type CrewCondition, crewCondition } from './crewCondition';
import type { CrewExpiryDates } from './crewRecord';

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

function progressOfContract({ start, end, daysLeft }: Contract, isCritical: boolean): CrewProgress {
  const length = daysBetween(start, end);
  const percent = length > 0 ? Math.min(100, (daysBetween(start, new Date()) / length) * 100) : 0;
  const calmColor = percent > 60 ? 'bg-yellow-400' : 'bg-emerald-500';
  const criticalColor = daysLeft > 0 ? 'bg-orange-500' : 'bg-red-600';
  return {
    percent,
    color: isCritical ? criticalColor : calmColor,
    text: remainingText(daysLeft),
    isCritical,
    reason: 'contract',
    endDateStr: formatDay(end),
    daysLeft,
  };
}

function progressOf({ reason, isCritical, contract }: CrewCondition): CrewProgress {
  const ofDocuments = { percent: 100, isCritical, daysLeft: contract?.daysLeft };
  switch (reason) {
    case 'docs':
      return {
        ...ofDocuments,
        ...{ reason, color: 'bg-red-600', text: tx('BELGE SÜRESİ DOLDU!'), endDateStr: tx('ACİL EYLEM') },
      };
    case 'docs_warning_60':
      return {
        ...ofDocuments,
        ...{ reason, color: 'bg-orange-500', text: tx('BELGE SÜRESİ 60 GÜN İÇİNDE DOLUYOR!') },
        endDateStr: tx('ÖNLEM AL'),
      };
    case 'docs_warning_90':
      return {
        ...ofDocuments,
        ...{ reason, color: 'bg-yellow-400', text: tx('BELGE SÜRESİ 90 GÜN İÇİNDE DOLUYOR') },
        endDateStr: tx('YAKLAŞAN'),
      };
    case 'leave':
      return idle(tx('İZİNDE'));
    case 'undated':
      return idle('-');
    case 'misdated':
      return idle(tx('HATALI TARİH'));
    case 'future':
      return {
        ...idle(tx('HENÜZ BAŞLAMADI')),
        ...{ reason, endDateStr: formatDay(contract!.end), daysLeft: contract!.daysLeft },
      };
    case 'contract':
      return progressOfContract(contract!, isCritical);
  }
}

/** How every company screen shows a crew member's documents and contract. */
export const calculateProgress = (
  joinDate: string | undefined,
  contractMonths: string | number | undefined,
  crew: CrewExpiryDates & { vessel?: string },
): CrewProgress => progressOf(crewCondition(joinDate, contractMonths, crew));
