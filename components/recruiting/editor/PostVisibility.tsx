import { TriangleAlert } from 'lucide-react';
import { useState } from 'react';
import { Caption } from '@/components/ui/Caption';
import { Chip } from '@/components/ui/Chip';
import { FieldGroup } from '@/components/ui/FieldGroup';
import { onDemand } from '@/components/ui/onDemand';
import { Switch } from '@/components/ui/Switch';
import { TextField } from '@/components/ui/TextField';
import { tx } from '@/i18n/tx';
import {
  clampListingDays,
  EMERGENCY_LISTING_OPTIONS,
  NORMAL_LISTING_OPTIONS,
} from '@/utils/jobs/listingDays';
import type { EmergencyWindowProps } from './EmergencyWindow';
import { type JobForm, urgency } from './jobForm';

const EmergencyWindow = onDemand<EmergencyWindowProps>(() => import('./EmergencyWindow'));

const nameOf = (days: number) =>
  days === 7 ? tx('1 hafta') : days === 14 ? tx('2 hafta') : tx('{d} gün', { d: days });

type PostVisibilityProps = { post: JobForm; onChange: (part: Partial<JobForm>) => void };

/** How urgent the post is and how long it stands. */
export function PostVisibility({ post, onChange }: PostVisibilityProps) {
  const { isEmergency } = post;
  const [isAsking, setAsking] = useState(false);
  const listed = clampListingDays(post.listingDays, isEmergency);
  return (
    <section className="grid grid-cols-1 gap-x-6 gap-y-5 @min-[640px]:grid-cols-2">
      <div
        className={`flex flex-col justify-center rounded-2xl border p-4 transition-colors ${isEmergency ? 'border-danger-line bg-danger-soft' : 'border-line'}`}
      >
        <div className="flex gap-3">
          <TriangleAlert
            aria-hidden
            className={`mt-0.5 size-5 shrink-0 ${isEmergency ? 'text-danger' : 'text-ink-sub'}`}
          />
          <Switch
            checked={isEmergency}
            onChange={() => (isEmergency ? onChange(urgency(false)) : setAsking(true))}
            className={`min-h-0! flex-1 ${isEmergency ? '[&_input]:checked:bg-red-700!' : ''}`}
            detail={
              isEmergency
                ? tx('Müsait tüm denizcilere anlık bildirim gider')
                : tx('Sadece kritik durumlarda kullan')
            }
          >
            <span className="font-semibold">{tx('Acil Personel İlanı')}</span>
          </Switch>
        </div>
        {isEmergency && (
          <TextField
            className="mt-4 [&_input]:text-danger [&_label]:text-danger"
            label={<Caption>{tx('Planlanan Kalkış Zamanı')}</Caption>}
            placeholder={tx('Örn: Yarın 08:00 / 25 Mayıs saat 14:00')}
            value={post.emergencyDeparture}
            onChange={(emergencyDeparture) => onChange({ emergencyDeparture })}
          />
        )}
      </div>
      <FieldGroup
        label={
          <Caption>
            {tx('İlan Süresi {v1}', {
              v1: isEmergency ? tx('(Acil — max 1 hafta)') : tx('(max 40 gün)'),
            })}
          </Caption>
        }
        help={tx('Süre dolunca ilan otomatik yayından kalkar; kapalı ilanı tekrar açtığında süre yenilenir.')}
      >
        <div className="flex flex-wrap gap-2">
          {(isEmergency ? EMERGENCY_LISTING_OPTIONS : NORMAL_LISTING_OPTIONS).map((days) => (
            <Chip
              key={days}
              tone={isEmergency ? 'red' : 'violet'}
              selected={days === listed}
              onClick={() => onChange({ listingDays: days })}
            >
              {nameOf(days)}
            </Chip>
          ))}
        </div>
      </FieldGroup>
      <EmergencyWindow
        open={isAsking}
        onClose={() => setAsking(false)}
        onConfirm={() => {
          setAsking(false);
          onChange(urgency(true));
        }}
      />
    </section>
  );
}
