import { BookOpen, CircleCheck, MessageCircle } from 'lucide-react';
import { CopyableValue } from '@/components/core/CopyableValue';
import { Button } from '@/components/ui/Button';
import type { Icon } from '@/components/ui/theme/tones';
import type { Application } from '@/services/applications/application';
import { interviewPlanOf } from '@/services/applications/interview';
import { asName } from '@/utils/text/asName';
import { DetailRow, DetailRows } from './DetailRows';
import { type Accent, StepPanel } from './StepPanel';
import type { StepProps } from './stepProps';

type Look = { accent: Accent; icon: Icon; title: string; line: (company: string) => string };

const LOOKS = {
  confirmed: {
    accent: 'green',
    icon: CircleCheck,
    title: 'Görüşme Onaylandı',
    line: (company) => `${company} görüşme detaylarını paylaştı. İletişim bilgileri karşılıklı açıldı.`,
  },
  questions: {
    accent: 'amber',
    icon: BookOpen,
    title: 'Asenkron Mülakat — Yanıt Bekleniyor',
    line: (company) => `${company} teknik sorular gönderdi.`,
  },
  answered: {
    accent: 'lime',
    icon: CircleCheck,
    title: 'Görüşme Onaylandı',
    line: () => 'Görüşme başvurunuz onaylandı, ilgili tarihte ve saatte başvuru yerine gidebilirsiniz.',
  },
} satisfies Record<string, Look>;
/** No meeting was ever agreed. */
const ONLY_WRITTEN: Look = {
  ...LOOKS.answered,
  title: 'Mülakat Yanıtlandı',
  line: () => 'Şirket yanıtlarınızı inceleyecek.',
};

type InterviewPanelProps = StepProps & { step: keyof typeof LOOKS };

/** An agreed interview, spoken or written. */
export function InterviewPanel({ item, step }: InterviewPanelProps) {
  const isAgreed = Boolean(item.acceptedDate || item.agreedDate);
  const { line, ...look }: Look = step === 'answered' && !isAgreed ? ONLY_WRITTEN : LOOKS[step];
  const asks = step === 'questions';
  return (
    <StepPanel {...look} jobTitle={item.jobTitle} line={line(asName(item.companyName) || 'Şirket')}>
      {(item.acceptedDate || interviewPlanOf(item)) && <InterviewDetails {...item} />}
      {asks && (
        <p className="text-ink-sub text-sm">
          Müsait olduğunuz bir zamanda soruları yanıtlayın. Acele etmenize gerek yok.
        </p>
      )}
      <div className="flex flex-wrap gap-2 *:grow">
        {asks && <Button href={`/interview/${item.id}`}>Mülakata Katıl</Button>}
        <Button tone={asks ? 'plain' : 'soft'} icon={MessageCircle} href={`/chat/${item.id}`}>
          Şirketle Mesajlaş
        </Button>
      </div>
    </StepPanel>
  );
}

const TYPES: Record<string, string> = {
  online: '🌐 Çevrimiçi',
  office: '🏢 Ofis',
  ship: '🚢 Gemi',
  vessel: '🚢 Gemi',
};

function InterviewDetails(application: Application) {
  const { acceptedDate, agreedDate } = application;
  const { dates, type, location, reviewer } = interviewPlanOf(application) ?? {};
  return (
    <div>
      <h4 className="mb-2 font-semibold text-ink text-sm">Görüşme Detayları</h4>
      <DetailRows>
        <DetailRow label="Tarih/Saat">{acceptedDate || agreedDate || dates?.[0] || '-'}</DetailRow>
        <DetailRow label="Tür">{type ? (TYPES[type] ?? type) : '-'}</DetailRow>
        <DetailRow label="Adres / Link" long={Boolean(location)}>
          {location ? <CopyableValue value={location} numberOfLines={4} /> : '-'}
        </DetailRow>
        <DetailRow label="Görüşmeci">{reviewer || '-'}</DetailRow>
      </DetailRows>
    </div>
  );
}
