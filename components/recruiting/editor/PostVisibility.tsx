/*
 * Sets whether a post is urgent and for how long it is listed. The two belong together: switching
 * urgency goes through urgency(), which sets a new number of days along with the flag, and
 * ListingDays then offers the row that fits. Switching on takes a detour through EmergencyWindow,
 * switching off happens at once.
 */
import { TriangleAlert } from 'lucide-react';
import { useState } from 'react';
import { Caption } from '@/components/ui/Caption';
import { Switch } from '@/components/ui/fields/Switch';
import { TextField } from '@/components/ui/fields/TextField';
import { onDemand } from '@/components/ui/onDemand';
import { tx } from '@/i18n/tx';
import type { EmergencyWindowProps } from './EmergencyWindow';
import { type JobForm, urgency } from './jobForm';
import { ListingDays } from './ListingDays';

/**
 * The window is fetched only on demand, as many posts are written without it.
 */
const EmergencyWindow = onDemand<EmergencyWindowProps>(() => import('./EmergencyWindow'));

type PostVisibilityProps = { post: JobForm; onChange: (part: Partial<JobForm>) => void };

/** How urgent the post is and how long it stands. */
export function PostVisibility({ post, onChange }: PostVisibilityProps) {
  const { isEmergency } = post;
  // Says only that the question is open. The switch follows the post, so it stays off until the
  // company confirms, and giving up needs nothing undone.
  const [isAsking, setAsking] = useState(false);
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
      <ListingDays
        post={post}
        help={tx('Süre dolunca ilan otomatik yayından kalkar; kapalı ilanı tekrar açtığında süre yenilenir.')}
        onChange={(listingDays) => onChange({ listingDays })}
      />
      <EmergencyWindow
        open={isAsking}
        onClose={() => setAsking(false)}
        onConfirm={() => {
          setAsking(false);
          // Replaces the chosen days too: a post set to 20 days gets the default for urgent posts,
          // and switching back later gives the ordinary default, not the 20.
          onChange(urgency(true));
        }}
      />
    </section>
  );
}
