/*
 * Draws a controlled search box: the parent owns `value` and hears each change as a plain string.
 * A clear button shows while there is text and reports an empty string through the same
 * `onChange`. The remaining input props are spread last, so a caller's own `role`, key handler or
 * `aria-label` wins over the defaults.
 */
import { Search, X } from 'lucide-react';
import type { ComponentPropsWithRef, MouseEvent } from 'react';
import { IconButton } from '@/components/ui/IconButton';
import type { Size } from '@/components/ui/theme/tones';
import { tx } from '@/i18n/tx';
import { FIELD_CONTROL, FieldBox } from './FieldBox';

export type SearchFieldProps = Omit<
  ComponentPropsWithRef<'input'>,
  'size' | 'value' | 'type' | 'onChange'
> & {
  value: string;
  onChange: (value: string) => void;
  /** "lg" above a list, "sm" in panels. */
  size?: Size;
};

export function SearchField({
  value,
  onChange,
  size = 'lg',
  className = '',
  placeholder = tx('Ara...'),
  ...input
}: SearchFieldProps) {
  const clear = (event: MouseEvent<HTMLButtonElement>) => {
    // The button goes away once the value is empty, so the focus moves to the input first;
    // otherwise it would be lost with the button.
    event.currentTarget.parentElement?.querySelector('input')?.focus();
    onChange('');
  };
  return (
    <FieldBox soft icon={Search} size={size} className={`${size === 'lg' ? 'shadow-card' : ''} ${className}`}>
      <input
        type="search"
        enterKeyHint="search"
        autoComplete="off"
        aria-label={placeholder}
        placeholder={placeholder}
        value={value}
        onChange={(event) => onChange(event.target.value)}
        className={`${FIELD_CONTROL} pr-2 pl-12 [&::-webkit-search-cancel-button]:hidden`}
        {...input}
      />
      {value && (
        <IconButton icon={X} label={tx('Temizle')} size="sm" round className="mr-2" onClick={clear} />
      )}
    </FieldBox>
  );
}
