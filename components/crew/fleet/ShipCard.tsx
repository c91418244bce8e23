/*
 * Draws one ship as a card that can be pressed as a whole, with three smaller buttons on its
 * photo. The card keeps no state: the count and the busy flags come from the list, and each press
 * goes back through a callback. The crew figure and its bar treat an unknown count as a case of
 * its own, apart from a low one.
 */
import { Camera, ChevronRight, Pencil, Ship as ShipIcon, Trash2, TriangleAlert } from 'lucide-react';
import { useId } from 'react';
import { PressLayer } from '@/components/ui/PressLayer';
import { tx } from '@/i18n/tx';
import type { Ship } from '@/services/ships/ship';
import { CREW_ENOUGH, CREW_SLOTS_PER_SHIP } from '@/utils/ships/occupancy';
import { PhotoButton } from './PhotoButton';
import { ShipPhoto } from './ShipPhoto';

type ShipCardProps = {
  ship: Ship;
  /** How many are on board; none while that is not known. */
  count: number | undefined;
  /**
   * Makes the camera button both busy and disabled, so a second search can't be started from this
   * card while one runs.
   */
  isFindingPhoto: boolean;
  /**
   * Passed on as the busy state of the delete button; the rest of the card stays as it is.
   */
  isDeleting: boolean;
  onOpen: () => void;
  onFindPhoto: () => void;
  onEdit: () => void;
  onDelete: () => void;
};

/** The ship as one meets it in port: picture, name, how many are on board. */
export function ShipCard({
  ship,
  count,
  isFindingPhoto,
  isDeleting,
  onOpen,
  onFindPhoto,
  onEdit,
  onDelete,
}: ShipCardProps) {
  // Unique to each card, since many stand on one page. The heading carries it, and both the press
  // layer and the photo buttons point to it.
  const nameId = useId();
  // The buttons have the same labels on every card, so the ship's name is attached as their
  // description. `as const` keeps 'sm' a literal type instead of a plain string.
  const ofShip = { size: 'sm', 'aria-describedby': nameId } as const;
  // The press layer covers the card at z-10 and the photo buttons lie above it at z-20. They are
  // its siblings, not its children, so pressing one of them doesn't also open the ship.
  return (
    <article className="group relative flex min-w-0 flex-col overflow-hidden rounded-2xl border border-line bg-card shadow-card transition-shadow duration-150 hover:shadow-float">
      <PressLayer
        aria-labelledby={nameId}
        onClick={onOpen}
        className="absolute inset-0 z-10 rounded-2xl -outline-offset-2"
      />
      <ShipPhoto src={ship.photoUrl} className="min-h-46 p-4 pt-16">
        <div className="flex items-end gap-3">
          <span className="grid size-10 shrink-0 place-items-center rounded-xl bg-white/18">
            <ShipIcon aria-hidden className="size-5" />
          </span>
          <div className="min-w-0">
            <h2 id={nameId} className="wrap-break-word line-clamp-2 text-panel max-xl:text-[16px]/5">
              {ship.name || '-'}
            </h2>
            <p className="text-[13px]/4.5 text-white/85">{tx(ship.type)}</p>
          </div>
        </div>
      </ShipPhoto>
      <div className="flex flex-1 flex-col p-4">
        <p className="flex min-h-6 items-center justify-between gap-2 text-ink-sub text-sm tabular-nums">
          <span>{ship.imo && `IMO ${ship.imo}`}</span>
          {ship.buildYear && (
            <span className="rounded-md bg-surface-hover px-2 py-0.5 font-semibold text-caption">
              {ship.buildYear}
            </span>
          )}
        </p>
        <Crew count={count} />
        <p className="mt-auto flex items-center justify-between pt-4 font-semibold text-accent-ink text-sm">
          {tx('Detayları İncele')}
          <ChevronRight
            aria-hidden
            className="size-4.5 transition-transform duration-150 group-hover:translate-x-0.5"
          />
        </p>
      </div>
      {/* Read after the card itself. */}
      <div className="absolute top-3 right-3 z-20 flex gap-1.5">
        <PhotoButton
          {...ofShip}
          icon={Camera}
          label={tx('Fotoğrafı yenile')}
          busy={isFindingPhoto}
          disabled={isFindingPhoto}
          onClick={onFindPhoto}
        />
        <PhotoButton {...ofShip} icon={Pencil} label={tx('Düzenle')} onClick={onEdit} />
        <PhotoButton {...ofShip} icon={Trash2} label={tx('Sil')} busy={isDeleting} onClick={onDelete} />
      </div>
    </article>
  );
}

/**
 * Shows the count against the slots of a ship, as a figure and as a bar.
 */
function Crew({ count }: { count: number | undefined }) {
  // An unknown count is ruled out first, so the warning doesn't flash up while the crew is
  // loading. A count equal to CREW_ENOUGH is no longer short.
  const isShort = count !== undefined && count < CREW_ENOUGH;
  // Three states: muted while unknown, red when short, green otherwise.
  const ink = count === undefined ? 'text-ink-muted' : isShort ? 'text-danger' : 'text-ok';
  // The bar's share is capped at 100: a crew of one and a half times the slots would give 150% and
  // still fills it just once, while the figure shows the real count. An unknown count is drawn as
  // 0, which leaves the bar empty.
  return (
    <>
      {/* On one line: a card does not grow when the count comes. */}
      <p className="mt-3.5 flex flex-wrap items-baseline gap-x-2.5">
        <span className="font-medium text-sm">{tx('Personel')}</span>
        {isShort && (
          <span className="flex items-center gap-1 font-semibold text-caption text-danger">
            <TriangleAlert aria-hidden className="size-3.5" />
            {tx('Kritik Eksik!')}
          </span>
        )}
        <b className={`ml-auto font-extrabold text-h4 tabular-nums ${ink}`}>
          {count ?? '–'}/{CREW_SLOTS_PER_SHIP}
        </b>
      </p>
      <span aria-hidden className="mt-1.5 block h-2 overflow-hidden rounded-full bg-surface-selected/60">
        <span
          className={`block h-full rounded-full transition-[width] duration-[420ms] ease-settle ${isShort ? 'bg-red-500' : 'bg-emerald-500'}`}
          style={{ width: `${Math.min(100, ((count ?? 0) / CREW_SLOTS_PER_SHIP) * 100)}%` }}
        />
      </span>
    </>
  );
}
