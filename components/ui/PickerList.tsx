import { Check } from 'lucide-react';
import { type KeyboardEvent, useEffect, useId, useRef, useState } from 'react';
import { tx } from '@/i18n/tx';
import { matchesSearch } from '@/utils/text/normalizeSearch';
import type { Option } from './Picker';
import { SearchField } from './SearchField';

type PickerListProps = {
  options: readonly Option[];
  value: string;
  onChoose: (value: string) => void;
  label: string;
};

const STEPS: Record<string, number> = { ArrowDown: 1, ArrowUp: -1, PageDown: 8, PageUp: -8 };

/** Search field and list; the keyboard stays in the field and moves the marked option. */
export function PickerList({ options, value, onChoose, label }: PickerListProps) {
  const id = useId();
  const [query, setQuery] = useState('');
  const [marked, setMarked] = useState(value);
  const found = options.filter(({ label, detail = '' }) => matchesSearch(`${label} ${detail}`, query));
  const free = found.filter((option) => !option.disabled);
  const at = Math.max(
    0,
    free.findIndex((option) => option.value === marked),
  );
  const active = free[at];

  const onKeyDown = (event: KeyboardEvent) => {
    const step = STEPS[event.key];
    if (step) {
      event.preventDefault();
      const next = Math.min(free.length - 1, Math.max(0, at + step));
      setMarked(free[next]?.value ?? '');
    } else if (event.key === 'Enter' && !event.nativeEvent.isComposing) {
      event.preventDefault();
      if (active) onChoose(active.value);
    }
  };

  return (
    <div className="flex min-h-0 flex-1 flex-col">
      <SearchField
        size="sm"
        className="mx-3 mt-3 mb-2 shrink-0"
        value={query}
        onChange={(next) => {
          setQuery(next);
          setMarked(next ? '' : value);
        }}
        onKeyDown={onKeyDown}
        role="combobox"
        aria-expanded
        aria-controls={id}
        aria-activedescendant={active && `${id}-${active.value}`}
      />
      <div
        id={id}
        role="listbox"
        aria-label={label}
        className="min-h-0 flex-1 scroll-py-2 overflow-y-auto overscroll-contain px-2 pb-2"
      >
        {found.map((option) => (
          <PickerOption
            key={option.value}
            id={`${id}-${option.value}`}
            option={option}
            chosen={option.value === value}
            active={option === active}
            onChoose={() => onChoose(option.value)}
          />
        ))}
      </div>
      {found.length === 0 && (
        <p role="status" className="px-5 pt-2 pb-8 text-center text-sm text-ink-sub">
          {tx('Sonuç bulunamadı')}
        </p>
      )}
    </div>
  );
}

type PickerOptionProps = {
  id: string;
  option: Option;
  chosen: boolean;
  active: boolean;
  onChoose: () => void;
};

function PickerOption({ id, option, chosen, active, onChoose }: PickerOptionProps) {
  const row = useRef<HTMLDivElement>(null);
  useEffect(() => {
    if (active) row.current?.scrollIntoView?.({ block: 'nearest' });
  }, [active]);
  const ground = active ? 'bg-surface-hover' : 'hover:bg-surface-hover';
  return (
    // biome-ignore lint/a11y/useKeyWithClickEvents: the search field answers the keys for the whole list
    <div
      ref={row}
      id={id}
      role="option"
      tabIndex={-1}
      aria-selected={chosen}
      aria-disabled={option.disabled}
      onClick={option.disabled ? undefined : onChoose}
      className={`flex min-h-11 items-center gap-3 rounded-xl px-3 py-2 text-[15px]/5 [contain-intrinsic-size:auto_44px] [content-visibility:auto] ${option.disabled ? 'text-ink-muted' : `cursor-pointer text-ink ${ground}`}`}
    >
      <span className="min-w-0 flex-1">
        <span className={chosen ? 'font-semibold' : ''}>{option.label}</span>
        {option.detail && (
          <span className="block text-section font-normal text-ink-sub">{option.detail}</span>
        )}
      </span>
      {chosen && <Check aria-hidden className="size-5 shrink-0 text-blue-600 dark:text-blue-400" />}
    </div>
  );
}
