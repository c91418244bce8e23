import { foldTurkish } from '@/utils/text/foldTurkish';
import type { GemiadamiData } from './gemiadami';

/** How the registry names the training behind a document type. */
const TRAININGS: Readonly<Record<string, RegExp | undefined>> = {
  stcw_fire: /yangin|fire/,
  first_aid: /ilk ?yardim|first aid/,
  stcw_pssr: /kisisel emniyet|sosyal sorumluluk|pssr|personal safety/,
  stcw_pscrb: /cankurtarma|can kurtarma araci|pscr|survival craft|rescue boat/,
  stcw_survival:
    /kisisel can kurtarma|denizde kisisel|hayatta kalma|survival|can kurtarma teknik|temel hayatta/,
};

/** A registry record may lack any part. */
export type RegistryRecord = Partial<
  Pick<GemiadamiData, 'walletInfo' | 'trainingCertificates' | 'competences'>
>;

/** Until when the state registry says that a document is valid; null when it does not say. */
export function registryExpiryFor(typeId: string, record: RegistryRecord | null | undefined): string | null {
  if (typeId === 'seaman_book') return record?.walletInfo?.dateOfExpiry || null;
  const training = TRAININGS[typeId];
  const certificate = record?.trainingCertificates?.find(
    ({ name, internationalName, dateOfExpiry }) =>
      dateOfExpiry && training?.test(foldTurkish(name || internationalName || '')),
  );
  return certificate?.dateOfExpiry ?? null;
}
