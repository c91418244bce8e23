/*
 * Lets the reader switch between the languages in DILLER, as a row of radio buttons or as a list.
 * The outer component holds the language in use and the one being changed to, and hands both to
 * either form together with one shared handler, so the two differ in looks and keyboard use only.
 * A press goes through that handler to dilDegistir; a spinner marks the chosen language until the
 * page leaves or the change fails.
 */
import { Check, Globe } from 'lucide-react';
import { type KeyboardEvent, useState } from 'react';
import { Spinner } from '@/components/ui/Spinner';
import { aktifDil, DILLER, type Dil } from '@/i18n/aktifDil';
import { tx } from '@/i18n/tx';
import { dilDegistir } from '@/services/account/dilDegistir';

type DilSeciciProps = {
  /** The signed-in account that shall remember the choice. */
  uid?: string;
  gorunum?: 'segment' | 'liste';
  /** On a dark ground, whatever the colour scheme. */
  koyuZemin?: boolean;
};

const LABELS: Record<Dil, string> = { tr: 'TR', en: 'EN', ka: 'ქარ' };

/** Offers the three languages; the choice loads the page again. */
export function DilSecici({ uid, gorunum = 'segment', koyuZemin = false }: DilSeciciProps) {
  // Read once when mounted and never set afterwards, since a successful change loads the page
  // anew.
  const [active] = useState(aktifDil);
  const [pending, setPending] = useState<Dil | null>(null);

  const choose = async (kod: Dil) => {
    // Ignores the language already in use, and any press while another change is pending.
    if (kod === active || pending) return;
    setPending(kod);
    // A rejected change counts as not leaving, so the buttons become usable again.
    const isLeaving = await dilDegistir(kod, uid).catch(() => false);
    // When the page is leaving, pending stays set: the spinner keeps turning and further presses
    // stay blocked until then.
    if (!isLeaving) setPending(null);
  };

  const Form = gorunum === 'liste' ? LanguageList : LanguageSegments;
  return (
    <div className={koyuZemin ? 'dark' : undefined}>
      <Form active={active} pending={pending} choose={choose} isOnDark={koyuZemin} />
    </div>
  );
}

type FormProps = { active: Dil; pending: Dil | null; choose: (kod: Dil) => void; isOnDark: boolean };

function LanguageSegments({ active, pending, choose, isOnDark }: FormProps) {
  const chosen = isOnDark ? 'bg-white text-sky-900' : 'bg-accent text-white dark:text-neutral-950';
  const others = isOnDark ? 'text-white' : 'text-ink-sub hover:text-ink';
  return (
    <div
      role="radiogroup"
      aria-label={tx('Dil')}
      onKeyDown={walkByArrow}
      className={`flex items-center gap-2 ${isOnDark ? 'text-white/85' : 'text-ink-sub'}`}
    >
      <Globe aria-hidden className="size-4" />
      <span className={`flex flex-1 rounded-full p-1 ${isOnDark ? 'bg-black/25' : 'bg-surface-hover'}`}>
        {DILLER.map(({ kod, ad }) => (
          // biome-ignore lint/a11y/useSemanticElements: the arrow keys must not choose, which loads the page again
          <button
            key={kod}
            type="button"
            role="radio"
            aria-checked={kod === active}
            aria-label={ad}
            tabIndex={kod === active ? 0 : -1}
            onClick={() => choose(kod)}
            className={`touch grid min-h-7 min-w-11 flex-1 place-items-center rounded-full px-3 text-section transition-colors duration-150 ${kod === active ? chosen : others}`}
          >
            {kod === pending ? <Spinner className="size-3.5" /> : LABELS[kod]}
          </button>
        ))}
      </span>
    </div>
  );
}

/** Moves the focus only; Space or Enter chooses. */
function walkByArrow(event: KeyboardEvent<HTMLElement>) {
  // Other keys give undefined and return below, so Tab, Space and Enter keep their usual effect.
  const step = { ArrowLeft: -1, ArrowUp: -1, ArrowRight: 1, ArrowDown: 1 }[event.key];
  if (!step) return;
  // Arrow keys would otherwise scroll as well.
  event.preventDefault();
  const radios = [...event.currentTarget.querySelectorAll<HTMLElement>('[role=radio]')];
  const at = radios.indexOf(document.activeElement as HTMLElement);
  // Wraps at both ends. With three buttons, right from the last gives (2 + 1) % 3 = 0, the first;
  // left from the first gives -1 % 3 = -1, which at() reads as the last.
  radios.at((at + step) % radios.length)?.focus();
}

/**
 * Has no use for isOnDark: here only the wrapper's class tells of the dark ground.
 */
function LanguageList({ active, pending, choose }: FormProps) {
  return (
    <div className="divide-y divide-line overflow-hidden rounded-xl border border-line bg-surface">
      {DILLER.map(({ kod, ad }) => {
        const isActive = kod === active;
        return (
          <button
            key={kod}
            type="button"
            aria-pressed={isActive}
            aria-label={ad}
            onClick={() => choose(kod)}
            className={`flex min-h-12 w-full items-center gap-3 px-4 text-left text-sm transition-colors duration-150 ${isActive ? 'bg-accent-soft text-accent-ink' : 'text-ink hover:bg-surface-hover'}`}
          >
            <span className="w-8 shrink-0 text-section">{LABELS[kod]}</span>
            <span className={`flex-1 ${isActive ? 'font-bold' : ''}`}>{ad}</span>
            {kod === pending && <Spinner className="size-4" />}
            {isActive && <Check aria-hidden className="size-4" />}
          </button>
        );
      })}
    </div>
  );
}
