/*
 * Draws the card that lists an applicant's papers. A fixed list of document types is narrowed to
 * those the account may show, and each row left gets its date, its proof and a control that opens
 * the paper, shows a lock or stays empty. The account supplies what the rows say, while the access
 * object from usePaperAccess decides what can be opened and does the opening. The lock note is
 * shared with VerifiedPapers.
 */
import { Eye, Lock } from 'lucide-react';
import { PROOFS } from '@/components/crew/detail/paperRows';
import { DocumentRow } from '@/components/crew/papers/DocumentRow';
import { IconButton } from '@/components/ui/IconButton';
import { tx, txk } from '@/i18n/tx';
import type { AccountDocument } from '@/services/account/accountDocument';
import { getDaysLeft } from '@/utils/dates/crewDates';
import { type DocumentEntry, type DocumentKey, hasStoredFile } from '@/utils/documents/documentEntry';
import { DOCUMENT_TYPES } from '@/utils/documents/documentTypes';
import { cvLine } from '../cvLine';
import { DetailCard } from './DetailCard';
import type { PaperAccess } from './usePaperAccess';

/**
 * The rows keep this order, CV first. Each docId also serves as the React key of its row, so an id
 * may stand here only once.
 */
const APPLICANT_DOCUMENT_LIST: readonly { docId: DocumentKey; label: string }[] = [
  { docId: 'cv', label: txk('Keldo Özgeçmişi') },
  ...DOCUMENT_TYPES.map(({ id, title }) => ({ docId: id, label: title })),
  { docId: 'stcw_cert', label: txk('STCW Genel') },
];

/** What waits for its review, or has failed there, is not the company's to see. */
const isShown = (entry: DocumentEntry | null | undefined) =>
  Boolean(entry) && (!entry?.verificationStatus || entry.verificationStatus === 'verified');

/** One for each row, in their rhythm. */
const BONES =
  'shimmer mask-[repeating-linear-gradient(transparent_0_13px,#000_13px_31px,transparent_31px_45px)] *:invisible';

type PapersProps = {
  account: AccountDocument;
  access: PaperAccess;
  /** What the list knew of the account keeps their room meanwhile. */
  isLoading: boolean;
};

/** Every paper with its date, those that run out in colour. The CV that Keldo makes is always among them. */
export function UploadedPapers({ account, access, isLoading }: PapersProps) {
  const { documents = {}, cvExtract } = account;
  // Counted from the account, not from the rows, because the CV row stands even without an entry.
  // An account with no documents shows one row and no badge.
  const count = Object.values(documents).filter(isShown).length;
  const rows = APPLICANT_DOCUMENT_LIST.filter(({ docId }) => docId === 'cv' || isShown(documents[docId]));
  return (
    <DetailCard
      title={tx("Keldo'ya Yüklenen Belgeler")}
      badge={count ? tx('{verifiedDocKeysSayisi} BELGE', { verifiedDocKeysSayisi: count }) : undefined}
    >
      {!access.isUnlocked && count > 0 && <LockedNote />}
      <div
        inert={isLoading}
        aria-busy={isLoading}
        className={`divide-y divide-line ${isLoading ? BONES : ''}`}
      >
        {rows.map(({ docId, label }) => {
          // The CV row may have no entry, hence the empty object; its date then becomes the dash.
          const { expiryDate, autoExpiry, verificationStatus, verificationSource } = documents[docId] ?? {};
          // A stored date wins over autoExpiry. The word stays in Turkish here because the row
          // compares against it before translating.
          const date = expiryDate || (autoExpiry ? 'Süresiz' : '—');
          // The text may be the word or the dash instead of a date. A result that is not a finite
          // number is dropped below, so the row then gets no day count.
          const days = getDaysLeft(date);
          return (
            <DocumentRow
              key={docId}
              forApplicant
              label={tx(label)}
              detail={docId === 'cv' && cvExtract ? cvLine({ cvExtract: { ...cvExtract, egitim: [] } }) : ''}
              date={date === 'Süresiz' ? tx(date) : date}
              daysLeft={Number.isFinite(days) ? days : undefined}
              verified={verificationStatus === 'verified'}
              proof={verificationSource && PROOFS[verificationSource]}
              action={
                <PaperControl docId={docId} label={tx(label)} entry={documents[docId]} access={access} />
              }
            />
          );
        })}
      </div>
    </DetailCard>
  );
}

export const LockedNote = () => (
  <p className="mb-2 font-normal text-ink-sub text-row">
    {tx(
      '🔒 CV her zaman açıktır. Diğer belgeler (pasaport, cüzdan, STCW) görüşme talebi onaylandıktan sonra görüntülenebilir.',
    )}
  </p>
);

type PaperControlProps = {
  docId: DocumentKey;
  /**
   * Already translated by the caller.
   */
  label: string;
  entry?: DocumentEntry | null;
  access: PaperAccess;
};

/**
 * The order of the checks matters. The CV comes first because it opens in a window of its own and
 * needs no stored file. A paper without a file gets nothing, not even a lock, so a lock tells that
 * there is something behind it.
 */
function PaperControl({ docId, label, entry, access }: PaperControlProps) {
  const name = `${label}: ${tx('Belgeyi Aç')}`;
  if (docId === 'cv') return <IconButton icon={Eye} size="sm" label={name} onClick={access.openRegistryCv} />;
  if (!hasStoredFile(entry)) return null;
  if (!access.isUnlocked) return <LockedMark />;
  return (
    <IconButton
      icon={Eye}
      size="sm"
      label={name}
      busy={access.opening === docId}
      onClick={() => access.openSecureDocument(docId)}
    />
  );
}

/**
 * The icon carries the label itself, since no text stands beside it.
 */
export const LockedMark = () => (
  <span className="grid size-9 shrink-0 place-items-center text-ink-muted">
    <Lock aria-label={tx('Kilitli')} className="size-4" />
  </span>
);
