import { buyukHarf } from '@/i18n/buyukHarf';
import { Picture } from './Picture';

type AvatarProps = {
  name: string;
  src?: string | null;
  /** Pixels; "row" is 52 on phones and 38 on desktops. */
  size?: keyof typeof SIZES;
  className?: string;
};

const SIZES = {
  64: 'size-16',
  52: 'size-13',
  44: 'size-11',
  38: 'size-9.5',
  36: 'size-9',
  row: 'size-13 lg:size-9.5',
};

export function Avatar({ name, src, size = 44, className = '' }: AvatarProps) {
  const [initial = ''] = name.trim();
  const letter = <span className="font-semibold text-[40cqw]/none text-ink-sub">{buyukHarf(initial)}</span>;
  return (
    <span
      aria-hidden
      className={`@container grid shrink-0 place-items-center overflow-hidden rounded-full bg-surface-hover ring-1 ring-line ring-inset ${SIZES[size]} ${className}`}
    >
      <Picture src={src} className="size-full object-cover" fallback={letter} />
    </span>
  );
}
