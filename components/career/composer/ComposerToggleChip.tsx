/*
 * Draws a small pill that acts as a switch, coloured by its accent while on and plain while off.
 * It keeps no state: a press is only reported, and the look follows active.
 */
import { memo } from 'react';
import { Pressable } from '@/components/ui/Pressable';
import type { Icon } from '@/components/ui/theme/tones';

type ComposerToggleChipProps = {
  icon: Icon;
  label: string;
  active: boolean;
  /**
   * Taken from the keys of ACCENTS, so a new accent needs only an entry there. The last two hex
   * digits of each colour are its opacity: 1a is 26 of 255, about 10 %.
   */
  accent: keyof typeof ACCENTS;
  onPress: () => void;
};

/** The accent as ground and line at 10 and 32 %, in the dark at 16 and 42 %. */
const ACCENTS = {
  green:
    'border-[#05966952] bg-[#0596691a] text-emerald-700 dark:border-[#34d3996b] dark:bg-[#34d39929] dark:text-emerald-300',
  blue: 'border-[#2563eb52] bg-[#2563eb1a] text-blue-700 dark:border-[#60a5fa6b] dark:bg-[#60a5fa29] dark:text-blue-300',
};

export const ComposerToggleChip = memo(
  ({ icon: Glyph, label, active, accent, onPress }: ComposerToggleChipProps) => (
    <Pressable
      role="switch"
      aria-checked={active}
      onClick={onPress}
      className={`touch press flex min-h-8 items-center gap-1.5 rounded-full border px-3 font-semibold text-[12.5px]/4 ${active ? ACCENTS[accent] : 'border-line text-ink-sub hover:text-ink'}`}
    >
      <Glyph aria-hidden className="size-3.5" />
      {label}
    </Pressable>
  ),
);
