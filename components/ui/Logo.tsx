import { Check, Ship } from 'lucide-react';
import { Picture } from './Picture';

type LogoProps = {
  src?: string | null;
  /** The same picture in list size, if a service scales pictures. */
  small?: string;
  size?: keyof typeof SIZES;
  /** Sets the blue check on its corner; say it in words too. */
  verified?: boolean;
};

const SIZES = { sm: 'size-9 rounded-lg', md: 'size-13 rounded-xl', lg: 'size-16 rounded-2xl' };

/** A company's mark, shown whole on white. */
export function Logo({ src, small, size = 'lg', verified }: LogoProps) {
  return (
    <span aria-hidden className="relative block h-fit shrink-0">
      <span
        className={`grid place-items-center overflow-hidden border border-line ${src ? 'bg-white' : 'bg-surface-hover'} ${SIZES[size]}`}
      >
        <Picture
          src={src}
          small={small}
          className="size-full object-contain"
          fallback={<Ship className="size-[45%] text-ink-sub" strokeWidth={1.75} />}
        />
      </span>
      {verified && (
        <span className="absolute -right-1 -bottom-1 grid size-5.5 place-items-center rounded-full bg-blue-600 text-white ring-[3px] ring-ground">
          <Check className="size-3" strokeWidth={3.5} />
        </span>
      )}
    </span>
  );
}
