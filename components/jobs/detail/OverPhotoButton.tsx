import { Pressable, type PressableProps } from '@/components/ui/Pressable';
import type { Icon } from '@/components/ui/theme/tones';

type OverPhotoButtonProps = PressableProps & { icon: Icon; label: string };

/** Legible on any picture. */
export const OverPhotoButton = ({ icon: Glyph, label, className = '', ...rest }: OverPhotoButtonProps) => (
  <Pressable
    aria-label={label}
    title={label}
    className={`press grid size-11 place-items-center rounded-full bg-[#0b2440]/55 text-white backdrop-blur hover:bg-[#0b2440]/75 ${className}`}
    {...rest}
  >
    <Glyph aria-hidden className="size-5" />
  </Pressable>
);
