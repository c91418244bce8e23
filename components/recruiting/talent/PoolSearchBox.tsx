/*
 * Takes a rank from the picker, the address or the keyboard and passes it to onSearch together
 * with the availability filter. Choosing a rank searches at once, while typed text waits for the
 * form to be submitted. Rank and text are separate states: choosing sets both, and typing clears
 * the rank. After a search from the picker or the form, the page makes room for the results.
 */
import { ChevronDown, Search } from 'lucide-react';
import { useRef, useState } from 'react';
import { Button } from '@/components/ui/Button';
import { CheckBox } from '@/components/ui/fields/CheckBox';
import { prefersCalm } from '@/components/ui/motion/calm';
import { Pressable } from '@/components/ui/Pressable';
import { tx } from '@/i18n/tx';
import { useWish } from '@/router';
import { rankDisplayName } from '@/utils/ranks/rankDisplayName';
import { RankPicker } from './RankPicker';

type PoolSearchBoxProps = {
  searching: boolean;
  onSearch: (text: string, onlyAvailable: boolean) => void;
};

/** On a phone what is found would begin below the window, and the keyboard would cover it. */
function makeRoomBelow(box: HTMLElement) {
  // Without a fine pointer the device is likely to have an on-screen keyboard, and taking focus
  // away closes it. The text field is the first input inside the box; an input placed before it
  // would be blurred in its stead.
  if (!matchMedia('(pointer: fine)').matches) box.querySelector('input')!.blur();
  // Scrolls only when the box ends below two thirds of the window. At a height of 900 the limit is
  // 600: a bottom edge at 650 scrolls the box to the top, one at 600 stays put.
  if (box.getBoundingClientRect().bottom > (innerHeight * 2) / 3)
    box.scrollIntoView({ block: 'start', behavior: prefersCalm() ? 'instant' : 'smooth' });
}

/** One field in three parts: choose a rank, or write, then search. An address may bring the rank along. */
export function PoolSearchBox({ searching, onSearch }: PoolSearchBoxProps) {
  // The untranslated rank, or null once the text was typed by hand.
  const [rank, setRank] = useState<string | null>(null);
  const [text, setText] = useState('');
  // Ticking the box does not search by itself; the new value goes along with the next choice or
  // submit.
  const [onlyAvailable, setOnlyAvailable] = useState(true);
  const [picking, setPicking] = useState(false);
  const box = useRef<HTMLElement>(null);

  // Passes chosen straight to onSearch, because the state set just above is not readable until the
  // next render. The search gets the untranslated rank, while the field shows its translation.
  const choose = (chosen: string) => {
    setRank(chosen);
    setText(tx(chosen));
    setPicking(false);
    onSearch(chosen, onlyAvailable);
  };
  // Waits for the next frame, so that the box is measured after the state changes of the click
  // have had a chance to be drawn. The box may be gone by then, hence the check.
  const showFound = () => requestAnimationFrame(() => box.current && makeRoomBelow(box.current));
  // A rank from the address is searched like a chosen one, but without the scrolling, as nobody
  // has pressed anything.
  useWish(['rank'], ({ rank: asked }) => choose(asked!));

  return (
    <search ref={box} className="mt-5 block scroll-mt-4 lg:mt-6">
      <form
        noValidate
        onSubmit={(event) => {
          // Stops the browser from submitting the form itself, which would load the page anew.
          event.preventDefault();
          onSearch(text, onlyAvailable);
          if (text.trim()) showFound();
        }}
        className="rounded-2xl border border-line bg-card p-2 shadow-card lg:flex lg:items-center lg:gap-2"
      >
        <Pressable
          aria-haspopup="dialog"
          onClick={() => setPicking(true)}
          className="press flex min-h-12 w-full shrink-0 items-center justify-between gap-2 rounded-xl bg-accent-soft px-4 py-1 text-left font-semibold text-[15px]/5 text-accent-ink lg:w-56"
        >
          {rank ? rankDisplayName(rank) : tx('Pozisyon seçin')}
          <ChevronDown aria-hidden className="size-5 shrink-0" />
        </Pressable>
        <div className="flex flex-1 items-center gap-2 max-lg:mt-2">
          <input
            type="search"
            enterKeyHint="search"
            autoComplete="off"
            aria-label={tx('Pozisyon')}
            placeholder={tx('veya pozisyon yazın…')}
            value={text}
            onChange={(event) => {
              // Edited text no longer stands for the chosen rank, so the button falls back to its
              // prompt and the picker shows no chip as selected.
              setText(event.target.value);
              setRank(null);
            }}
            className="h-12 min-w-0 flex-1 rounded-xl bg-transparent px-3 text-body outline-none placeholder:text-ink-sub focus-visible:ring-4 focus-visible:ring-accent/15"
          />
          <Button type="submit" tone="accent" icon={Search} busy={searching} className="min-h-12">
            {tx('ARA')}
          </Button>
        </div>
      </form>
      <CheckBox checked={onlyAvailable} onChange={setOnlyAvailable} className="mt-3.5 ml-1 w-fit">
        {tx('Yalnızca işe müsait adaylar')}
      </CheckBox>
      <RankPicker
        open={picking}
        onClose={() => setPicking(false)}
        value={rank}
        onChoose={(chosen) => {
          // This closes the picker before the page is moved, so the box is measured without
          // waiting for a second action.
          choose(chosen);
          showFound();
        }}
      />
    </search>
  );
}
