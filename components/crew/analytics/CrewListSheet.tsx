import { CircleCheck, Users } from 'lucide-react';
import { CrewInitial } from '@/components/crew/register/CrewInitial';
import { Badge } from '@/components/ui/Badge';
import { Button } from '@/components/ui/Button';
import { EmptyState } from '@/components/ui/EmptyState';
import { LongList } from '@/components/ui/lists/LongList';
import { Sheet } from '@/components/ui/overlays/Sheet';
import type { OverlayProps } from '@/components/ui/overlays/useOverlay';
import { tx } from '@/i18n/tx';
import { useRouter } from '@/router';
import type { ListedMember } from './analyse';
import { placeOf } from './placeOf';

export type CrewListSheetProps = OverlayProps & { title: string; people: readonly ListedMember[] };

/** The people behind a figure, as they were when it was pressed. */
export default function CrewListSheet({ title, people, ...overlay }: CrewListSheetProps) {
  const router = useRouter();
  const openRegister = () => {
    overlay.onClose();
    router.push('/(company)/crew');
  };
  return (
    <Sheet
      {...overlay}
      title={title}
      detail={people.length > 0 && tx('{listSayisi} kişi', { listSayisi: people.length })}
      height="max-h-[85%]"
      action={
        <Button size="sm" tone="soft" icon={Users} onClick={openRegister}>
          {tx('Personel')}
        </Button>
      }
    >
      {people.length === 0 && <EmptyState icon={CircleCheck} title={tx('Liste boş')} />}
      <LongList as="ul" item="li" items={people} height={68}>
        {(person) => <Row key={person.id} person={person} />}
      </LongList>
    </Sheet>
  );
}

const NEAR = 30;

function Row({ person }: { person: ListedMember }) {
  const { name, contractMonths, prog, daysLeft } = person;
  return (
    <div className="flex items-start gap-3 in-[li:last-child]:border-0 border-line border-b py-3">
      <CrewInitial name={name} isCritical={prog?.isCritical ?? false} className="size-9 text-sm" />
      <div className="min-w-0 flex-1 text-[13px]/5">
        <p className="wrap-anywhere font-semibold text-row">{name || '-'}</p>
        <p className="text-ink-sub">{placeOf(person)}</p>
        {contractMonths && daysLeft === undefined && (
          <p className="text-ink-sub">{tx('{contractMonths} aylık kontrat', { contractMonths })}</p>
        )}
        {prog && (
          <p className={`font-semibold ${prog.isCritical ? 'text-danger' : 'text-warn'}`}>{prog.text}</p>
        )}
        {daysLeft !== undefined && (
          <p className={`font-semibold ${daysLeft <= NEAR ? 'text-danger' : 'text-warn'}`}>
            {daysLeft <= 0 ? tx('Kontrat Bitti') : tx('{daysLeft} gün kaldı', { daysLeft })}
          </p>
        )}
      </div>
      {prog?.isCritical && <Badge tone="danger">{tx('KRİTİK')}</Badge>}
    </div>
  );
}
