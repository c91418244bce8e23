/*
 * Draws a document as an icon beside its name, with a hint to press it. While `isOpening` is set,
 * a spinner stands in for the icon and `Pressable` is told it is busy. The name passes through
 * `breakable`, which puts a zero-width space after each underscore or hyphen: `crew_list-2.pdf`
 * may then wrap after `crew_` or `list-`, and looks unchanged otherwise.
 */
import { FileText } from 'lucide-react';
import { Pressable } from '@/components/ui/Pressable';
import { Spinner } from '@/components/ui/Spinner';
import { tx } from '@/i18n/tx';

/**
 * `onBlue` picks light colours for a tile that lies on a blue bubble; without it the tile follows
 * the light or dark theme.
 */
type PaperTileProps = { name: string; onBlue: boolean; isOpening: boolean; onPress: () => void };

/** File names break after their signs, not within a word. */
const breakable = (name: string) => name.replace(/[_-]/g, '$&\u200b');

/** A document in its bubble. */
export const PaperTile = ({ name, onBlue, isOpening, onPress }: PaperTileProps) => (
  <Pressable
    busy={isOpening}
    onClick={onPress}
    className="flex w-[228px] max-w-full items-center gap-3 rounded-[14px] p-1.5 text-left"
  >
    <span
      className={`grid size-10 shrink-0 place-items-center rounded-xl ${onBlue ? 'bg-white/18 text-white' : 'bg-blue-100/80 text-blue-700 dark:bg-blue-500/15 dark:text-blue-300'}`}
    >
      {isOpening ? <Spinner className="size-5" /> : <FileText aria-hidden className="size-5" />}
    </span>
    <span className="min-w-0">
      <span className="wrap-break-word line-clamp-2 font-semibold text-[13.5px]/[18px]">
        {breakable(name)}
      </span>
      <span className={`mt-0.5 block text-[11.5px]/4 ${onBlue ? 'text-blue-50' : 'text-ink-sub'}`}>
        {tx('Görüntülemek için tıkla')}
      </span>
    </span>
  </Pressable>
);
