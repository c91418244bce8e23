/*
 * Shows one ship in full: a head with or without a photo, a few figures, its papers, the crew on
 * board and the ways to other screens. The caller supplies the crew already narrowed to this ship,
 * and a leaveFor that also closes whatever lies beneath. Sections with nothing to tell are left
 * out altogether, heading included. The facts and the flag come from shipIdentity, so the chip on
 * the photo and the line in the list read alike.
 */
import { Ship as ShipIcon, X } from 'lucide-react';
import { PhotoButton } from '@/components/crew/fleet/PhotoButton';
import { ShipPhoto } from '@/components/crew/fleet/ShipPhoto';
import { CrewInitial } from '@/components/crew/register/CrewInitial';
import { Button } from '@/components/ui/Button';
import { CloseButton } from '@/components/ui/CloseButton';
import { IconTile } from '@/components/ui/IconTile';
import { SheetFrame } from '@/components/ui/overlays/SheetFrame';
import { type OverlayProps, useOverlay } from '@/components/ui/overlays/useOverlay';
import { tx } from '@/i18n/tx';
import type { Ship } from '@/services/ships/ship';
import type { FleetView } from '@/services/staffAssistant/fleetView';
import { flagOf, identityOf } from './shipIdentity';
import type { LeaveFor } from './useLeaveFor';

type ShipDetailSheetProps = OverlayProps & {
  ship: Ship;
  /** Those on board. */
  crew: FleetView['crewList'];
  /**
   * Gives undefined for a screen that the account may not enter, and the button for it is then not
   * drawn.
   */
  leaveFor: LeaveFor;
};

export function ShipDetailSheet({ ship, crew, leaveFor, ...overlay }: ShipDetailSheetProps) {
  // The last hook of this component, which is why returning early is allowed here. A hook added
  // below this line would run in some renders and not in others, and React would fail on the
  // changed order.
  if (!useOverlay(overlay)) return null;
  const toFleet = leaveFor('/(company)/fleet');
  const toProfile = leaveFor('/(company)/company-profile');
  // The photo decides two things together, the head and the kind of close button, so a change to
  // one condition has to be made to the other. The exclamation mark in "absolute!" lets that
  // position win over one set by the button itself. The inset at the end of the padding keeps the
  // last button clear of the system bar on phones.
  return (
    <SheetFrame {...overlay} width={560} label={ship.name} className="max-h-[85%] md:max-h-[85vh]">
      {/* No scroll bar: it would stand beside the photo, which reaches to the edge. */}
      <div className="min-h-0 overflow-y-auto overscroll-contain [scrollbar-width:none]">
        <header className="relative">
          {ship.photoUrl ? <PhotoHead ship={ship} /> : <PlainHead ship={ship} />}
          {ship.photoUrl ? (
            <PhotoButton
              icon={X}
              label={tx('Kapat')}
              round
              className="absolute! top-4 right-4"
              onClick={overlay.onClose}
            />
          ) : (
            <CloseButton className="absolute! top-4 right-4" onClick={overlay.onClose} />
          )}
        </header>
        <div className="space-y-5 p-5 md:px-6">
          <Figures ship={ship} crewCount={crew.length} />
          <Identity ship={ship} />
          {crew.length > 0 && <CrewOnBoard crew={crew} />}
          <div className="grid gap-2.5 pb-[env(safe-area-inset-bottom)]">
            {toFleet && (
              <Button tone="accent" onClick={toFleet}>
                {tx("Filo Yönetimi'nde Detaylı İncele")}
              </Button>
            )}
            {toProfile && (
              <Button tone="plain" onClick={toProfile}>
                {tx("Şirket Profili'ne Git")}
              </Button>
            )}
          </div>
        </div>
      </div>
    </SheetFrame>
  );
}

/**
 * The *: classes style the direct children of the paragraph, so a further span added there becomes
 * a chip without classes of its own. Type and flag are tested separately, and either may stand
 * alone.
 */
const PhotoHead = ({ ship }: { ship: Ship }) => (
  <ShipPhoto src={ship.photoUrl} className="min-h-52 p-5 md:px-6">
    <p className="flex flex-wrap gap-1.5 *:rounded-md *:bg-slate-950/65 *:px-2 *:py-0.5 *:font-semibold *:text-caption">
      {ship.type && <span>{tx(ship.type)}</span>}
      {ship.nationality && <span>{flagOf(ship)}</span>}
    </p>
    <h2 className="wrap-break-word mt-2 font-extrabold text-h2">{ship.name}</h2>
  </ShipPhoto>
);

/**
 * min-w-0 lets the column of text become narrower than its longest word, so that a long ship name
 * wraps instead of pushing out of the row.
 */
const PlainHead = ({ ship }: { ship: Ship }) => (
  <div className="flex items-center gap-3 p-5 pr-18 pb-0 md:px-6 md:pt-6">
    <IconTile icon={ShipIcon} tone="accent" />
    <div className="min-w-0">
      <h2 className="wrap-break-word text-h3">{ship.name}</h2>
      <p className="text-ink-sub text-sm">{tx(ship.type)}</p>
    </div>
  </div>
);

/**
 * The test is against undefined and '' and not for truth, so a crew of 0 still shows its 0 while
 * an unknown build year drops its tile. The remaining tiles share the width. The label comes first
 * in the markup, as a dl needs, and flex-col-reverse puts the value above it. Labels serve as keys
 * and have to differ.
 */
const Figures = ({ ship, crewCount }: { ship: Ship; crewCount: number }) => (
  <dl className="flex gap-2.5">
    {[
      { label: tx('Mürettebat'), value: crewCount },
      { label: tx('Durum'), value: tx('Aktif') },
      { label: tx('İnşa Yılı'), value: ship.buildYear },
    ].map(
      ({ label, value }) =>
        value !== undefined &&
        value !== '' && (
          <div key={label} className="flex min-w-0 flex-1 flex-col-reverse rounded-xl bg-surface-hover p-3">
            <dt className="text-[12px]/4 text-ink-sub">{label}</dt>
            <dd className="wrap-break-word font-extrabold text-h4 tabular-nums">{value}</dd>
          </div>
        ),
    )}
  </dl>
);

function Identity({ ship }: { ship: Ship }) {
  const facts = identityOf(ship);
  // Without this a ship with no papers at all would show a heading over an empty list.
  if (facts.length === 0) return null;
  return (
    <section>
      <h3 className="text-section">{tx('Gemi Kimlik Bilgileri')}</h3>
      <dl className="mt-1 divide-y divide-line text-sm">
        {facts.map(({ label, value }) => (
          <div key={label} className="flex justify-between gap-4 py-2">
            <dt className="shrink-0 text-ink-sub">{label}</dt>
            <dd className="wrap-anywhere text-right font-semibold tabular-nums">{value}</dd>
          </div>
        ))}
      </dl>
    </section>
  );
}

/**
 * Names shown before the rest is summed up. Eight on board give five names and "+3"; exactly five
 * give no extra line, as 5 > 5 is false.
 */
const SHOWN = 5;

/**
 * The heading counts the whole crew, not the part that is shown. slice copies, so the caller's
 * array is untouched, and the names keep the caller's order.
 */
const CrewOnBoard = ({ crew }: { crew: FleetView['crewList'] }) => (
  <section>
    <h3 className="text-section">
      {tx('Gemideki Mürettebat ({shipCrewSayisi})', { shipCrewSayisi: crew.length })}
    </h3>
    <ul className="mt-2 space-y-2.5">
      {crew.slice(0, SHOWN).map(({ id, name, rank, isCritical }) => (
        <li key={id} className="flex items-center gap-3">
          <CrewInitial name={name} isCritical={isCritical} isOnBoard className="size-9 text-sm" />
          <span className="min-w-0">
            <b className="wrap-break-word block font-semibold text-sm">{name}</b>
            <span className="wrap-break-word block text-[12.5px]/4.5 text-ink-sub">{tx(rank)}</span>
          </span>
        </li>
      ))}
    </ul>
    {crew.length > SHOWN && (
      <p className="mt-2.5 text-ink-sub text-sm">{tx('+{v1} kişi daha...', { v1: crew.length - SHOWN })}</p>
    )}
  </section>
);
