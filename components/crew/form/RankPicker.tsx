/*
 * Offers the fixed ranks in a picker, with translated labels over the untranslated names that go
 * in and out.
 */
import { Caption } from '@/components/ui/Caption';
import { Picker } from '@/components/ui/fields/Picker';
import { tx } from '@/i18n/tx';
import { RANKS } from '@/utils/ranks/ranks';
import { withChosen } from './withChosen';

type RankPickerProps = {
  label?: string;
  placeholder?: string;
  /** As records store it, in Turkish. */
  value: string;
  onChange: (rank: string) => void;
  error?: string;
};

/**
 * Default parameters are evaluated at each call, so `tx` runs at render and not once when the
 * module loads.
 */
export const RankPicker = ({
  label = tx('Rütbe *'),
  placeholder = tx('Rütbe Seçiniz'),
  value,
  ...picker
}: RankPickerProps) => (
  <Picker
    {...picker}
    label={<Caption>{label}</Caption>}
    title={placeholder}
    placeholder={placeholder}
    options={withChosen(RANKS, value).map((rank) => ({ value: rank, label: tx(rank), words: rank }))}
    value={value}
  />
);
