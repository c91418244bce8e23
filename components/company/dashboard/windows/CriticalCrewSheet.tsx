/*
 * Lists the crew members who need action at once, with the issue of each as a red badge and their
 * number under the title. The members come ready-made from the caller and are neither filtered nor
 * sorted here. A row leads to the crew screen with that member's id in the query, and the sheet
 * closes on the way.
 */
import { CircleCheck } from 'lucide-react';
import { CompanyDataState } from '@/components/core/CompanyDataState';
import { CrewInitial } from '@/components/crew/register/CrewInitial';
import { Badge } from '@/components/ui/Badge';
import { EmptyState } from '@/components/ui/EmptyState';
import { ListRow } from '@/components/ui/ListRow';
import { Sheet } from '@/components/ui/overlays/Sheet';
import type { OverlayProps } from '@/components/ui/overlays/useOverlay';
import { tx } from '@/i18n/tx';
import type { CriticalMember } from '@/services/staffAssistant/fleetView';
import { joinFilled } from '@/utils/text/joinFilled';
import { CloseFoot } from './CloseFoot';
import { useLeaveFor } from './useLeaveFor';

const CREW = '/(company)/crew';

type CriticalCrewSheetProps = OverlayProps & { members: readonly CriticalMember[] };

export function CriticalCrewSheet({ members, ...overlay }: CriticalCrewSheetProps) {
  // Bound to this sheet's onClose, so a press closes the sheet first and then changes the screen.
  const leaveFor = useLeaveFor(overlay.onClose);
  // At the end of a row leaveFor(CREW) is asked for its truth alone and the function it returns is
  // not called: an account that may not enter the crew screen sees no "Detay Gör".
  return (
    <Sheet
      {...overlay}
      title={tx('Acil Eylem Gerekenler')}
      detail={tx('{criticalCrewListSayisi} Personel Risk Altında', {
        criticalCrewListSayisi: members.length,
      })}
      height="max-h-[80%]"
      footer={<CloseFoot onClose={overlay.onClose} />}
    >
      <CompanyDataState>
        {members.length === 0 && (
          <EmptyState
            icon={CircleCheck}
            title={tx('Harika! Acil durum yok.')}
            description={tx('Tüm personel güvende.')}
          />
        )}
        <div className="-mx-3 shrink-0">
          {members.map(({ id, name, rank, vessel, issue }) => (
            <ListRow
              key={id}
              onClick={leaveFor(`${CREW}?highlightCrewId=${id}`)}
              picture={<CrewInitial name={name} isCritical className="size-10 text-body" />}
              title={name}
              subtitle={joinFilled([tx(rank), vessel], ' • ')}
              end={
                leaveFor(CREW) && (
                  <span className="font-semibold text-[13px]/5 text-accent-ink max-sm:sr-only">
                    {tx('Detay Gör >')}
                  </span>
                )
              }
            >
              <Badge tone="danger">{issue}</Badge>
            </ListRow>
          ))}
        </div>
      </CompanyDataState>
    </Sheet>
  );
}
