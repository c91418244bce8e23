import { iso4217, type ParaBirimi } from '@/utils/text/formatSalary';
import { firstFigure } from '@/utils/text/readAmount';
import { DEFAULT_RATES } from './exchangeRates';

/**
 * A post's monthly pay in whole US dollars, by fixed rates; 0 when it names none. Whatever sorts, filters or compares pay
 * goes by it. What people read stays as the company wrote it.
 */
export const payInDollars = ({ salary, currency }: { salary?: string; currency?: ParaBirimi }) =>
  Math.trunc(firstFigure(salary) / DEFAULT_RATES[iso4217(currency, salary)]);
