import type { CvPaper, CvSchool, CvService } from '@/services/cv/cv';
import { addresses } from '@/services/settings';

/** Signs the CV. */
export const SITE = new URL(addresses.publicSite).host;

const NO_VISA = ['Bilgi yok', 'Yok', ''];

/** A visa that is worth a line; the backend may also say that there is none. */
export const visaOf = (told: string | undefined) => (NO_VISA.includes(told ?? '') ? undefined : told);

/** Told as a text, it is the paper's state. */
export const paperOf = (paper: string | CvPaper): CvPaper =>
  typeof paper === 'string' ? { status: paper } : paper;

const joined = (separator: string, ...parts: (string | undefined | false)[]) =>
  parts.filter(Boolean).join(separator);

export const shipLine = ({ vesselType, rank }: CvService) => joined(' ', vesselType, rank && `— ${rank}`);
export const engineLine = ({ vesselGT, engineKW, mainEngineType }: CvService) =>
  joined(' · ', vesselGT && `GT: ${vesselGT}`, engineKW && `${engineKW} kW`, mainEngineType);
export const degreeLine = ({ degree, field }: CvSchool) => joined(' • ', degree, field);
export const issuerLine = ({ issuer, expiry }: { issuer?: string; expiry?: string }) =>
  joined(' • ', issuer, expiry);
