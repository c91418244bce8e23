/*
 * Offers the currencies as a row of signs. Without a value USD is shown as selected, but onChange
 * is not called for it, so the post stays as it was until somebody picks.
 */
import { Caption } from '@/components/ui/Caption';
import { Segments } from '@/components/ui/Segments';
import { PARA_BIRIMLERI, type ParaBirimi } from '@/utils/text/formatSalary';

/**
 * Needs a sign for each entry of PARA_BIRIMLERI, since the options look theirs up here.
 */
const SIGNS = { USD: '$', EUR: '€', TRY: '₺' };

type CurrencyFieldProps = {
  label: string;
  value: ParaBirimi | undefined;
  onChange: (value: ParaBirimi) => void;
};

export const CurrencyField = ({ label, value, onChange }: CurrencyFieldProps) => (
  <Segments
    label={<Caption>{label}</Caption>}
    tone="ok"
    options={PARA_BIRIMLERI.map((currency) => ({ value: currency, label: SIGNS[currency] }))}
    value={value || 'USD'}
    onChange={onChange}
  />
);
