import type { JobPost } from '@/services/jobs/jobPost';
import { categorizeVesselType, isVesselCategory } from '@/utils/ships/vesselTypes';
import { foldTurkish } from '@/utils/text/foldTurkish';
import { ALL_VESSELS } from './feedSettings';

const FIXED = [
  ALL_VESSELS,
  'Kimyasal Tanker',
  'Tanker (Genel)',
  'Gaz Tankeri (LPG/LNG)',
  'Bulk carrier (Dökme)',
  'General cargo (Kuru Yük)',
  'Container (Konteyner)',
  'Ro-Ro',
  'Römorkör (Tugboat)',
  'Yolcu Gemisi / Yat',
  'Offshore / İş Gemisi',
];

/** The fixed chips, and one for each loaded ship type that none of them covers; also the chosen one's, loaded or not. */
export function vesselChipsFor(jobs: readonly JobPost[], chosen: string): readonly string[] {
  const chips = [...FIXED];
  for (const { vesselType } of jobs) {
    if (!vesselType || isVesselCategory(categorizeVesselType(vesselType))) continue;
    const chip = vesselType.charAt(0).toUpperCase() + vesselType.slice(1).toLowerCase();
    if (!chips.some((known) => known.toLowerCase() === chip.toLowerCase())) chips.push(chip);
  }
  return chips.includes(chosen) ? chips : [...chips, chosen];
}

/** To the backend all tankers are one category; these chips mean some of them. */
const TANKERS: Record<string, RegExp> = {
  'Kimyasal Tanker':
    /chemical|kimyasal|product|urun|cpp|dpp|imo [123i]|acid|asphalt|bitumen|palm|vegetable|bitkisel/,
  'Gaz Tankeri (LPG/LNG)': /lpg|lng|cng|gaz|gas|l\.p\.g|l\.n\.g|methane|propane|ammonia|ethylene/,
};

export function isOfVesselChip(chip: string): (job: JobPost) => boolean {
  const words = TANKERS[chip];
  return ({ vesselType }) => !words || words.test(foldTurkish(vesselType ?? ''));
}
