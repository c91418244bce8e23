import { PickerField, type PickerFieldProps } from './PickerField';

type MultiPickerProps = PickerFieldProps & {
  /** In the order of the options. */
  value: readonly string[];
  onChange: (value: string[]) => void;
};

/** Several of many, found by typing. */
export function MultiPicker({ value, onChange, ...field }: MultiPickerProps) {
  const flip = (own: string) =>
    onChange(
      field.options
        .map((option) => option.value)
        .filter((each) => (each === own ? !value.includes(own) : value.includes(each))),
    );
  return <PickerField {...field} several chosen={value} onChoose={flip} onClear={() => onChange([])} />;
}
