/*
 * Joins a text field to a popover list while the keyboard focus stays in the input; the marked
 * option is only announced through `aria-activedescendant`. The parent owns the text, and this
 * component holds whether the list is open and which option is marked. Keys, the arrow button,
 * blur and a choice change both through `setList`, whereas typing sets them separately.
 */
import { ChevronDown } from 'lucide-react';
import { type KeyboardEvent, useId, useRef, useState } from 'react';
import { IconButton } from '@/components/ui/IconButton';
import { Popover } from '@/components/ui/overlays/Popover';
import { tx } from '@/i18n/tx';
import { labelText } from './Field';
import { type Option, OptionList, optionId, useMarkedOption } from './OptionList';
import { TextField, type TextFieldProps } from './TextField';

type ComboFieldProps = Omit<TextFieldProps, 'value' | 'onChange' | 'trailing'> & {
  /** Usual answers; none of them need fit. */
  options: readonly Option[];
  value: string;
  onChange: (value: string) => void;
};

/** Free text with a list of usual answers beneath it. */
export function ComboField({ options, value, onChange, ...field }: ComboFieldProps) {
  const listId = useId();
  const [open, setOpen] = useState(false);
  const frame = useRef<HTMLElement>(null);
  const input = useRef<HTMLInputElement>(null);
  const { marked, mark, moveMark } = useMarkedOption(options, { start: '' });
  // A label that is neither a string nor an element around one string gives no text, so the list
  // falls back to a general name.
  const name = field['aria-label'] ?? labelText(field.label) ?? tx('Liste');

  // Keeps the two states in step: opening starts the mark at the current value, closing clears it
  // so that no stale mark can be chosen later.
  const setList = (next: boolean) => {
    setOpen(next);
    mark(next ? value : '');
  };
  const choose = (next: string) => {
    onChange(next);
    setList(false);
  };
  // Handles a key only if it means something to the list. A closed list reacts to the up and down
  // arrows alone, and that first press opens it without also moving the mark.
  const onKeyDown = (event: KeyboardEvent) => {
    if (!open) {
      if (event.key !== 'ArrowDown' && event.key !== 'ArrowUp') return;
      setList(true);
    } else if (event.key === 'Escape') {
      setList(false);
    } else if (event.key === 'Enter' && marked) {
      choose(marked.value); // the next Enter sends the form
    } else if (!moveMark(event)) {
      // Keys the list has no use for keep their normal effect, such as writing a letter.
      return;
    }
    // Reached only by keys used above; otherwise Enter would also submit the form around the
    // field.
    event.preventDefault();
    event.stopPropagation(); // a sheet around it listens for Escape too
  };

  return (
    <>
      <TextField
        {...field}
        ref={(element) => {
          input.current = element;
          // The list is placed against the input's direct parent, so the markup around the input
          // matters here. React passes null on unmount, which clears both refs.
          frame.current = element?.parentElement ?? null;
        }}
        role="combobox"
        autoComplete="off"
        aria-expanded={open}
        aria-controls={open ? listId : undefined}
        aria-activedescendant={open ? optionId(listId, marked) : undefined}
        value={value}
        onChange={(text) => {
          // `setList(true)` would mark the value from before this keystroke. With the mark
          // cleared, Enter does not replace what was just typed by an option.
          onChange(text);
          setOpen(true);
          mark('');
        }}
        onKeyDown={onKeyDown}
        onBlur={() => setList(false)}
        trailing={
          <IconButton
            icon={ChevronDown}
            size="sm"
            label={tx('Listeyi aç')}
            tabIndex={-1}
            aria-expanded={open}
            className={`mr-1 [&>svg]:size-5 [&>svg]:text-ink-muted ${open ? '[&>svg]:rotate-180' : ''}`}
            onMouseDown={(event) => event.preventDefault()} // the keyboard stays in the field
            onClick={() => {
              // The list is steered by the field's own key handler, so the field must have the
              // focus even when the button was pressed first.
              input.current?.focus();
              setList(!open);
            }}
          />
        }
      />
      <Popover open={open} onClose={() => setList(false)} anchor={frame} label={name} fitAnchor keepsFocus>
        <div className="flex min-h-0 flex-col pt-2">
          <OptionList
            id={listId}
            label={name}
            options={options}
            marked={marked}
            chosen={[value]}
            onChoose={choose}
          />
        </div>
      </Popover>
    </>
  );
}
