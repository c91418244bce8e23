import { initialOf } from '@/utils/text/initials';
import { Picture } from './Picture';

type AvatarProps = {
  name?: string | null;
  photoURL?: string | null;
  /** Pixels; "row" is 52 on phones and 38 on desktops. */
  size?: number | 'row';
  /** A grey disc, for lists in which many have no photo. */
  quiet?: boolean;
  className?: string;
};

/** Decoration beside a name, therefore silent for screen readers. */
export function Avatar({ name, photoURL, size = 40, quiet, className = '' }: AvatarProps) {
  const disc = quiet ? 'bg-surface-hover text-ink-sub ring-1 ring-line ring-inset' : 'bg-blue-600 text-white';
  const letter = <span className="font-bold text-[42cqw]/none">{initialOf(name)}</span>;
  return (
    <span
      aria-hidden
      className={`@container grid shrink-0 place-items-center overflow-hidden rounded-full ${disc} ${size === 'row' ? 'size-13 lg:size-9.5' : ''} ${className}`}
      style={size === 'row' ? undefined : { width: size, height: size }}
    >
      <Picture src={photoURL} className="size-full object-cover" fallback={letter} />
    </span>
  );
}
