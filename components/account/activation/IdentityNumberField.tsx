/*
 * Draws the identity number in one of two ways. A stored number is read-only and masked, while a
 * typed one is reduced to digits before it reaches the parent, which holds the value.
 */
import { CircleCheck, Lock } from 'lucide-react';
import { Badge } from '@/components/ui/Badge';
import { TextField } from '@/components/ui/fields/TextField';

type IdentityNumberFieldProps = {
  value: string;
  onChange: (value: string) => void;
  /** Some old accounts still hold the number: it is used as it stands and never shown whole. */
  isStored: boolean;
};

const LABEL = 'TC Kimlik No';
const HELP = "TC Kimlik No'n kaydedilmiyor — yalnızca Bakanlık sorgusu için kullanılıp atılıyor.";

export function IdentityNumberField({ value, onChange, isStored }: IdentityNumberFieldProps) {
  // The mask keeps the first two and last two characters, so 12345678901 shows as 12*******01;
  // value itself stays whole for the parent.
  if (isStored)
    return (
      <TextField
        label={LABEL}
        help={HELP}
        readOnly
        value={value.replace(/(?<=^..+).(?=..)/g, '*')}
        trailing={
          <Badge tone="ok" icon={CircleCheck} className="mr-2.5">
            Kayıtlı
          </Badge>
        }
      />
    );
  // Digits are filtered before the cut at 11, so pasted spaces or dashes take no place from real
  // digits.
  return (
    <TextField
      label={LABEL}
      help={HELP}
      icon={Lock}
      placeholder="11 haneli TC Kimlik No"
      inputMode="numeric"
      autoComplete="off"
      value={value}
      onChange={(typed) => onChange(typed.replace(/\D/g, '').slice(0, 11))}
    />
  );
}
