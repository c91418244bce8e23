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
  /** So many that phones show three lines of them, which run off the edge. */
  isLong?: boolean;
  /** Its label in the small capitals of company forms. */
  capitals?: boolean;
};

const THREE_LINES =
  'max-md:-mx-4 max-md:grid max-md:auto-cols-max max-md:grid-flow-col max-md:grid-rows-3 max-md:justify-items-start max-md:overflow-x-auto max-md:mask-r-from-[calc(100%-32px)] max-md:py-1 max-md:pr-8 max-md:pl-4 max-md:[scrollbar-width:none]';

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
        {chips}
      </div>
    </FieldGroup>
  );
}
