/*
 * Shows a seafarer the duty call of an application and takes the answer. Joining and declining go
 * the same way: a question first, then, if it is confirmed, a service call run through move. The
 * name given to move comes back as moving, which marks the matching button as busy.
 */
import { Anchor, ExternalLink, MapPin, MessageCircle, Ship } from 'lucide-react';
import { Button } from '@/components/ui/Button';
import { FactTile } from '@/components/ui/figures/FactTile';
import { joinShip, rejectDutyCall } from '@/services/applications/seafarerMoves';
import { askInBox, tellInBox } from '@/services/messageBox';
import { openExternal } from '@/services/openExternal';
import { StepPanel } from './StepPanel';
import type { StepProps } from './stepProps';
import { useMove } from './useMove';

/** The company has named ship and port: the seafarer joins or declines. */
export function DutyCallPanel({ item, user, job }: StepProps) {
  const { move, moving } = useMove();
  const { opShip, opPort, opDate, opContractUrl } = item;

  const join = () =>
    askInBox('Bu şirketin bu gemisine personel olarak atanacaksınız. Onaylıyor musunuz?') &&
    move('join', async () => {
      // The post's company goes before the one noted in the application; || also passes over an
      // empty id.
      await joinShip(item, user, job?.companyUid || item.companyUid || '');
      // Reached only after joinShip has resolved: if it rejects, the message is skipped and the
      // error goes on to move.
      tellInBox('Tebrikler! Gemiye katılımınız onaylandı. Profiliniz "Aktif Seferde" olarak güncellendi.');
    });
  const reject = () =>
    askInBox('Bu görev çağrısını reddetmek istediğinize emin misiniz?') &&
    move('reject', () => rejectDutyCall(item));

  // Ship and port have their tiles in any case, while the joining date and the contract button
  // appear only when the application holds them.
  return (
    <StepPanel
      accent="green"
      icon={Anchor}
      title="Aktif Görev Çağrısı"
      jobTitle={item.jobTitle}
      line={item.companyName}
    >
      <div className="flex flex-wrap gap-2 *:grow">
        <FactTile icon={Ship} label="Gemi">
          {opShip}
        </FactTile>
        <FactTile icon={MapPin} label="Liman">
          {opPort}
        </FactTile>
      </div>
      {opDate && <p className="font-semibold text-sm">Katılış: {opDate}</p>}
      {opContractUrl && (
        <Button tone="quiet" icon={ExternalLink} onClick={() => openExternal(opContractUrl)}>
          Hizmet Akdini Görüntüle
        </Button>
      )}
      <div className="grid grid-cols-2 gap-2">
        <Button tone="plain" icon={MessageCircle} href={`/chat/${item.id}`} className="col-span-2">
          Şirket Yetkilisi ile Görüş
        </Button>
        <Button busy={moving === 'join'} onClick={join}>
          Onaylıyorum
        </Button>
        <Button tone="danger" busy={moving === 'reject'} onClick={reject}>
          Reddet
        </Button>
      </div>
    </StepPanel>
  );
}
