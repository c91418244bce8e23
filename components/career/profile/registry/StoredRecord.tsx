/*
 * Summarises the stored record in up to two boxes: the holder's name and the wallet's number and
 * dates. The record may be incomplete, so each box appears only if its part is there, and an empty
 * record leaves a bare container.
 */
import type { GemiadamiData } from '@/utils/documents/gemiadami';

/** Whose record it is, and until when the seaman's book holds. */
export const StoredRecord = ({ record }: { record: Partial<GemiadamiData> }) => {
  const { personalInfo, walletInfo } = record;
  // Pairs without a value are dropped together with their label. A wallet with a number and an
  // expiry date but no issue date gives two columns, not three with a blank.
  const paper = [
    ['Cüzdan No', walletInfo?.number],
    ['Verilme', walletInfo?.dateOfIssue],
    ['Bitiş', walletInfo?.dateOfExpiry],
  ].filter(([, value]) => value);
  return (
    <div className="space-y-2.5">
      {personalInfo?.name && (
        <div className="rounded-xl border border-ok-line bg-ok-soft px-3.5 py-3">
          <p className="font-semibold text-[13px]/5 text-ok">✓ Kimlik Doğrulandı</p>
          <p className="wrap-break-word font-bold text-body/6">
            {personalInfo.name} {personalInfo.surname}
          </p>
          <p className="text-[12.5px]/4.5 text-ink-sub">TC Kimlik No kaydedilmiyor</p>
        </div>
      )}
      {walletInfo && (
        <div className="rounded-xl bg-surface-hover px-3.5 py-3">
          <p className="font-semibold text-[13px]/5">🪪 Gemiadamı Cüzdanı</p>
          <dl className="mt-2 flex flex-wrap justify-between gap-x-2 gap-y-2">
            {paper.map(([label, value]) => (
              <div key={label}>
                <dt className="text-[12px]/4 text-ink-sub">{label}</dt>
                <dd className="font-semibold text-[13.5px]/5 tabular-nums">{value}</dd>
              </div>
            ))}
          </dl>
        </div>
      )}
    </div>
  );
};
