import { Ship } from 'lucide-react';
import type { ReactNode } from 'react';
import { Picture } from '@/components/ui/Picture';

type ShipPhotoProps = {
  src?: string;
  /** The head of a page: on desktops the ship stands at the right, the text on plain dark water. */
  wide?: boolean;
  className?: string;
  children: ReactNode;
};

/** A ship under a dark fade, with white text at its foot; plain dark water where there is no photo. */
export const ShipPhoto = ({ src, wide, className = '', children }: ShipPhotoProps) => (
  <div
    className={`relative isolate flex flex-col justify-end overflow-hidden bg-[#08243a] text-white ${className}`}
  >
    <span aria-hidden className={`absolute inset-0 -z-10 ${wide ? 'md:left-[38%]' : ''}`}>
      <Picture
        src={src}
        className="size-full object-cover object-[50%_30%] dark:brightness-80"
        fallback={<Ship strokeWidth={1} className="absolute -right-3 -bottom-4 size-32 opacity-15" />}
      />
      {src && (
        <span
          className={`absolute -inset-px bg-linear-to-t from-5% cramped:from-55% from-[#08243a] via-35% cramped:via-75% via-[#08243a]/60 to-70% cramped:to-100% to-transparent ${wide ? 'md:bg-linear-to-r md:from-0% md:via-30% md:via-[#08243a]/40 md:to-60%' : ''}`}
        />
      )}
    </span>
    {children}
  </div>
);
