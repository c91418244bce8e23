import type { ReactNode } from 'react';
import { Caption } from '@/components/ui/Caption';
import { Chip } from '@/components/ui/Chip';
import { Count } from '@/components/ui/Count';
import type { FieldProps } from '@/components/ui/fields/Field';
import { FieldGroup } from '@/components/ui/fields/FieldGroup';
import { ScrollRow } from '@/components/ui/ScrollRow';
import type { Icon } from '@/components/ui/theme/tones';
import { useOneStop } from '@/components/ui/useOneStop';

type ChipChoiceProps<Value extends string> = Pick<FieldProps, 'help' | 'error'> & {
  label: string;
  options: readonly { value: Value; label: ReactNode; icon?: Icon; count?: number }[];
  value: Value;
  onChange: (value: Value) => void;
  tone?: 'blue' | 'accent';
  /** In a panel of filters: the label stands above, and the chips take as many lines as they need. */
  inPanel?: boolean;
  /** So many that three lines of them show: on phones they run off the edge, in wide windows they scroll. */
  isLong?: boolean;
  /** Its label in the small capitals of company forms. */
  capitals?: boolean;
};

const LINES = 3;
const THREE_LINES =
  'max-md:-mx-4 max-md:flex-col max-md:flex-nowrap max-md:overflow-x-auto max-md:mask-l-from-[calc(100%-16px)] max-md:mask-r-from-[calc(100%-32px)] max-md:px-4 max-md:[scrollbar-width:none] py-1 md:-m-1 md:max-h-32 md:overflow-y-auto md:px-1';

/** Each line is packed by itself: columns would be as wide as their longest chip. */
function inLines(chips: readonly ReactNode[]) {
  const length = Math.ceil(chips.length / LINES);
  return Array.from({ length: LINES }, (_, line) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: always the same three
    <div key={line} className="flex w-max gap-1.5 max-md:pr-4 md:contents">
      {chips.slice(line * length, (line + 1) * length)}
    </div>
  ));
}

/** Chips of which one is chosen: a row above a list, or a group in a panel of filters. */
export function ChipChoice<Value extends string>({
  label,
  options,
  value,
  onChange,
  tone,
  inPanel,
  isLong,
  capitals,
  ...notes
}: ChipChoiceProps<Value>) {
  const chips = options.map((option) => (
    <Chip
      key={option.value}
      size={inPanel ? 'sm' : 'md'}
      tone={tone}
      icon={option.icon}
      selected={option.value === value}
      onClick={() => onChange(option.value)}
    >
      {option.label}
      {option.count !== undefined && <Count value={option.count} />}
    </Chip>
  ));
  const stop = useOneStop<HTMLDivElement>();
  if (!inPanel) return <ScrollRow label={label}>{chips}</ScrollRow>;
  return (
    <FieldGroup label={capitals ? <Caption>{label}</Caption> : label} {...notes}>
      <div role="toolbar" {...stop} className={`flex flex-wrap gap-1.5 ${isLong ? THREE_LINES : ''}`}>
        {isLong ? inLines(chips) : chips}
      </div>
    </FieldGroup>
  );
}
