import { addresses } from '@/services/settings';
import { companyNameOf } from '@/utils/jobs/postFacts';
import { getFriendlyVesselType } from '@/utils/ships/vesselTypes';
import { voyageRegionLabel } from '@/utils/ships/voyageRegionLabel';
import { formatSalary } from '@/utils/text/formatSalary';
import { joinFilled } from '@/utils/text/joinFilled';
import { foldSearch } from '@/utils/text/normalizeSearch';
import type { JobPost } from './jobPost';

/** Every shared job link begins with it. */
export const ILAN_PAYLASIM_KOKU = addresses.webApp.replace(/\/$/, '');

export const ilanPaylasimLinki = (jobId: string) => `${ILAN_PAYLASIM_KOKU}/job/${encodeURIComponent(jobId)}`;

export const ilanPaylasimBasligi = ({ title, position }: JobPost) =>
  (title || position || 'Denizcilik İlanı').trim();

/** Company, kind of ship and trading area. What is shared stays Turkish; `say` translates what is shown. */
export const ilanOzetSatiri = (job: JobPost, say = (text: string) => text) =>
  joinFilled(
    [
      companyNameOf(job)?.trim(),
      job.vesselType && say(getFriendlyVesselType(job.vesselType)),
      say(voyageRegionLabel(job.voyageRegion)),
    ],
    ' · ',
  );

function positionLine({ title, position = '' }: JobPost) {
  const rank = position.split('(', 1)[0]!.trim();
  return rank && !foldSearch(title).includes(foldSearch(rank)) && `Pozisyon: ${rank}`;
}

function termsLine({ salary, currency, duration }: JobPost) {
  const amount = formatSalary(salary, currency);
  return joinFilled(
    [amount !== 'Gizli' && `Maaş: ${amount} / ay`, duration && `Kontrat: ${duration} ay`],
    ' · ',
  );
}

type TextOptions = {
  /** The title between asterisks, as WhatsApp writes bold. */
  kalin?: boolean;
  /** For channels that take the link by itself. */
  baglantisiz?: boolean;
};

export function ilanPaylasimMetni(job: JobPost, { kalin, baglantisiz }: TextOptions = {}): string {
  const title = ilanPaylasimBasligi(job);
  const text = joinFilled(
    [`⚓ ${kalin ? `*${title}*` : title}`, ilanOzetSatiri(job), positionLine(job), termsLine(job)],
    '\n',
  );
  return baglantisiz ? text : `${text}\n\nDetaylar ve başvuru Keldo'da:\n${ilanPaylasimLinki(job.id)}`;
}

export const whatsappWebAdresi = (text: string) =>
  `${addresses.whatsAppShare}?text=${encodeURIComponent(text)}`;

export const telegramWebAdresi = (link: string, text: string) =>
  `${addresses.telegramShare}?url=${encodeURIComponent(link)}&text=${encodeURIComponent(text)}`;
