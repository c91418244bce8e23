import { SlidersHorizontal, X } from 'lucide-react';
import type { ReactNode } from 'react';
import { Count } from '@/components/ui/Count';
import { SearchField } from '@/components/ui/fields/SearchField';
import { Pressable } from '@/components/ui/Pressable';
import { tx } from '@/i18n/tx';

type FilterBarProps = {
  text: string;
  onText: (text: string) => void;
  placeholder: string;
  /** The button to further filters; without it the bar only searches. */
  filters?: {
    label: string;
    /** How many are set. */
    count: number;
    onClick: () => void;
    /** For a panel that opens beneath the bar; without it a dialog opens. */
    isOpen?: boolean;
  };
  tone?: keyof typeof TONES;
  /** Quick choices beneath: rows of chips. */
  children?: ReactNode;
};

const TONES = {
  blue: 'bg-blue-600 text-white hover:bg-blue-700',
  accent: 'border border-accent bg-accent-soft text-accent-ink',
};
const IDLE = 'border border-line bg-card text-ink-sub shadow-card hover:text-ink';

/** Above a list: search, the button to the filters with their number, quick choices. */
export function FilterBar({ text, onText, placeholder, filters, tone = 'blue', children }: FilterBarProps) {
  return (
    <div className="space-y-4">
      <div className="flex gap-2.5">
        <SearchField value={text} onChange={onText} placeholder={placeholder} className="min-w-0 flex-1" />
        {filters && <FilterButton tone={tone} {...filters} />}
      </div>
      {children}
    </div>
  );
}

type FilterButtonProps = NonNullable<FilterBarProps['filters']> & { tone: keyof typeof TONES };

function FilterButton({ label, count, onClick, isOpen, tone }: FilterButtonProps) {
  const Glyph = isOpen ? X : SlidersHorizontal;
  return (
    <Pressable
      aria-label={count ? `${label}, ${tx('{count} filtre', { count })}` : label}
      aria-haspopup={isOpen === undefined ? 'dialog' : undefined}
      aria-expanded={isOpen}
      onClick={onClick}
      className={`press relative grid size-14 shrink-0 place-items-center rounded-2xl ${isOpen || count ? TONES[tone] : IDLE}`}
    >
      <Glyph aria-hidden className="size-5" />
      <Count value={count} tone={tone === 'accent' ? 'accent' : 'red'} corner />
    </Pressable>
  );
}
