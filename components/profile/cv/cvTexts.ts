import type { CvPaper, CvSchool, CvService } from '@/services/cv/cv';
import { addresses } from '@/services/settings';
import { joinFilled } from '@/utils/text/joinFilled';

/** Signs the CV. */
export const SITE = new URL(addresses.publicSite).host;

const NO_VISA = ['Bilgi yok', 'Yok', ''];

/** A visa that is worth a line; the backend may also say that there is none. */
export const visaOf = (told: string | undefined) => (NO_VISA.includes(told ?? '') ? undefined : told);

/** Told as a text, it is the paper's state. */
export const paperOf = (paper: string | CvPaper): CvPaper =>
  typeof paper === 'string' ? { status: paper } : paper;

export const shipLine = ({ vesselType, rank }: CvService) =>
  joinFilled([vesselType, rank && `— ${rank}`], ' ');
export const engineLine = ({ vesselGT, engineKW, mainEngineType }: CvService) =>
  joinFilled([vesselGT && `GT: ${vesselGT}`, engineKW && `${engineKW} kW`, mainEngineType], ' · ');
export const degreeLine = ({ degree, field }: CvSchool) => joinFilled([degree, field], ' • ');
export const issuerLine = ({ issuer, expiry }: { issuer?: string; expiry?: string }) =>
  joinFilled([issuer, expiry], ' • ');
