import { MapPin } from 'lucide-react';
import { Pressable } from '@/components/ui/Pressable';
import { tx } from '@/i18n/tx';

const CELLS = 60;

/** A place in its bubble: a stretch of chart is drawn, no map is loaded. */
export const PlaceTile = ({ onPress }: { onPress: () => void }) => (
  <Pressable
    aria-label={tx('Konumu haritada aç')}
    onClick={onPress}
    className="relative block h-32 w-48 max-w-full overflow-hidden rounded-[14px] bg-sky-100 text-left text-ink dark:bg-sky-950"
  >
    <span
      aria-hidden
      className="absolute inset-0 grid auto-rows-[32px] grid-cols-[repeat(10,32px)] dark:opacity-15"
    >
      {Array.from({ length: CELLS }, (_, cell) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: fixed cells
        <i key={cell} className={`border-white/70 border-r border-b ${cell % 3 ? '' : 'bg-sky-300/35'}`} />
      ))}
    </span>
    <span className="absolute inset-x-0 top-4 grid place-items-center">
      <span className="grid size-16 place-items-center rounded-full bg-blue-600/12">
        <span className="grid size-10 place-items-center rounded-full bg-blue-600/20">
          <MapPin aria-hidden className="size-6 fill-blue-600 text-white" />
        </span>
      </span>
    </span>
    <span className="absolute inset-x-0 bottom-0 flex h-8 items-center gap-2 bg-white px-2.5 font-semibold text-[12px] dark:bg-[#171717]">
      <i className="size-2 rounded-full bg-blue-600" />
      {tx('Konum')}
    </span>
  </Pressable>
);
