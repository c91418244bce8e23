/*
 * Picks the input that suits a labelled field and hands it the shared props. The order of the
 * checks decides: `multiline` wins over `secureTextEntry`, and `keyboardType` counts only when
 * neither is set.
 */
import { Caption } from '@/components/ui/Caption';
import { PasswordField } from '@/components/ui/fields/PasswordField';
import { TextArea } from '@/components/ui/fields/TextArea';
import { TextField } from '@/components/ui/fields/TextField';

type ProfileFieldProps = {
  label: string;
  value: string;
  onChangeText: (text: string) => void;
  placeholder?: string;
  keyboardType?: 'default' | 'email' | 'numeric' | 'phone' | 'url';
  multiline?: boolean;
  secureTextEntry?: boolean;
  error?: string;
  help?: string;
  className?: string;
};

/**
 * Kinds not listed here fall back to 'text'. A 'url' field is one of them and gets its keyboard
 * through `inputMode`, so the browser does not refuse an address written without its scheme.
 */
const TYPES: Readonly<Record<string, string>> = { email: 'email', phone: 'tel' };

/** The labelled field of every form on the company's profile. */
export function ProfileField({
  label,
  onChangeText,
  keyboardType = 'default',
  multiline,
  secureTextEntry,
  ...rest
}: ProfileFieldProps) {
  const field = { ...rest, label: <Caption>{label}</Caption>, onChange: onChangeText };
  if (multiline) return <TextArea rows={3} {...field} />;
  if (secureTextEntry) return <PasswordField autoComplete="new-password" {...field} />;
  return keyboardType === 'numeric' ? (
    <TextField inputMode="numeric" {...field} />
  ) : (
    <TextField
      type={TYPES[keyboardType] ?? 'text'}
      inputMode={keyboardType === 'url' ? 'url' : undefined}
      {...field}
    />
  );
}
