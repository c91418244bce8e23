/*
 * Lists the verified papers of an account as rows that can be pressed, or draws nothing when there
 * are none. The keys come from the account itself and keep its order, unlike the fixed list in
 * UploadedPapers. A press sends the notice and then fetches the file, while the CV goes through
 * openRegistryCv, which sends its own notice.
 */
import { tx, txk } from '@/i18n/tx';
import type { AccountDocument } from '@/services/account/accountDocument';
import { type DocumentKey, hasStoredFile } from '@/utils/documents/documentEntry';
import { DOCUMENT_TITLES } from '@/utils/documents/documentTypes';
import { DetailCard } from './DetailCard';
import { OpenableRow } from './OpenableRow';
import { LockedNote } from './UploadedPapers';
import type { PaperAccess } from './usePaperAccess';

/**
 * Entries after the spread replace the titles of the same key. A key with no label here is shown
 * as the key itself.
 */
const LABELS: { [key in DocumentKey]?: string } = {
  ...DOCUMENT_TITLES,
  cv: 'CV',
  seaman_book: txk('Gemi Adamı Cüzdanı'),
  passport: txk('Pasaport'),
  health_report: txk('Sağlık Raporu'),
  stcw_cert: txk('STCW Sertifikaları'),
  criminal_record: txk('Sabıka Kaydı'),
  vaccine_card: txk('Aşı Kartı'),
};

type VerifiedPapersProps = { account: AccountDocument; access: PaperAccess };

/** Only what Keldo has verified, by the day of its upload. The seafarer hears of each that is opened. */
export function VerifiedPapers({ account: { documents = {} }, access }: VerifiedPapersProps) {
  // Stricter than the filter in UploadedPapers: an entry without a status is left out here.
  const keys = (Object.keys(documents) as DocumentKey[]).filter(
    (key) => documents[key]?.verificationStatus === 'verified',
  );
  if (keys.length === 0) return null;
  // The notice does not wait for the link, so it goes out before it is known whether the file
  // opens. The promise can be dropped because openSecureDocument shows its own failures.
  const open = (key: DocumentKey, label: string) => {
    access.tellOfDocument(label);
    void access.openSecureDocument(key);
  };
  return (
    <DetailCard
      title={tx('Yüklenen Belgeler')}
      badge={tx('{verifiedDocKeysSayisi} BELGE', { verifiedDocKeysSayisi: keys.length })}
    >
      {!access.isUnlocked && <LockedNote />}
      <ul className="divide-y divide-line">
        {keys.map((key) => {
          const label = LABELS[key] ?? key;
          const date = documents[key]?.date;
          const isOpen = key === 'cv' || access.isUnlocked;
          // A row can be open and still have nothing to press: an unlocked passport without a
          // stored file shows no lock and gets no handler.
          const press =
            key === 'cv'
              ? access.openRegistryCv
              : isOpen && hasStoredFile(documents[key])
                ? () => open(key, label)
                : undefined;
          return (
            <OpenableRow
              key={key}
              title={tx(label)}
              detail={date && tx('Yüklenme:{date}', { date })}
              isLocked={!isOpen}
              onPress={press}
            />
          );
        })}
      </ul>
    </DetailCard>
  );
}
