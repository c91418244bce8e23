/*
 * Lists the company's ships and starts an assignment as soon as one is pressed. The ships come
 * from the company data, and the chosen name goes up to useAssignment, which does its checks
 * before it writes. No selection is kept here: the marked ship is the one in the member's record.
 */
import { Anchor, Check } from 'lucide-react';
import { useCompanyShips } from '@/components/core/CompanyDataProvider';
import { EmptyText } from '@/components/ui/lists/EmptyText';
import { Pressable } from '@/components/ui/Pressable';
import { tx } from '@/i18n/tx';

/**
 * Ships are passed by name, not by id, because that is what a member's `vessel` holds. `current`
 * is undefined for a member without a ship.
 */
type ShipListProps = { current: string | undefined; busy: boolean; onChoose: (ship: string) => void };

/** Pressing a ship assigns. */
export function ShipList({ current, busy, onChoose }: ShipListProps) {
  // Kept whole and not only as items, because EmptyText needs the list itself when there is
  // nothing to show.
  const list = useCompanyShips();
  const ships = list.items;
  return (
    <section className="lg:sticky lg:top-0 lg:self-start">
      <h3 className="mb-2 flex items-baseline justify-between gap-3 font-bold text-[15px]/5">
        {tx('Atanacak Gemi Seçin')}
        <span className="font-normal text-[13px]/5 text-ink-sub">
          {tx('{shipsSayisi} Gemi', { shipsSayisi: ships.length })}
        </span>
      </h3>
      {ships.length === 0 && (
        <p className="text-ink-sub text-sm">
          <EmptyText list={list} nothing={tx('Gemi bulunamadı.')} />
        </p>
      )}
      <ul className="space-y-2">
        {ships.map(({ id, name = '' }) => {
          // The name is tested first, or a ship without one would count as current for a member
          // whose `vessel` is an empty string. A nameless ship is still listed but disabled, as
          // there would be nothing to write into the record. The current ship is marked but stays
          // pressable.
          const isCurrent = Boolean(name) && name === current;
          return (
            <li key={id}>
              <Pressable
                disabled={busy || !name}
                aria-current={isCurrent || undefined}
                onClick={() => onChoose(name)}
                className={`press flex min-h-14 w-full items-center gap-3 rounded-xl border px-4 text-left ${isCurrent ? 'border-accent-line bg-accent-soft text-accent-ink' : 'border-line hover:border-accent hover:bg-accent-soft'}`}
              >
                <Anchor aria-hidden className={`size-5 shrink-0 ${isCurrent ? '' : 'text-ink-sub'}`} />
                <span className="min-w-0 flex-1 truncate font-semibold text-[15px]">{name}</span>
                {isCurrent && <Check aria-hidden className="size-5 shrink-0" />}
              </Pressable>
            </li>
          );
        })}
      </ul>
    </section>
  );
}
