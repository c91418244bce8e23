/*
 * Draws a shared location as a small pressable picture made of plain elements. The look decides
 * between two layouts: beside an inbox the place's name and coordinates are written out, elsewhere
 * a single caption is enough. Both layouts lay the same pin over the same chart pattern, and the
 * pattern does not depend on the coordinates. A press hands over to `onPress`.
 */
import { MapPin } from 'lucide-react';
import type { RoomLook } from '@/components/conversation/bubble/Stamp';
import { Pressable } from '@/components/ui/Pressable';
import { tx } from '@/i18n/tx';
import type { Coords } from '@/services/messaging/chatMessage';
import { sistemMetni } from '@/utils/messaging/sistemMetni';

/**
 * Ten columns of 32px make six rows, so 320 by 192px. That covers both the 192 by 128px tile and
 * the 230 by 80px strip; what sticks out is cut off by their `overflow-hidden`. A larger tile
 * needs more cells.
 */
const CELLS = 60;
/**
 * Five decimals of latitude are about one metre. `toFixed` also pads, so 41 is shown as 41.00000.
 */
const DIGITS = 5;

/**
 * `name` and `coords` reach the screen in the 'inbox' look alone; the plain one is given nothing
 * but `onPress`.
 */
type PlaceTileProps = { look: RoomLook; name: string; coords: Coords; onPress: () => void };

/** A place in its bubble: a stretch of chart is drawn, no map is loaded. Beside an inbox it says where that is. */
export const PlaceTile = ({ look, ...place }: PlaceTileProps) =>
  look === 'inbox' ? <NamedPlace {...place} /> : <PlainPlace onPress={place.onPress} />;

/**
 * The label says that a press opens the map, which the visible caption doesn't.
 */
const PlainPlace = ({ onPress }: Pick<PlaceTileProps, 'onPress'>) => (
  <Pressable
    aria-label={tx('Konumu haritada aç')}
    onClick={onPress}
    className="relative block h-32 w-48 max-w-full overflow-hidden rounded-[14px] bg-sky-100 text-left text-ink dark:bg-sky-950"
  >
    <Chart />
    <span className="absolute inset-x-0 top-4 grid place-items-center">
      <Pin />
    </span>
    <span className="absolute inset-x-0 bottom-0 flex h-8 items-center gap-2 bg-white px-2.5 font-semibold text-[12px] dark:bg-[#171717]">
      <i className="size-2 rounded-full bg-blue-600" />
      {tx('Konum')}
    </span>
  </Pressable>
);

/**
 * Has no label of its own: its name, coordinates and last line are real text and are read out. An
 * empty result from `sistemMetni` falls back to the general word for a location.
 */
const NamedPlace = ({ name, coords: { lat, lng }, onPress }: Omit<PlaceTileProps, 'look'>) => (
  <Pressable
    onClick={onPress}
    className="block w-[230px] max-w-full overflow-hidden rounded-[14px] text-left text-ink"
  >
    <span className="relative grid h-20 place-items-center overflow-hidden rounded-[14px] bg-sky-100 dark:bg-sky-950">
      <Chart />
      <span className="relative">
        <Pin />
      </span>
    </span>
    <span className="block px-2.5 py-2">
      <b className="wrap-break-word block font-semibold text-[13.5px]/5">
        {sistemMetni(name) || tx('Konum')}
      </b>
      <span className="block text-[12px]/4.5 text-ink-sub tabular-nums">
        {[lat, lng].map((degrees) => degrees.toFixed(DIGITS)).join(', ')}
      </span>
      <span className="mt-1 block font-semibold text-[12.5px]/5 text-blue-700 dark:text-blue-400">
        {tx('Haritada görüntüle >')}
      </span>
    </span>
  </Pressable>
);

/**
 * Every third cell is tinted, counted across row ends. As ten is not a multiple of three, the tint
 * shifts from row to row: columns 0, 3, 6, 9 in the first, then 2, 5, 8, then 1, 4, 7. With nine
 * or twelve columns it would form upright stripes.
 */
const Chart = () => (
  <span
    aria-hidden
    className="absolute inset-0 grid auto-rows-[32px] grid-cols-[repeat(10,32px)] dark:opacity-15"
  >
    {Array.from({ length: CELLS }, (_, cell) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: fixed cells
      <i key={cell} className={`border-white/70 border-r border-b ${cell % 3 ? '' : 'bg-sky-300/35'}`} />
    ))}
  </span>
);

/**
 * Sits in the middle of its circles, as decoration; it marks no exact point on the pattern.
 */
const Pin = () => (
  <span className="grid size-16 place-items-center rounded-full bg-blue-600/12">
    <span className="grid size-10 place-items-center rounded-full bg-blue-600/20">
      <MapPin aria-hidden className="size-6 fill-blue-600 text-white" />
    </span>
  </span>
);
