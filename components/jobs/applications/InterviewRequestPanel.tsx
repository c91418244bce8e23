import { Handshake } from 'lucide-react';
import { useState } from 'react';
import { CopyableValue } from '@/components/core/CopyableValue';
import { Badge } from '@/components/ui/Badge';
import { Button } from '@/components/ui/Button';
import { showNotice } from '@/components/ui/notices';
import { useFirstPress } from '@/components/ui/useFirstPress';
import type { Application, HandshakeDetails } from '@/services/applications/application';
import { interviewPlanOf, isPoolInvite } from '@/services/applications/interview';
import { interviewCalendarLink } from '@/services/applications/interviewCalendarLink';
import { acceptInterview, rejectInterview } from '@/services/applications/seafarerMoves';
import { askInBox, tellInBox } from '@/services/messageBox';
import { openExternal, openExternalLate } from '@/services/openExternal';
import { asName } from '@/utils/text/asName';
import { DetailRow, DetailRows } from './DetailRows';
import { StepPanel } from './StepPanel';
import type { StepProps } from './stepProps';
import { useMove } from './useMove';

const TYPES: Record<string, string> = { online: '🌐 Çevrimiçi', office: '🏢 Ofis Ziyareti' };
const DOCUMENTS = [
  ['seamanBook', 'Cüzdan'],
  ['passport', 'Pasaport'],
  ['healthReport', 'Sağlık Rap.'],
  ['stcw', 'STCW'],
] as const;

/** Not opened ahead of the question: in a tab that no longer shows, browsers answer it themselves, with no. */
function openCalendar(address: string) {
  if (openExternalLate(address)) return;
  const action = { label: 'Takvimi Aç', onPress: () => openExternal(address) };
  showNotice('Tarayıcınız takvimi kendiliğinden açtırmadı.', { tone: 'blue', action });
}

export function InterviewRequestPanel({ item, user, onSuggestNewTime }: StepProps) {
  const { move, moving } = useMove();
  const [isRejecting, setRejecting] = useState(false);
  const firstPress = useFirstPress(); // the final button stands where the first one was
  const plan = interviewPlanOf(item);
  const slots = plan?.dates.filter((slot) => slot.trim()) ?? [];

  const accept = (slot?: string) =>
    move(slot ?? 'accept', async () => {
      await acceptInterview(item, user, slot);
      if (!slot) return tellInBox('Görüşme talebini kabul ettiniz! Firma onayı bekleniyor.');
      const question = `Görüşme talebini kabul ettiniz! Seçilen saat: ${slot}. Takviminize eklemek ister misiniz?`;
      if (askInBox(question)) openCalendar(interviewCalendarLink(item));
    });
  const reject = () =>
    move('reject', async () => {
      await rejectInterview(item);
      setRejecting(false);
    });

  return (
    <StepPanel
      accent="sky"
      icon={Handshake}
      title={isPoolInvite(item) ? 'Görüşme Daveti' : 'Görüşme Talebi'}
      jobTitle={item.jobTitle}
      line={`${asName(item.companyName) || 'Şirket'} size görüşme talebi gönderdi.`}
    >
      {isPoolInvite(item) && <Invitation {...item} />}
      {plan ? (
        <Arrangement {...plan} />
      ) : (
        <p className="text-ink-sub text-sm">
          Kabul ederseniz, şirketle iletişim bilgilerinizin kilidi açılır ve asenkron mülakat süreci başlar.
        </p>
      )}
      {slots.length > 0 && (
        <div>
          <h4 className="mb-2 font-semibold text-ink text-sm">Size Uygun Zamanı Seçin</h4>
          <div className="grid gap-2 @xl:grid-cols-2">
            {slots.map((slot) => (
              <Button key={slot} tone="soft" busy={moving === slot} onClick={() => accept(slot)}>
                <span className="mr-auto font-bold tabular-nums">{slot}</span>
                {'✔\uFE0F Seç ve Kabul Et'}
              </Button>
            ))}
          </div>
        </div>
      )}
      {isRejecting ? (
        <div className="rounded-2xl bg-surface-hover p-4">
          <p className="font-semibold text-sm">Görüşme talebini reddetmek istediğinize emin misiniz?</p>
          <div className="mt-3 grid grid-cols-2 gap-2">
            <Button tone="danger" busy={moving === 'reject'} onClick={firstPress(reject)}>
              Evet, Reddet
            </Button>
            <Button tone="plain" onClick={() => setRejecting(false)}>
              Vazgeç
            </Button>
          </div>
        </div>
      ) : (
        <div className="flex flex-wrap gap-2 *:grow">
          {slots.length === 0 && (
            <Button busy={moving === 'accept'} onClick={() => accept()} className="w-full">
              Görüşmeyi Kabul Et
            </Button>
          )}
          <Button size="sm" tone="plain" onClick={firstPress(() => setRejecting(true))}>
            Talebini Reddet
          </Button>
          <Button size="sm" tone="plain" onClick={() => onSuggestNewTime(item)}>
            Farklı Bir Zaman Öner
          </Button>
        </div>
      )}
    </StepPanel>
  );
}

const Invitation = ({ companyName, inviteNote }: Pick<Application, 'companyName' | 'inviteNote'>) => (
  <div className="rounded-2xl bg-sky-50 p-4 text-sm dark:bg-sky-500/10">
    <p className="font-bold text-sky-800 dark:text-sky-300">Bu ilana siz başvurmadınız</p>
    <p className="mt-1 text-ink-sub">
      {asName(companyName) || 'Şirket'}, profilinizi aday havuzunda inceleyip sizi doğrudan görüşmeye davet
      etti.
    </p>
    {inviteNote && <p className="wrap-break-word mt-2 whitespace-pre-line text-ink italic">“{inviteNote}”</p>}
  </div>
);

function Arrangement({ type, location, reviewer, requirements }: HandshakeDetails) {
  const documents = DOCUMENTS.filter(([key]) => requirements && requirements[key] === true);
  return (
    <div className="space-y-3">
      <DetailRows>
        <DetailRow label="Görüşme Tipi">{TYPES[type ?? ''] ?? '🚢 Gemi (Liman)'}</DetailRow>
        <DetailRow label="Görüşmeci">{reviewer || '-'}</DetailRow>
        {location && (
          <DetailRow label="Adres / Bağlantı" long>
            <CopyableValue value={location} numberOfLines={4} />
          </DetailRow>
        )}
      </DetailRows>
      {documents.length > 0 && (
        <div>
          <h4 className="mb-2 font-semibold text-ink text-sm">Hazır Bulundurulması İstenen Belgeler</h4>
          <div className="flex flex-wrap gap-1.5">
            {documents.map(([key, label]) => (
              <Badge key={key} tag>
                {label}
              </Badge>
            ))}
          </div>
        </div>
      )}
    </div>
  );
}
