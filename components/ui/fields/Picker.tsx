import { PickerField, type PickerFieldProps } from './PickerField';

type PickerProps = PickerFieldProps & {
  value: string;
  onChange: (value: string) => void;
  /** On the chosen row, in place of the tick: "SEÇİLİ". */
  badge?: string;
  /** A small x in the field takes the choice back. */
  clearable?: boolean;
};

/** One of many, found by typing. */
export const Picker = ({ value, onChange, clearable, ...field }: PickerProps) => (
  <PickerField
    {...field}
    chosen={[value]}
    onChoose={onChange}
    onClear={clearable ? () => onChange('') : undefined}
  />
);
