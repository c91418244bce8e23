/*
 * Looks for what forbids publishing and returns the first fault found, with the message and the
 * fields to mark. Missing title or rank comes first, then the ship, then contact details in the
 * texts; undefined lets the post go on.
 */
import type { Fault } from '@/components/core/useForm';
import { tx } from '@/i18n/tx';
import { ilanIletisimBilgisiBul } from '@/utils/jobs/contactDetails';
import { iletisimUyarisi } from '@/utils/jobs/postWarnings';
import type { JobForm } from './jobForm';

const CHECKED = ['title', 'description', 'requirements', 'location'] as const;

/** No post stands without a title and a rank. */
export const NAMELESS = () =>
  ({ type: 'error', title: tx('Hata'), message: tx('İlan başlığı ve pozisyon zorunludur.') }) as const;

/** What no post may be published with, in the order in which it is told. */
export function faultOf(form: JobForm): Fault<JobForm> | undefined {
  // Spaces alone count as missing: a title of "  " with a filled position gives ['title'].
  const missing = (['title', 'position'] as const).filter((field) => !form[field].trim());
  if (missing.length) return { box: NAMELESS(), fields: missing };
  if (!form.vesselName)
    return {
      box: {
        type: 'error',
        title: tx('Gemi Seçimi Zorunlu'),
        message: tx('Lütfen filonuzdan bir gemi seçin. İlan bir gemiye bağlı olmalıdır.'),
      },
      fields: ['vesselName'],
    };
  // The warning covers the post as a whole, so each text is then searched alone to mark only the
  // fields concerned.
  const warning = iletisimUyarisi([form]);
  if (!warning) return undefined;
  return {
    box: { type: 'error', ...warning },
    fields: CHECKED.filter((field) => ilanIletisimBilgisiBul({ [field]: form[field] }).length > 0),
    note: `${warning.title}: ${ilanIletisimBilgisiBul(form).join(', ')}`,
  };
}
