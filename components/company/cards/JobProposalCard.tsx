/*
 * Lets somebody choose a ship and then the positions to draft posts for, and starts the drafting
 * as a question in the talk. The card owns two choices, ship and positions, and works out the rest
 * while rendering: the ship decides the offer, and the offer decides which positions are preset. A
 * choice of positions is stored with the offer it was made for, so it lapses by comparison and
 * needs no reset. Cancelling removes the message that holds the card.
 */
import { CircleCheck, Sparkles } from 'lucide-react';
import { type ReactNode, useEffect, useRef, useState } from 'react';
import { useCompanyShips } from '@/components/core/CompanyDataProvider';
import { Button } from '@/components/ui/Button';
import { prefersCalm } from '@/components/ui/motion/calm';
import { Pressable } from '@/components/ui/Pressable';
import { tx } from '@/i18n/tx';
import { useRouter } from '@/router';
import type { Ship } from '@/services/ships/ship';
import { draftPosts } from '@/services/staffAssistant/draftPosts';
import { useDashboard } from '../dashboard/dashboard';
import { CardFrame } from './CardFrame';
import type { CardProps } from './cardProps';
import {
  isPicked,
  isSameName,
  lineLabel,
  type Offer,
  offerFor,
  pickedAfter,
  seeksMissing,
} from './proposedPosts';

/** A card that grows makes the thread scroll, which would break off another way. */
const THREAD_SETTLES_MS = 60;

/** First the ship, then whom it needs. */
export function JobProposalCard({ data, message, assistant }: CardProps) {
  const { fleet, talk, isWaiting } = assistant;
  const { companyName } = useDashboard().company;
  // Undefined until somebody presses a ship. That differs from a ship the answer named, which is
  // found without setting this, and `Positions` scrolls into view just for the pressed one.
  const [shipId, setShipId] = useState<string>();
  // A pressed ship wins over the name in the answer. With neither an id nor a name the test is
  // falsy throughout, and no ship is chosen.
  const ship = fleet.fleetList.find(({ id, name }) =>
    shipId ? id === shipId : data.shipName && isSameName(name, data.shipName),
  );
  // No ship passes undefined, while a ship without a name passes an empty string, so the two cases
  // stay distinct for `offerFor`.
  const offer = offerFor(data, ship && (ship.name ?? ''), fleet.crewList);
  // Another ship lacks other people; what is chosen freely stays chosen.
  const offered = seeksMissing(data) ? `${ship?.id} ${offer.lines}` : '';
  // Holds one choice, together with the offer it belongs to. Say ship "s1" offers "A" and "B": the
  // key is "s1 A,B". Choosing ship "s2" changes the key, so the stored picks no longer match and
  // the preset applies. Going back to "s1" revives them, unless something was picked at "s2"
  // meanwhile. In the free case the key is the empty string throughout, so picks survive a change
  // of ship.
  const [choice, setChoice] = useState<{ offered: string; picked: readonly string[] }>();
  // Missing crew starts with the full offer chosen, a free choice with nothing.
  const preset = seeksMissing(data) ? offer.all : [];
  const picked = choice?.offered === offered ? choice.picked : preset;

  // The message goes first, then a line in the talk says that the action was cancelled. Removing
  // it takes this card away too.
  const cancel = () => {
    talk.remove(message.id);
    talk.say({ sender: 'ai', type: 'text', text: tx('Aksiyon iptal edildi.') });
  };
  // The test of `ship` also narrows its type for `draftPosts`. That call is passed as a function,
  // so the talk decides when to run it. The button is disabled without a ship, without positions
  // or while the assistant waits.
  const confirm = () =>
    ship && void talk.ask(tx('Evet, başlat.'), () => draftPosts({ ship, positions: picked, companyName }));

  return (
    <CardFrame
      icon={Sparkles}
      title={tx('Otonom İlan Önerisi')}
      tone="blue"
      holdsFooter={picked.length > 0}
      footer={
        <>
          <Button
            tone="accent"
            className="flex-1"
            disabled={!ship || picked.length === 0 || isWaiting}
            onClick={confirm}
          >
            {picked.length
              ? tx('{selectedPositionsSayisi} İlan Oluştur', { selectedPositionsSayisi: picked.length })
              : tx('Oluştur')}
          </Button>
          <Button tone="plain" onClick={cancel}>
            {tx('İptal')}
          </Button>
        </>
      }
    >
      <p className="text-ink-sub">{data.shortText || tx('Yeni ilan oluşturulacak.')}</p>
      <h3 className="mt-4 mb-2 text-section">{tx('1. Hangi Gemi İçin?')}</h3>
      <Ships
        ships={fleet.fleetList}
        chosen={ship}
        lacksCrew={({ name = '' }) =>
          seeksMissing(data) && offerFor(data, name, fleet.crewList).all.length > 0
        }
        onChoose={setShipId}
        onLeave={cancel}
      />
      {ship && offer.lines.length > 0 && (
        <Positions
          key={shipId}
          comesIntoView={shipId !== undefined}
          offer={offer}
          picked={picked}
          onPick={(next) => setChoice({ offered, picked: next })}
        />
      )}
    </CardFrame>
  );
}

type ShipsProps = {
  ships: readonly Ship[];
  /**
   * Compared by identity with the entries of `ships`, so it must be an object from that same list,
   * as the `find` in the card ensures.
   */
  chosen: Ship | undefined;
  /** Such a ship carries a red dot: nobody has to try them all. */
  lacksCrew: (ship: Ship) => boolean;
  onChoose: (id: string) => void;
  /** The way to the fleet gives the card up. */
  onLeave: () => void;
};

function Ships({ ships, chosen, lacksCrew, onChoose, onLeave }: ShipsProps) {
  const router = useRouter();
  // An empty list counts as "no ships" once the status is "ready". Before that the row is simply
  // empty, which keeps the message from flashing up during loading.
  const { status } = useCompanyShips();
  const openFleet = () => {
    // The card is given up before leaving, so no half-made proposal waits in the conversation on
    // return.
    onLeave();
    router.push('/(company)/fleet');
  };
  if (ships.length === 0 && status === 'ready')
    return (
      <>
        <p className="mb-2 font-semibold text-danger">{tx('Kayıtlı gemi bulunamadı.')}</p>
        <Button tone="plain" size="sm" onClick={openFleet}>
          {tx('Filo Yönetimine Git')}
        </Button>
      </>
    );
  return (
    <div className="flex flex-wrap gap-1.5">
      {ships.map((ship) => (
        <Choice key={ship.id} isChosen={ship === chosen} tone="accent" onClick={() => onChoose(ship.id)}>
          {ship.name}
          {lacksCrew(ship) && (
            <i
              aria-hidden
              className="absolute -top-1 -right-1 size-2.5 rounded-full bg-red-500 ring-2 ring-card"
            />
          )}
        </Choice>
      ))}
    </div>
  );
}

type PositionsProps = {
  /** Somebody has just chosen the ship. */
  comesIntoView: boolean;
  offer: Offer;
  picked: readonly string[];
  /**
   * Receives the complete new selection, not the one position that was pressed.
   */
  onPick: (picked: readonly string[]) => void;
};

function Positions({ comesIntoView, offer, picked, onPick }: PositionsProps) {
  const head = useRef<HTMLDivElement>(null);
  // The parent keys this component by the pressed ship, so each new ship mounts it afresh and the
  // effect runs again. Without that key, going from one pressed ship to another would leave
  // `comesIntoView` at true and nothing would scroll.
  useEffect(() => {
    if (!comesIntoView) return;
    const behavior = prefersCalm() ? 'instant' : 'smooth';
    // The wait lets the thread finish its own scrolling first. "nearest" moves no further than
    // needed and does nothing when the heading is already in view with its margin.
    const timer = setTimeout(
      () => head.current?.scrollIntoView({ block: 'nearest', behavior }),
      THREAD_SETTLES_MS,
    );
    // Another ship within the wait unmounts this, and the old timer must not scroll after that.
    return () => clearTimeout(timer);
  }, [comesIntoView]);
  // The button beside the heading clears first: with 2 of 5 picked it empties the selection, and
  // the next press takes `offer.all`. When `offer.all` is empty there is nothing to pick, and the
  // lines appear as a green notice instead of choices.
  const displayPositionsSayisi = offer.lines.length;
  return (
    <>
      {/* With the first positions, above the buttons. */}
      <div ref={head} className="mt-4 mb-2 flex scroll-mb-52 items-center justify-between gap-2">
        <h3 className="text-section">
          {tx('2. Hangi Pozisyonlar? ({selectedPositionsSayisi}/{displayPositionsSayisi} seçili)', {
            selectedPositionsSayisi: picked.length,
            displayPositionsSayisi,
          })}
        </h3>
        <Pressable
          disabled={offer.all.length === 0}
          onClick={() => onPick(picked.length ? [] : offer.all)}
          className="touch shrink-0 font-semibold text-accent-ink text-caption enabled:hover:underline disabled:text-ink-muted"
        >
          {picked.length ? tx('Tümünü Kaldır') : tx('Tümünü Seç')}
        </Pressable>
      </div>
      {offer.all.length === 0 ? (
        <p className="flex items-center gap-2 rounded-xl bg-ok-soft px-3 py-2.5 font-semibold text-[13px]/5 text-ok">
          <CircleCheck aria-hidden className="size-4 shrink-0" />
          {offer.lines.map(lineLabel)}
        </p>
      ) : (
        <div className="flex flex-wrap gap-1.5">
          {offer.lines.map((line) => (
            <Choice
              key={line}
              isChosen={isPicked(line, picked)}
              tone="ok"
              onClick={() => onPick(pickedAfter(line, picked, offer))}
            >
              {lineLabel(line)}
            </Choice>
          ))}
        </div>
      )}
    </>
  );
}

/**
 * "accent" is used for ships, "ok" for positions; the latter also brings the small tick box.
 */
const CHOSEN = {
  accent: 'border-accent bg-accent text-white dark:text-neutral-950',
  ok: 'border-ok-line bg-ok-soft text-ok',
};

type ChoiceProps = {
  isChosen: boolean;
  tone: keyof typeof CHOSEN;
  onClick: () => void;
  children: ReactNode;
};

/**
 * The state is told by `aria-pressed`, because colour and tick do not reach a screen reader.
 * `relative` anchors the red dot that a ship may carry in its corner. An unchosen tick is
 * transparent rather than absent, which keeps the width the same.
 */
const Choice = ({ isChosen, tone, onClick, children }: ChoiceProps) => (
  <Pressable
    aria-pressed={isChosen}
    onClick={onClick}
    className={`press relative min-h-11 rounded-xl border px-2.5 py-1.5 text-left font-semibold text-[12.5px]/4 lg:min-h-9 ${isChosen ? CHOSEN[tone] : 'border-line-strong text-ink-sub hover:text-ink'}`}
  >
    {tone === 'ok' && (
      // Always there: the other positions stay where they are when one is taken.
      <span
        aria-hidden
        className={`mr-1.5 inline-grid size-3.5 place-items-center rounded-[4px] border text-[10px]/none ${isChosen ? 'border-current' : 'border-ink-muted text-transparent'}`}
      >
        ✓
      </span>
    )}
    {children}
  </Pressable>
);
