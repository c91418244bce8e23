import { Picture } from '@/components/ui/Picture';
import { listPicture } from '@/services/listPicture';

type VesselPhotoProps = { src: string; compact: boolean };

/** The ship in the card's upper right corner, fading into the card towards the text. Contrast themes know no fading. */
export function VesselPhoto({ src, compact }: VesselPhotoProps) {
  return (
    <span
      aria-hidden
      className={`pointer-events-none absolute top-0 right-0 -z-10 w-3/5 opacity-75 dark:opacity-85 forced-colors:hidden ${compact ? 'h-[52%]' : 'h-[70%]'}`}
    >
      <Picture
        src={src}
        small={listPicture(src, 500)}
        fadeIn
        className="size-full object-cover object-right dark:brightness-[.45]"
        fallback={null}
      />
      <span className="absolute -inset-px bg-linear-to-r from-card via-50% via-card/80 to-transparent" />
      <span className="absolute -inset-x-px -bottom-px h-[55%] bg-linear-to-t from-25% from-card to-transparent" />
    </span>
  );
}
