/** In the order in which forms offer them. */
export const PARA_BIRIMLERI = ['USD', 'EUR', 'TRY'] as const;
export type ParaBirimi = (typeof PARA_BIRIMLERI)[number];

const LABELS: Record<ParaBirimi, string> = { USD: '$ USD', EUR: '€ EUR', TRY: '₺ TL' };

/** In place of an amount that the company does not tell. */
export const HIDDEN = 'Gizli';

/** Everything that is neither euro nor lira counts as dollars. */
function normalised(code: string | null | undefined): ParaBirimi {
  const given = (code ?? '').trim().toUpperCase();
  if (['TRY', 'TL', '₺'].includes(given)) return 'TRY';
  return ['EUR', '€'].includes(given) ? 'EUR' : 'USD';
}

function currencyIn(salary: string): ParaBirimi {
  if (/\b(tl|try)\b|₺/i.test(salary)) return 'TRY';
  return /€|\b(euro|eur)\b/i.test(salary) ? 'EUR' : 'USD';
}

type Salary = string | number | false | null | undefined;

const currencyOf = (salary: Salary, code: string | null | undefined) =>
  code ? normalised(code) : currencyIn(String(salary ?? ''));

export const paraBirimiEtiketi = (code: string | null | undefined) => LABELS[normalised(code)];

/** The currency's standard code; without a chosen one the salary text tells. */
export const iso4217 = (code: string | null | undefined, salary?: Salary) => currencyOf(salary, code);

/** Whether it names an amount, to which "a month" may be added. */
export const hasFigure = (salary: Salary) => /[1-9]/.test(String(salary ?? ''));

/** The one way in which a salary is shown. The amount stays as the company typed it. */
export function formatSalary(salary: Salary, code?: string | null): string {
  if (!salary || salary === '0') return HIDDEN;
  const amount = String(salary)
    .trim()
    .replace(/usd|try/gi, '')
    .replace(/\btl\b|euro?|[$€₺]/gi, '')
    .replace(/\s{2,}/g, ' ')
    .trim();
  if (!amount) return HIDDEN;
  const currency = currencyOf(salary, code);
  return { TRY: `${amount} TL`, EUR: `${amount} €`, USD: `$${amount} USD` }[currency];
}
