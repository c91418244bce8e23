/*
 * Draws the page of one ship: a head with photo, name and two buttons, then manning, crew and
 * particulars. The crew comes from the company's shared list and is narrowed here once, so that
 * both crew panels count the same people. Going back has two ways, the button in the head and
 * useBackToClose, and both end in onBack. While the page is mounted it also holds the keyboard
 * focus, which it returns when it goes.
 */
import { ArrowLeft, Pencil } from 'lucide-react';
import { type ReactNode, useEffect, useRef } from 'react';
import { useCompanyCrew } from '@/components/core/CompanyDataProvider';
import { useBackToClose } from '@/components/ui/overlays/useBackToClose';
import { tx } from '@/i18n/tx';
import type { Ship } from '@/services/ships/ship';
import { PhotoButton } from '../PhotoButton';
import { ShipPhoto } from '../ShipPhoto';
import { CrewOnBoard } from './CrewOnBoard';
import { MinimumManning } from './MinimumManning';
import { ShipFacts } from './ShipFacts';

/**
 * ShipDetail passes these on unchanged to ShipHead, which therefore shares the type.
 */
type ShipDetailProps = { ship: Ship; onBack: () => void; onEdit: () => void };

/** Desktops: particulars at the left, who is missing at the right. Phones: who is missing first. */
export function ShipDetail({ ship, onBack, onEdit }: ShipDetailProps) {
  const { items: crew } = useCompanyCrew();
  // Crew are tied to a ship by its name, not its id, and the match is exact: 'M/V Ada' does not
  // find crew of 'M/V ADA'. A ship without a name gets nobody; otherwise crew whose vessel is just
  // as empty would count as being aboard.
  const onBoard = ship.name ? crew.filter(({ vessel }) => vessel === ship.name) : [];
  // Open is constant because the page exists only while it is shown; mounting and unmounting do
  // the opening and closing.
  useBackToClose({ open: true, onClose: onBack });
  return (
    <main className="mx-auto max-w-[1280px] pb-(--foot,48px) lg:px-8 lg:pt-8">
      <ShipHead ship={ship} onBack={onBack} onEdit={onEdit} />
      <div className="mt-5 grid gap-4 px-5 lg:gap-5 lg:px-0 xl:grid-cols-[minmax(0,1fr)_432px]">
        <div className="min-w-0 space-y-4 lg:space-y-5 xl:col-start-2">
          <MinimumManning onBoard={onBoard} />
          <CrewOnBoard onBoard={onBoard} />
        </div>
        <ShipFacts ship={ship} />
      </div>
    </main>
  );
}

/** The keyboard goes on at the way back, and from there to the card that it came from. */
function useFocusWhileOpen() {
  // The caller must put this ref on a button, or the first focus does nothing.
  const button = useRef<HTMLButtonElement>(null);
  useEffect(() => {
    // Has to be read before the next line moves the focus, or the way back would lead to this very
    // button.
    const before = document.activeElement;
    // preventScroll keeps the page where it is; a plain focus could scroll the button into view.
    button.current?.focus({ preventScroll: true });
    // Runs on unmount, as the effect has no dependencies. activeElement may be null, hence the
    // `?.`.
    return () => (before as HTMLElement | null)?.focus({ preventScroll: true });
  }, []);
  return button;
}

function ShipHead({ ship, onBack, onEdit }: ShipDetailProps) {
  const backButton = useFocusWhileOpen();
  // photoUrl decides the layout: with a photo the head is taller and the numbers are tags, without
  // one they are a single line of text.
  const { photoUrl, type, nationality, name, imo, mmsi } = ship;
  return (
    <ShipPhoto
      wide
      src={photoUrl}
      className={`p-5 pt-20 lg:rounded-2xl lg:p-7 lg:pt-22 ${photoUrl ? 'min-h-76' : 'min-h-56'}`}
    >
      <div className="absolute inset-x-5 top-[max(20px,env(safe-area-inset-top))] flex justify-between lg:inset-x-6 lg:top-6">
        <PhotoButton ref={backButton} round icon={ArrowLeft} label={tx('Geri')} onClick={onBack} />
        <PhotoButton round icon={Pencil} label={tx('Düzenle')} onClick={onEdit} />
      </div>
      <p className="flex flex-wrap gap-2">
        {type && <Tag>{tx(type)}</Tag>}
        {photoUrl && nationality && <Tag>🏳️ {nationality}</Tag>}
      </p>
      <h1 className="wrap-break-word mt-3 font-extrabold text-h2 lg:text-h1 xl:font-extrabold xl:text-display">
        {name || '-'}
      </h1>
      {photoUrl ? (
        <p className="mt-3 flex flex-wrap gap-2 tabular-nums">
          {imo && (
            <Tag>
              <i aria-hidden className="size-2 rounded-full bg-emerald-400" />
              IMO {imo}
            </Tag>
          )}
          {mmsi && <Tag>MMSI {mmsi}</Tag>}
        </p>
      ) : (
        <p className="mt-2 text-sm text-white/85 tabular-nums">
          {imo && tx('IMO: {imo}{v1}', { imo, v1: mmsi ? ` • MMSI: ${mmsi}` : '' })}
        </p>
      )}
    </ShipPhoto>
  );
}

const Tag = ({ children }: { children: ReactNode }) => (
  <span className="inline-flex min-h-7.5 items-center gap-1.5 rounded-lg bg-white/18 px-2.5 py-1 font-semibold text-[13px]/5 text-white">
    {children}
  </span>
);
